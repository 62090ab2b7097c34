import { isMadeUp, requirePerson } from '../accounts/people';
import { type Command, Refusal, refuseIf, type World } from '../domain';
import { findRequestKind } from './kinds';
import { announceToBoth, closeRequests, findRequests, type RequestKey } from './state';

export function acceptRequest(world: World, request: RequestKey) {
  const { request_type, type_id, requester_id, requestee_id } = request;
  const requester = requirePerson(world, requester_id);
  const requestee = requirePerson(world, requestee_id);
  const kind = findRequestKind(request_type);
  kind.accept(world, { requester, requestee, typeId: type_id });
  announceToBoth(world, request, 'request_accepted');
  // Others may have asked the same.
  const same = { request_type, type_id, requestee_id };
  closeRequests(world, kind.isApplication ? { ...same, requester_id } : same);
}

/** What has become impossible stays open, as it would with a real person. */
function acceptIfPossible(world: World, request: RequestKey) {
  try {
    acceptRequest(world, request);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
  }
}

const STEPS = { accept: acceptIfPossible, decline: closeRequests };

/** Has the made-up people answer whatever was asked of them. */
export const answerRequests: Command = (
  world,
  { step = 'accept' }: { step?: keyof typeof STEPS },
) => {
  refuseIf(!Object.hasOwn(STEPS, step) && `The steps are ${Object.keys(STEPS).join(', ')}.`);
  for (const request of findRequests(world, {})) {
    const { request_type, type_id, requester_id, requestee_id } = request;
    if (isMadeUp(world, requestee_id))
      STEPS[step](world, { request_type, type_id, requester_id, requestee_id });
  }
};
