/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

// The web component imports its helpers by plain names, so these mocks steer them to the web
// variants.
jest.mock('react-native', () => require('react-native-web/dist/cjs'));
jest.mock('./text_size', () => require('./text_size.web'));
jest.mock('./use_text_overflow', () => require('./use_text_overflow.web'));

const BOX_WIDTH = 100;

/** As wide as its letters, each of which is as wide as it is high. */
const getTextWidth = (element: Element) =>
  (element.textContent ?? '').length * Number.parseFloat(getComputedStyle(element).fontSize);

test('an enlarged line shrinks until it fits, but not below its designed size', () => {
  // At this root size a fontSize of 10 comes out as 12.5, a scale of 1.25, which makes the
  // designed size 0.8 of the enlarged one.
  document.documentElement.style.fontSize = '20px';
  const { EnlargedText } = require('./enlarged_text.web') as typeof import('./enlarged_text.web');
  HTMLElement.prototype.getBoundingClientRect = () => ({ width: BOX_WIDTH }) as DOMRect;
  // The width follows the current font size, so a text that has shrunk is also measured as
  // narrower.
  Range.prototype.getBoundingClientRect = function () {
    return { width: getTextWidth(this.commonAncestorContainer as Element) } as DOMRect;
  };
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const measure = (letters: number) => {
    act(() =>
      root.render(
        <EnlargedText numberOfLines={1} style={{ fontSize: 10 }}>
          {'x'.repeat(letters)}
        </EnlargedText>,
      ),
    );
    return Number.parseFloat(getComputedStyle(page.firstElementChild as Element).fontSize);
  };

  // Eight letters of 12.5 fill the 100 exactly. Nine need 112.5, so the size becomes 100 / 112.5 *
  // 0.99 = 0.88 of 12.5, about 11.
  expect(measure(8)).toBe(12.5);
  const fitting = measure(9);
  expect(fitting).toBeGreaterThan(10.5);
  expect(fitting * 9).toBeLessThanOrEqual(BOX_WIDTH);
  // Ten letters would need 0.792, just under the floor of 0.8, which holds.
  expect(measure(10)).toBe(10);
  // It is cut either way.
  expect(measure(30)).toBe(12.5);
  expect(measure(8)).toBe(12.5);
});
