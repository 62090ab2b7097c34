import { useAppSelectorShallowEqual } from '@/core/store';
import { getRosterPlayersSentAndReceived } from '@/state/league';

/** The matchup that a row belongs to. */
export interface MatchupRowPlace {
  leagueId: string;
  week: number;
  rosterId1: number;
  /** Missing in a week without an opponent. */
  rosterId2?: number;
}

/** Whether each of a row's two players has left his team since. */
export const useIsOffRoster = (place: MatchupRowPlace, playerId1 = '', playerId2 = '') =>
  useAppSelectorShallowEqual((state) => {
    const { leagueId, week, rosterId1, rosterId2 } = place;
    const changes = getRosterPlayersSentAndReceived(state, leagueId, week, rosterId1, rosterId2);
    return [
      playerId1 in changes.rosterPlayersSentAndReceived1.sentAwayPlayersMap,
      playerId2 in changes.rosterPlayersSentAndReceived2.sentAwayPlayersMap,
    ];
  });
