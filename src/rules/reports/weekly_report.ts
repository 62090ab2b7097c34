import type { ById } from '@/utils/records';
import type { MemberRules } from '../league';

export interface ScoreEntry {
  roster_id: number;
  points?: number;
}

/** A score beside what it is measured by: the best possible lineup's, or the projection. */
export interface MeasuredEntry extends ScoreEntry {
  max_points?: number;
  proj_points?: number;
}

/** One matchup. The first side is the one that the award is about. */
export interface PairEntry {
  roster_id_1: number;
  points_1?: number;
  roster_id_2: number;
  points_2?: number;
  max_points?: number;
}

export interface ReportPlayer {
  player_id: string;
  first_name?: string | null;
  last_name?: string | null;
  team?: string | null;
}

export interface PlayerEntry extends ScoreEntry {
  player?: ReportPlayer;
  /** Football: where his line of the week belongs. */
  stats?: { sport?: string; season?: string; week?: number; team?: string; opponent?: string };
  /** Basketball: the game that counted. */
  team?: string;
  opponent?: string;
  home_team?: string;
}

export interface FreeAgentEntry extends ReportPlayer {
  position?: string;
  fantasy_positions?: string[];
  /** In an average game. */
  points?: number;
}

export interface StandingsEntry extends ScoreEntry {
  wins?: number;
  losses?: number;
  ties?: number;
  /** "3W", "1L". */
  streak?: string;
  points_against?: number;
}

export type ReportOwner = Partial<MemberRules>;

/** What the server writes about a league's week. Any entry may be missing. */
export interface WeeklyReport {
  week?: number;
  roster_user_map?: ById<ReportOwner>;
  /** The highest first. */
  top_scorers?: ScoreEntry[];
  highest_scorer?: ScoreEntry;
  lowest_scorer?: ScoreEntry;
  best_manager?: MeasuredEntry;
  worst_manager?: MeasuredEntry;
  overachiever?: MeasuredEntry;
  underachiever?: MeasuredEntry;
  highest_loser?: PairEntry;
  lowest_winner?: PairEntry;
  blowout?: PairEntry;
  nailbiter?: PairEntry;
  /** By position: the best starter, the best player left on a bench, and the best of nobody's. */
  stars?: ById<PlayerEntry>;
  bench?: ById<PlayerEntry>;
  top_free_agents?: ById<FreeAgentEntry>;
  /** The leader first. */
  standings?: StandingsEntry[];
}
