/** @jest-environment jsdom */
import { swallowStrayClicks } from './swallow_click.web';

beforeAll(swallowStrayClicks);

it.each([
  ['the button itself', 'icon', true],
  ['something beside it', 'board', false],
])('a click presses a button after the mouse went down on %s', (_place, id, isPressed) => {
  document.body.innerHTML = '<p id="board"></p><button><i id="icon"></i></button>';
  const button = document.querySelector('button')!;
  const onPress = jest.fn();
  button.addEventListener('click', onPress);
  const send = (target: Element, type: string) =>
    target.dispatchEvent(
      Object.assign(new Event(type, { bubbles: true }), { pointerType: 'mouse' }),
    );

  send(document.getElementById(id)!, 'pointerdown');
  send(button, 'click');
  expect(onPress.mock.calls).toHaveLength(isPressed ? 1 : 0);
});
