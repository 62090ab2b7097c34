/*
 * Orders players by position, using two tables that rank positions differently. `groupByPosition`
 * takes any items that lead to a player and has one table for all sports, while
 * `getSortedRosterPlayers` looks up a roster's ids in its player map and ranks them by the sport's
 * own table. Both sort a copy and are stable, so equal positions keep their incoming order.
 */
import type { Player } from '@/core/services';
import type { RosterRules } from '../league';
import { EMPTY_SLOT } from '../league';

const GROUP_ORDER = 'QB RB FB WR TE K DEF DL LB DB OLB ILB DE DT NT SS FS CB PG SG SF PF C'.split(
  ' ',
);

const RANK_ORDER: Record<string, readonly string[] | undefined> = {
  nfl: 'QB RB WR TE DEF K LB DL DE DT OLB ILB S SS FS CB'.split(' '),
  nba: ['PG', 'SG', 'SF', 'PF', 'C'],
};

const placeIn = (order: readonly string[], position: string | null | undefined) => {
  // An unknown or missing position goes behind all listed ones; with an empty order everybody gets
  // place 0 and the sort changes nothing.
  const place = order.indexOf(position ?? '');
  return place === -1 ? order.length : place;
};

/** Lists things by their player's position, otherwise in the order given. */
export const groupByPosition = <Item>(
  items: readonly Item[],
  playerOf: (item: Item) => Player | undefined,
): Item[] => {
  const place = (item: Item) => {
    const player = playerOf(item);
    // `||` lets an empty position, too, fall back to the first fantasy position.
    return placeIn(GROUP_ORDER, player?.position || player?.fantasy_positions?.[0]);
  };
  return [...items].sort((a, b) => place(a) - place(b));
};

export const sortPlayersByPosition = (players: readonly (Player | undefined)[]): Player[] =>
  groupByPosition(
    players.filter((player): player is Player => Boolean(player?.position)),
    (player) => player,
  );

/** A roster's players, starters first among those of the same position. */
export function getSortedRosterPlayers(roster: RosterRules | undefined, sport: string): Player[] {
  // A set keeps the first occurrence of an id, so starters stay in front although they are listed
  // among the players again.
  const ids = new Set([...(roster?.starters ?? []), ...(roster?.players ?? [])]);
  ids.delete(EMPTY_SLOT);
  const order = RANK_ORDER[sport] ?? [];
  return [...ids]
    .map((id) => roster?.player_map?.[id])
    .filter((player): player is Player => player !== undefined)
    .sort((a, b) => placeIn(order, a.position) - placeIn(order, b.position));
}
