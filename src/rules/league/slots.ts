import { IDP_POSITIONS } from '@/constants/stat_sections';
import type { Player } from '@/core/services';

/** The slot codes beside the positions themselves. */
export const BENCH = 'BN';
export const RESERVE = 'IR';
export const TAXI = 'TX';
export const EMPTY_SLOT = '0';

const FLEX_POSITIONS: Record<string, readonly string[]> = {
  FLEX: ['RB', 'WR', 'TE'],
  REC_FLEX: ['WR', 'TE'],
  WRRB_FLEX: ['WR', 'RB'],
  SUPER_FLEX: ['QB', 'WR', 'RB', 'TE'],
  IDP_FLEX: ['DL', 'LB', 'DB'],
  G: ['PG', 'SG'],
  F: ['SF', 'PF'],
  UTIL: ['PG', 'SG', 'SF', 'PF', 'C'],
};

export const OFFENSIVE_POSITIONS: readonly string[] = ['QB', 'RB', 'FB', 'WR', 'TE'];
const DEFENSIVE_POSITIONS = [...IDP_POSITIONS, 'S'];
const DEFENSIVE_SLOTS = ['DL', 'LB', 'DB', 'IDP_FLEX'];

/** One position, several joined by commas, or a list; empty for an empty slot. */
export type Positions = string | readonly string[] | null | undefined;

/** The positions that a player may fill. */
export const positionsOf = (player: Player | undefined): Positions =>
  player?.fantasy_positions?.length ? player.fantasy_positions : player?.position;

const listPositions = (positions: Positions): readonly string[] =>
  typeof positions === 'string' ? positions.split(',').filter(Boolean) : (positions ?? []);

/** The positions that a starting slot admits. */
export const getSlotPositions = (slot: string) => FLEX_POSITIONS[slot] ?? [slot];

export const isStartingSlot = (slot: string) => ![BENCH, RESERVE, TAXI].includes(slot);

/** Whether a starting or bench slot may hold a player of these positions. */
export function slotAdmits(slot: string, positions: Positions): boolean {
  const held = listPositions(positions);
  if (slot === BENCH) return held.length > 0;
  return held.some((position) => position === slot || FLEX_POSITIONS[slot]?.includes(position));
}

/** The positions that a league's slots admit, each once. */
export function convertLeagueRosterPositionsToPositionList(
  rosterPositions: readonly string[] | null | undefined,
  sport = 'nfl',
): readonly string[] {
  const slots = rosterPositions ?? [];
  if (sport !== 'nfl' && sport !== 'nba') return slots;
  const starting = slots.filter((slot) => slot !== BENCH);
  return [...new Set(starting.flatMap(getSlotPositions))];
}

export const isIdp = (position: string) => DEFENSIVE_POSITIONS.includes(position);

export const isIdpLeague = (rosterPositions: readonly string[] | null | undefined) =>
  rosterPositions?.some((slot) => DEFENSIVE_SLOTS.includes(slot)) ?? false;
