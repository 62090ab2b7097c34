import type { ScoreEntry, WeeklyReport } from './weekly_report';

/** With the points before picks and bans. */
export interface LolScoreEntry extends ScoreEntry {
  base_points?: number;
}

interface StarterEntry {
  /** Whose starter he was. */
  roster_id: number;
  player_id: string;
  position?: string;
}

export interface LolStarEntry extends StarterEntry {
  points?: number;
  games?: { hero_id?: string }[];
}

export interface FastFiveEntry extends StarterEntry {
  /** The seconds in which he reached his position's goal. */
  time?: number;
}

/** A team's pick for its own player, or its ban for its opponent's. */
export interface ChampionEntry {
  /** Who has chosen the champion. */
  roster_id: number;
  player_id: string;
  position: string;
  hero_id: string;
  /** What the player has gained, or lost, by it. */
  points: number;
}

/** What the server writes about a League of Legends week. Any entry may be missing. */
export interface LolWeeklyReport
  extends Omit<WeeklyReport, 'stars' | 'highest_scorer' | 'lowest_scorer'> {
  highest_scorer?: LolScoreEntry;
  lowest_scorer?: LolScoreEntry;
  /** The best player of each position. */
  stars?: LolStarEntry[];
  fast_five?: FastFiveEntry[];
  best_pick?: ChampionEntry;
  best_ban?: ChampionEntry;
  /** The champions that most teams everywhere have picked and banned, from the top lane on. */
  tavolen_picks?: string[];
  tavolen_bans?: string[];
}
