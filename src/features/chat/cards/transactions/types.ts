import type { WaiverClaim } from '@/rules/league';
import type { LeagueUser } from '@/state/league';
import type { ById } from '@/utils/records';
import type { CardPlayer } from '../types';

export interface MovedPick {
  /** Whose it was at first. */
  roster_id: number;
  season: string;
  round: number;
  /** Roster ids; in an offer between two people, user ids. */
  owner_id?: number | string;
  previous_owner_id?: number | string;
  original_owner_id?: string;
}

/** What one team gets and gives in a transaction. */
export interface RosterSide extends WaiverClaim {
  user?: LeagueUser | null;
  status_updated?: number;
  adds?: readonly CardPlayer[] | null;
  drops?: readonly CardPlayer[] | null;
  added_picks?: readonly MovedPick[] | null;
  dropped_picks?: readonly MovedPick[] | null;
  added_budget?: readonly { amount: number }[] | null;
  dropped_budget?: readonly { amount: number }[] | null;
}

export interface TransactionSummary {
  type: string;
  transaction_id?: string;
  /** Of a trade on which the league votes. */
  poll_id?: string | null;
  /** By roster id. */
  transactions_by_roster?: ById<RosterSide> | null;
}
