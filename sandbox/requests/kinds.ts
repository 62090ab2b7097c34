import { joinChannel } from '../channels/membership';
import { findChannelFor } from '../channels/state';
import { describeConversation, joinConversation } from '../conversations/membership';
import { findOwnConversation } from '../conversations/state';
import { type Person, Refusal, type World } from '../domain';
import { areFriends, makeFriends } from '../friends/state';
import { coOwnerInvitation, leagueInvitation } from '../leagues/invitations';
import { lobbyApplication, lobbyInvitation } from '../matchmaking/requests';
import { findRequests, openRequest, type TargetDescription } from './state';

export interface Parties {
  requester: Person;
  requestee: Person;
  typeId: string;
}

export interface RequestKind {
  /** The requester wants to get in himself: the answer to one says nothing about the others. */
  isApplication?: boolean;
  /** Refuses what may not be asked, and describes the rest. */
  ask(world: World, parties: Parties): TargetDescription;
  /** Does what was asked, or refuses if that can no longer be done. */
  accept(world: World, parties: Parties): void;
}

const friendship: RequestKind = {
  ask(world, { requester, requestee, typeId }) {
    if (typeId !== requester.user_id) {
      throw new Refusal('A friend request names its sender.', 'invalid_request');
    }
    if (areFriends(world, requester.user_id, requestee.user_id)) {
      throw new Refusal('You are friends already.');
    }
    const [theirs] = findRequests(world, {
      request_type: 'friend',
      requester_id: requestee.user_id,
      requestee_id: requester.user_id,
    });
    if (theirs) throw new Refusal(`${requestee.display_name} has asked you already.`);
    return {};
  },
  accept: (world, { requester, requestee }) => makeFriends(world, requester, requestee),
};

const conversationOf = (type: 'single' | 'group'): RequestKind => ({
  ask(world, { requester, requestee, typeId }) {
    const conversation = findOwnConversation(world, typeId, requester);
    const isOpenTo = conversation.pairIds?.includes(requestee.user_id) ?? true;
    if (conversation.dm_type !== type || !isOpenTo || conversation.members.has(requestee.user_id)) {
      throw new Refusal(`${requestee.display_name} cannot be asked into this conversation.`);
    }
    return describeConversation(world, conversation);
  },
  accept(world, { requester, requestee, typeId }) {
    const conversation = world.conversations.get(typeId);
    if (!conversation?.members.has(requester.user_id)) {
      throw new Refusal('This invitation is no longer valid.', 'not_found');
    }
    joinConversation(world, conversation, requestee);
  },
});

const channelInvitation: RequestKind = {
  ask(world, { requester, typeId }) {
    const { channel } = findChannelFor(world, typeId, requester, 'member_invite');
    return { type_name: channel.name, type_metadata: { ...channel } };
  },
  accept: (world, { requester, requestee, typeId }) =>
    joinChannel(world, findChannelFor(world, typeId, requester, 'member_invite'), requestee),
};

const REQUEST_KINDS = new Map<string, RequestKind>([
  ['friend', friendship],
  ['dm_single', conversationOf('single')],
  ['dm_group', conversationOf('group')],
  ['league', leagueInvitation],
  ['channel', channelInvitation],
  ['co_owner', coOwnerInvitation],
  ['matchmaking_invite', lobbyInvitation],
  ['matchmaking_request', lobbyApplication],
]);

export function findRequestKind(type: string): RequestKind {
  const kind = REQUEST_KINDS.get(type);
  if (!kind) throw new Refusal('There is no such kind of request.', 'invalid_request');
  return kind;
}

/** Somebody's request, if its kind allows it. */
export function ask(world: World, type: string, parties: Parties, created?: number) {
  const key = {
    request_type: type,
    requester_id: parties.requester.user_id,
    requestee_id: parties.requestee.user_id,
    type_id: parties.typeId,
  };
  return openRequest(world, key, findRequestKind(type).ask(world, parties), created);
}
