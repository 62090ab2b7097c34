import type { Player } from './player_records';

/** Where the ball lies, in a scoreboard and in a play. */
export interface FieldPosition {
  /** The team with the ball. */
  possession?: string;
  down?: number;
  distance?: number;
  /** The provider's own text, for when the distance is missing. */
  down_and_distance?: string;
  yard_line?: number;
  /** The team in whose half that line is. */
  yard_line_territory?: string;
}

/** What happened, in the fields of the play's sport. */
export interface PlayDetails extends FieldPosition {
  /** "Rush", "PassIntercepted", "threepointmade", "turnover", … */
  type?: string;
  /** A play without one is never shown. */
  description?: string;
  /** The team that is credited with it. */
  team?: string;
  /** The score afterwards. */
  home_points?: number;
  away_points?: number;
  quarter_name?: string;
  time_remaining_minutes?: number;
  time_remaining_seconds?: number;
  /** What each of those involved did. A football play may come without. */
  play_stats?: readonly { player_id?: string; player?: Player; stats: Record<string, number> }[];

  /** Football. The short text "Team Safety" marks a safety. */
  short_description?: string;
  is_scoring_play?: boolean;
  opponent?: string;
  yards_gained?: number;

  /** Basketball: the clock as it is shown. */
  clock?: string;

  /** Baseball. The half is "T", "M" or "B": top, middle or bottom. */
  inning_number?: number;
  half?: string;
}

/** A snap, an event on the court or an at-bat. */
export interface Play {
  /** The same digits as a number and as a text name the same play. */
  play_id: string | number;
  /** Higher is later. */
  sequence: number;
  sport: string;
  season_type: string;
  season: string;
  week: number;
  game_id: string;
  time: number | string;
  metadata?: PlayDetails;
}
