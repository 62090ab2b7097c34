import type { Operation } from '@/core/store';
import { Duration } from '@/utils/duration';
import { indexBy, mergeRecord } from '@/utils/records';
import { gatherFor } from '@/utils/time_windows';
import { onLeagueMatchupLegUpdated } from './events';
import type { LegAnswer, LegPoints } from './merge/matchups';

const gatherPoints = gatherFor<LegPoints>(Duration.seconds(1));

const keepLatest = (legs: readonly LegPoints[]) =>
  Object.values(indexBy(legs, (leg) => `${leg.league_id}/${leg.round}/${leg.roster_id}`));

/**
 * While games run, every yard of a starter brings his leg anew, in each of the user's leagues. The
 * store hears of such points once a window, and of anything else, like a new lineup, at once.
 */
export const onLiveLegReceived =
  (leagueId: string, leg: LegAnswer): Operation<void> =>
  (dispatch, getState) => {
    const { points, proj_points, max_points, ...rest } = leg;
    const { round = 0, roster_id } = rest;
    const held = getState().league.matchupsInLeagueMap[leagueId]?.[round]?.[roster_id];
    if (mergeRecord(held, rest) !== held) dispatch(onLeagueMatchupLegUpdated(leagueId, leg));
    // Those of a leg taken at once too: older points may be waiting.
    gatherPoints(
      { league_id: leagueId, round, roster_id, points, proj_points, max_points },
      (legs) => dispatch({ type: 'league/ON_MATCHUP_POINTS_UPDATED', legs: keepLatest(legs) }),
    );
  };
