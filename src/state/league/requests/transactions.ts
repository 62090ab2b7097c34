/*
 * Reads a league's transactions and player statuses, and sends moves, claims, trades and the
 * decisions on them. Creating a move answers with a transaction, whose id and leg, together with
 * the league, are what later decisions need. Requests that differ in nothing but their server
 * field come from two small factories, and those with extra variables are written out.
 */
import { field, mutation, query } from '@/core/api';
import type { LeaguePlayerStatus, Transaction } from '../types';

const TRANSACTION_FIELDS =
  'adds consenter_ids created creator draft_picks drops league_id leg metadata player_map roster_ids settings status status_updated transaction_id type waiver_budget';
const STATUS_FIELDS = 'league_id metadata player_id settings';

/** A list that is missing or empty lets everything through. */
interface TransactionFilters {
  rosterIds?: readonly number[];
  types?: readonly string[];
  legs?: readonly number[];
  statuses?: readonly string[];
  /**
   * Unlike the lists, this has no default and goes out as undefined when it is left out.
   */
  limit?: number;
}

/**
 * The defaults apply to undefined but not to null. Given { types: ['trade'], limit: 20 }, the
 * roster, leg and status filters are sent as empty lists. The filter object itself has no default,
 * so a caller without filters still passes {}.
 */
export const transactionsField = (
  leagueId: string,
  { rosterIds = [], types = [], legs = [], statuses = [], limit }: TransactionFilters,
) =>
  field<Transaction[]>(
    'league_transactions_filtered',
    {
      league_id: ['String!', leagueId],
      roster_id_filters: ['[Int]', rosterIds],
      type_filters: ['[String]', types],
      leg_filters: ['[Int]', legs],
      status_filters: ['[String]', statuses],
      limit: ['Int', limit],
    },
    TRANSACTION_FIELDS,
  );

export interface PlayerArgs {
  league_id: string;
  player_id: string;
}
const PLAYER = { league_id: 'String!', player_id: 'String!' } as const;

export const transactionsByPlayerRequest = query<
  PlayerArgs & { limit?: number; offset?: number },
  Transaction[]
>('league_transactions_by_player', { ...PLAYER, limit: 'Int', offset: 'Int' }, TRANSACTION_FIELDS);

interface MoveArgs {
  league_id: string;
  k_adds?: string[];
  v_adds?: number[];
  k_drops?: string[];
  v_drops?: number[];
}
/**
 * Adds and drops are two separate maps, each split into keys and values that pair up by position.
 * All four lists are optional, so a move may add without dropping, or the reverse.
 */
const MOVE = {
  league_id: 'String!',
  k_adds: '[String]',
  v_adds: '[Int]',
  k_drops: '[String]',
  v_drops: '[Int]',
} as const;

interface SettingsLists {
  k_settings?: string[];
  v_settings?: number[];
}
const SETTINGS = { k_settings: '[String]', v_settings: '[Int]' } as const;

/**
 * The record function gives no key whatever the arguments are, so separate moves are not tied to
 * one another by a shared key.
 */
export const createTransactionRequest = mutation<MoveArgs & { type: string }, Transaction>(
  'league_create_transaction',
  { ...MOVE, type: 'String!' },
  TRANSACTION_FIELDS,
  { isPatient: true, isShared: true, record: () => undefined },
);

export const submitClaimRequest = mutation<MoveArgs & SettingsLists, Transaction>(
  'submit_waiver_claim',
  { ...MOVE, ...SETTINGS },
  TRANSACTION_FIELDS,
  { needsMakeOnce: true },
);

interface OfferArgs extends MoveArgs {
  draft_picks: readonly string[];
  waiver_budget: readonly string[];
  /**
   * GraphQL's Int ends at 2147483647, so a present-day time in milliseconds, about 1.7 trillion,
   * doesn't fit.
   */
  expires_at?: number;
  /**
   * Names a transaction to reject along with the new offer. Decisions identify a transaction by id
   * and leg together, so pass both here too; the types alone would allow one without the other.
   */
  reject_transaction_id?: string;
  reject_transaction_leg?: number;
}

export const proposeTradeRequest = mutation<OfferArgs, Transaction>(
  'propose_trade',
  {
    ...MOVE,
    draft_picks: '[String]',
    waiver_budget: '[String]',
    expires_at: 'Int',
    reject_transaction_id: 'String',
    reject_transaction_leg: 'Int',
  },
  TRANSACTION_FIELDS,
  { needsMakeOnce: true },
);

export interface DecisionArgs {
  league_id: string;
  transaction_id: string;
  leg: number;
}
const DECISION = { league_id: 'String!', transaction_id: 'String!', leg: 'Int!' } as const;

export const updateClaimRequest = mutation<DecisionArgs & SettingsLists, Transaction>(
  'update_waiver_claim',
  { ...DECISION, ...SETTINGS },
  TRANSACTION_FIELDS,
  { isPatient: true },
);

/**
 * Builds a decision that needs nothing beyond league, transaction and leg. Changing the selection
 * or options here changes all the decisions below at once.
 */
const decision = (name: string) =>
  mutation<DecisionArgs, Transaction>(name, DECISION, TRANSACTION_FIELDS, { isShared: true });

export const cancelClaimRequest = decision('cancel_waiver_claim');
export const acceptTradeRequest = decision('accept_trade');
export const rejectTradeRequest = decision('reject_trade');
export const forceCancelRequest = decision('force_cancel_transaction');
export const processTransactionRequest = decision('process_transaction');

export const playerStatusesRequest = query<{ league_id: string }, LeaguePlayerStatus[]>(
  'league_players',
  { league_id: 'String!' },
  STATUS_FIELDS,
);

/**
 * Each change answers with the player's status in the selection that the list query uses, so the
 * answer can replace that player's row.
 */
const statusChange = (name: string) =>
  mutation<PlayerArgs, LeaguePlayerStatus>(name, PLAYER, STATUS_FIELDS);

export const addToTradeBlockRequest = statusChange('add_league_player_trade_block');
export const removeFromTradeBlockRequest = statusChange('remove_league_player_trade_block');
export const likeRequest = statusChange('like_league_player');
export const unlikeRequest = statusChange('unlike_league_player');
export const removeNoteRequest = statusChange('remove_league_player_note');

/**
 * Written out because the note is an extra variable, which statusChange has no room for; removing
 * a note needs only league and player.
 */
export const addNoteRequest = mutation<PlayerArgs & { note: string }, LeaguePlayerStatus>(
  'add_league_player_note',
  { ...PLAYER, note: 'String' },
  STATUS_FIELDS,
);
