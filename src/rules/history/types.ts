import type { PlayoffBracketMatch } from '../playoffs/types';

/** Team names as they were typed. */
export type TopStandings = Partial<Record<'first_place' | 'second_place' | 'third_place', string>>;

/** A count is null once its field was cleared, and missing where nothing was ever typed. */
export interface ManualStanding extends Partial<Record<'wins' | 'losses' | 'ties', number | null>> {
  name?: string;
}

export interface LeagueNote {
  title?: string;
  description?: string;
}

/** What a commissioner has typed: a season from before the league came here, or notes on a later one. */
export interface ManualLeagueHistory {
  season: string;
  top_standings?: TopStandings | null;
  /** In the order in which the teams finished. */
  season_standings?: readonly ManualStanding[] | null;
  league_notes?: readonly LeagueNote[] | null;
}

/** Every season of a league is a league of its own. */
export interface LineageEntry {
  league_id: string;
  season: string;
}

export interface HistoryStandingRow {
  roster_id: number;
  wins?: number;
  losses?: number;
  ties?: number;
  /** With its fraction, unlike a roster's. */
  fpts?: number;
  /** Only breaks ties. */
  fpts_decimal?: number;
  fpts_against?: number;
  total_transactions?: number;
  total_messages?: number;
  /** A fixed place, which holds over the record. */
  rank?: number;
}

export interface HistorySeasonData extends LineageEntry {
  standings: readonly HistoryStandingRow[];
  bracket: readonly PlayoffBracketMatch[];
}

export interface HistoryHighScore {
  roster_id: number;
  season: string;
  round: number;
  score: number;
  player?: {
    player_id: string;
    sport: string;
    first_name?: string | null;
    last_name?: string | null;
    position?: string | null;
    team?: string | null;
  };
}

/** What the server knows of a league's past. Only the lineage holds a season that is still running. */
export interface LeagueHistoryReport {
  lineage?: readonly LineageEntry[];
  seasons?: readonly HistorySeasonData[];
  standings?: readonly HistoryStandingRow[];
  weekly_high_scores?: readonly HistoryHighScore[];
  player_high_scores?: readonly HistoryHighScore[];
}
