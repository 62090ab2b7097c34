/** Who talks in which voice room, and the post between their devices: their voices go directly. */
import type { Domain, Member, World } from '../domain';
import { maySee } from '../drafts/state';

interface Seat {
  /** The device that they talk on. */
  member: Member;
  isMuted: boolean;
}

declare module '../domain' {
  interface WorldRecords {
    /** By the id of a league, or of a draft without one: user id → seat, in the order of coming. */
    voiceRooms: Map<string, Map<string, Seat>>;
  }
}

const seatsIn = (world: World, id: string) => world.voiceRooms.get(id) ?? new Map<string, Seat>();

const peopleIn = (world: World, id: string) => ({
  people: [...seatsIn(world, id)].map(([user_id, { isMuted }]) => ({ user_id, is_muted: isMuted })),
});

const announce = (world: World, id: string) =>
  world.publish(`voice:${id}`, 'voice_room', peopleIn(world, id));

function findOwnSeat(world: World, id: string, member: Member): Seat | undefined {
  const seat = seatsIn(world, id).get(member.person.user_id);
  return seat?.member === member ? seat : undefined;
}

function leave(id: string, member: Member, world: World) {
  if (!findOwnSeat(world, id, member)) return;
  seatsIn(world, id).delete(member.person.user_id);
  announce(world, id);
}

export const voiceDomain: Domain = {
  directory: __dirname,
  records: { voiceRooms: () => new Map() },
  resolvers: {},
  topics: {
    voice(id, person, world) {
      const draft = world.drafts.get(id);
      if (draft) return !draft.draft.league_id && maySee(world, draft, person);
      return world.leagues.get(id)?.members.has(person.user_id) ?? false;
    },
  },
  inTopic: {
    voice: {
      joined: (id, member, world) => member.send('voice_room', peopleIn(world, id)),
      left: leave,
      said: {
        enter(id, member, { is_muted: isMuted }: { is_muted: boolean }, world) {
          const { user_id: userId } = member.person;
          const seats = seatsIn(world, id);
          // Whoever comes on another device has left the first.
          if (!findOwnSeat(world, id, member)) {
            seats.get(userId)?.member.send('voice_closed', {});
            seats.delete(userId);
          }
          seats.set(userId, { member, isMuted });
          world.voiceRooms.set(id, seats);
          announce(world, id);
          return {};
        },
        leave(id, member, _, world) {
          leave(id, member, world);
          return {};
        },
        mute(id, member, { is_muted: isMuted }: { is_muted: boolean }, world) {
          const seat = findOwnSeat(world, id, member);
          if (!seat) return undefined;
          seat.isMuted = isMuted;
          announce(world, id);
          return {};
        },
        signal(id, member, { to, signal }: { to: string; signal: string }, world) {
          if (!findOwnSeat(world, id, member)) return undefined;
          const from = member.person.user_id;
          seatsIn(world, id).get(to)?.member.send('voice_signal', { from, signal });
          return {};
        },
      },
    },
  },
};
