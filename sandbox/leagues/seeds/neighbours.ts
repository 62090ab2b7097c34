import type { Person, World } from '../../domain';
import { addMember, createLeague, joinLeague } from '../create';
import { BENCH } from '../slots';
import { LEAGUE_SEEDS } from './leagues';

export const NEIGHBOURS_LEAGUE = 'Lakeside Lineups';

/** A league with free teams and without ada and ben, so that they can be invited. */
export function seedNeighboursLeague(world: World, people: Person[]): void {
  const [{ sport, slots, bench, scoring }] = LEAGUE_SEEDS;
  const state = createLeague(world, {
    name: NEIGHBOURS_LEAGUE,
    sport: sport.key,
    roster_positions: [...slots, ...bench.map(() => BENCH)],
    scoring_settings: { ...sport.scorings[scoring] },
    settings: { type: 0, num_teams: 8, leg: sport.usualWeek, playoff_teams: 2, waiver_type: 0 },
  });
  const [commissioner, ...members] = people.slice(0, 5);
  addMember(state, commissioner, { is_owner: true });
  state.rosters.get(1)!.owner_id = commissioner.user_id;
  for (const person of members) joinLeague(world, state, person);
}
