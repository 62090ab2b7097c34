import { BENCH, slotAdmits } from '@/rules/league/slots';
import { getSlotsByRoster, type Seating } from './pick_order';
import { getDraftSlotKinds, getSlotKey } from './roster_slots';
import type { DraftPick, DraftRoster, DraftSettings } from './types';

export interface SlotCompletion {
  filled: number;
  /** Missing when the draft has no such slot. */
  slots?: number;
  /** The players of this position, whichever slot they count towards. */
  drafted?: number;
}

export type RosterCompletionMap = Readonly<Partial<Record<string, SlotCompletion>>>;

/** A player counts towards his own position, then a shared slot; without room, his own again. */
export function getRosterCompletionMap(
  sport: string,
  settings: DraftSettings | null | undefined,
  picks: readonly Pick<DraftPick, 'metadata'>[],
): RosterCompletionMap {
  const open = (slot: string): SlotCompletion => ({
    filled: 0,
    slots: settings?.[getSlotKey(slot)],
  });
  const kinds = getDraftSlotKinds(sport, settings);
  const map = Object.fromEntries(kinds.map((slot) => [slot, open(slot)]));
  const hasRoom = ({ filled, slots = 0 }: SlotCompletion) => filled < slots;
  for (const position of picks.flatMap(({ metadata }) => metadata?.position || [])) {
    map[position] ??= open(position);
    const own = map[position];
    const fitting = kinds.filter((slot) => slotAdmits(slot, position)).map((slot) => map[slot]);
    (fitting.find(hasRoom) ?? own).filled += 1;
    own.drafted = (own.drafted ?? 0) + 1;
  }
  return map;
}

/** A player with his positions, or a pick, which knows one. */
interface Drafted extends Pick<DraftPick, 'metadata'> {
  fantasy_positions?: readonly string[] | null;
}

/** Seats a team in the order of its picks. Whoever finds no spot gets a further row of the bench. */
export function getRosterCompletionList<Entry extends Drafted>(
  positions: readonly string[],
  entries: readonly Entry[],
): [position: string, entry: Entry | undefined][] {
  const rows = positions.map((slot): [string, Entry | undefined] => [slot, undefined]);
  for (const entry of entries) {
    const held = entry.fantasy_positions ?? [entry.metadata?.position ?? ''];
    const free = rows.filter(([, seated]) => !seated);
    const row =
      free.find(([slot]) => held.includes(slot)) ??
      free.find(([slot]) => slot === BENCH || slotAdmits(slot, held));
    if (row) row[1] = entry;
    else rows.push([BENCH, entry]);
  }
  return rows;
}

interface KeeperRoster<Player> extends DraftRoster {
  keepers?: readonly string[] | null;
  player_map?: Readonly<Record<string, Player>> | null;
}

/** A league's keepers, and those of them who have no pick of the draft yet. */
export function getDraftKeepersData<Player>(
  draft: Seating | undefined,
  rosters: readonly KeeperRoster<Player>[] | Readonly<Record<string, KeeperRoster<Player>>>,
  pickedPlayers: Readonly<Record<string, unknown>>,
) {
  const allKeepersMap: Record<string, true> = {};
  const allKeepersWaitingMap: Record<string, true> = {};
  const keepersWaitingBySlotNumber: Partial<Record<number, readonly string[]>> = {};
  const keepersPlayerMap: Record<string, Player> = {};
  const slots = getSlotsByRoster(draft, rosters);
  for (const { keepers, roster_id, player_map } of Object.values(rosters)) {
    const waiting = (keepers ?? []).filter((id) => !pickedPlayers[id]);
    for (const id of keepers ?? []) allKeepersMap[id] = true;
    for (const id of waiting) allKeepersWaitingMap[id] = true;
    const slot = slots[roster_id];
    if (slot) keepersWaitingBySlotNumber[slot] = waiting;
    Object.assign(keepersPlayerMap, player_map);
  }
  return { allKeepersMap, allKeepersWaitingMap, keepersWaitingBySlotNumber, keepersPlayerMap };
}
