import { BENCH, EMPTY_SLOT, isStartingSlot, RESERVE } from '@/rules/league';

/** The lists that make a lineup. The bench is everybody who is in none of the other three. */
export interface LineupLists {
  players: readonly string[];
  starters: readonly string[];
  reserve: readonly string[];
  taxi: readonly string[];
}

export interface Place {
  slotPosition: string;
  /** Who was seen there; "0" for nobody. */
  playerId: string;
  /** Which one of the starting slots it is. */
  slotIndex: number;
}

/** One list to save, whole. */
export interface ListChange {
  list: 'starters' | 'reserve' | 'taxi';
  ids: string[];
}

const sideListOf = (slotPosition: string) => (slotPosition === RESERVE ? 'reserve' : 'taxi');

function isStillThere(lists: LineupLists, { slotPosition, playerId, slotIndex }: Place): boolean {
  if (isStartingSlot(slotPosition)) return lists.starters[slotIndex] === playerId;
  if (playerId === EMPTY_SLOT) return true;
  const { players, starters, reserve, taxi } = lists;
  return slotPosition === BENCH
    ? players.includes(playerId) && ![starters, reserve, taxi].some((ids) => ids.includes(playerId))
    : lists[sideListOf(slotPosition)].includes(playerId);
}

/**
 * The lists that an exchange of two places changes, in the order to save them; nothing when either
 * place no longer holds who was seen there. Between a starting slot and the reserve or the taxi
 * squad the one leaves before the other enters, so that nobody is ever in two lists.
 */
export function planMove(lists: LineupLists, from: Place, to: Place): ListChange[] | undefined {
  if (![from, to].every((place) => isStillThere(lists, place))) return undefined;
  const starting = [from, to].filter(({ slotPosition }) => isStartingSlot(slotPosition));
  const side = [from, to].find(
    (place) => !starting.includes(place) && place.slotPosition !== BENCH,
  );

  const fill = (playerIds: Record<number, string>): ListChange => ({
    list: 'starters',
    ids: lists.starters.map((id, index) => playerIds[index] ?? id),
  });
  if (!side) {
    const entries = starting.map((place) => [
      place.slotIndex,
      (place === from ? to : from).playerId,
    ]);
    return [fill(Object.fromEntries(entries))];
  }

  const other = side === from ? to : from;
  const list = sideListOf(side.slotPosition);
  const remaining = lists[list].filter((id) => ![side.playerId, EMPTY_SLOT].includes(id));
  const entering = other.playerId === EMPTY_SLOT ? [] : [other.playerId];
  const sideChange: ListChange = { list, ids: [...remaining, ...entering] };
  return [
    ...(starting.length && entering.length ? [fill({ [other.slotIndex]: EMPTY_SLOT })] : []),
    sideChange,
    ...(starting.length && side.playerId !== EMPTY_SLOT
      ? [fill({ [other.slotIndex]: side.playerId })]
      : []),
  ];
}

/** Makes in a list as it is now the change from `before` to `after`, and leaves all else in it. */
export function carryOver(
  list: ListChange['list'],
  before: readonly string[],
  after: readonly string[],
  now: readonly string[],
): ListChange {
  if (list === 'starters') {
    const ids = now.map((id, index) => (before[index] === after[index] ? id : after[index]));
    return { list, ids };
  }
  const staying = now.filter((id) => after.includes(id) || !before.includes(id));
  const entering = after.filter((id) => !before.includes(id) && !now.includes(id));
  return { list, ids: [...staying, ...entering] };
}
