import type { World } from '../domain';
import { findSquad, foundSquads, SQUADS } from '../leagues/seeds/squads';
import type { LeagueState } from '../leagues/types';
import { ask } from '../requests/kinds';
import { book } from '../wallet/ledger';
import { type EntryPlan, playEntry } from './samples';

const PLAYED: EntryPlan[] = ['live', 'coming', 'won', 'lost', 'coming'];

/** The made-up members of ada's squads have played, and share it; so does one in her first league. */
export function playInSquads(world: World) {
  const [ada, ben] = world.people.values();
  const [firstLeague] = world.leagues.values();
  // These two are whoever tries the demo.
  const listOthers = ({ members }: LeagueState) =>
    [...members.keys()].filter((id) => id !== ada.user_id && id !== ben.user_id);
  const play = (id: string, plan: EntryPlan, turn: number, { league }: LeagueState) => {
    const gift = { action: 'marketing', type: 'sandbox_gift', id: world.nextId() };
    book(world, id, { ...gift, cents: 10_000 });
    playEntry(world, world.people.get(id)!, plan, { turn, leagueId: league.league_id });
  };
  const squads = [SQUADS.own, SQUADS.other].flatMap((name) => findSquad(world, name) ?? []);
  const seats = squads.flatMap((squad) => listOthers(squad).map((id) => ({ id, squad })));
  for (const [turn, { id, squad }] of seats.entries()) {
    play(id, PLAYED[turn % PLAYED.length], turn, squad);
  }
  play(listOthers(firstLeague)[0], 'coming', seats.length, firstLeague);
}

/** Where the demo has begun without squads, as it does for tests: founds them, and has them play. */
export function startSquads(world: World) {
  if (!findSquad(world, SQUADS.own)) {
    const [ada, ben] = world.people.values();
    foundSquads(world);
    playInSquads(world);
    const { league } = findSquad(world, SQUADS.inviting)!;
    ask(world, 'league', { requester: ben, requestee: ada, typeId: league.league_id });
  }
  return Object.values(SQUADS).map((name) => ({
    name,
    league_id: findSquad(world, name)?.league.league_id,
  }));
}
