import { renderHook, waitFor } from '@testing-library/react-native';
import type { PlayerStatLine } from '@/core/services';
import { appStore } from '@/core/store';
import { useLeagueLastMessages } from '@/features/chat/panel/use_league_last_messages';
import { getLeague, getLeagueDetail, getMultipleMatchupLegs } from '@/state/league';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import * as hooks from '.';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
  await appStore.dispatch(
    getLeagueDetail(findLeague('Sunday Supper Club').league_id, [], false, 'nfl'),
  );
});
afterAll(() => demo.stop());

const read = <Value,>(useValue: () => Value) => renderHook(useValue, { wrapper }).result.current;

const useStanding = (leagueId: string) => ({
  week: hooks.useLeagueRound(leagueId),
  hasTeam: hooks.useMyRosterId(leagueId) !== undefined,
  isCommish: hooks.useIsCommish(leagueId),
  mayAdd: hooks.useIsAllowAddPlayerForLeague(leagueId),
  isPastDeadline: hooks.useHasPassedTradeDeadline(leagueId),
  hasTrades: hooks.useNumTrades(leagueId) > 0,
});

test.each([
  ['Sunday Supper Club', 9, 'hasTeam isCommish mayAdd hasTrades'],
  ['Set and Forget', 9, 'hasTeam'],
  ['Harvest Sprint', 8, 'hasTeam isCommish isPastDeadline'],
  ['A league that is not there', 1, ''],
])('%s is in week %d, and for ada: %s', (name, week, expected) => {
  const { week: leagueWeek, ...flags } = read(() =>
    useStanding(findLeague(name)?.league_id ?? '1'),
  );
  expect(leagueWeek).toBe(week);
  expect(
    Object.entries(flags)
      .flatMap(([flag, isSet]) => (isSet ? flag : []))
      .join(' '),
  ).toBe(expected);
});

test('a playoff round of two weeks brings the legs of both', async () => {
  const { league_id: leagueId } = findLeague('Third Floor Rivals');
  const { settings } = demo.sandbox.world.leagues.get(leagueId)!.league;
  Object.assign(settings, { playoff_week_start: 8, playoff_round_type: 2 });
  await appStore.dispatch(getLeague(leagueId));
  await appStore.dispatch(getMultipleMatchupLegs(leagueId, [8, 9], 'nfl'));

  const data = read(() => hooks.useMatchupRosterData(leagueId, 1, 9));
  expect(data).toMatchObject({
    matchupRoster1: { roster_id: 1, round: 9 },
    matchupRoster2: { matchup_id: data.matchupRoster1?.matchup_id, round: 9 },
    secondWeekMatchupRoster1: { roster_id: 1, round: 8 },
    secondWeekMatchupRoster2: { round: 8 },
    secondWeekPlayoffRound: 8,
  });
});

test('nothing is quoted of somebody who is blocked', async () => {
  const { league_id: leagueId, last_author_id: author } = findLeague('Sunday Supper Club');
  const { result } = renderHook(() => useLeagueLastMessages(leagueId), { wrapper });
  expect(result.current.messages).toHaveLength(1);
  const { dispatch } = appStore;
  dispatch({ type: 'user/BLOCK_USER', userId: author! });
  const silence = { messages: [], hasUnreadMessages: false, hasMessages: true };
  await waitFor(() => expect(result.current).toEqual(silence));
  dispatch({ type: 'user/UNBLOCK_USER', userId: author! });
  await waitFor(() => expect(result.current.messages).toHaveLength(1));
});

test('one league’s unread message is not carried over to the next', () => {
  const [first, second] = ['The Long Haul', 'Sunday Supper Club'].map(findLeague);
  const { result, rerender } = renderHook(useLeagueLastMessages, {
    wrapper,
    initialProps: first.league_id,
  });
  rerender(second.league_id);
  expect(result.current.messages.map((one) => one.last_message_id)).toEqual([
    second.last_message_id,
  ]);
  rerender('1');
  expect(result.current.messages).toEqual([]);
});

test.each([
  ['nfl', ['3', 'g']],
  ['nba', ['g']],
])('a line of %s is found by %j', (sport, places) => {
  const line: PlayerStatLine = {
    player_id: '7',
    sport,
    season: '2026',
    season_type: 'pre',
    week: 3,
    category: 'stat',
    stats: {},
  };
  const { gameStatMap, scoreAndProjectionMap } = hooks.formatProjectionMap([line], undefined, 'g');
  expect(gameStatMap).toEqual(
    places.map((place) => `player__7__${sport}__pre__2026__${place}__stat`),
  );
  expect(Object.keys(scoreAndProjectionMap)).toEqual(gameStatMap);
});
