/*
 * Checks what onLiveLegReceived sends to the store at once and what it holds back for a second.
 * The thunk is called by hand with a small store: the real league reducer, a variable for its
 * state and a counting dispatch. Fake timers close the window.
 */
import type { AnyAction, RootState } from '@/core/store';
import { dropGathered } from '@/utils/time_windows';
import { onLiveLegReceived } from './live_legs';
import { reducer } from './reducer';
import { initialState } from './state';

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

beforeEach(() => {
  jest.useFakeTimers();
  league = initialState;
  dispatch.mockClear();
});
afterEach(() => jest.useRealTimers());

it('takes a new lineup at once, and of mere points the latest at the end of their window', () => {
  // The first leg brings a lineup the store lacks and lands at once; 2 and 3 differ only in
  // points, so they wait and just 3 is sent: two dispatches in all.
  for (const points of [1, 2, 3]) receive(points, ['a']);
  expect(getLeg()).toMatchObject({ points: 1, starters: ['a'] });
  jest.advanceTimersByTime(1000);
  expect(getLeg().points).toBe(3);
  expect(dispatch).toHaveBeenCalledTimes(2);

  receive(4, ['a']);
  // This leg queues its points as well, so the waiting 4 is superseded and cannot overwrite the 0.
  receive(0, ['b']);
  expect(getLeg()).toMatchObject({ points: 0, starters: ['b'] });
  jest.advanceTimersByTime(1000);
  expect(getLeg()).toMatchObject({ points: 0, starters: ['b'] });
});

const place = { leagueId: '1', round: 5, rosterId: 2 };
const loaded = { round: 5, roster_id: 2, points: 9 };

it.each([
  [
    'give way to a later answer',
    () => dispatch({ type: 'league/GET_MATCHUP_LEGS_COMPLETED', ...place, matchups: [loaded] }),
    { points: 9 },
  ],
  [
    'leave an unanswered change of the lineup as it is',
    () =>
      dispatch({ type: 'league/MATCHUP_UPDATE_STARTERS', ...place, lineup: { starters: ['b'] } }),
    { points: 2, starters: ['b'] },
  ],
  ['end with the session', dropGathered, { points: 1 }],
])('points that wait %s', (_, meanwhile, leg) => {
  // The 2 waits beside a held 1. An answer of 9 no longer matches that 1, so the 2 is dropped; a
  // new lineup leaves the 1 alone, so the 2 lands.
  receive(1, ['a']);
  receive(2, ['a']);
  meanwhile();
  jest.advanceTimersByTime(1000);
  expect(getLeg()).toMatchObject(leg);
});
