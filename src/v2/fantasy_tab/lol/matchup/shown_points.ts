import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import type { Matchup } from '@/state/league';
import { getLolSide } from '@/state/score';
import { sumBy } from '@/utils/numbers';
import { canAddUpWeek } from '../../matchups/totals/matchup_totals';

type Leg = Pick<Matchup, 'league_id' | 'round' | 'roster_id' | 'points' | 'custom_points'>;

export interface ShownPoints {
  adjustedPoints: number;
  /** Before picks and bans, which only the players' statistics tell. */
  basePoints?: number;
}

/** A team's points. Without statistics, or by a commissioner's word, they are those of its leg. */
function readShownPoints(state: RootState, leg: Leg): ShownPoints {
  const points = getLegPoints(leg);
  const { league_id: leagueId, round: week, roster_id: rosterId } = leg;
  if (!canAddUpWeek(state, leagueId, week)) {
    return { adjustedPoints: points, basePoints: points === 0 ? 0 : undefined };
  }
  const { basePoints, adjustedPoints } = getLolSide(state, leagueId, week, rosterId);
  return { basePoints, adjustedPoints: leg.custom_points == null ? adjustedPoints : points };
}

/** Those of one leg, or of both weeks of a playoff round that lasts two. */
export const useShownPoints = (legs: readonly Leg[]) =>
  useAppSelectorShallowEqual((state): ShownPoints => {
    const parts = legs.map((leg) => readShownPoints(state, leg));
    const isWorkedOut = parts.every(({ basePoints }) => basePoints !== undefined);
    return {
      adjustedPoints: sumBy(parts, ({ adjustedPoints }) => adjustedPoints),
      basePoints: isWorkedOut ? sumBy(parts, ({ basePoints = 0 }) => basePoints) : undefined,
    };
  });
