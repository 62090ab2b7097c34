import { type Person, Refusal, type Resolver, refuseIf, requireUser, type World } from '../domain';
import { mapOf } from '../leagues/key_value_lists';
import {
  findManagedLeague,
  findOwnLeague,
  findRoster,
  rostersOf,
  snapshotsOf,
} from '../leagues/state';
import type { LeaguePlayerStatus, LeagueState, Roster, Transaction } from '../leagues/types';

declare module '../domain' {
  interface Happenings {
    /** A transaction has been made, agreed to, changed or decided. What it moves has moved. */
    transaction_changed: { state: LeagueState; transaction: Transaction };
    /** A run of the waivers is over; the claims stand in the order in which they were decided. */
    claims_settled: { state: LeagueState; claims: Transaction[] };
    player_status_changed: {
      state: LeagueState;
      status: LeaguePlayerStatus;
      before: LeaguePlayerStatus;
    };
  }
}

/** A member at work in one of his leagues. */
export interface Call {
  world: World;
  state: LeagueState;
  person: Person;
}

const resolverFor =
  (find: typeof findOwnLeague) =>
  <Arguments>(answer: (call: Call, args: Arguments) => unknown): Resolver =>
  (_parent, args, context) => {
    const { world } = context;
    const person = requireUser(context);
    return answer({ world, person, state: find(world, args.league_id, person) }, args);
  };

export const byMember = resolverFor(findOwnLeague);
export const byCommissioner = resolverFor(findManagedLeague);

/** The caller's team; with ids, the one that he has among those. */
export function findOwnTeam({ state, person }: Call, among?: readonly number[]): Roster {
  const team = rostersOf(state, person.user_id).find(
    ({ roster_id }) => among?.includes(roster_id) ?? true,
  );
  if (!team) throw new Refusal('Only the owner of the team may do this.', 'forbidden');
  return team;
}

export interface MoveArguments {
  k_adds?: string[];
  v_adds?: number[];
  k_drops?: string[];
  v_drops?: number[];
}

export const readMove = (args: MoveArguments) => ({
  adds: mapOf(args.k_adds, args.v_adds),
  drops: mapOf(args.k_drops, args.v_drops),
});

/** A transaction that is not yet in the books. Its teams are those named in it, and must exist. */
export function draftTransaction(
  { world, state, person }: Call,
  details: Pick<Transaction, 'type' | 'status'> & Partial<Transaction>,
): Transaction {
  const { adds = {}, drops = {}, roster_ids: others = [] } = details;
  const rosterIds = [...new Set([...Object.values(drops), ...Object.values(adds), ...others])];
  refuseIf(!rosterIds.length && 'Nothing changes hands.');
  return {
    transaction_id: world.nextId(),
    league_id: state.league.league_id,
    leg: state.league.settings.leg ?? 1,
    creator: person.user_id,
    created: world.now(),
    status_updated: world.now(),
    consenter_ids: rosterIds,
    adds,
    drops,
    draft_picks: [],
    waiver_budget: [],
    settings: {},
    metadata: {},
    ...details,
    roster_ids: rosterIds.map((id) => findRoster(state, id).roster_id),
  };
}

export function findTransaction(
  state: LeagueState,
  id: string,
  type: Transaction['type'],
): Transaction {
  const found = state.transactions.find((one) => one.transaction_id === id && one.type === type);
  if (!found) throw new Refusal('There is no such transaction.', 'not_found');
  return found;
}

export const tradesIn = ({ transactions }: LeagueState, status: Transaction['status']) =>
  transactions.filter((one) => one.type === 'trade' && one.status === status);

/** The first of the players who is in a trade under review: until its end he stays where he is. */
export function findPromised(state: LeagueState, playerIds: readonly string[]) {
  const reviewed = tradesIn(state, 'pending');
  return playerIds.find((id) => reviewed.some(({ drops }) => id in drops));
}

export const sayPromised = (name: string) => `${name} is locked in a trade that is under review.`;

type Moved = Pick<Transaction, 'adds' | 'drops'>;

export const playersIn = ({ adds, drops }: Moved) => Object.keys({ ...adds, ...drops });

export const transactionRecord = <Kind extends Moved>(world: World, transaction: Kind) => ({
  ...transaction,
  player_map: snapshotsOf(world, playersIn(transaction)),
});

/** Other teams learn of a claim and its bid only once it has been decided. */
const isSealed = ({ type, status }: Transaction) =>
  type === 'waiver' && ['pending', 'canceled'].includes(status);

export const isVisibleTo = (state: LeagueState, userId: string, transaction: Transaction) =>
  !isSealed(transaction) ||
  rostersOf(state, userId).some(({ roster_id }) => transaction.roster_ids.includes(roster_id));

/** Writes a new or changed transaction into the books, tells all concerned, and gives its record. */
export function saveTransaction(
  world: World,
  state: LeagueState,
  transaction: Transaction,
  status = transaction.status,
) {
  const isNew = !state.transactions.includes(transaction);
  if (isNew) state.transactions.push(transaction);
  if (status !== transaction.status)
    Object.assign(transaction, { status, status_updated: world.now() });

  const record = transactionRecord(world, transaction);
  if (isSealed(transaction)) {
    for (const userId of state.members.keys()) {
      if (isVisibleTo(state, userId, transaction))
        world.publish(`user:${userId}`, 'waiver_claim_updated', record);
    }
  } else {
    world.publish(
      `league:${transaction.league_id}`,
      isNew ? 'transaction_created' : 'transaction_status_updated',
      record,
    );
  }
  world.tell('transaction_changed', { state, transaction });
  return record;
}
