/*
 * Checks the queue that InTurn pieces share: its order, the pieces that stay out of it, and a page
 * that is frozen while its pieces wait. The queue belongs to the module, so a piece that stayed in
 * it without being built would hold up pieces of other pages too.
 */
import { render, screen } from '@testing-library/react-native';
import { Profiler, type ReactNode, Suspense, useState } from 'react';
import { Text } from 'react-native';
import { InTurn } from './in_turn';

const ROWS = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];

it('builds a few pieces at a time from the top, and an urgent one at once', () => {
  let built = '';
  const note = (name: string) => () => {
    built += name;
  };
  render(
    <Profiler id="page" onRender={note('|')}>
      {ROWS.map((row) => (
        <InTurn isUrgent={row === 'g'} key={row}>
          <Profiler id={row} onRender={note(row)} />
        </InTurn>
      ))}
    </Profiler>,
  );
  // Each commit of the page ends in a bar, so the text between two bars is one round. The urgent
  // row comes with the first commit, the others follow in pairs. The filter drops the empty end
  // after the last bar.
  expect(built.split('|').filter(Boolean)).toEqual(['g', 'ab', 'cd', 'ef']);
});

it('lets pieces with nothing to show keep their room without holding up the others', () => {
  const page = (isLoaded: boolean) => (
    <>
      {ROWS.map((row) => (
        <InTurn key={row} placeholder={<Text>waiting</Text>}>
          {(isLoaded || row === 'g') && <Text>{row}</Text>}
        </InTurn>
      ))}
    </>
  );
  render(page(false));
  // Six rows have no children and never queue, so the last one gets its turn at once.
  expect(screen.getAllByText('waiting')).toHaveLength(6);
  expect(screen.getByText('g')).toBeOnTheScreen();

  screen.rerender(page(true));
  expect(screen.queryByText('waiting')).not.toBeOnTheScreen();
});

const never = new Promise(() => {});

/** As a phone's navigators do it. */
const Freeze = ({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) => {
  // A thrown promise makes Suspense hide the rows but keep their state. It cleans up their layout
  // effects and not the others, which is the case InTurn has to handle.
  if (isFrozen) throw never;
  return children;
};

/** The first is covered as soon as its first row is there. */
function Pages({ isBack }: { isBack: boolean }) {
  const [isCovered, setIsCovered] = useState(false);
  return (
    <>
      <Suspense>
        <Freeze isFrozen={isCovered && !isBack}>
          {ROWS.map((row) => (
            <InTurn key={row}>
              <Text ref={row === 'a' ? () => setIsCovered(true) : undefined}>{row}</Text>
            </InTurn>
          ))}
        </Freeze>
      </Suspense>
      <InTurn>{isCovered && <Text>on top</Text>}</InTurn>
    </>
  );
}

it('goes on when a page is frozen halfway, which is whole once it thaws', () => {
  render(<Pages isBack={false} />);
  // Row "a" covers its page while later rows still wait. This piece queues behind them, and
  // appears only because they leave the queue when frozen.
  expect(screen.getByText('on top')).toBeOnTheScreen();
  expect(screen.queryByText('g')).not.toBeOnTheScreen();

  screen.rerender(<Pages isBack />);
  expect(screen.getByText('g')).toBeOnTheScreen();
});
