/*
 * Turns league transactions into one news item: a headline and an attachment whose data has an
 * entry per transaction. Within an entry the result is split by roster, so that a trade can be
 * read from each side. transactionNews walks the transactions and their roster_ids and calls
 * sideOf for each pair, which keeps only the moves that touch that roster. The headline comes from
 * the first transaction unless the caller passes a text, so without one the list must not be
 * empty.
 */
import type { World } from '../../domain';
import { snapshotsOf } from '../../leagues/state';
import type { LeagueState, Transaction } from '../../leagues/types';
import { paymentsIn, picksIn } from '../../transactions/moves';
import { managerOf, type News } from './news';

function sideOf(world: World, state: LeagueState, transaction: Transaction, rosterId: number) {
  // The map leads from player id to roster id. In a trade where player p goes from roster 1 to
  // roster 4, adds is {p: 4} and drops is {p: 1}, so p is an add for side 4 and a drop for side 1.
  const players = (teamsByPlayer: Record<string, number>) => {
    const ids = Object.keys(teamsByPlayer).filter((id) => teamsByPlayer[id] === rosterId);
    return Object.values(snapshotsOf(world, ids));
  };
  // A pick's from and to are renamed to previous_owner_id and owner_id on the way out. The side at
  // 'to' gains the pick and the side at 'from' loses it.
  const picks = (end: 'from' | 'to') =>
    picksIn(transaction)
      .filter((pick) => pick[end] === rosterId)
      .map(({ from, to, ...pick }) => ({ ...pick, owner_id: to, previous_owner_id: from }));
  const budget = (end: 'from' | 'to') =>
    paymentsIn(transaction)
      .filter((payment) => payment[end] === rosterId)
      .map(({ amount }) => ({ amount }));
  return {
    user: managerOf(state, rosterId),
    status: transaction.status,
    status_updated: transaction.status_updated,
    settings: transaction.settings,
    metadata: transaction.metadata,
    adds: players(transaction.adds),
    drops: players(transaction.drops),
    added_picks: picks('to'),
    dropped_picks: picks('from'),
    added_budget: budget('to'),
    dropped_budget: budget('from'),
  };
}

function headlineOf(state: LeagueState, { type, creator }: Transaction): string {
  const name = state.members.get(creator)?.display_name ?? 'Somebody';
  // The Record type makes the compiler demand a headline for each transaction type, so a new type
  // cannot be forgotten here.
  const headlines: Record<Transaction['type'], string> = {
    free_agent: `${name} made a free agent move.`,
    commissioner: `${name} made a move as commissioner.`,
    waiver: 'Waivers have been processed.',
    trade: 'A trade has been completed.',
  };
  return headlines[type];
}

/** One transaction, or all the claims of one run of the waivers. */
export function transactionNews(
  world: World,
  state: LeagueState,
  transactions: Transaction[],
  text = headlineOf(state, transactions[0]),
): News {
  // Here seq is the transaction's place in the list, repeated in each of its sides. Spreading
  // false adds nothing, so poll_id appears on pending transactions alone.
  const data = transactions.map((transaction, seq) => ({
    type: transaction.type,
    transaction_id: transaction.transaction_id,
    ...(transaction.status === 'pending' && { poll_id: transaction.metadata.poll_id }),
    transactions_by_roster: Object.fromEntries(
      transaction.roster_ids.map((id) => [id, { ...sideOf(world, state, transaction, id), seq }]),
    ),
  }));
  return { text, attachment: { type: 'transactions', data } };
}
