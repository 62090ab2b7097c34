import type { Score } from '@/core/services';

interface TeamOfGame {
  team: string;
  points?: number;
  score?: number;
}

/** A professional game: to come, running or over. */
export interface Game extends Score {
  metadata?: {
    /** The team's letters, or a record of the team in this game. */
    home_team?: string | TeamOfGame;
    away_team?: string | TeamOfGame;
    home_score?: number;
    away_score?: number;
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
