/*
 * Calls the keyboard listener by hand on plain objects that stand in for views, and checks how far
 * the page is told to scroll.
 */
import { Keyboard, TextInput } from 'react-native';
import { keepTypedFieldInSight } from './show_typed_field';

/** The page reaches from 100 to 400, where the keyboard begins, and has scrolled by 50. */
test.each([
  ['below the edge', 450, 490, 50 + 490 + 16 - 400],
  ['higher than the page', 150, 900, 50 + 150 - 100],
  ['in sight', 150, 190, undefined],
])('when the keyboard opens, a field %s is scrolled into sight if need be', (_, top, bottom, y) => {
  const scrollTo = jest.fn();
  const place = (from: number, to: number) => () => ({ top: from, bottom: to });
  const page = { scrollLeft: 0, scrollTop: 50, scrollTo, getBoundingClientRect: place(100, 400) };
  // Has no `scrollTo`, so the search has to pass over it to reach the page.
  const row = { parentElement: page, getBoundingClientRect: place(top, bottom) };
  const field = { parentElement: row, getBoundingClientRect: place(top, bottom) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const listen = jest.spyOn(Keyboard, 'addListener');

  const end = keepTypedFieldInSight();
  const frame = { screenX: 0, screenY: 400, width: 360, height: 240 };
  listen.mock.calls[0]?.[1]({ endCoordinates: frame, duration: 0, easing: 'keyboard' });
  // For the field that ends at 490, 90 are hidden and 16 stay free: 50 + 106 = 156. The high one
  // moves by just 50, to 100, or its beginning would leave the page.
  expect(scrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ x: 0, y }]]);
  end();
  jest.restoreAllMocks();
});
