import type { PlayerStatLine } from '@/core/services';
import type { ById } from '@/utils/records';

export type { DepthChart, Player, PlayerStatLine, StatCategory } from '@/core/services';

/** Week → its line, or its lines where a player has several games a week. */
export type LinesByWeek = ById<PlayerStatLine | readonly PlayerStatLine[] | null>;

/** A news item, or the outlook for a season, whose text is `metadata.description`. */
export interface PlayerNews {
  player_id: string;
  sport: string;
  published: number;
  source: string;
  source_key: string;
  metadata: Readonly<Record<string, string>>;
}

/** Sentences about a player, under "line1", "line2" and so on, and a "blurb" for the draft. */
export interface PlayerHighlights {
  metadata?: ById<string> | null;
}

/** Percentages of the platform's leagues in which a player is on a roster, and in a lineup. */
export interface Ownership {
  owned: number;
  started: number;
}

export interface ScheduledGame {
  game_id: string;
  date: string;
  week: number;
  status: string;
  home: { team: string };
  away: { team: string };
}
