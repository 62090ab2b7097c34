import type { Season } from '../season';
import { championsOf, ROLES } from './champions';
import type { RiftEvent } from './simulate_game';

/** Role → all its champions with how often a week's games have seen them, the most used first. */
export function countUses(season: Season, week: number) {
  const played = season.games
    .filter((game) => game.week === week)
    .flatMap((game) =>
      Object.values((game.standing.latest as RiftEvent | undefined)?.heroMap ?? {}),
    );
  const usesOf = (role: string) =>
    championsOf(role)
      .map(({ hero_id }) => ({
        hero_id,
        count: played.filter((one) => one.hero_id === hero_id).length,
      }))
      .sort((first, second) => second.count - first.count);
  return ROLES.map((role) => [role, usesOf(role)] as const);
}

/** By season and week. Scoring a league asks for them again and again. */
const SETTLED = new WeakMap<Season, Map<number, Record<string, string>>>();

/** Whoever chooses no champion gets the favourite of the week before. */
export function defaultChampions(season: Season, week: number): Record<string, string> {
  const settled = SETTLED.get(season) ?? new Map<number, Record<string, string>>();
  SETTLED.set(season, settled);
  const known = settled.get(week);
  if (known) return known;
  const champions = Object.fromEntries(
    countUses(season, week - 1).map(([role, [first]]) => [role, first.hero_id]),
  );
  if (season.week >= week) settled.set(week, champions);
  return champions;
}
