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
    time_remaining?: string;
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
