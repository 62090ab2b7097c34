/** Statistic key → number. */
export type Stats = Record<string, number>;

/**
 * Clubs are dressed up as players too: a team line carries a blank one whose id is the club's code
 * after `TEAM_`.
 */
export interface Player {
  player_id: string;
  sport: string;
  first_name: string;
  last_name: string;
  position: string;
  fantasy_positions: string[];
  team: string | null;
  number: number | null;
  age: number | null;
  height: string | null;
  weight: string | null;
  years_exp: number;
  college: string | null;
  status: string;
  active: boolean;
  injury_status: string | null;
  injury_start_date: string | null;
  injury_notes: string | null;
  injury_body_part: string | null;
  metadata: Record<string, string>;
}

/**
 * The standings count only what is `complete`.
 */
export type GameStatus = 'pre_game' | 'in_game' | 'complete' | 'postponed' | 'canceled';

export interface Game {
  game_id: string;
  sport: string;
  season: string;
  season_type: string;
  week: number;
  date: string;
  start_time: number;
  status: GameStatus;
  last_updated: number;
  metadata: Record<string, unknown>;
}

/**
 * For a team line, `stat` reads a game's standing and `proj` its result, so a projection exists
 * before the game has begun.
 */
export type Category = 'stat' | 'proj';

/**
 * One game's or a whole season's line; `game_id` and `opponent` can be null.
 */
export interface StatLine {
  player_id: string;
  player: Player;
  category: Category;
  sport: string;
  season: string;
  season_type: string;
  week: number | null;
  game_id: string | null;
  date: string | null;
  team: string | null;
  opponent: string | null;
  company: string;
  stats: Stats;
}
