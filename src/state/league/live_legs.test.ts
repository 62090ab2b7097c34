import type { AnyAction, RootState } from '@/core/store';
import { onLiveLegReceived } from './live_legs';
import { reducer } from './reducer';
import { initialState } from './state';

afterEach(() => jest.useRealTimers());

it('takes a new lineup at once, and of mere points the latest at the end of their window', () => {
  jest.useFakeTimers();
  let league = initialState;
  const dispatch = jest.fn((action: AnyAction) => {
    league = reducer(league, action);
  });
  const receive = (points: number, starters: string[]) =>
    onLiveLegReceived('1', { round: 5, roster_id: 2, points, starters })(
      dispatch as never,
      () => ({ league }) as RootState,
    );
  const getLeg = () => league.matchupsInLeagueMap[1][5][2];

  for (const points of [1, 2, 3]) receive(points, ['a']);
  expect(getLeg()).toMatchObject({ points: 1, starters: ['a'] });
  jest.advanceTimersByTime(1000);
  expect(getLeg().points).toBe(3);
  expect(dispatch).toHaveBeenCalledTimes(2);

  receive(4, ['a']);
  receive(0, ['b']);
  expect(getLeg()).toMatchObject({ points: 0, starters: ['b'] });
  jest.advanceTimersByTime(1000);
  expect(getLeg()).toMatchObject({ points: 0, starters: ['b'] });
});
