/** Matchmaking takes place within one season of one sport. */
export interface MatchmakingGame {
  sport: string;
  season: string;
  season_type: string;
}

/** A game as the server names it. */
export interface GameName {
  game: string;
  game_bucket: string;
}

const GAME_PREFIX = 'fantasy_';

export const nameGame = ({ sport, season, season_type }: MatchmakingGame): GameName => ({
  game: `${GAME_PREFIX}${sport}`,
  game_bucket: `${season_type}_${season}`,
});

/** The season stands before its type: the other way round than in the server's name. */
export const getGameKey = ({ sport, season, season_type }: MatchmakingGame) =>
  `${sport}_${season}_${season_type}`;

export function parseGameInfo(game?: string | null, gameBucket?: string | null) {
  const sport = (game ?? '').replace(GAME_PREFIX, '');
  const [seasonType, ...rest] = (gameBucket ?? '').split('_');
  const season = rest.join('_');
  return { sport, seasonType, season, key: getGameKey({ sport, season, season_type: seasonType }) };
}

/** The season in which a game's lobbies lie. Pools live in the postseason, squads in no season. */
export function getSeasonForSport(sport: string, season?: string, seasonType?: string) {
  if (sport === 'lounge') return { season: 'lounge', seasonType: 'lounge' };
  return { season, seasonType: sport === 'cbb' ? 'post' : seasonType || 'regular' };
}
