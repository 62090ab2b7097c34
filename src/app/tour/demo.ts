/*
 * Gives the tour's samples the store, the user's id and a way to load a league by its name.
 */
import { appStore } from '@/core/store';
import type { Demo } from '@/navigation';
import { getLeagueDetail, getUserRosterId } from '@/state/league';

const MAIN_LEAGUE = 'Sunday Supper Club';

export function createDemo(): Demo {
  const { dispatch, getState } = appStore;
  const userId = getState().auth.user?.user_id ?? '';

  async function loadLeague(name = MAIN_LEAGUE) {
    const league = Object.values(getState().league.leaguesMap).find((each) => each.name === name);
    if (!league) throw new Error(`This user has no league called "${name}"`);
    const { league_id: leagueId, settings, sport } = league;
    await dispatch(getLeagueDetail(leagueId, settings.leg ? [settings.leg] : [], false, sport));
    // The roster id is read after the detail has come, whereas `league` is still the object found
    // in the map before it.
    return { league, leagueId, rosterId: getUserRosterId(getState(), leagueId, userId) ?? 1 };
  }

  return { dispatch, getState, userId, loadLeague };
}
