import { type Command, refuseIf } from '../domain';
import { joinLeague } from './create';

/** Made-up people take a league's free teams. It goes by its id or its name, the newest first. */
export const fillLeague: Command = (world, { league: wanted }: { league?: string }) => {
  const state = [...world.leagues.values()].findLast(
    ({ league }) => wanted === league.league_id || wanted === league.name,
  );
  refuseIf(!state && 'There is no such league.', 'not_found');
  const strangers = [...world.people.values()].filter(
    ({ user_id: id }) => !state!.members.has(id) && !world.accounts.get(id)?.passwordHash,
  );
  const free = [...state!.rosters.values()].filter(({ owner_id }) => !owner_id);
  for (const person of strangers.slice(0, free.length)) joinLeague(world, state!, person);
};
