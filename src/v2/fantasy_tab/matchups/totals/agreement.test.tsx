/*
 * Checks that three sources agree on a team's points: the roster rows added up here,
 * `getTeamTotals` and the sandbox server's own legs. Each test loads a league into the app's one
 * store, mounts `useLeagueWeek` to bring in the week, waits until it is ready, and only then
 * compares. The later tests also change the server's side, by breaking the connection or altering
 * a roster.
 */
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { appStore } from '@/core/store';
import { calcScore, formatPoints } from '@/rules/scoring';
import { getLeagueDetail } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { sumOf } from '@/utils/numbers';
import { useBestballSections } from '../../rosters/bestball/use_bestball_sections';
import { getPlayerWeek } from '../../rosters/player_week';
import { createRosterSectionsSelector, type RosterSlotItem } from '../../rosters/roster_sections';
import { useLeagueWeek } from '../weeks/use_league_week';
import { getTeamTotals } from './matchup_totals';

const session = liveSession();
const { dispatch, getState } = appStore;
const wrapper = (props: { children: ReactNode }) => <Provider store={appStore} {...props} />;

/**
 * Scores each row afresh from the player's line in the store and the league's scoring settings,
 * without going through `getTeamTotals`, so that the sum is a second opinion on it.
 */
function addUpRows(leagueId: string, week: number, rows: readonly RosterSlotItem[]) {
  const { sport, scoring_settings } = getState().league.leaguesMap[leagueId];
  const lines = rows.map(
    ({ player }) => getPlayerWeek(getState(), { leagueId, week, player }).line,
  );
  return sumOf(lines.map((line) => calcScore(sport, line?.stats, scoring_settings)));
}

it.each([
  ['The Long Haul', 9],
  ['Finders Keepers', 9],
  ['Finders Keepers', 3],
  ['Harvest Sprint', 2],
])(
  'in %s, the starters of week %i add up to the card’s total and the server’s',
  async (name, week) => {
    const { league_id: leagueId, sport } = findLeague(name);
    await dispatch(getLeagueDetail(leagueId, [week], false, sport));
    const load = renderHook(() => useLeagueWeek(leagueId, week), { wrapper });
    // The rows are summed from lines in the store; before the week is ready some may be missing,
    // and the sum would come out too low.
    await waitFor(() => expect(load.result.current.status).toBe('ready'));

    for (const [rosterId, { points }] of findSandboxLeague(session.world, leagueId).legs.get(
      week,
    )!) {
      const { starters } = createRosterSectionsSelector()(getState(), {
        leagueId,
        rosterId,
        week,
      })!;
      // By default `toBeCloseTo` lets a difference below 0.005 pass, which sums of fractions need:
      // 0.1 + 0.2 is not exactly 0.3.
      expect(addUpRows(leagueId, week, starters)).toBeCloseTo(points!);
      expect(getTeamTotals(getState(), leagueId, week, rosterId).currentScore).toBeCloseTo(points!);
    }
  },
);

it('catches up on the games after a break of the live connection alone', async () => {
  await session.control('play', { speed: 0 });
  const { league_id: leagueId, sport, settings } = findLeague('Sunday Supper Club');
  const week = settings.leg!;
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));
  await session.followLeague(leagueId);
  const { result } = renderHook(() => useLeagueWeek(leagueId, week), { wrapper });
  await waitFor(() => expect(result.current.status).toBe('ready'));

  const legs = findSandboxLeague(session.world, leagueId).legs.get(week)!;
  const readScores = () =>
    [...legs.keys()].map((id) => getTeamTotals(getState(), leagueId, week, id).currentScore);
  const before = readScores();
  // The cut comes before the clock's jump, so that the games move on while the connection is down.
  await session.control('cut', { name: 'ada', seconds: 1 });
  await session.control('clock', { hours: 8 });
  // Some score has to change first. Otherwise a jump that moved nothing would let the comparison
  // below pass on the old figures.
  await waitFor(() => expect(readScores()).not.toEqual(before));
  await waitFor(() =>
    expect(readScores().map(formatPoints)).toEqual(
      [...legs.values()].map(({ points }) => formatPoints(points!)),
    ),
  );
});

it('keeps among a best-ball week’s starters whoever has gone on the reserve since', async () => {
  const { league_id: leagueId, sport } = findLeague('Set and Forget');
  const team = { leagueId, rosterId: 1, week: 2 };
  const league = findSandboxLeague(session.world, leagueId);
  const { starters, players, points } = league.legs.get(2)!.get(1)!;
  const benched = players.findLast((id) => !starters.includes(id))!;
  // One who started that week and one who didn't both go on the reserve now. This has to happen
  // before the league is loaded, or the store would hold the old roster.
  league.rosters.get(1)!.reserve = [starters[0], benched];
  await dispatch(getLeagueDetail(leagueId, [2], false, sport));

  const { result } = renderHook(
    () => ({ ...useLeagueWeek(leagueId, 2), rows: useBestballSections(team)! }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.status).toBe('ready'));
  await waitFor(() =>
    expect(addUpRows(leagueId, 2, result.current.rows.starters)).toBeCloseTo(points!),
  );
  // The starter is on the reserve too, but his row stays among the starters and isn't repeated
  // here.
  expect(result.current.rows.reserve.map(({ playerId }) => playerId)).toEqual([benched]);
});
