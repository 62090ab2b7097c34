import {
  type ActionOf,
  forgetLiveChanges,
  noteLiveChange,
  type Operation,
  type RootState,
} from '@/core/store';
import { Duration } from '@/utils/duration';
import { indexBy, mergeRecord } from '@/utils/records';
import { gatherFor } from '@/utils/time_windows';
import { onLeagueMatchupLegUpdated } from './events';
import type { LegAnswer, LegPoints } from './merge/matchups';
import type { Matchup } from './types';

/** Points on their way, and what the store held of their leg when they came. */
type Waiting = [points: LegPoints, before: Matchup | undefined];

const gatherPoints = gatherFor<Waiting>(Duration.seconds(1));

const POINTS = ['points', 'proj_points', 'max_points'] as const;

const findLeg = ({ league }: RootState, { league_id, round, roster_id }: LegPoints) =>
  league.matchupsInLeagueMap[league_id]?.[round]?.[roster_id];

/** The latest points of each leg, unless an answer has brought it others since: those are newer. */
function keepNewest(state: RootState, waiting: readonly Waiting[]): LegPoints[] {
  const latest = indexBy(waiting, ([leg]) => `${leg.league_id}/${leg.round}/${leg.roster_id}`);
  return Object.values(latest).flatMap(([leg, before]) => {
    const held = findLeg(state, leg);
    return POINTS.every((field) => held?.[field] === before?.[field]) ? leg : [];
  });
}

/** An older answer needs only the newest state of a leg, however often it has changed meanwhile. */
const forgetOlder = (leagueId: string, leg: LegAnswer) =>
  forgetLiveChanges((change) => {
    if (change.type !== 'league/ON_LEAGUE_MATCHUP_LEG_UPDATED') return false;
    const earlier = change as ActionOf<'league/ON_LEAGUE_MATCHUP_LEG_UPDATED'>;
    const { roster_id, round } = earlier.matchupLeg;
    const isSameLeg =
      earlier.leagueId === leagueId && roster_id === leg.roster_id && round === leg.round;
    return isSameLeg && Object.keys(earlier.matchupLeg).every((field) => field in leg);
  });

/**
 * While games run, every yard of a starter brings his leg anew, in each of the user's leagues. The
 * store hears of such points once a window, and of anything else, like a new lineup, at once.
 */
export const onLiveLegReceived =
  (leagueId: string, leg: LegAnswer): Operation<void> =>
  (dispatch, getState) => {
    const { points, proj_points, max_points, ...rest } = leg;
    const { round = 0, roster_id } = rest;
    const live = { league_id: leagueId, round, roster_id, points, proj_points, max_points };
    const held = findLeg(getState(), live);
    forgetOlder(leagueId, leg);
    // Also when the store knows it already: an answer on its way may not.
    const change = noteLiveChange(onLeagueMatchupLegUpdated(leagueId, leg));
    if (mergeRecord(held, rest) !== held) dispatch(change);
    // Those of a leg taken at once too: older points may be waiting.
    gatherPoints([live, findLeg(getState(), live)], (waiting) =>
      dispatch({ type: 'league/ON_MATCHUP_POINTS_UPDATED', legs: keepNewest(getState(), waiting) }),
    );
  };
