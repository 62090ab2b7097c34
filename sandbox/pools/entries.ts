import { isWeeklyPool } from '@/rules/league';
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

/**
 * The week of a pool's tournament, and whether the picks of a round are locked: they are from the first
 * game on, in a weekly pool from the first of that pair of rounds. Play-in games don't count.
 */
export function tournamentOf(world: World, pool: League) {
  const season = seasonOf(world, pool);
  return {
    week: season?.week ?? 0,
    isLocked: (round: number) => {
      const first = isWeeklyPool(pool) ? 2 * Math.ceil(round / 2) - 1 : 1;
      return season?.games.some(({ week, status }) => week >= first && status !== 'pre_game');
    },
  };
}

/** Other people's picks are secret as long as they can be changed. */
export function visiblePicksOf(
  world: World,
  { league }: LeagueState,
  entry: Roster,
  userId: string,
): TournamentPick[] {
  const { isLocked } = tournamentOf(world, league);
  return picksOf(world, entry).filter(({ round }) => entry.owner_id === userId || isLocked(round));
}

/** The entries of all pools of one tournament. */
export const entriesOf = (world: World, isWanted: (pool: League) => boolean) =>
  [...world.leagues.values()]
    .filter(({ league }) => isWanted(league))
    .flatMap(({ rosters }) => [...rosters.values()]);
