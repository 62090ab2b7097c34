/*
 * Finds conversations by their people and changes who is in them. `bringIn` either joins a guest
 * at once or opens a request, and `describeConversation` supplies what that request shows. Joining
 * and leaving change `members` first, because the announcements, the participants and the unread
 * count are all worked out from that map afterwards.
 */
import { chatOf } from '../chat/state';
import type { Person, World } from '../domain';
import { areFriends } from '../friends/state';
import { leaguesOf } from '../leagues/state';
import { closeRequests, openRequest } from '../requests/state';
import {
  announceConversation,
  type Conversation,
  conversationsOf,
  countUnread,
  newMembership,
  participantIds,
  userSummary,
} from './state';

/** The conversation of exactly these people; a group of two is not their single one. */
export function findByPeople(world: World, userIds: string[]): Conversation | undefined {
  // A set, so repeated ids count once: ['a', 'b', 'b'] has size 2 and looks for a single
  // conversation.
  const wanted = new Set(userIds);
  const type = wanted.size > 2 ? 'group' : 'single';
  // Looks through the conversations of all the people, since some may have been asked and not
  // joined. The same conversation can turn up more than once, which does no harm to `find`.
  return userIds
    .flatMap((userId) => conversationsOf(world, userId))
    .find((conversation) => {
      const ids = participantIds(world, conversation);
      const isSame = ids.length === wanted.size && ids.every((id) => wanted.has(id));
      // A group can shrink to two participants, so matching ids alone do not make it their single
      // conversation.
      return isSame && conversation.dm_type === type;
    });
}

/**
 * `newIds` are guests about to be asked, whom `participantIds` cannot know yet; the set drops
 * those it already lists.
 */
export const describeConversation = (
  world: World,
  conversation: Conversation,
  newIds: string[] = [],
) => ({
  type_name: conversation.title,
  type_metadata: [...new Set([...participantIds(world, conversation), ...newIds])].map((id) =>
    userSummary(world, id),
  ),
});

export function joinConversation(world: World, conversation: Conversation, person: Person) {
  const { user_id: userId } = person;
  if (conversation.members.has(userId)) return;
  // Taken before the newcomer is added, so that he gets `dm_joined` and not `dm_updated` as well.
  const earlierIds = [...conversation.members.keys()];
  conversation.members.set(userId, newMembership());
  announceConversation(world, conversation, 'dm_joined', [userId]);
  announceConversation(world, conversation, 'dm_updated', earlierIds);
  closeRequests(world, { type_id: conversation.dm_id, requestee_id: userId });
  countUnread(world, userId);
}

const knowEachOther = (world: World, { user_id: one }: Person, { user_id: other }: Person) =>
  areFriends(world, one, other) || leaguesOf(world, one).some(({ members }) => members.has(other));

/** Friends and league mates are in at once; strangers are asked. */
export function bringIn(world: World, conversation: Conversation, host: Person, guests: Person[]) {
  const newcomers = guests.filter((guest) => !conversation.members.has(guest.user_id));
  const newIds = newcomers.map((guest) => guest.user_id);
  // Worked out once before the loop, so each invitation names all the newcomers, also those whose
  // turn comes later.
  const description = describeConversation(world, conversation, newIds);
  for (const guest of newcomers) {
    if (knowEachOther(world, host, guest)) {
      joinConversation(world, conversation, guest);
      continue;
    }
    const key = {
      request_type: `dm_${conversation.dm_type}`,
      requester_id: host.user_id,
      requestee_id: guest.user_id,
      type_id: conversation.dm_id,
    };
    openRequest(world, key, description);
  }
  announceConversation(world, conversation, 'dm_updated');
}

/** The invitations of whoever leaves are void, and the oldest member follows an owner. */
export function leaveConversation(world: World, conversation: Conversation, userId: string) {
  const { dm_id: dmId, members } = conversation;
  // Must come first: the default audience of `dm_updated` and the choice of the oldest both read
  // what is left.
  members.delete(userId);
  chatOf(world, dmId).readMarks.delete(userId);
  // A map keeps the order of insertion, and the owner is put in first, so this changes nothing
  // when someone else leaves. It is undefined when the last member has gone.
  const [oldest] = members.values();
  if (oldest) oldest.is_owner = true;
  closeRequests(world, { type_id: dmId, requester_id: userId });
  // Named explicitly, as the leaver is no longer among the members.
  announceConversation(world, conversation, 'dm_left', [userId]);
  announceConversation(world, conversation, 'dm_updated');
  countUnread(world, userId);
}
