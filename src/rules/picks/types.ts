import type { Score } from '@/core/services';
import type { ById } from '@/utils/records';

/** The side of a line: "over" is shown as MORE, "under" as LESS. */
export type PickOutcome = 'over' | 'under';

/** The statistic that a line is about, such as "passing_yards"; `wager_types.ts` lists them. */
export type WagerType = string;

/** "suspended" is shown but can't be chosen, "closed" is withdrawn. */
export type LineStatus = 'active' | 'suspended' | 'closed';

/** The game, the player and the statistic that a line is about. */
export interface LineSubject {
  sport: string;
  season: string;
  season_type: string;
  game_id: string;
  /** "player" for all lines of players. */
  subject_type: string;
  subject_id: string;
  wager_type: WagerType;
}

export interface PlayerOfLine {
  first_name?: string;
  last_name?: string;
  team?: string;
  position?: string;
  sport?: string;
}

/** One side of a line group, with a price of its own. */
export interface LineOption extends LineSubject {
  line_id: string;
  outcome: PickOutcome;
  /** "over_under". */
  outcome_type: string;
  /** What the player must stay above or below. */
  outcome_value: number;
  payout_multiplier: number | string;
  subject?: PlayerOfLine;
  status?: LineStatus;
}

/** Whether a player's statistic will end above or below a value, with both sides as options. */
export interface LineGroup extends LineSubject {
  options: readonly LineOption[];
  status: LineStatus;
  /** Of two copies of a group, the one with the greater value is the newer. */
  updated_at?: number | string;
  pick_stats?: { popularity?: number; counts?: { total?: number } };
  /** "line_promotion" is the copy of a line on better terms, under the same key. */
  line_type?: 'normal' | 'line_promotion';
  /** The state of the game when the group was sent. */
  game_status?: string;
  market_type?: string;
}

/** The lines of a sport, as the query cache holds them. */
export interface SportLines {
  lineGroupsMap: ById<LineGroup>;
  /** Player id → the keys of his open groups. */
  lineGroupsByPlayerIdMap: ById<readonly string[]>;
}

/** The lines that are open while one game is played. */
export type InGameLineGroupsMap = ById<LineGroup>;

/** How users have split over the two sides of a line, in percent. */
export interface LinePickPercentage extends Omit<LineSubject, 'wager_type'> {
  wager_type?: WagerType;
  market_type?: string;
  pick_percentage: { over: number; under: number };
}

export type PickPercentagesMap = ById<readonly LinePickPercentage[]>;

/** A line on better terms, for those to whom it is offered. */
export interface LinePromotion extends LineSubject {
  /** The most that an entry with this line may cost, in dollars. */
  amount_limit?: number | null;
  /** "new_users" and other audiences. */
  eligible_targets?: readonly string[] | null;
}

/** Sport → line-group key → the user's promotion. */
export type MyPromoLinesMap = ById<ById<LinePromotion>>;

/** A picked line, as it stands now. It can take its group's place wherever one is read. */
export interface LegLine extends LineOption {
  score?: Partial<Score>;
  metadata?: {
    /** What the player reached, as a number in text; "dnp" or "dns" if he didn't play. */
    recorded_result?: string | null;
    correction?: unknown;
  } | null;
  result?: 'won' | 'lost';
  closed?: boolean | null;
}

/** One pick of an entry. */
export interface ParlayLeg {
  line_id: string;
  line?: LegLine;
  /** "won", "lost", "pushed" or "canceled"; anything else is still open. */
  status?: string;
  graded_at?: number | null;
  sport?: string;
  game_id?: string;
  subject_id?: string;
}

export interface ParlayDisplayData {
  /** One of `PARLAY_TYPES`. */
  type?: string;
  entry_name?: string | null;
  disable_copy?: boolean | null;
  /** User ids, as a JSON list. */
  copying_users?: string | null;
  copies_count?: number | null;
  /** "true" when the owner has canceled it, and not the platform. */
  user_canceled?: string | null;
  /** The protected pick that it was placed with. */
  promo_id?: string | null;
}

/** A paid entry: several picks that must all come true. */
export interface Parlay {
  parlay_id: string;
  /** The id that the app made up for it, so that it is placed once. */
  client_id?: string | null;
  user_id: string;
  /** The squad or league with which it is shared. */
  league_id?: string | null;
  /** "won", "lost" and "canceled" are final; anything else is open. */
  status: string;
  created: number;
  legs?: readonly ParlayLeg[] | null;
  currency_amount: number;
  currency_type: string;
  /** One less than the odds that are shown. */
  multiplier?: number | null;
  graded_multiplier?: number | null;
  max_multiplier?: number | null;
  max_payout?: number | null;
  display_data?: ParlayDisplayData | null;
}

/** The lines of an entry that is being put together, in the order in which they were picked. */
export interface PickedLines {
  lineGroupsMap: ById<LineGroup>;
  /** The same keys → the chosen option's `line_id`. */
  lineIdsMap: ById<string>;
}
