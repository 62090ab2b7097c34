import type { LeagueSettings } from '@/constants/league_defaults';
import type { PlayoffBracketMatch } from '@/rules/playoffs';
import type { Player } from '@/state/player';
import type { ById } from '@/utils/records';

export type { LeagueTemplate, RosterDraftPick } from '@/rules/league';
export type { PlayoffBracketMatch };

/** Numeric rules; a missing key reads as 0 unless its reader knows another default. */
export type NumberMap = Readonly<Record<string, number>>;
export type ScoringSettings = NumberMap;
export type RosterSettings = NumberMap;
export type { LeagueSettings };
export type TextMap = Readonly<Partial<Record<string, string>>>;

export interface League {
  league_id: string;
  name: string;
  avatar?: string | null;
  sport: string;
  season: string;
  season_type: string;
  status: 'pre_draft' | 'drafting' | 'in_season' | 'post_season' | 'complete';
  total_rosters: number;
  draft_id?: string | null;
  previous_league_id?: string | null;
  company_id?: string | null;
  /** Slot names in display order, "BN" once for each bench place. */
  roster_positions: readonly string[];
  scoring_settings: ScoringSettings;
  settings: LeagueSettings;
  metadata?: TextMap | null;
  /** The user's own place for the league in lists; a negative number archives it. */
  display_order?: number | null;
  last_message_id?: string | null;
  last_message_time?: number | null;
  last_message_attachment?: unknown;
  last_message_text?: string | null;
  last_message_text_map?: unknown;
  last_author_id?: string | null;
  last_author_avatar?: string | null;
  last_author_display_name?: string | null;
  last_author_is_bot?: boolean | null;
  last_pinned_message_id?: string | null;
  last_read_id?: string | null;
  /** The user's leg of the current week, then the opponent's. */
  matchup_legs?: readonly NamedMatchup[] | null;
}

/** A league as the start-up load brings it: with its members and rosters. */
export interface LeagueWithTeams extends League {
  users?: readonly LeagueUser[] | null;
  rosters?: readonly Roster[] | null;
}

export interface LeagueUser {
  user_id: string;
  league_id: string;
  display_name: string;
  avatar?: string | null;
  /** A commissioner; a league may have several. */
  is_owner?: boolean | null;
  is_bot?: boolean | null;
  settings?: NumberMap | null;
  metadata?: TextMap | null;
}

export type MemberMetadata = Pick<LeagueUser, 'user_id' | 'league_id' | 'metadata'>;

export interface Roster {
  /** 1 to `total_rosters` of the league. */
  roster_id: number;
  league_id: string;
  owner_id?: string | null;
  co_owners?: readonly string[] | null;
  players?: readonly string[] | null;
  /** One player id for each starting slot, "0" for an empty one. */
  starters?: readonly string[] | null;
  reserve?: readonly string[] | null;
  taxi?: readonly string[] | null;
  keepers?: readonly string[] | null;
  player_map?: Readonly<Record<string, Player>> | null;
  settings?: RosterSettings | null;
  metadata?: TextMap | null;
}

/** One roster's side of a matchup in one week; legs with the same `matchup_id` face each other. */
export interface Matchup extends PickAndBan {
  league_id: string;
  round: number;
  leg: number;
  matchup_id?: number | null;
  roster_id: number;
  starters?: readonly string[] | null;
  players?: readonly string[] | null;
  player_map?: Readonly<Record<string, Player>> | null;
  points?: number | null;
  proj_points?: number | null;
  max_points?: number | null;
  /** The commissioner's override, shown in place of `points`. */
  custom_points?: number | null;
  /** Basketball: the game in which each starter counts, by player id. */
  starters_games?: TextMap | null;
}

/** League of Legends: position → champion. */
export interface PickAndBan {
  /** For the roster's own players. */
  picks?: TextMap | null;
  /** For the opponent's. */
  bans?: TextMap | null;
}

export interface NamedMatchup extends Matchup {
  team_name?: string | null;
  team_avatar?: string | null;
}

export interface Transaction {
  transaction_id: string;
  /** A "draft_pick" is listed only in a player's own history. */
  type: 'trade' | 'waiver' | 'free_agent' | 'commissioner' | 'draft_pick';
  status: 'pending' | 'proposed' | 'complete' | 'rejected' | 'failed' | 'canceled';
  league_id: string;
  leg: number;
  creator: string;
  created: number;
  status_updated: number;
  roster_ids: readonly number[];
  consenter_ids?: readonly number[] | null;
  /** Player id → the roster that he joins. */
  adds?: NumberMap | null;
  /** Player id → the roster that he leaves. */
  drops?: NumberMap | null;
  /** Read with `parsePickTrade`. */
  draft_picks?: readonly string[] | null;
  /** "<sending roster>,<receiving roster>,<amount>" */
  waiver_budget?: readonly string[] | null;
  /** `expires_at` is in seconds. */
  settings?: NumberMap | null;
  metadata?: TextMap | null;
  player_map?: Readonly<Record<string, Player>> | null;
}

export type TradeProposal = Transaction & { type: 'trade' };
export type WaiverClaim = Transaction & { type: 'waiver' };

export interface LeaguePlayerStatus {
  league_id: string;
  /** A player id, or the key of a draft pick. */
  player_id: string;
  /** `otb`: the roster that has put it on the trade block; `waiver_clears_at`, in seconds. */
  settings?: NumberMap | null;
  /** `likes`: the interested rosters, joined by commas; `note`: the commissioner's. */
  metadata?: TextMap | null;
}

export interface Playoffs {
  bracket: readonly PlayoffBracketMatch[];
  loserBracket: readonly PlayoffBracketMatch[];
}

export interface StandingsEntry {
  league_id: string;
  roster_id: number;
  round: number;
  rank?: number | null;
  points: number;
  points_against: number;
  wins: number;
  losses: number;
  ties: number;
  record?: string | null;
  correct_picks?: number | null;
  total_picks?: number | null;
  correct_bans?: number | null;
  total_bans?: number | null;
}

/** A report that the server keeps: a league's history, its reports, a week's stat corrections. */
/** Player → statistic → its value before and after a correction. */
export type StatCorrections = ById<ById<readonly [before?: number | null, after?: number | null]>>;

export interface MetadataRecord<Data = unknown> {
  key: string;
  type: string;
  data: Data;
  last_updated?: number | null;
  created?: number | null;
}

export type { ManualLeagueHistory } from '@/rules/history';

export interface OnboardingRewards {
  mock_draft?: unknown;
  invite_friends?: unknown;
  learn?: unknown;
  create_league?: unknown;
}

/** One of a user's brackets in a pool. */
export type BracketEntry = Roster;

/** Whom an entry expects to win one game of the tournament. */
export interface BracketPick {
  league_id: string;
  roster_id: number;
  game_id: string;
  round: number;
  /** Missing while the pick names only a seed that a play-in game has still to fill. */
  team?: string | null;
  team_seed?: number | null;
  team_bracket?: string | null;
  points?: number | null;
}

export interface GlobalBracketStanding extends Pick<Roster, 'metadata' | 'settings'> {
  rank: number;
  username: string;
  avatar?: string | null;
}

export interface TournamentTeam {
  team: string;
  name?: string | null;
  metadata?: ById<unknown> | null;
}
