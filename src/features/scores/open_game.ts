import { isFootball } from '@/constants/sports';
import type { Score } from '@/core/services';
import { getCurrentMainRouteData, navigateMain, useAppNavigation } from '@/navigation';

/** What a game's page is opened with. `week` or `date` only say in which list the game is found. */
export interface GameParams {
  sport: string;
  seasonType: string;
  season: string;
  gameId: string;
  week?: number;
  date?: string;
  /** The league that it is opened from. */
  leagueId?: string;
  /** The tab that shows first. */
  initialTabKey?: string;
  headerButtonType?: 'close';
}

/** Football is listed by the week, every other sport by the day. */
export const toGameParams = (game: Score): GameParams => ({
  sport: game.sport,
  seasonType: game.season_type,
  season: game.season,
  gameId: game.game_id,
  ...(isFootball(game.sport) ? { week: game.week } : { date: game.date }),
});

/** For rows in leagues and cards: the game's page lies over them, and closes back to them. */
export function openGameAbove(params: GameParams): void {
  navigateMain('ScoreDetailModal', { headerButtonType: 'close', ...params });
}

/** What a tile, pill or banner does when it is pressed. An open page turns to the pressed game. */
export function useGamePress(game: Score): () => void {
  const navigation = useAppNavigation();
  return () => {
    const params = toGameParams(game);
    // New params take the place of all old ones, so nothing of the game before is left.
    if (getCurrentMainRouteData().routeName === 'ScoreDetailModal') openGameAbove(params);
    else navigation.navigate('ScoreDetailScreen', params);
  };
}
