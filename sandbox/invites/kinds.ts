/*
 * Defines what an invitation does for each type of target: friend, league, draft or channel. The
 * resolvers pick a kind by the invite's type and call it with the target's id, whose meaning
 * depends on the kind. describe() runs when a link is made, the others when it is looked at or
 * used.
 */
import { joinChannel } from '../channels/membership';
import { findChannelFor } from '../channels/state';
import { type Person, Refusal, type World } from '../domain';
import { draftLink } from '../drafts/invitations';
import { areFriends, makeFriends } from '../friends/state';
import { leagueLink } from '../leagues/invitations';
import { announceToBoth, requireReachable } from '../requests/state';

export interface InviteKind {
  /** The link's `metadata`; refuses a creator who may not invite. */
  describe(world: World, typeId: string, creator: Person): object;
  /** Whoever is in already uses nothing up. */
  hasJoined(world: World, typeId: string, person: Person): boolean;
  /**
   * Called for somebody whom hasJoined() has just denied, with an invite that was found valid.
   */
  join(world: World, typeId: string, person: Person): void;
  /** Refuses whoever can't get in at the moment. */
  requireRoom?(world: World, typeId: string): void;
}

const friendLink: InviteKind = {
  // The target of a friend link is its creator, so nobody can hand out somebody else's friendship.
  describe(_, userId, creator) {
    if (userId !== creator.user_id) {
      throw new Refusal('You can only invite friends of your own.', 'forbidden');
    }
    return { name: creator.display_name, avatar: creator.avatar };
  },
  hasJoined: (world, userId, person) => areFriends(world, userId, person.user_id),
  join(world, userId, person) {
    // requireReachable() is evaluated first, so its refusal leaves the two as they were.
    makeFriends(world, requireReachable(world, person, userId), person);
    // To both devices, a link that is used is a request that is accepted.
    const request = {
      request_type: 'friend',
      requester_id: userId,
      requestee_id: person.user_id,
      type_id: userId,
    };
    announceToBoth(world, request, 'request_accepted');
  },
};

/** A link opens a private channel too. */
function findLinkedChannel(world: World, channelId: string) {
  const state = world.channels.get(channelId);
  if (!state) throw new Refusal('There is no such channel.', 'not_found');
  return state;
}

const channelLink: InviteKind = {
  // The creator's right to invite is checked here. The spread makes a copy, so later changes to
  // the channel's own fields don't reach the link's metadata.
  describe: (world, channelId, creator) => ({
    ...findChannelFor(world, channelId, creator, 'member_invite').channel,
  }),
  // Throws for a channel that is gone, so this can refuse as well as answer.
  hasJoined: (world, channelId, person) =>
    findLinkedChannel(world, channelId).members.has(person.user_id),
  join: (world, channelId, person) =>
    joinChannel(world, findLinkedChannel(world, channelId), person),
};

const INVITE_KINDS = new Map<string, InviteKind>([
  ['friend_invite', friendLink],
  ['league_invite', leagueLink],
  ['draft_invite', draftLink],
  ['channel_invite', channelLink],
]);

/**
 * `mockdraft_invite` is not in the table; createInvite() turns it into `draft_invite` before
 * asking.
 */
export function findInviteKind(type: string): InviteKind {
  const kind = INVITE_KINDS.get(type);
  if (!kind) throw new Refusal('There is no such kind of invitation.', 'invalid_request');
  return kind;
}
