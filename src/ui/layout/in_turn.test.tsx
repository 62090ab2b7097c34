import { render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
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
  expect(screen.getAllByText('waiting')).toHaveLength(6);
  expect(screen.getByText('g')).toBeOnTheScreen();

  screen.rerender(page(true));
  expect(screen.queryByText('waiting')).not.toBeOnTheScreen();
});
