import type { Person, World } from '../domain';
import { accountOf } from './people';
import { createToken } from './tokens';

declare module '../domain' {
  interface Happenings {
    /** A domain whose seed sets counters reads one of its records now, so that it is seeded. */
    counters_wanted: object;
    /** A new name or picture, for whoever keeps a copy of them. */
    profile_changed: { person: Person };
  }
}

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
    token: () => createToken(world, person),
  };
}

/** Tells the person's other devices. */
export function announceOwnRecord(world: World, person: Person, event = 'user_updated') {
  const record = ownRecord(world, person);
  world.publish(`user:${person.user_id}`, event, record);
  return record;
}

/** Marks a part of the account's data as changed, so that every device reads it anew. */
export function markUpdated(world: World, person: Person, part: string) {
  const { dataUpdated } = accountOf(world, person);
  // Two changes within a millisecond must not look like one.
  dataUpdated[part] = Math.max(Math.floor(world.now()), (dataUpdated[part] ?? 0) + 1);
  world.publish(`user:${person.user_id}`, 'data_updated', { [part]: dataUpdated[part] });
}

/** Sets some of the counters behind the person's dots and badges. */
export function setCounters(world: World, person: Person, counters: Record<string, number>) {
  Object.assign(accountOf(world, person).notifications, counters);
  world.publish(`user:${person.user_id}`, 'notifications', counters);
}

/** Sets some of the account's flags; null takes one away. */
export function setMetadata(world: World, person: Person, flags: Record<string, unknown>) {
  const account = accountOf(world, person);
  const entries = Object.entries({ ...account.metadata, ...flags });
  account.metadata = Object.fromEntries(entries.filter(([, value]) => value !== null));
  world.publish(`user:${person.user_id}`, 'user_metadata_updated', flags);
}
