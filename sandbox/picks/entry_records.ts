import type { Parlay } from '@/rules/picks';
import { type Person, Refusal, refuseIf, type World } from '../domain';
import { findOwnLeague } from '../leagues/state';
import { toScoreRecords } from '../sport/records';
import { seasonOf } from '../sport/sports';

declare module '../domain' {
  interface WorldRecords {
    /** By id, the oldest first. */
    parlays: Map<string, Parlay>;
  }
}

/** What the ledger calls an entry. */
export const feeOf = (parlayId: string) => ({ type: 'parlay', id: parlayId });

/** With each pick's game as it stands now. */
export function describeEntry(world: World, parlay: Parlay): Parlay {
  const legs = parlay.legs?.map((leg) => {
    const season = seasonOf(world, { sport: leg.line?.sport });
    const game = season?.findGame(leg.line?.game_id);
    const [score] = season && game ? toScoreRecords(season, [game]) : [];
    return leg.line ? { ...leg, line: { ...leg.line, score } } : leg;
  });
  return { ...parlay, legs };
}

export const listEntries = (world: World, isWanted: (parlay: Parlay) => boolean): Parlay[] =>
  [...world.parlays.values()]
    .filter(isWanted)
    .sort((one, other) => other.created - one.created)
    .map((parlay) => describeEntry(world, parlay));

export function findEntry(world: World, parlayId: string): Parlay {
  const parlay = world.parlays.get(parlayId);
  if (!parlay) throw new Refusal('There is no such entry.', 'not_found');
  return parlay;
}

/** One's own, or what somebody shares in a league that one is in. */
export function findVisibleEntry(world: World, person: Person, parlayId: string): Parlay {
  const parlay = findEntry(world, parlayId);
  if (parlay.user_id !== person.user_id) findOwnLeague(world, parlay.league_id ?? '', person);
  return parlay;
}

export function findOwnEntry(world: World, person: Person, parlayId: string): Parlay {
  const parlay = findEntry(world, parlayId);
  refuseIf(parlay.user_id !== person.user_id && 'This is not your entry.', 'forbidden');
  return parlay;
}
