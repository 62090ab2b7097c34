import { useAppSelector } from '@/core/store';

/** What the commissioner has noted on a player; empty if nothing. */
export const useLeagueNote = (leagueId: string, playerId: string): string =>
  useAppSelector(
    ({ league }) => league.leaguePlayersStatusMap[leagueId]?.[playerId]?.metadata?.note ?? '',
  );
