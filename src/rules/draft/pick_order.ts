import type { Draft, DraftOrder, DraftRoster, DraftSettings, DraftType } from './types';

/** What decides the direction of each round. */
type Course = [type: DraftType | undefined, settings: DraftSettings | null | undefined];

function isReversed(round: number, ...[type, settings]: Course): boolean {
  if (type !== 'snake') return false;
  const reversalRound = settings?.reversal_round ?? 0;
  const isFlipped = reversalRound > 0 && round >= reversalRound;
  return (round % 2 === 0) !== isFlipped;
}

export function selectRoundForDraft<Result>(
  round: number,
  type: Course[0],
  settings: Course[1],
  forward: () => Result,
  reversed: () => Result,
): Result {
  return isReversed(round, type, settings) ? reversed() : forward();
}

/** Where in a round a slot picks. Given that place, it gives the slot back. */
export const getDraftOrderForRound = (
  round: number,
  slot: number,
  teams: number,
  ...course: Course
) => (isReversed(round, ...course) ? teams - slot + 1 : slot);

/** The overall number of a slot's pick. Both indexes count from 0, as a board's cells do. */
export const getPickNumber = (
  slotIndex: number,
  roundIndex: number,
  teams: number,
  ...course: Course
) => roundIndex * teams + getDraftOrderForRound(roundIndex + 1, slotIndex + 1, teams, ...course);

/** Pick 0 stands for none: its round and its slot are 0, and match no cell. */
export const getRoundNumberFromPick = (pickNumber: number, teams: number) =>
  teams ? Math.ceil(pickNumber / teams) : 0;

export const getPickInRound = (pickNumber: number, teams: number) => ((pickNumber - 1) % teams) + 1;

export function getSlotNumberFromPick(pickNumber: number, teams: number, ...course: Course) {
  const round = getRoundNumberFromPick(pickNumber, teams);
  return round && getDraftOrderForRound(round, getPickInRound(pickNumber, teams), teams, ...course);
}

export function getDraftSize(draft: Pick<Draft, 'settings'> | undefined) {
  const { teams = 0, rounds = 0 } = draft?.settings ?? {};
  return { teams, rounds, picks: teams * rounds };
}

/** Slot → user id. */
export const invertDraftOrder = (
  order: DraftOrder | null | undefined,
): Readonly<Partial<Record<number, string>>> =>
  Object.fromEntries(Object.entries(order ?? {}).map(([userId, slot]) => [slot, userId]));

/** What says whose each slot is: who stands in the order, and once a league drafts, its `roster_ids`. */
export type Seating = Partial<Pick<Draft, 'status' | 'draft_order' | 'metadata'>>;

/** Each roster with its slot. Of the others, who take the open ones in turn, a guess seats several. */
function seatRosters<Roster extends DraftRoster>(
  draft: Seating | undefined,
  rosters: readonly Roster[],
  mayGuess: boolean,
): [slot: number, roster: Roster][] {
  const rosterIds = draft?.metadata?.roster_ids?.split(',');
  const seats = new Map<number, Roster>();
  const others: Roster[] = [];
  for (const roster of [...rosters].sort((a, b) => a.roster_id - b.roster_id)) {
    const slot = rosterIds
      ? rosterIds.indexOf(String(roster.roster_id)) + 1
      : draft?.draft_order?.[roster.owner_id ?? ''];
    if (slot && !seats.has(slot)) seats.set(slot, roster);
    else others.push(roster);
  }
  const late = mayGuess || others.length === 1 ? others : [];
  for (let slot = 1; late.length > 0; slot += 1) {
    if (!seats.has(slot)) seats.set(slot, late.shift() as Roster);
  }
  return [...seats].sort(([a], [b]) => a - b);
}

/** A league's rosters by slot index. */
export const orderRostersBySlot = <Roster extends DraftRoster>(
  draft: Seating | undefined,
  rosters: readonly Roster[],
): Roster[] => seatRosters(draft, rosters, true).map(([, roster]) => roster);

/** Roster id → slot, once the draft has an order. Before it begins, open slots may be anybody's. */
export const getSlotsByRoster = (
  draft: Seating | undefined,
  rosters: Readonly<Partial<Record<string, DraftRoster>>> | readonly DraftRoster[] = [],
): Readonly<Partial<Record<number, number>>> => {
  const teams = draft?.draft_order ? Object.values(rosters).flatMap((roster) => roster ?? []) : [];
  const seats = seatRosters(draft, teams, draft?.status !== 'pre_draft');
  return Object.fromEntries(seats.map(([slot, { roster_id }]) => [roster_id, slot]));
};

/** The way from a cell to the next pick; none after the last. */
export function getDraftBoardBoxDirection(
  columns: number,
  rows: number,
  rowIndex: number,
  columnIndex: number,
  ...course: Course
): 'left' | 'right' | 'down' | undefined {
  const pickNumber = getPickNumber(columnIndex, rowIndex, columns, ...course);
  if (course[0] === 'auction' || pickNumber >= columns * rows) return undefined;
  if (getSlotNumberFromPick(pickNumber + 1, columns, ...course) === columnIndex + 1) return 'down';
  return isReversed(rowIndex + 1, ...course) ? 'left' : 'right';
}
