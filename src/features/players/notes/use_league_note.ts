/*
 * Reads one player's note from the store and has the statuses of the whole league loaded while
 * they are missing.
 */
import { useAppSelector } from '@/core/store';
import { getLeaguePlayersStatus } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';

/** What the commissioner has noted on a player; empty if nothing. */
export function useLeagueNote(leagueId: string, playerId: string): string {
  // The key names just the league, so the notes of many players share one load.
  useLoadWhenMissing(
    `player statuses ${leagueId}`,
    (dispatch) => dispatch(getLeaguePlayersStatus(leagueId)),
    useAppSelector(({ league }) => !!leagueId && !league.leaguePlayersStatusMap[leagueId]),
  );
  return useAppSelector(
    ({ league }) => league.leaguePlayersStatusMap[leagueId]?.[playerId]?.metadata?.note ?? '',
  );
}
