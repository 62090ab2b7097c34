import { useAppSelectorShallowEqual } from '@/core/store';
import { openGameAbove } from '@/features/scores/open_game';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getPlayerGame, type PlayerWeek } from './player_week';

/**
 * Opens the page of the game that a player's row tells of: the one that counts, unless another is
 * given. There is nothing to press while his week has no game.
 */
export function usePlayerGamePress(
  asked: PlayerWeek,
  { gameId: givenId, tab = 'fantasy' }: { gameId?: string; tab?: 'fantasy' | 'stats' } = {},
): (() => void) | undefined {
  const { leagueId, week } = asked;
  const { sport, season, gameId } = useAppSelectorShallowEqual((state) => ({
    sport: state.league.leaguesMap[leagueId]?.sport ?? '',
    season: state.league.leaguesMap[leagueId]?.season ?? '',
    gameId: givenId ?? getPlayerGame(state, asked)?.game_id,
  }));
  if (!gameId) return undefined;
  return () =>
    openGameAbove({
      sport,
      seasonType: REGULAR_SEASON,
      season,
      week,
      gameId,
      leagueId,
      initialTabKey: tab,
    });
}
