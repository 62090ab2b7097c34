import { field } from '@/core/api';
import type { Transaction } from '../types';

const TRANSACTION_FIELDS =
  'adds consenter_ids created creator draft_picks drops league_id leg metadata player_map roster_ids settings status status_updated transaction_id type waiver_budget';

/** Offers and claims that somebody has still to decide on. */
export const openTransactionsField = (leagueId: string) =>
  field<Transaction[]>(
    'league_transactions_filtered',
    {
      league_id: ['String!', leagueId],
      roster_id_filters: ['[Int]', []],
      type_filters: ['[String]', []],
      leg_filters: ['[Int]', []],
      status_filters: ['[String]', ['pending', 'proposed']],
    },
    TRANSACTION_FIELDS,
  );
