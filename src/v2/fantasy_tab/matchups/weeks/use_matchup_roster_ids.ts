import { useAppSelector } from '@/core/store';
import { getMyRosterId, getSortedRosterIdForMatchupsInLeague } from '@/state/league';

/** One team of each of a week's matchups, the user's own first. */
export const useMatchupRosterIds = (leagueId: string, week: number) =>
  useAppSelector((state) =>
    getSortedRosterIdForMatchupsInLeague(state, leagueId, week, getMyRosterId(state, leagueId)),
  );
