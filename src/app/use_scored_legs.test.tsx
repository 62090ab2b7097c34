import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeague, getMatchupLegs } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { useScoredLegs } from './use_scored_legs';

const session = liveSession();
const { dispatch, getState } = appStore;

it('has the final points of a week that was scored unheard', async () => {
  const { league_id: leagueId, settings } = findLeague('Sunday Supper Club');
  const week = settings.leg!;
  await dispatch(getMatchupLegs(leagueId, week));
  const legs = () => Object.values(getState().league.matchupsInLeagueMap[leagueId][week]);
  const readPoints = () => legs().map(({ points }) => points);
  const early = readPoints();
  renderHook(() => useScoredLegs(), { wrapper });

  await session.control('clock', { days: 7 });
  expect(readPoints()).toEqual(early);
  await act(() => dispatch(getLeague(leagueId, true)));
  const final = session.world.leagues.get(leagueId)!.legs.get(week)!;
  await waitFor(() =>
    expect(readPoints()).toEqual(legs().map(({ roster_id }) => final.get(roster_id)!.points)),
  );
});
