/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

jest.mock('react-native', () => require('react-native-web/dist/cjs'));
jest.mock('./bare_text', () => require('./bare_text.web'));

const fonts = new EventTarget();
Object.assign(document, { fonts });
const { MeasuredText } = require('./measured_text.web') as typeof import('./measured_text.web');

const BOX_WIDTH = 100;

/** Draws a text whose element has these sizes, in points. */
function draw(height: number, textWidth: number) {
  // Only the difference counts: 22 hides 2 points, less than half the font size of 16, while 40
  // hides 20 and is a line too many.
  const sizes = { clientHeight: 20, scrollHeight: height };
  for (const [name, value] of Object.entries(sizes)) {
    Object.defineProperty(HTMLElement.prototype, name, { value, configurable: true });
  }
  HTMLElement.prototype.getBoundingClientRect = () => ({ width: BOX_WIDTH }) as DOMRect;
  // A mock, so that the number of measurements can be counted as well.
  const measure = jest.fn(() => ({ width: textWidth }) as DOMRect);
  Range.prototype.getBoundingClientRect = measure;
  const onOverflow = jest.fn();
  const root = createRoot(document.createElement('div'));
  const write = (words: string) =>
    act(() =>
      root.render(
        <MeasuredText
          isLeast
          numberOfLines={1}
          onOverflow={onOverflow}
          style={{ fontSize: 16 }}
          words={words}
        >
          {words}
        </MeasuredText>,
      ),
    );
  return { measure, onOverflow, root, write };
}

// The last number is how often an overflow is told. A width of 100.4 exceeds the box by more than
// the tolerated 0.03, although the height fits.
test.each([
  ['letters that are taller than their line', 22, BOX_WIDTH, 0],
  ['a line too many', 40, BOX_WIDTH, 1],
  ['a fraction of a letter too much', 20, BOX_WIDTH + 0.4, 1],
])('tells of a cut, or not, at %s', (_name, height, textWidth, times) => {
  // jsdom has no ResizeObserver, so the component checks directly after its first drawing.
  const { onOverflow, root, write } = draw(height, textWidth);
  write('Ann');
  expect(onOverflow).toHaveBeenCalledTimes(times);
  // Unmounting takes the element out of the map of checks, which the whole module shares.
  act(() => root.unmount());
});

it('measures again only what says something else', () => {
  const { measure, root, write } = draw(20, BOX_WIDTH + 1);
  // The second "Ann" leaves the element's markup unchanged, so it isn't measured again.
  const times = ['Ann', 'Ann', 'Annabel'].map((words) => {
    write(words);
    return measure.mock.calls.length;
  });
  expect(times).toEqual([1, 1, 2]);

  // Its own font has arrived.
  act(() => void fonts.dispatchEvent(new Event('loadingdone')));
  // Once unmounted, the text no longer hears of fonts: the third measurement comes from the event
  // before this.
  act(() => root.unmount());
  fonts.dispatchEvent(new Event('loadingdone'));
  expect(measure).toHaveBeenCalledTimes(3);
});
