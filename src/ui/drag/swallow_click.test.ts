/** @jest-environment jsdom */
import { swallowStrayClicks } from './swallow_click.web';

beforeAll(swallowStrayClicks);

it.each([
  ['its icon', 'icon', 'button', 1],
  ['its edge, and slid onto its icon', 'button', 'icon', 1],
  ['something beside it', 'board', 'icon', 0],
])('a button counts its clicks after the mouse went down on %s', (_place, from, to, presses) => {
  document.body.innerHTML = '<p id="board"></p><button id="button"><i id="icon"></i></button>';
  const onPress = jest.fn();
  document.getElementById('button')!.addEventListener('click', onPress);
  const send = (id: string, type: string) =>
    document
      .getElementById(id)!
      .dispatchEvent(Object.assign(new Event(type, { bubbles: true }), { pointerType: 'mouse' }));

  send(from, 'pointerdown');
  send(to, 'click');
  expect(onPress).toHaveBeenCalledTimes(presses);
  // A screen reader's has no press before it.
  send('button', 'click');
  expect(onPress).toHaveBeenCalledTimes(presses + 1);
});
