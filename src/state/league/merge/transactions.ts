import { TRANSACTION_STATUS } from '@/constants/league';
import { isOfferExpired, movePicks } from '@/rules/league';
import { keepEqual, mergeRecord, withEntry, withoutEntry } from '@/utils/records';
import type { LeagueState, TransactionCounts } from '../state';
import type { RosterDraftPick, Transaction } from '../types';

export function mergeTransactions(
  state: LeagueState,
  leagueId: string,
  answers: readonly (Partial<Transaction> | null | undefined)[],
): LeagueState {
  // An offer may be decided before the answer to it comes.
  const isOvertaken = ({ transaction_id: id, status_updated }: Partial<Transaction>) =>
    (state.transactionsMap[id ?? '']?.status_updated ?? 0) > (status_updated ?? Infinity);
  const received = answers.filter(
    (answer) => answer?.transaction_id && !isOvertaken(answer),
  ) as Transaction[];
  if (!received.length) return state;
  const transactionsMap = { ...state.transactionsMap };
  for (const answer of received) {
    const id = answer.transaction_id;
    transactionsMap[id] = mergeRecord(transactionsMap[id], answer);
  }
  const held = state.transactionsInLeague[leagueId] ?? [];
  const ids = [...new Set([...held, ...received.map((answer) => answer.transaction_id)])];
  // By the time that is shown, however they have come: a list that is cut short shows the latest.
  const timeOf = (id: string) => transactionsMap[id].status_updated ?? 0;
  ids.sort((a, b) => timeOf(b) - timeOf(a));
  const counts = countTransactions(ids.map((id) => transactionsMap[id]));
  return {
    ...state,
    // The server has spoken: there is nothing left to take back.
    endingTransactions: received.reduce(
      (ending, answer) => withoutEntry(ending, answer.transaction_id),
      state.endingTransactions,
    ),
    transactionsMap: keepEqual(state.transactionsMap, transactionsMap),
    transactionsInLeague: withEntry(state.transactionsInLeague, leagueId, keepEqual(held, ids)),
    transactionsCountInLeague: withEntry(
      state.transactionsCountInLeague,
      leagueId,
      keepEqual(state.transactionsCountInLeague[leagueId], counts),
    ),
  };
}

/** One that has just been made or decided. Unlike those of a list, it may move picks. */
export function takeTransaction(
  state: LeagueState,
  { leagueId, transaction }: { leagueId: string; transaction: Partial<Transaction> },
): LeagueState {
  const next = mergeTransactions(state, leagueId, [transaction]);
  const id = transaction.transaction_id ?? '';
  const isComplete = ({ transactionsMap }: LeagueState) =>
    transactionsMap[id]?.status === TRANSACTION_STATUS.COMPLETE;
  const held = state.draftPickTradesInLeague[leagueId];
  if (!held || isComplete(state) || !isComplete(next)) return next;
  return setDraftPicks(next, leagueId, movePicks(held, next.transactionsMap[id].draft_picks ?? []));
}

export function setDraftPicks(
  state: LeagueState,
  leagueId: string,
  rows: readonly RosterDraftPick[],
): LeagueState {
  const held = state.draftPickTradesInLeague;
  return {
    ...state,
    draftPickTradesInLeague: withEntry(held, leagueId, keepEqual(held[leagueId], rows)),
  };
}

interface Ending {
  leagueId: string;
  transactionId: string;
}

/** Shows a claim or an offer as ended while the server is being asked to end it. */
export const beginEnding =
  (status: Transaction['status']) =>
  (state: LeagueState, { leagueId, transactionId }: Ending): LeagueState => {
    const before =
      state.endingTransactions[transactionId] ?? state.transactionsMap[transactionId]?.status;
    if (!before) return state;
    const next = mergeTransactions(state, leagueId, [{ transaction_id: transactionId, status }]);
    return {
      ...next,
      endingTransactions: withEntry(next.endingTransactions, transactionId, before),
    };
  };

export function refuseEnding(state: LeagueState, { leagueId, transactionId }: Ending): LeagueState {
  const status = state.endingTransactions[transactionId];
  if (!status || !state.transactionsMap[transactionId]) return state;
  return mergeTransactions(state, leagueId, [{ transaction_id: transactionId, status }]);
}

/** How many there are by roster, type and status, and under "all" for the whole league. */
function countTransactions(transactions: readonly Transaction[]): TransactionCounts {
  const counts: Record<string, Record<string, Record<string, number>>> = {};
  for (const transaction of transactions) {
    const { type, roster_ids } = transaction;
    const status = isOfferExpired(transaction) ? 'expired' : transaction.status;
    for (const owner of ['all', ...(roster_ids ?? [])]) {
      counts[owner] ??= {};
      counts[owner][type] ??= {};
      counts[owner][type][status] = (counts[owner][type][status] ?? 0) + 1;
    }
  }
  return counts;
}
