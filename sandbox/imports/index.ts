import type { Domain } from '../domain';
import { mergeResolvers } from '../merge_tables';
import { providerResolvers } from './providers';
import { syncedRosterResolvers } from './synced_rosters';

/** Leagues and teams that people bring from other apps. It plays the two providers itself. */
export const importsDomain: Domain = {
  directory: __dirname,
  records: {
    providerSessions: () => new Set(),
    providerCodeReceivers: () => new Set(),
    syncedRosters: () => new Map(),
  },
  resolvers: mergeResolvers(providerResolvers, syncedRosterResolvers),
};
