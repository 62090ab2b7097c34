import type { League } from '@/state/league';

/** The user's leagues as they are being arranged. */
export interface LeagueOrder {
  active: League[];
  archived: League[];
}

const ARCHIVED = -1;

const without = (leagues: League[], league: League) => leagues.filter((one) => one !== league);

export const archive = ({ active, archived }: LeagueOrder, league: League): LeagueOrder => ({
  active: without(active, league),
  archived: [...archived, league],
});

export const restore = ({ active, archived }: LeagueOrder, league: League): LeagueOrder => ({
  active: [...active, league],
  archived: without(archived, league),
});

export function move(order: LeagueOrder, from: number, to: number): LeagueOrder {
  const league = order.active[from];
  const active = without(order.active, league);
  active.splice(Math.max(0, to), 0, league);
  return { ...order, active };
}

/** League → its `display_order`. */
export const toOrderMap = ({ active, archived }: LeagueOrder) =>
  Object.fromEntries([
    ...active.map(({ league_id }, place) => [league_id, place] as const),
    ...archived.map(({ league_id }) => [league_id, ARCHIVED] as const),
  ]);
