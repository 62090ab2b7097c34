import type { Person, World } from '../domain';
import { accountOf } from './people';
import { createToken } from './tokens';

/** Everything a person may read about himself, under the names of the wire. */
export function ownRecord(world: World, person: Person) {
  const account = accountOf(world, person);
  return {
    ...person,
    verification: account.verification,
    cookies: account.cookies,
    notifications: account.notifications,
    data_updated: account.dataUpdated,
    metadata: account.metadata,
    async_bundles: account.asyncBundles,
    summoner_name: account.summonerName,
    summoner_region: account.summonerRegion,
    deleted: account.isDeleted,
    // Made only for answers that ask for it; an event never carries it.
    token: () => createToken(person),
  };
}

/** Tells the person's other devices. */
export function announceOwnRecord(world: World, person: Person) {
  const record = ownRecord(world, person);
  world.publish(`user:${person.user_id}`, 'user_updated', record);
  return record;
}

/** Marks a part of the account's data as changed, so that every device reads it anew. */
export function markUpdated(world: World, person: Person, part: string) {
  const now = world.now();
  accountOf(world, person).dataUpdated[part] = now;
  world.publish(`user:${person.user_id}`, 'data_updated', { [part]: now });
}
