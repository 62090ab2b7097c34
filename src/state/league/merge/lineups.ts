import { type ById, keepEqual, mergeRecord, withEntry, withoutEntry } from '@/utils/records';
import type { LeagueState } from '../state';
import type { Matchup, Roster } from '../types';

/** What a manager arranges on his roster, or on his leg of one week. */
export type Lineup = Partial<
  Pick<Roster, 'starters' | 'reserve' | 'taxi'> & Pick<Matchup, 'starters_games'>
>;

/** The record that a lineup belongs to: a roster, or its leg of a week. */
interface LineupOwner {
  leagueId: string;
  rosterId: number;
  round?: number;
}

/** One change by the manager. The `lineup` object itself stands for the request that carries it. */
export interface LineupChange extends LineupOwner {
  lineup: Lineup;
}

interface PendingLineup {
  /** What the server last said about the fields under change: what a refusal brings back. */
  saved: Lineup;
  /** Changes that the server has not answered, oldest first. */
  changes: readonly Lineup[];
}

/** League → roster and week → what is under way there. */
export type PendingLineups = ById<ById<PendingLineup>>;

export type Pending = Pick<LeagueState, 'pendingLineups'>;

/** Begins, accepts or refuses a change: gives the record as it is to be seen, and what is left. */
export type LineupStep = <Value extends Lineup>(
  state: Pending,
  change: LineupChange,
  held: Value,
  answer?: Partial<Value> | null,
) => [Value, Pending];

const placeOf = ({ rosterId, round }: LineupOwner) => `${rosterId}/${round ?? 'roster'}`;

const findPending = (state: Pending, owner: LineupOwner): PendingLineup | undefined =>
  state.pendingLineups[owner.leagueId]?.[placeOf(owner)];

function withPending(state: Pending, owner: LineupOwner, pending: PendingLineup): Pending {
  const inLeague = state.pendingLineups[owner.leagueId] ?? {};
  const next = pending.changes.length
    ? withEntry(inLeague, placeOf(owner), pending)
    : withoutEntry(inLeague, placeOf(owner));
  return { pendingLineups: withEntry(state.pendingLineups, owner.leagueId, next) };
}

/** The fields of a record that are under change, where the record has them. */
function pick(record: Lineup, fields: Lineup): Lineup {
  const known = (Object.keys(fields) as (keyof Lineup)[]).filter((field) => field in record);
  return Object.fromEntries(known.map((field) => [field, record[field]]));
}

/** A change names only the players whose game it chooses: the others keep theirs. */
const applyChange = <Value extends Lineup>(lineup: Value, change: Lineup): Value => ({
  ...lineup,
  ...change,
  ...(change.starters_games && {
    starters_games: { ...lineup.starters_games, ...change.starters_games },
  }),
});

/** The server's lineup with the manager's unanswered changes on top. */
function show<Value extends Lineup>(
  held: Value | undefined,
  record: Value,
  { saved, changes }: PendingLineup,
): Value {
  return keepEqual(held, changes.reduce<Value>(applyChange, { ...record, ...saved }));
}

/** Merges what the server says about a record; unanswered changes of its lineup stay visible. */
export function mergeAnswer<Value extends Lineup>(
  state: Pending,
  owner: LineupOwner,
  held: Value | undefined,
  answer: Partial<Value>,
): [Value, Pending] {
  const record = mergeRecord(held, answer);
  const pending = findPending(state, owner);
  if (!pending) return [record, state];
  const known = { ...pending, saved: { ...pending.saved, ...pick(answer, pending.saved) } };
  return [show(held, record, known), withPending(state, owner, known)];
}

/** The same for several answers of one league, or of one of its weeks. */
export function mergeAnswers<Value extends Lineup & Pick<Roster, 'roster_id'>>(
  state: Pending,
  place: Omit<LineupOwner, 'rosterId'>,
  held: ById<Value> | undefined,
  answers: readonly (Partial<Value> & Pick<Roster, 'roster_id'>)[],
): [Value[], Pending] {
  let pending = state;
  const records = answers.map((answer) => {
    const rosterId = answer.roster_id;
    const [record, next] = mergeAnswer(pending, { ...place, rosterId }, held?.[rosterId], answer);
    pending = next;
    return record;
  });
  return [records, pending];
}

export const beginChange: LineupStep = (state, change, held) => {
  const earlier = findPending(state, change);
  const absent = Object.fromEntries(Object.keys(change.lineup).map((field) => [field, undefined]));
  const pending = {
    saved: { ...absent, ...pick(held, change.lineup), ...earlier?.saved },
    changes: [...(earlier?.changes ?? []), change.lineup],
  };
  return [show(held, held, pending), withPending(state, change, pending)];
};

/** Takes a change back. Others that are still under way, earlier or later, stay visible. */
export const refuseChange: LineupStep = (state, change, held) => {
  const pending = findPending(state, change);
  if (!pending?.changes.includes(change.lineup)) return [held, state];
  const left = {
    ...pending,
    changes: pending.changes.filter((lineup) => lineup !== change.lineup),
  };
  return [show(held, held, left), withPending(state, change, left)];
};

/**
 * A saved change also settles the earlier ones to the same fields. One that is settled already is
 * accepted anew, on top of an older answer: then it is as good as the server's word.
 */
export const acceptChange: LineupStep = (state, change, held, answer) => {
  const pending = findPending(state, change);
  const place = pending?.changes.indexOf(change.lineup) ?? -1;
  if (!pending || place < 0) return mergeAnswer(state, change, held, answer ?? {});
  const isOpen = (lineup: Lineup, index: number) =>
    index > place || Object.keys(lineup).some((field) => !(field in change.lineup));
  const left = {
    saved: applyChange(pending.saved, change.lineup),
    changes: pending.changes.filter(isOpen),
  };
  return mergeAnswer(
    withPending(state, change, left),
    change,
    show(held, held, left),
    answer ?? {},
  );
};
