export type DraftType = 'snake' | 'linear' | 'auction';
export type DraftStatus = 'pre_draft' | 'drafting' | 'paused' | 'complete';

/**
 * `teams`, `rounds`, `pick_timer` (seconds, 0 without a limit), `reversal_round`, `budget` and its
 * like, with the families `slots_<position>`, `position_limit_<position>` and `budget_<slot>`.
 */
export type DraftSettings = Readonly<Partial<Record<string, number>>>;

/**
 * The name, the `scoring_type`, what kind of draft it is, and where an auction stands. Once a league
 * drafts, also its `roster_ids` by slot, so that each team keeps its own when its owner has gone.
 */
export type DraftMetadata = Readonly<Partial<Record<string, string>>>;

/** User id → slot, counted from 1. */
export type DraftOrder = Readonly<Partial<Record<string, number>>>;

export interface Draft {
  draft_id: string;
  type: DraftType;
  status: DraftStatus;
  sport: string;
  season: string;
  season_type: string;
  league_id?: string | null;
  created?: number | null;
  start_time?: number | null;
  last_picked?: number | null;
  creators?: readonly string[] | null;
  draft_order?: DraftOrder | null;
  last_message_id?: string | null;
  last_message_time?: number | null;
  settings?: DraftSettings | null;
  metadata?: DraftMetadata | null;

  /** From here on the client's own. Pick n is at index n − 1; an open pick leaves its place empty. */
  draftPicks?: readonly (DraftPick | undefined)[];
  usersInDraft?: readonly DraftUser[];
  /** The pick on the clock; 0 once there is none. */
  currentPickNumber?: number;
  /** The latest pick heard live. Unless it is the one before the current pick, some were missed. */
  latestSocketPickNumber?: number;
  user_settings?: UserDraftSettings;
}

export interface DraftPick {
  draft_id?: string;
  pick_no: number;
  player_id: string;
  picked_by?: string | null;
  is_keeper?: boolean | null;
  /** The player as he was; in an auction also the `amount` paid and the `slot` that paid it. */
  metadata?: DraftMetadata | null;
}

/** A nomination or a bid. */
export interface DraftOffer {
  draft_id: string;
  pick_no: number;
  player_id: string;
  user_id?: string | null;
  amount: number;
  slot: number;
  time: number;
  metadata?: DraftMetadata | null;
}

export interface DraftUser {
  user_id: string;
  user_display_name?: string | null;
  user_avatar?: string | null;
  user_is_bot?: boolean | null;
  metadata?: DraftMetadata | null;
}

export interface UserDraftSettings {
  draft_id: string;
  allow_pn: boolean;
  mention_pn: boolean;
}

/** What a draft needs to know of a league's roster. */
export interface DraftRoster {
  roster_id: number;
  owner_id?: string | null;
}

/** Who makes a pick: somebody in the draft, a member of the league, or nobody known. */
export interface PickHolder extends Partial<DraftUser> {
  display_name?: string;
}

/** Round index → slot index → who holds that pick now, and the name on its cell. */
export type DraftPicksTradedMap = Readonly<
  Partial<Record<number, Partial<Record<number, { user: PickHolder; displayName?: string }>>>>
>;
