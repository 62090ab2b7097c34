import { requirePerson } from '../accounts/people';
import type { Happenings, World } from '../domain';
import { isSwitchedOff, notify } from './send';

/** What the requester has done, by the request's type; `name` is that of its target. */
const WORDS: Partial<Record<string, (name: string) => string>> = {
  friend: () => 'sent you a friend request',
  dm_single: () => 'wants to send you a message',
  dm_group: () => 'invited you to a group chat',
  league: (name) => `invited you to ${name}`,
  matchmaking_invite: (name) => `invited you to ${name}`,
  matchmaking_request: (name) => `asked to join ${name}`,
  co_owner: (name) => `asked you to co-own a team in ${name}`,
};

/** Whoever is asked something hears of it. */
export function pushRequest(world: World, { request }: Happenings['request_opened']): void {
  const { request_type: type, requester_id, requestee_id: userId, type_name } = request;
  const deed = WORDS[type]?.(type_name ?? 'a league');
  const person = requirePerson(world, userId);
  // Those of the lobbies have switches of their own.
  if (!deed || isSwitchedOff(world, person, userId, `${type}_pn`)) return;
  const { display_name: name, avatar } = requirePerson(world, requester_id);
  const data = { request_type: type, author_avatar: avatar };
  const push = { title: name, body: `${name} ${deed}.`, type: 'request', data };
  notify(world, userId, push, requester_id);
}
