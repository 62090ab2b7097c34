/** @jest-environment jsdom */
import { letMouseScrollSideways } from './mouse_scrolling.web';

jest.mock('./swallow_click', () => jest.requireActual('./swallow_click.web'));

beforeAll(letMouseScrollSideways);

/** A row that has scrolled by 100, with its scroll bar below a height of 40. */
function buildRow() {
  document.body.innerHTML = `
    <div id="row" style="overflow-x: auto; scroll-snap-type: none">
      <button id="chip"></button><p id="copyable"></p><input id="field" />
    </div>`;
  document.getElementById('copyable')!.style.userSelect = 'text';
  const row = document.getElementById('row')!;
  const measures = { scrollWidth: 900, clientWidth: 300, clientHeight: 40, scrollLeft: 100 };
  for (const [name, value] of Object.entries(measures)) {
    Object.defineProperty(row, name, { value, writable: true });
  }
  return row;
}

it.each([
  ['a drag scrolls, and is no press', 'chip', 10, [-50, 5], 150, false],
  ['an unsteady click is a press', 'chip', 10, [-5, 2], 100, true],
  ['a drag downwards is left to the sheet', 'chip', 10, [-10, 50], 100, true],
  ['a field keeps its selection', 'field', 10, [-50, 0], 100, true],
  ['so does a text that is there to be copied', 'copyable', 10, [-50, 0], 100, true],
  ['the scroll bar is left to the browser', 'row', 45, [-50, 0], 100, true],
])('%s', async (_case, id, offsetY, [clientX, clientY], scrolled, isPressed) => {
  const row = buildRow();
  const target = document.getElementById(id)!;
  const onPress = jest.fn();
  target.addEventListener('click', onPress);
  const send = (type: string, place: object) => {
    const mouse = { pointerType: 'mouse', button: 0, ...place };
    target.dispatchEvent(Object.assign(new Event(type, { bubbles: true }), mouse));
  };

  send('pointerdown', { clientX: 0, clientY: 0, offsetY });
  for (const type of ['pointermove', 'pointerup', 'click']) send(type, { clientX, clientY });
  await new Promise((resolve) => setTimeout(resolve));
  expect([row.scrollLeft, onPress.mock.calls.length > 0]).toEqual([scrolled, isPressed]);
});
