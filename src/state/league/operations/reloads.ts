import type { Operation } from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { syncMyLeaguesCache } from '@/state/bootstrap';
import { getLeague, getLeagueDetail } from './league_detail';
import { getAllLeagueTransactions, getLeagueDraftPicks } from './transaction_lists';

/** What is read again when the answer to a change is lost. */

export const reloadLeagueList = syncMyLeaguesCache;

export const reloadLeague = (leagueId: string) => getLeague(leagueId, true);

/** Members, rosters and the legs of a week: the present one, unless another is named. */
export const reloadTeams =
  (leagueId: string, round?: number): Operation =>
  (dispatch, getState) => {
    const league = getState().league.leaguesMap[leagueId];
    const week = round ?? getPresentWeek(league);
    return dispatch(getLeagueDetail(leagueId, [week], false, league?.sport));
  };

/** The transactions, and all that one of them may have moved. */
export const reloadMoves =
  (leagueId: string): Operation =>
  async (dispatch) => {
    const results = await Promise.all([
      dispatch(reloadTeams(leagueId)),
      dispatch(getAllLeagueTransactions(leagueId)),
      dispatch(getLeagueDraftPicks(leagueId)),
    ]);
    return results.find(({ errors }) => errors) ?? results[0];
  };
