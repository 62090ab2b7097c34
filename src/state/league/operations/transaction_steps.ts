import type { Answered } from '@/core/api';
import { type RootState, serverOperation } from '@/core/store';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import type { DecisionArgs } from '../requests/transactions';
import type { NumberMap, Transaction } from '../types';
import { reloadMoves } from './reloads';

/** `adds` and `drops` are player → the roster that he joins, or leaves. */
export const encodeMove = (leagueId: string, adds: NumberMap, drops: NumberMap) => ({
  league_id: leagueId,
  ...encodeKeyValueLists('adds', adds),
  ...encodeKeyValueLists('drops', drops),
});

export const findWithStatus =
  (transactionId: string, ...statuses: Transaction['status'][]) =>
  ({ league }: RootState) => {
    const held = league.transactionsMap[transactionId];
    return held && statuses.includes(held.status) && held;
  };

/** A change that the server answers with the transaction as it is afterwards. */
export const changeTransaction = (
  name: 'SUBMIT_WAIVER_CLAIM' | 'UPDATE_WAIVER_CLAIM' | 'PROPOSE_TRADE' | 'PROCESS_TRANSACTION',
  leagueId: string,
  request: () => Promise<Answered<Transaction>>,
  findMade?: (state: RootState) => Transaction | false | undefined,
) =>
  serverOperation({
    request,
    completed: (transaction) =>
      transaction && { type: `league/${name}_COMPLETED`, leagueId, transaction },
    failed: { type: `league/${name}_ERROR` },
    reload: reloadMoves(leagueId),
    findMade,
  });

/** A claim or an offer that is ended leaves its list at once, and is back if the server refuses. */
export const endTransaction =
  (
    name: 'CANCEL_WAIVER_CLAIM' | 'REJECT_TRADE' | 'FORCE_CANCEL_TRADE',
    request: (args: DecisionArgs) => Promise<Answered<Transaction>>,
  ) =>
  (transactionId: string, leagueId: string, leg: number) =>
    serverOperation({
      start: { type: `league/${name}`, leagueId, transactionId },
      request: () => request({ league_id: leagueId, transaction_id: transactionId, leg }),
      completed: (transaction) =>
        transaction && { type: `league/${name}_COMPLETED`, leagueId, transaction },
      failed: { type: `league/${name}_ERROR` as const, leagueId, transactionId },
      reload: reloadMoves(leagueId),
      findMade: findWithStatus(transactionId, 'canceled', 'rejected'),
    });
