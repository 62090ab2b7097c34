import { isMadeUp } from '../accounts/people';
import type { Command } from '../domain';
import { joinLeague } from './create';
import { findLeagueCalled } from './state';

/** Made-up people take a league's free teams. */
export const fillLeague: Command = (world, { league }: { league?: string }) => {
  const state = findLeagueCalled(world, league);
  const strangers = [...world.people.values()].filter(
    ({ user_id: id }) => !state.members.has(id) && isMadeUp(world, id),
  );
  const free = [...state.rosters.values()].filter(({ owner_id }) => !owner_id);
  for (const person of strangers.slice(0, free.length)) joinLeague(world, state, person);
};
