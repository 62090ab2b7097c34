/*
 * Runs against the app store through a live session. It loads week 1, leaves the league, fetches
 * the league again and expects no legs for that week, then expects a second load to bring one leg
 * for each roster.
 */
import { appStore } from '@/core/store';
import { getLeague } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { loadWeek } from './use_league_week';

liveSession();
const { dispatch, getState } = appStore;

it('brings back a past week that the store has let go with its league', async () => {
  const league = findLeague('The Long Haul');
  const { league_id: id } = league;
  const countLegs = () => Object.keys(getState().league.matchupsInLeagueMap[id]?.[1] ?? {}).length;
  await dispatch(loadWeek(id, 1));
  expect(countLegs()).toBe(league.total_rosters);

  dispatch({ type: 'league/ON_LEAVE_LEAGUE', league });
  await dispatch(getLeague(id, true));
  expect(countLegs()).toBe(0);
  await dispatch(loadWeek(id, 1));
  expect(countLegs()).toBe(league.total_rosters);
});
