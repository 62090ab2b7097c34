/*
 * Lays out a roster's id lists as rows that pair a slot name with a player id. The two-way split
 * is the base: it names the starters' slots by index and puts on the bench whoever is placed
 * nowhere else. The three-way split adds the reserve, and the four-way split adds the taxi squad
 * as well and leaves out ids that already have a row. Missing lists count as empty.
 */
import type { Player } from '@/core/services';
import { BENCH, EMPTY_SLOT, RESERVE, TAXI } from '../league';
import { groupByPosition } from './player_order';

/** One row of a laid-out roster. */
export interface RosterSlotEntry {
  slotPosition: string;
  playerId: string;
}

export interface RosterSlotSplit {
  starters: RosterSlotEntry[];
  bench: RosterSlotEntry[];
  reserve: RosterSlotEntry[];
  taxi: RosterSlotEntry[];
}

type Ids = readonly string[] | null | undefined;

/**
 * `atLeast` only pads and never cuts: one id with `atLeast` 3 gives that id and two empty rows,
 * while four ids give four rows.
 */
const rows = (slotPosition: string, ids: readonly string[], atLeast = 0): RosterSlotEntry[] => {
  const missing = Math.max(0, atLeast - ids.length);
  return [...ids, ...Array<string>(missing).fill(EMPTY_SLOT)].map((playerId) => ({
    slotPosition,
    playerId,
  }));
};

export function getStartersAndBenchFromRoster(
  starters: Ids,
  players: Ids,
  rosterPositions: Ids,
  elsewhere: Ids = [],
) {
  const slots = rosterPositions ?? [];
  const placed = new Set([...(starters ?? []), ...(elsewhere ?? [])]);
  const benchPlaces = slots.filter((slot) => slot === BENCH).length;
  // Starters meet their slots by index alone, so `starters` must keep the order of
  // `rosterPositions`, empty places included. A starter beyond the last position is labelled as
  // bench.
  return {
    starters: (starters ?? []).map((playerId, index) => ({
      slotPosition: slots[index] ?? BENCH,
      playerId,
    })),
    bench: rows(
      BENCH,
      (players ?? []).filter((id) => !placed.has(id)),
      benchPlaces,
    ),
  };
}

export function getStartersAndBenchAndReserveFromRoster(
  starters: Ids,
  players: Ids,
  rosterPositions: Ids,
  reserve: Ids,
  reserveSlots = 0,
) {
  return {
    ...getStartersAndBenchFromRoster(starters, players, rosterPositions, reserve),
    reserve: rows(RESERVE, reserve ?? [], reserveSlots),
  };
}

/** The whole roster in rows; with players at hand the bench is listed by position. */
export function getStartersAndBenchAndReserveAndTaxiFromRoster(
  starters: Ids,
  players: Ids,
  rosterPositions: Ids,
  reserve: Ids,
  reserveSlots: number | undefined,
  taxi: Ids,
  taxiSlots: number | undefined,
  playersMap: Record<string, Player> = {},
): RosterSlotSplit {
  const split = getStartersAndBenchFromRoster(starters, players, rosterPositions, [
    ...(reserve ?? []),
    ...(taxi ?? []),
  ]);
  // Starters and bench claim their ids first, then the reserve, then the taxi squad, so the order
  // of the two `notYetPlaced` calls below decides where an id in both lists appears.
  const placed = new Set([...(starters ?? []), ...split.bench.map(({ playerId }) => playerId)]);
  // The empty id may occur many times; if it counted as placed, empty places in the reserve and
  // taxi lists would be filtered out.
  placed.delete(EMPTY_SLOT);
  const notYetPlaced = (ids: Ids) => {
    const remaining = (ids ?? []).filter((id) => !placed.has(id));
    for (const id of remaining) if (id !== EMPTY_SLOT) placed.add(id);
    return remaining;
  };
  // With a filled map, bench rows whose id is not in it are dropped, which removes the padding
  // too. With an empty map they all stay, in roster order.
  const hasPlayers = Object.keys(playersMap).length > 0;
  return {
    starters: split.starters,
    bench: hasPlayers
      ? groupByPosition(
          split.bench.filter(({ playerId }) => playersMap[playerId]),
          ({ playerId }) => playersMap[playerId],
        )
      : split.bench,
    reserve: rows(RESERVE, notYetPlaced(reserve), reserveSlots),
    taxi: rows(TAXI, notYetPlaced(taxi), taxiSlots),
  };
}
