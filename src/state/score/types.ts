import type { Score } from '@/core/services';
import type { TeamOfGame } from '@/rules/games';
import type { HeroMap } from '@/rules/lol';

interface Scoreboard {
  home_score?: number;
  away_score?: number;
  home_points?: number;
  away_points?: number;
  /** "1" to "5", or a word such as "HALF". */
  quarter?: string;
  quarter_num?: number;
  time_remaining?: string;
  /** Basketball's and hockey's word for the time remaining. */
  clock?: string;
  period?: number;
  current_inning?: number;
  /** "T", "M" or "B": top, middle or bottom. */
  current_inning_half?: string;
}

/** League of Legends has records of matches, and of each of their games. */
interface SeriesDetails {
  type?: 'match' | 'game';
  match_id?: string;
  number_of_games?: number;
  winner_team?: string;
  hero_map?: HeroMap;
  /** A match's name and place in the playoffs. */
  name?: string;
  round?: number;
  game_number?: number;
}

/** A professional game: to come, running or over. */
export interface Game extends Score {
  metadata?: Scoreboard &
    SeriesDetails & {
      /** The team's letters, or a record of the team in this game. */
      home_team?: string | TeamOfGame;
      away_team?: string | TeamOfGame;
      /** "UPPER", "LOWER" or "FINAL"; in the college tournament, the region. */
      bracket?: string;
      /** Of a game in a series that may be decided before it: "if-necessary" or "unnecessary". */
      status?: string;
      scheduled?: string;
      date_time?: string;
      has_started?: boolean;
      is_in_progress?: boolean;
      is_over?: boolean;
      canceled?: boolean;
    };
}

/** The week that a team's game is looked up by. */
export interface GameWeek {
  sport: string;
  season: string;
  seasonType: string;
  week: number;
}

/** The two sides of a tournament's game, as far as they are known. */
export interface Pairing {
  homeTeam?: string;
  awayTeam?: string;
}

export interface FirstFourGame extends Required<Pairing> {
  winner?: string;
}

/** The team's code stands under `team` or under `name`, as the sport has it. */
export interface TeamStanding {
  team?: string;
  name?: string;
  w: number;
  l: number;
}
