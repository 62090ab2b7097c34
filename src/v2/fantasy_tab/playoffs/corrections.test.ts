/*
 * Checks that a score corrected in an early playoff week changes who plays in the last one, both
 * in the sandbox's own state and in the app's store. The store loads the old pairings first, so
 * the final wait is for them to be replaced.
 */
import { followCorrection } from '@sandbox/leagues/corrections';
import { matchupOf } from '@sandbox/leagues/state';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getMatchupLegs } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';

const session = liveSession();

it('takes away the last matchup of a team that a corrected score has put out', async () => {
  const { league_id: leagueId, settings } = findLeague('Harvest Sprint');
  const [first, last] = [settings.playoff_week_start!, settings.leg!];
  await appStore.dispatch(getMatchupLegs(leagueId, last));
  await session.followLeague(leagueId);
  const shown = () => Object.keys(appStore.getState().league.matchupsInLeagueMap[leagueId][last]);

  const state = session.world.leagues.get(leagueId)!;
  const playing = (week: number) => [...state.legs.get(week)!.keys()];
  // The team must play in both weeks, or its absence from the last one would prove nothing.
  const winner = playing(first).find((id) => playing(last).includes(id))!;
  matchupOf(state, first, winner)[1].custom_points = 500;
  followCorrection(session.world, state, first);

  expect(playing(last)).not.toContain(winner);
  // Store keys are strings and the sandbox's are numbers, hence the conversion.
  await waitFor(() => expect(shown().sort()).toEqual(playing(last).map(String).sort()));
});
