import { requirePerson } from '../accounts/people';
import type { Happenings, World } from '../domain';
import { isSwitchedOff, sendPush } from './send';

/** What the requester has done, by the request's type; `name` is that of its target. */
const WORDS: Partial<Record<string, (name: string) => string>> = {
  friend: () => 'sent you a friend request',
  dm_single: () => 'wants to send you a message',
  dm_group: () => 'invited you to a group chat',
  league: (name) => `invited you to ${name}`,
  co_owner: (name) => `asked you to co-own a team in ${name}`,
};

/** Whoever is asked something hears of it. */
export function pushRequest(world: World, { request }: Happenings['request_opened']): void {
  const { request_type: type, requester_id, requestee_id: userId, type_name } = request;
  const person = requirePerson(world, userId);
  const deed = WORDS[type]?.(type_name ?? 'a league');
  if (!deed || isSwitchedOff(world, person, userId)) return;
  const { display_name: name, avatar } = requirePerson(world, requester_id);
  sendPush(world, person, {
    title: name,
    body: `${name} ${deed}.`,
    type: 'request',
    data: { request_type: type, author_avatar: avatar },
  });
}
