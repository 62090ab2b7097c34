import type { World } from '../domain';
import type { League, LeagueState, Roster } from '../leagues/types';
import { seasonOf } from '../sport/sports';

export interface TournamentPick {
  league_id: string;
  roster_id: number;
  game_id: string;
  round: number;
  team: string | null;
  team_seed: number | null;
  team_bracket: string | null;
  points: number;
}

declare module '../domain' {
  interface WorldRecords {
    /** By the entry itself, so that its picks go when it or its pool does. */
    tournamentPicks: WeakMap<Roster, TournamentPick[]>;
  }
}

export const picksOf = (world: World, entry: Roster) => world.tournamentPicks.get(entry) ?? [];

/** The week of a pool's tournament, and whether a round of it has begun. Play-in games don't count. */
export function tournamentOf(world: World, pool: League) {
  const season = seasonOf(world, pool);
  return {
    week: season?.leg ?? 1,
    hasBegun: (round = 1) =>
      season?.games.some(({ week, status }) => week >= round && status !== 'pre_game') ?? false,
  };
}

/** Other people's brackets are secret until the tournament has begun. */
export const visiblePicksOf = (
  world: World,
  { league }: LeagueState,
  entry: Roster,
  userId: string,
) =>
  entry.owner_id === userId || tournamentOf(world, league).hasBegun() ? picksOf(world, entry) : [];

/** The entries of all pools of one tournament. */
export const entriesOf = (world: World, isWanted: (pool: League) => boolean) =>
  [...world.leagues.values()]
    .filter(({ league }) => isWanted(league))
    .flatMap(({ rosters }) => [...rosters.values()]);
