import type { Score } from '@/core/services';
import type { Scoreboard } from '@/rules/games';
import type { HeroMap } from '@/rules/lol';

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
      /** "UPPER", "LOWER" or "FINAL"; in the college tournament, the region. */
      bracket?: string;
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

/** The team's code stands under `team` or under `name`, as the sport has it. */
export interface TeamStanding {
  team?: string;
  name?: string;
  w: number;
  l: number;
  t?: number;
  points_for?: number;
  points_against?: number;
  /** What the team has made sure of: "conference", "division", "wildcard" or "eliminated". */
  playoff_status?: string | null;
}
