/*
 * Describes a single GraphQL query that fetches the user's requests of each type in both
 * directions. The lists come back side by side in one cache entry, each under a name made of type
 * and direction.
 */
import { REQUEST_TYPES, type RequestKind } from '@/constants/request_types';
import { field, prepareQuery } from '@/core/api';
import { describeQuery, inMinutes, type ServiceQuery } from './service_query';

/** Something that one person asks of another: friendship, or joining what `type_id` names. */
export interface FriendRequest {
  created: number;
  request_type: RequestKind;
  requestee_id: string;
  requestee_display_name: string;
  requestee_avatar: string | null;
  requester_id: string;
  requester_display_name: string;
  requester_avatar: string | null;
  type_id: string;
  type_name: string | null;
  type_description: string | null;
  type_metadata: Readonly<Record<string, unknown>> | null;
}

/**
 * Names the same twelve fields as `FriendRequest`. A field added to the interface must be added
 * here too, as GraphQL returns only what is asked for.
 */
export const REQUEST_FIELDS =
  'created request_type requestee_display_name requestee_avatar requestee_id requester_display_name requester_id requester_avatar type_description type_id type_metadata type_name';

const DIRECTIONS = ['inbound', 'outbound'] as const;

export type AllRequests = Partial<
  Record<`${RequestKind}_${(typeof DIRECTIONS)[number]}`, FriendRequest[]>
>;

const getAllRequestsKey = () => ['requests', 'all'];

function getAllRequestsQuery(): ServiceQuery<AllRequests> {
  const fields = REQUEST_TYPES.flatMap((type) =>
    DIRECTIONS.map((direction) => {
      const args = { request_type: ['String!', type] } as const;
      const requests = field<FriendRequest[]>(`${direction}_requests`, args, REQUEST_FIELDS);
      // For a type `x` this yields `x_inbound` and `x_outbound`. The names have to match the keys
      // of `AllRequests`, under which readers look for the lists.
      return [`${type}_${direction}`, requests] as const;
    }),
  );
  const query = prepareQuery('requests', Object.fromEntries(fields));
  return describeQuery<AllRequests>(getAllRequestsKey(), query, inMinutes(5));
}

/** All open requests to and from the user. Screens read them from the store, so it has no hooks. */
export const RequestService = {
  Cache: { Keys: { getAllRequestsKey } },
  QueryGenerators: { getAllRequestsQuery },
};
