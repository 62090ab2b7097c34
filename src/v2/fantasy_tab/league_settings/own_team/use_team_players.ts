import { useAppSelector } from '@/core/store';
import { EMPTY_SLOT } from '@/rules/league';
import { getLeagueRosters } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';

/** The players of a team as the server has it now: first those who start. */
export function useTeamPlayers(leagueId: string, rosterId: number | undefined) {
  const roster = useAppSelector(
    ({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId ?? ''],
  );
  const { loading, hasFailed, retry } = useLoadWhenMissing(`team_players/${leagueId}`, (dispatch) =>
    dispatch(getLeagueRosters(leagueId, true, { staleTime: 0 })),
  );
  const { starters, players: squad, player_map: playersById } = roster ?? {};
  const ids = new Set([...(starters ?? []), ...(squad ?? [])]);
  ids.delete(EMPTY_SLOT);
  const players = [...ids].flatMap((id) => playersById?.[id] ?? []);
  return { roster, ids, players, loading, hasFailed, retry };
}
