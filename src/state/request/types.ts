import type { RequestKind } from '@/constants/request_types';
import type { FriendRequest } from '@/core/services';
import type { Dm } from '@/state/dm';
import type { Friend } from '@/state/friend';
import type { League } from '@/state/league';

export type { FriendRequest, RequestKind };

/** A friend request's `type_id` is its sender's id; the others' name a conversation or league. */
export const RequestType = {
  FRIEND: 'friend',
  DM_SINGLE: 'dm_single',
  DM_GROUP: 'dm_group',
  LEAGUE: 'league',
  CHANNEL: 'channel',
  CO_OWNER: 'co_owner',
  MATCHMAKING_INVITE: 'matchmaking_invite',
  MATCHMAKING_REQUEST: 'matchmaking_request',
} as const satisfies { [Kind in RequestKind as Uppercase<Kind>]: Kind };

/** An invitation into a squad is a "league" request that counts as "squad" in a filter. */
export type RequestFilterList = readonly (RequestKind | 'squad')[];

export const RequestFilter = {
  INBOX: ['friend', 'dm_single', 'dm_group'],
  LEAGUE: ['league', 'co_owner', 'matchmaking_invite', 'matchmaking_request'],
  SQUAD: ['squad'],
} as const satisfies Record<string, RequestFilterList>;

/** What an accepted request brings. */
export type TypeData = Dm | Friend | League;

/** A list is missing until it has been fetched. */
export interface RequestLists {
  inbounds?: readonly FriendRequest[];
  outbounds?: readonly FriendRequest[];
}

export type RequestState = Readonly<Record<RequestKind, RequestLists>>;
