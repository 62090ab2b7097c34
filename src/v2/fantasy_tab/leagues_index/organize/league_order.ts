/*
 * Arranges leagues held in an active and an archived list, each step giving a new order object,
 * and turns the result into the map that is saved.
 */
import type { League } from '@/state/league';
import { moveItem } from '@/utils/lists';

/** The user's leagues as they are being arranged. */
export interface LeagueOrder {
  active: League[];
  archived: League[];
}

/**
 * Shared by all archived leagues, while active ones count from 0: active A, B and archived C give
 * A 0, B 1, C -1.
 */
const ARCHIVED = -1;

/**
 * Compares by identity, so `league` must be the object from the list, not a copy.
 */
const without = (leagues: League[], league: League) => leagues.filter((one) => one !== league);

export const archive = ({ active, archived }: LeagueOrder, league: League): LeagueOrder => ({
  active: without(active, league),
  archived: [...archived, league],
});

/**
 * A restored league goes to the end, not back to its former place.
 */
export const restore = ({ active, archived }: LeagueOrder, league: League): LeagueOrder => ({
  active: [...active, league],
  archived: without(archived, league),
});

export const move = (order: LeagueOrder, from: number, to: number): LeagueOrder => ({
  ...order,
  active: moveItem(order.active, from, to),
});

/** League → its `display_order`. */
export const toOrderMap = ({ active, archived }: LeagueOrder) =>
  Object.fromEntries([
    ...active.map(({ league_id }, place) => [league_id, place] as const),
    ...archived.map(({ league_id }) => [league_id, ARCHIVED] as const),
  ]);
