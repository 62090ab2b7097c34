import { DAY, HOUR } from '../clock';
import { addConversation } from '../conversations/state';
import type { Person, World } from '../domain';
import { NEIGHBOURS_LEAGUE } from '../leagues/seeds/neighbours';
import { findSquad, SQUADS } from '../leagues/seeds/squads';
import { OWN_LEAGUE } from '../matchmaking/seeds';
import { ask } from './kinds';

/** Ada and ben are each asked by a few strangers, and wait for some answers themselves. */
export function seedRequests(world: World) {
  const [ada, ben, carla, dmitri, ...others] = world.people.values();
  const [june, ivo, hana, gus, fiona, edgar] = others.toReversed();
  const zoe = others.find(({ display_name }) => display_name === 'zoewhitcombe')!;
  const stateOf = (name: string) =>
    [...world.leagues.values()].find(({ league }) => league.name === name)!;
  const leagueId = (name: string) => stateOf(name).league.league_id;
  const keepers = 'Keepers of the Couch';
  const keeper = [...stateOf(keepers).members.values()].find((member) => member.is_owner)!;
  const talk = (requester: Person, requestee: Person) =>
    addConversation(world, 'single', requester, [requestee.user_id]).dm_id;
  const group = addConversation(world, 'group', gus, []);
  group.title = 'Waiver wire watchers';

  const rows: [type: string, from: Person, to: Person, typeId: string, age: number][] = [
    ['friend', june, ada, june.user_id, DAY],
    ['friend', ivo, ben, ivo.user_id, 5 * HOUR],
    ['friend', ada, fiona, ada.user_id, 2 * DAY],
    ['dm_single', hana, ada, talk(hana, ada), 3 * HOUR],
    ['dm_single', edgar, ben, talk(edgar, ben), 7 * HOUR],
    // From a league mate, so it also shows in their league's chat panel.
    ['dm_single', dmitri, ben, talk(dmitri, ben), 6 * DAY],
    ['dm_group', gus, fiona, group.dm_id, 9 * HOUR],
    ['dm_group', gus, ada, group.dm_id, 8 * HOUR],
    ['league', carla, ada, leagueId(NEIGHBOURS_LEAGUE), 2 * HOUR],
    ['co_owner', carla, ben, leagueId(NEIGHBOURS_LEAGUE), 4 * HOUR],
    ['league', ada, carla, leagueId(OWN_LEAGUE), DAY],
    ['matchmaking_request', zoe, ada, leagueId(OWN_LEAGUE), 3 * DAY],
    ['matchmaking_invite', world.people.get(keeper.user_id)!, ben, leagueId(keepers), 8 * DAY],
  ];
  const squad = findSquad(world, SQUADS.inviting);
  if (squad) rows.push(['league', ben, ada, squad.league.league_id, HOUR]);
  for (const [type, requester, requestee, typeId, age] of rows) {
    ask(world, type, { requester, requestee, typeId }, world.setup.now - age);
  }
}
