/*
 * Keeps rosters that people have copied from elsewhere, each belonging to one user. Creating and
 * updating both pass the players and starters through checkLineup, and updating and deleting first
 * fetch the roster through findOwn, which refuses another person's. Reading lists the asker's own
 * rosters, narrowed by whichever fields were given.
 */
import { type Context, type Domain, Refusal, refuseIf, requireUser, type World } from '../domain';
import { mapOf } from '../leagues/key_value_lists';
import { EMPTY } from '../leagues/slots';
import { snapshotsOf } from '../leagues/state';
import { findPlayer } from '../sport/sports';

/**
 * Both lists hold player ids; starters may also hold EMPTY for an open slot.
 */
interface Lineup {
  starters: string[];
  players: string[];
}

interface SyncedRoster extends Lineup {
  roster_id: string;
  user_id: string;
  sport: string;
  season: string;
  season_type: string;
  roster_positions: string[];
  metadata: Record<string, string>;
}

declare module '../domain' {
  interface WorldRecords {
    syncedRosters: Map<string, SyncedRoster>;
  }
}

function checkLineup(
  world: World,
  sport: string,
  { starters = [], players = [] }: Partial<Lineup>,
) {
  // A player of another sport is refused like one that does not exist.
  const hasUnknown = players.some((id) => findPlayer(world, id)?.sport !== sport);
  refuseIf(hasUnknown && 'There is no such player.', 'not_found');
  // With players 1 and 2, the starters 1 and EMPTY pass, while a starter 3 is refused.
  const hasOutsider = starters.some((id) => id !== EMPTY && !players.includes(id));
  refuseIf(hasOutsider && 'A starter must be on the team.', 'invalid_request');
  return { starters, players };
}

function findOwn(context: Context, rosterId: string): SyncedRoster {
  const roster = context.world.syncedRosters.get(rosterId);
  // An unknown id gives undefined, which equals no user id, so a missing roster and another
  // person's get the same refusal.
  if (roster?.user_id !== requireUser(context).user_id) {
    throw new Refusal('There is no such team.', 'not_found');
  }
  return roster;
}

export const syncedRosterResolvers: Domain['resolvers'] = {
  SyncedRoster: {
    player_map: ({ players }: SyncedRoster, _, { world }) => snapshotsOf(world, players),
  },

  Query: {
    /** Nobody sees another's. */
    user_rosters: (_, wanted: Partial<SyncedRoster>, context) =>
      [...context.world.syncedRosters.values()].filter(
        (roster) =>
          roster.user_id === requireUser(context).user_id &&
          Object.entries(wanted).every(
            ([name, value]) => roster[name as keyof SyncedRoster] === value,
          ),
      ),
  },

  Mutation: {
    create_user_roster(_, { k_metadata, v_metadata, ...args }, context) {
      const { world } = context;
      // The order of the spreads matters: lineup, owner and id come after args, so values a client
      // sends under those names are overwritten.
      const roster: SyncedRoster = {
        ...args,
        ...checkLineup(world, args.sport, args),
        metadata: mapOf(k_metadata, v_metadata),
        user_id: requireUser(context).user_id,
        roster_id: world.nextId(),
      };
      world.syncedRosters.set(roster.roster_id, roster);
      return roster;
    },

    update_user_roster_players(_, args, context) {
      const roster = findOwn(context, args.roster_id);
      // The check runs before the assignment, so a refused lineup leaves the stored roster as it
      // was. Both lists are replaced: leaving out starters empties them.
      return Object.assign(roster, checkLineup(context.world, roster.sport, args));
    },

    delete_user_roster(_, { roster_id: rosterId }, context) {
      const roster = findOwn(context, rosterId);
      context.world.syncedRosters.delete(rosterId);
      return roster;
    },
  },
};
