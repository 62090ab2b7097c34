/** @jest-environment jsdom */
import type { GestureResponderEvent } from 'react-native';
import { MOVING_ROW_ID } from './second_tap';
import { touchRules } from './swallow_click';
import { swallowStrayClicks } from './swallow_click.web';

let now = 0;

beforeAll(swallowStrayClicks);
beforeEach(() => (now += 10_000));

const BEGIN = `<div id="${MOVING_ROW_ID}" tabindex="0"><button id="button ">Add 1</button></div>`;
const find = () => document.querySelector('button')!;

interface Tap {
  pageX: number;
  timestamp: number;
  count?: number;
}

const touch = (target: Element, { pageX, timestamp }: Tap) =>
  ({ target, nativeEvent: { pageX, pageY: 0, timestamp } }) as unknown as GestureResponderEvent;

/** Whether it gets through to what it hits. */
const tapIn = {
  browser: (target: Element, { pageX, timestamp, count }: Tap) => {
    const event = new MouseEvent('click', { bubbles: true, clientX: pageX, detail: count ?? 1 });
    Object.defineProperty(event, 'timeStamp', { value: timestamp });
    Object.assign(event, { pointerType: count ? 'mouse' : 'touch' });
    const onPress = jest.fn();
    target.addEventListener('click', onPress, { once: true });
    target.dispatchEvent(event);
    return onPress.mock.calls.length > 0;
  },
  // The nodes of a phone's views have the same members as those of a page.
  phone: (target: Element, tap: Tap) =>
    !touchRules.onStartShouldSetResponderCapture?.(touch(target, tap)),
};

describe.each(['browser', 'phone'] as const)('on a %s', (platform) => {
  const tap = tapIn[platform];
  beforeEach(() => {
    document.body.innerHTML = BEGIN;
  });

  test.each([
    ['the same button, which counts', () => (find().textContent = 'Add 2'), true, {}],
    ['what it has come to do', () => (find().textContent = 'Pay'), false, {}],
    ['what has taken its place', () => (document.body.innerHTML = BEGIN), false, {}],
    ['the next choice of a row that has moved', () => find().before(find().cloneNode()), true, {}],
    ['that later', () => (document.body.innerHTML = BEGIN), true, { timestamp: 600 }],
    ['something elsewhere', () => (document.body.innerHTML = BEGIN), true, { pageX: 40 }],
  ])(
    'a second tap presses %s: %#',
    (_what, change, isThrough, { pageX = 5, timestamp = 200 }: Partial<Tap>) => {
      expect(tap(find(), { pageX: 0, timestamp: now })).toBe(true);
      change();
      expect(tap(find(), { pageX, timestamp: now + timestamp })).toBe(isThrough);
    },
  );

  test('a tap that has just missed a button takes nothing from the next', () => {
    expect(tap(find().parentElement!, { pageX: 0, timestamp: now })).toBe(true);
    expect(tap(find(), { pageX: 5, timestamp: now + 200 })).toBe(true);
  });
});

test('rows that move up can be cleared one by one, also by a mouse whose clicks are counted on', () => {
  for (const [count, timestamp, isThrough] of [
    [1, 0, true],
    [2, 200, false],
    [3, 450, true],
    [4, 900, true],
    // It has moved.
    [1, 950, true],
  ] as const) {
    document.body.innerHTML = BEGIN;
    const click = { pageX: 0, timestamp: now + timestamp, count };
    expect(tapIn.browser(find(), click)).toBe(isThrough);
  }
});

test.each([
  ['iOS', 'onTouchEnd', 120],
  ['Android', 'onTouchCancel', 0],
] as const)('quick flicks all scroll a list on %s', (_system, end, pageX) => {
  for (const timestamp of [now, now + 200, now + 400]) {
    document.body.innerHTML = BEGIN;
    expect(tapIn.phone(find(), { pageX: 0, timestamp })).toBe(true);
    touchRules[end]?.(touch(find(), { pageX, timestamp: timestamp + 80 }));
  }
});
