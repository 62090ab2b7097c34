import { type Domain, Refusal, type Resolver, requireUser } from '../domain';
import { acceptRequest, answerRequests } from './answers';
import { ask } from './kinds';
import { seedRequests } from './seeds';
import {
  closeRequests,
  findRequests,
  recountBetween,
  requestRecord,
  requireReachable,
} from './state';

type Role = 'requester_id' | 'requestee_id';

const listAs =
  (role: Role): Resolver =>
  (_, wanted, context) =>
    findRequests(context.world, { ...wanted, [role]: requireUser(context).user_id }).map(
      (request) => requestRecord(context.world, request),
    );

/** A request that is gone already is just as well closed. */
const closeAs =
  (role: Role): Resolver =>
  (_, wanted, context) => {
    closeRequests(context.world, { ...wanted, [role]: requireUser(context).user_id });
    return true;
  };

export const requestsDomain: Domain = {
  directory: __dirname,
  records: { requests: () => new Set() },
  seed: seedRequests,
  commands: { answer: answerRequests },
  hears: { counters_wanted: (world) => world.requests, block_changed: recountBetween },
  resolvers: {
    Query: {
      inbound_requests: listAs('requestee_id'),
      outbound_requests: listAs('requester_id'),
      requests: listAs('requester_id'),
    },
    Mutation: {
      send_request(_, { request_type: type, requestee_id: userId, type_id: typeId }, context) {
        const { world } = context;
        const requester = requireUser(context);
        const requestee = requireReachable(world, requester, userId);
        return requestRecord(world, ask(world, type, { requester, requestee, typeId }));
      },

      accept_request(_, wanted, context) {
        const { world } = context;
        const requestee = requireUser(context);
        const [request] = findRequests(world, { ...wanted, requestee_id: requestee.user_id });
        if (!request) throw new Refusal('This request is no longer open.', 'not_found');
        requireReachable(world, requestee, request.requester_id);
        acceptRequest(world, request);
        return true;
      },

      decline_request: closeAs('requestee_id'),
      cancel_request: closeAs('requester_id'),
    },
  },
};
