import { TRANSACTION_STATUS } from '@/constants/league';
import { keepEqual, mergeRecord, withEntry } from '@/utils/records';
import type { LeagueState, TransactionCounts } from '../state';
import type { Transaction } from '../types';

export function mergeTransactions(
  state: LeagueState,
  leagueId: string,
  answers: readonly (Partial<Transaction> | null | undefined)[],
): LeagueState {
  const received = answers.filter((answer) => answer?.transaction_id) as Transaction[];
  if (!received.length) return state;
  const transactionsMap = { ...state.transactionsMap };
  for (const answer of received) {
    const id = answer.transaction_id;
    transactionsMap[id] = mergeRecord(transactionsMap[id], answer);
  }
  const held = state.transactionsInLeague[leagueId] ?? [];
  const ids = [...new Set([...held, ...received.map((answer) => answer.transaction_id)])];
  const counts = countTransactions(ids.map((id) => transactionsMap[id]));
  return {
    ...state,
    transactionsMap: keepEqual(state.transactionsMap, transactionsMap),
    transactionsInLeague: withEntry(state.transactionsInLeague, leagueId, keepEqual(held, ids)),
    transactionsCountInLeague: withEntry(
      state.transactionsCountInLeague,
      leagueId,
      keepEqual(state.transactionsCountInLeague[leagueId], counts),
    ),
  };
}

/** How many there are by roster, type and status, and under "all" for the whole league. */
function countTransactions(transactions: readonly Transaction[]): TransactionCounts {
  const counts: Record<string, Record<string, Record<string, number>>> = {};
  for (const transaction of transactions) {
    const { type, roster_ids } = transaction;
    const status = isExpired(transaction) ? 'expired' : transaction.status;
    for (const owner of ['all', ...(roster_ids ?? [])]) {
      counts[owner] ??= {};
      counts[owner][type] ??= {};
      counts[owner][type][status] = (counts[owner][type][status] ?? 0) + 1;
    }
  }
  return counts;
}

/** An offer lapses when its time comes and nobody has answered it. */
function isExpired({ status, settings }: Transaction): boolean {
  const expiresAt = settings?.expires_at;
  return status === TRANSACTION_STATUS.PROPOSED && !!expiresAt && expiresAt * 1000 <= Date.now();
}
