import { useAppSelectorShallowEqual } from '@/core/store';
import { getIsWeekComplete, getRosterMatchup, type Matchup } from '@/state/league';

export interface MatchupPlace {
  leagueId: string;
  /** The team on the left. */
  rosterId1: number;
  week: number;
  /** A schedule hands in its own legs; otherwise they are those of the league's week. */
  matchupRoster1?: Matchup;
  matchupRoster2?: Matchup;
}

/** Who meets whom. Live points change none of it, so that they redraw only the figures. */
export const useMatchupFacts = (place: MatchupPlace) =>
  useAppSelectorShallowEqual((state) => {
    const { leagueId, rosterId1, week, matchupRoster1, matchupRoster2 } = place;
    const { leg, opponentLeg } = matchupRoster1
      ? { leg: matchupRoster1, opponentLeg: matchupRoster2 }
      : getRosterMatchup(state, leagueId, week, rosterId1);
    return {
      hasLeg: !!leg,
      rosterId2: opponentLeg?.roster_id,
      /** The other side may still be loading. */
      hasOpponent: leg?.matchup_id != null,
      isMatchupComplete: getIsWeekComplete(state, leagueId, week),
    };
  });
