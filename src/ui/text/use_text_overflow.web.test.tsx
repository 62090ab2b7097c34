/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { useTextOverflow } from './use_text_overflow.web';

function Label({ inside, onOverflow }: { inside: object; onOverflow: () => void }) {
  const { ref } = useTextOverflow(1, onOverflow);
  const giveSize = (element: HTMLDivElement | null) => {
    if (!element) return;
    const box = { clientWidth: 100, scrollWidth: 100, clientHeight: 20, scrollHeight: 20 };
    for (const [name, value] of Object.entries({ ...box, ...inside })) {
      Object.defineProperty(element, name, { value });
    }
    Object.assign(ref ?? {}, { current: element });
  };
  return <div ref={giveSize} style={{ fontSize: 16 }} />;
}

test.each([
  ['letters that are taller than their line', { scrollHeight: 22 }, 0],
  ['a line too many', { scrollHeight: 40 }, 1],
  ['a word too long', { scrollWidth: 101 }, 1],
])('tells of a cut, or not, at %s', (_name, inside, times) => {
  const onOverflow = jest.fn();
  const root = createRoot(document.createElement('div'));
  act(() => root.render(<Label inside={inside} onOverflow={onOverflow} />));
  expect(onOverflow).toHaveBeenCalledTimes(times);
});
