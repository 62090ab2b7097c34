/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { useTextOverflow } from './use_text_overflow.web';

const BOX_WIDTH = 100;

function Label({ inside, onOverflow }: { inside: object; onOverflow: () => void }) {
  const { ref } = useTextOverflow(1, onOverflow);
  const giveSize = (element: HTMLDivElement | null) => {
    if (!element) return;
    const box = { clientHeight: 20, scrollHeight: 20 };
    element.getBoundingClientRect = () => ({ width: BOX_WIDTH }) as DOMRect;
    for (const [name, value] of Object.entries({ ...box, ...inside })) {
      Object.defineProperty(element, name, { value });
    }
    Object.assign(ref ?? {}, { current: element });
  };
  return <div ref={giveSize} style={{ fontSize: 16 }} />;
}

test.each([
  ['letters that are taller than their line', { scrollHeight: 22 }, BOX_WIDTH, 0],
  ['a line too many', { scrollHeight: 40 }, BOX_WIDTH, 1],
  ['a fraction of a letter too much', {}, BOX_WIDTH + 0.4, 1],
])('tells of a cut, or not, at %s', (_name, inside, textWidth, times) => {
  Range.prototype.getBoundingClientRect = () => ({ width: textWidth }) as DOMRect;
  const onOverflow = jest.fn();
  const root = createRoot(document.createElement('div'));
  act(() => root.render(<Label inside={inside} onOverflow={onOverflow} />));
  expect(onOverflow).toHaveBeenCalledTimes(times);
});
