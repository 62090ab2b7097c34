import { DAY } from '../clock';
import { type Domain, type Resolver, requireUser, type World } from '../domain';

export interface OpenRequest {
  created: number;
  request_type: string;
  requester_id: string;
  requestee_id: string;
  type_id: string;
  type_name?: string;
  type_description?: string;
  type_metadata?: object;
}

declare module '../domain' {
  interface WorldRecords {
    requests: Set<OpenRequest>;
  }
}

function withPeople({ people }: World, request: OpenRequest) {
  const [requester, requestee] = [request.requester_id, request.requestee_id].map((id) =>
    people.get(id),
  );
  return {
    ...request,
    requester_display_name: requester?.display_name,
    requester_avatar: requester?.avatar,
    requestee_display_name: requestee?.display_name,
    requestee_avatar: requestee?.avatar,
  };
}

const requestsAs =
  (role: 'requester_id' | 'requestee_id'): Resolver =>
  (_parent, { request_type: type }, context) => {
    const { user_id: userId } = requireUser(context);
    return [...context.world.requests]
      .filter((request) => request[role] === userId && request.request_type === type)
      .map((request) => withPeople(context.world, request));
  };

export const requestsDomain: Domain = {
  directory: __dirname,
  records: { requests: () => new Set() },
  seed(world) {
    const [first, ...others] = world.people.keys();
    const stranger = others[others.length - 1];
    world.requests.add({
      created: world.setup.now - DAY,
      request_type: 'friend',
      requester_id: stranger,
      requestee_id: first,
      type_id: stranger,
    });
  },
  resolvers: {
    Query: {
      inbound_requests: requestsAs('requestee_id'),
      outbound_requests: requestsAs('requester_id'),
    },
  },
};
