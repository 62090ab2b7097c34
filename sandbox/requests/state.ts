import { areParted, hasBlocked } from '../accounts/blocks';
import { setCounters } from '../accounts/own_record';
import { accountOf, requirePerson } from '../accounts/people';
import { type Happenings, type Person, Refusal, type World } from '../domain';

/** A request has no id: these four tell it from all others. */
export interface RequestKey {
  request_type: string;
  requester_id: string;
  requestee_id: string;
  type_id: string;
}

/** What a request's row shows of its target. */
export interface TargetDescription {
  type_name?: string | null;
  type_description?: string | null;
  type_metadata?: object;
}

export type OpenRequest = RequestKey & TargetDescription & { created: number };

declare module '../domain' {
  interface WorldRecords {
    requests: Set<OpenRequest>;
  }
  interface Happenings {
    request_opened: { request: OpenRequest };
  }
}

/** The open requests that have all of these values, the newest first. */
export const findRequests = ({ requests }: World, wanted: Partial<RequestKey>) =>
  [...requests]
    .filter((request) =>
      Object.entries(wanted).every(([name, value]) => request[name as keyof RequestKey] === value),
    )
    .sort((one, other) => other.created - one.created);

/** Whoever is asked into something may look at it before answering. */
export const isAskedInto = (world: World, typeId: string, { user_id: userId }: Person) =>
  findRequests(world, { type_id: typeId, requestee_id: userId }).length > 0;

export function requestRecord(world: World, request: RequestKey) {
  const requester = requirePerson(world, request.requester_id);
  const requestee = requirePerson(world, request.requestee_id);
  return {
    ...request,
    requester_display_name: requester.display_name,
    requester_avatar: requester.avatar,
    requestee_display_name: requestee.display_name,
    requestee_avatar: requestee.avatar,
  };
}

export function announceToBoth(world: World, request: RequestKey, event: string) {
  for (const userId of [request.requester_id, request.requestee_id]) {
    world.publish(`user:${userId}`, event, requestRecord(world, request));
  }
}

function recount(world: World, { request_type: type, requestee_id: userId }: RequestKey) {
  const counter = type === 'co_owner' ? 'co_owner_request' : `${type}_requests`;
  const person = requirePerson(world, userId);
  // The app hides what somebody asks who is blocked.
  const { length } = findRequests(world, { request_type: type, requestee_id: userId }).filter(
    ({ requester_id: id }) => !areParted(world, person, id),
  );
  setCounters(world, person, { [counter]: length });
}

export function recountBetween(world: World, { people }: Happenings['block_changed']) {
  const ids = people.map((person) => person.user_id);
  for (const request of world.requests)
    if (ids.includes(request.requester_id) && ids.includes(request.requestee_id))
      recount(world, request);
}

/** Somebody else whom the person may approach. A block is not given away. */
export function requireReachable(world: World, person: Person, userId: string): Person {
  const other = requirePerson(world, userId);
  if (other === person) throw new Refusal('Please choose somebody else.', 'invalid_request');
  if (accountOf(world, other).isDeleted || hasBlocked(world, other, person.user_id)) {
    throw new Refusal(`${other.display_name} cannot be reached.`, 'forbidden');
  }
  return other;
}

/** Asking again changes nothing. Whether the requester may ask is the caller's matter. */
export function openRequest(
  world: World,
  key: RequestKey,
  description: TargetDescription,
  created = world.now(),
): OpenRequest {
  const [held] = findRequests(world, key);
  if (held) return held;
  const request = { ...key, ...description, created };
  world.requests.add(request);
  world.publish(`user:${key.requestee_id}`, 'request_received', requestRecord(world, request));
  recount(world, key);
  world.tell('request_opened', { request });
  return request;
}

/** Takes those requests off both people's lists, whatever has become of them. */
export function closeRequests(world: World, wanted: Partial<RequestKey>) {
  for (const request of findRequests(world, wanted)) {
    world.requests.delete(request);
    announceToBoth(world, request, 'request_deleted');
    recount(world, request);
  }
}
