import { markUpdated } from '../../accounts/own_record';
import type { Person, World } from '../../domain';
import { announceToUser } from '../announcements';
import { addMember, createLeague } from '../create';
import type { LeagueState } from '../types';

/** The first is ada's own, and ben is in it; somebody else leads the second; ben asks her into the third. */
export const SQUADS = {
  own: 'Sunday Sweat',
  other: 'Buckets and Boards',
  inviting: 'The Long Shots',
};

export const findSquad = (world: World, name: string): LeagueState | undefined =>
  [...world.leagues.values()].find(
    ({ league }) => league.sport === 'lounge' && league.name === name,
  );

/** The first of its people leads it. */
function foundSquad(world: World, name: string, people: readonly Person[]) {
  const state = createLeague(world, {
    name,
    sport: 'lounge',
    roster_positions: [],
    // As large as those that the app founds.
    settings: { num_teams: 100 },
  });
  for (const [index, person] of people.entries()) {
    // Nobody gets into a squad without them.
    markUpdated(world, person, 'paid_entry_contests_of_skill');
    addMember(state, person, { is_owner: index === 0 });
    announceToUser(world, person.user_id, state, index === 0 ? 'league_created' : 'league_joined');
  }
  return state;
}

export function foundSquads(world: World) {
  const [ada, ben, carla, dmitri, elena, captain, ...others] = world.people.values();
  foundSquad(world, SQUADS.own, [ada, ben, carla, dmitri, elena]);
  foundSquad(world, SQUADS.other, [captain, ada, ...others.slice(0, 4)]);
  foundSquad(world, SQUADS.inviting, [ben, ...others.slice(4, 8)]);
}
