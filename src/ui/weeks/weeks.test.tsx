/*
 * Checks the week components from three sides: the dates worked out for a list, the positions that
 * the arrows report, and the order in which a league's picker closes and answers. The first two
 * use a small fixed list, the last a demo session with its store.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { findLeague, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { WeekPicker, WeekSelector } from '.';
import { withWeekDates } from './week_dates';

/**
 * Frozen, so that writing dates into the given weeks instead of copies would throw.
 */
const items = [1, 2, 3].map((value) => Object.freeze({ value, name: `Week ${value}` }));

describe('the dates of basketball weeks', () => {
  // A Sunday, which ends its week.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 9, 13, 23) }));
  afterEach(() => jest.useRealTimers());

  // From Sunday October 13 the count goes back six days to Monday the 7th, where week 2 starts;
  // week 1 starts seven days earlier, on September 30. A season that starts on Tuesday the 22nd
  // moves week 2 to the 21st. Week 9 isn't in the list, so no dates are given.
  it.each([
    [{}, ['Sep 30 - Oct 6', 'Oct 7 - 13', 'Oct 14 - 20']],
    [{ pushWeekByDays: 1 }, ['Oct 1 - 7', 'Oct 8 - 14', 'Oct 15 - 21']],
    [{ seasonStart: '2024-10-22' }, ['Oct 14 - 20', 'Oct 21 - 27', 'Oct 28 - Nov 3']],
    [{ currentWeekValue: 9 }, [undefined, undefined, undefined]],
  ])('follow %o', (calendar, texts) => {
    const weeks = withWeekDates(items, { sport: 'nba', currentWeekValue: 2, ...calendar });
    expect(weeks.map((week) => week.weekTextDates)).toEqual(texts);
  });
});

// Both arrows share one mock, and the previous one is pressed first, hence 0 before 2. With no
// selection the first week counts as selected, and a value outside the list leaves no arrows at
// all.
it.each([
  [{}, [1]],
  [{ selectedValue: 2 }, [0, 2]],
  [{ selectedValue: 3 }, [1]],
  [{ selectedValue: 2, loading: true }, []],
  [{ selectedValue: 7 }, []],
])('the arrows of %o lead to the positions %j', (props, positions) => {
  const onStep = jest.fn();
  render(<WeekSelector {...props} items={items} onNextPress={onStep} onPrevPress={onStep} />);
  for (const arrow of screen.queryAllByLabelText(/ week$/)) fireEvent.press(arrow);
  expect(onStep.mock.calls.flat()).toEqual(positions);
});

it("a league's picker refuses the playoffs, and closes before it answers", async () => {
  const demo = await startDemoSession();
  const calls: unknown[] = [];
  render(
    <WeekPicker
      leagueId={findLeague('Sunday Supper Club').league_id}
      onClose={() => calls.push('closed')}
      onSelect={(week) => calls.push(week)}
    />,
    { wrapper },
  );
  // `getAllByRole` throws when it finds nothing, so this also proves that the barred weeks are
  // listed.
  for (const final of screen.getAllByRole('radio', { name: /Championship/ }))
    fireEvent.press(final);
  fireEvent.press(screen.getByRole('radio', { name: 'Week 3' }));
  // A single 'closed' shows both that the championship presses did nothing and that the answer
  // hasn't come yet.
  expect(calls).toEqual(['closed']);
  await waitFor(() => expect(calls).toEqual(['closed', 3]));
  await demo.stop();
});
