import { useAppSelector } from '@/core/store';
import { getSeasonForSport, type MatchmakingGame } from '@/rules/matchmaking';
import { getMatchmakingLeague } from '@/state/matchmaking';
import { getCreateSeason } from '@/state/sport_info';
import { useLoadWhenMissing } from '@/ui/hooks';

export interface LobbyParams {
  sport: string;
  season?: string;
  seasonType?: string;
  /** A lobby to show at once. */
  openLobbyId?: string;
}

/** Whatever the opener left out: the lobby's own season, or the one that new leagues are made for. */
export function useLobbyGame(params: LobbyParams): MatchmakingGame | undefined {
  const { sport, openLobbyId = '' } = params;
  const { season, seasonType } = getSeasonForSport(sport, params.season, params.seasonType);
  const createSeason = useAppSelector((state) => getCreateSeason(state, sport));
  const lobby = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[openLobbyId]);
  const { loading } = useLoadWhenMissing(
    `lobby:${openLobbyId}`,
    (dispatch) => dispatch(getMatchmakingLeague(openLobbyId)),
    !!openLobbyId && !lobby,
  );
  if (season) return { sport, season, season_type: seasonType };
  if (loading) return undefined;
  if (lobby?.lobby_id) return lobby;
  return { sport, season: createSeason, season_type: seasonType };
}
