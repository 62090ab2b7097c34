/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

/**
 * A bare event target takes the place of the browser's set of fonts, so that a test can send its
 * events by hand.
 */
const fonts = new EventTarget();
Object.assign(document, { fonts });
const { useTextOverflow } =
  require('./use_text_overflow.web') as typeof import('./use_text_overflow.web');

const BOX_WIDTH = 100;

interface LabelProps {
  inside?: object;
  text?: string;
  onOverflow: () => void;
}

function Label({ inside, text, onOverflow }: LabelProps) {
  const { ref } = useTextOverflow(1, onOverflow);
  const giveSize = (element: HTMLDivElement | null) => {
    if (!element) return;
    const box = { clientHeight: 20, scrollHeight: 20 };
    element.getBoundingClientRect = () => ({ width: BOX_WIDTH }) as DOMRect;
    // A property defined like this can't take another value later, so `inside` has to stay the
    // same while a label is mounted.
    for (const [name, value] of Object.entries({ ...box, ...inside })) {
      Object.defineProperty(element, name, { value });
    }
    // React sets refs before the layout effects of the component around them, so the hook's first
    // check finds the element with its sizes in place.
    Object.assign(ref ?? {}, { current: element });
  };
  return (
    <div ref={giveSize} style={{ fontSize: 16 }}>
      {text}
    </div>
  );
}

// Half of the font size of 16 is 8: the 2 points that 22 has over 20 are let pass, the 20 that 40
// has are not. In width 0.03 is the limit, so 0.4 is too much.
test.each([
  ['letters that are taller than their line', { scrollHeight: 22 }, BOX_WIDTH, 0],
  ['a line too many', { scrollHeight: 40 }, BOX_WIDTH, 1],
  ['a fraction of a letter too much', {}, BOX_WIDTH + 0.4, 1],
])('tells of a cut, or not, at %s', (_name, inside, textWidth, times) => {
  // The test page lays nothing out, so the text's width is set on the prototype, where each new
  // range finds it.
  Range.prototype.getBoundingClientRect = () => ({ width: textWidth }) as DOMRect;
  const onOverflow = jest.fn();
  const root = createRoot(document.createElement('div'));
  act(() => root.render(<Label inside={inside} onOverflow={onOverflow} />));
  expect(onOverflow).toHaveBeenCalledTimes(times);
  act(() => root.unmount());
});

it('measures again only what says something else', () => {
  const measure = jest.fn(() => ({ width: BOX_WIDTH + 1 }) as DOMRect);
  Range.prototype.getBoundingClientRect = measure;
  const root = createRoot(document.createElement('div'));
  const times = ['Ann', 'Ann', 'Annabel'].map((text) => {
    act(() => root.render(<Label onOverflow={() => undefined} text={text} />));
    return measure.mock.calls.length;
  });
  expect(times).toEqual([1, 1, 2]);

  // Its own font has arrived.
  act(() => void fonts.dispatchEvent(new Event('loadingdone')));
  act(() => root.unmount());
  fonts.dispatchEvent(new Event('loadingdone'));
  expect(measure).toHaveBeenCalledTimes(3);
});
