import type { LeagueSettingName } from '@/constants/league_defaults';
import type { ManualLeagueHistory } from '@/rules/history';
import type { RosterDraftPick } from '@/rules/league';
import type { Stats } from '../sport/types';
import type { LeagueReport } from './weekly_report';

export interface League {
  league_id: string;
  name: string;
  avatar: string | null;
  sport: string;
  season: string;
  season_type: string;
  status: 'pre_draft' | 'drafting' | 'in_season' | 'post_season' | 'complete';
  total_rosters: number;
  draft_id: string | null;
  previous_league_id: string | null;
  company_id: string | null;
  roster_positions: string[];
  scoring_settings: Stats;
  /** One that is missing is off. */
  settings: Record<LeagueSettingName, number>;
  metadata: Record<string, string>;
}

export interface LeagueUser {
  user_id: string;
  league_id: string;
  display_name: string;
  avatar: string | null;
  /** A commissioner of the league. */
  is_owner: boolean;
  is_bot: boolean;
  settings: Record<string, number>;
  metadata: Record<string, string>;
}

export interface Roster {
  roster_id: number;
  league_id: string;
  owner_id: string | null;
  co_owners: string[];
  players: string[];
  /** One player a starting slot, "0" where the slot is empty. */
  starters: string[];
  reserve: string[];
  taxi: string[];
  keepers: string[];
  settings: Record<string, number>;
  metadata: Record<string, string>;
}

export interface MatchupLeg {
  league_id: string;
  round: number;
  leg: number;
  matchup_id: number;
  roster_id: number;
  starters: string[];
  players: string[];
  /** Of them, who was on the reserve or the taxi squad in that week, and couldn't start. */
  inactive: string[];
  points: number;
  proj_points: number;
  max_points: number;
  custom_points: number | null;
  starters_games: Record<string, string>;
  /** League of Legends: position → champion. */
  picks?: Record<string, string>;
  bans?: Record<string, string>;
  champion_counts?: ChampionCounts;
}

/** Of the champions that a team has picked and banned, how many were played. */
export interface ChampionCounts {
  correct_picks: number;
  total_picks: number;
  correct_bans: number;
  total_bans: number;
}

export interface Transaction {
  transaction_id: string;
  type: 'trade' | 'waiver' | 'free_agent' | 'commissioner';
  status: 'pending' | 'proposed' | 'complete' | 'rejected' | 'failed' | 'canceled';
  league_id: string;
  leg: number;
  creator: string;
  created: number;
  status_updated: number;
  roster_ids: number[];
  consenter_ids: number[];
  adds: Record<string, number>;
  drops: Record<string, number>;
  draft_picks: string[];
  waiver_budget: string[];
  settings: Record<string, number>;
  metadata: Record<string, string>;
}

export interface LeaguePlayerStatus {
  league_id: string;
  player_id: string;
  settings: Record<string, number>;
  metadata: Record<string, string>;
}

/** A league with everything that belongs to it. */
export interface LeagueState {
  league: League;
  members: Map<string, LeagueUser>;
  rosters: Map<number, Roster>;
  /** Week → roster id → leg. */
  legs: Map<number, Map<number, MatchupLeg>>;
  /** Legs whose lineup was set before their week began. */
  plannedLegs: Set<MatchupLeg>;
  /** Roster id → those whom its last change took out of a place, perhaps on the way to another. */
  inTransit: Map<number, string[]>;
  /** Roster ids, the first seed first, as they stood when the playoffs began. */
  playoffSeeds?: number[];
  transactions: Transaction[];
  draftPicks: RosterDraftPick[];
  /** Of a demo league: what its draft is made from when somebody first asks. Empty if to come. */
  seededDraft?: { draftId: string; playersByRoster: string[][] };
  /** Of a demo league's earlier season that nobody has asked for yet: it has only its people. */
  isUnplayed?: boolean;
  players: LeaguePlayerStatus[];
  history: ManualLeagueHistory[];
  /** Week → its report, once somebody has needed it. */
  reports?: Map<number, LeagueReport>;
  /** User id → the place of the league in that person's list; below 0 it is archived. */
  displayOrder: Map<string, number>;
  /** Who has accepted the official rules, where the league is a contest. */
  optedIn: Set<string>;
}
