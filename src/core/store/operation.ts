import type { Answered, Failure } from '@/core/api';
import type { Operation, StoreAction } from './types';

interface ServerOperation<Answer> {
  /** Dispatched before the request leaves. */
  start?: StoreAction;
  request: () => Promise<Answered<Answer>>;
  /** The action for an answer without errors; none when the answer lacks what was asked for. */
  completed: (data: Answer | undefined) => StoreAction | undefined;
  /** Dispatched with the answer's `errors` and `errors_with_code`, unless it has its own. */
  failed: StoreAction;
}

/** The `errors` are empty when the server had none, and yet nothing of what was asked for. */
export const buildFailedAction = (
  failed: StoreAction,
  { errors = [], errors_with_code }: Partial<Failure>,
): StoreAction => ({ errors, errors_with_code, ...failed });

/**
 * The common road of an operation: tell the store, ask the server, dispatch what came of it.
 * Resolves to the action dispatched last. What does not fit is written out in full.
 */
export function serverOperation<Answer>({
  start,
  request,
  completed,
  failed,
}: ServerOperation<Answer>): Operation {
  return async (dispatch) => {
    if (start) dispatch(start);
    const answer = await request();
    const action = answer.errors ? undefined : completed(answer.data);
    return dispatch(action ?? buildFailedAction(failed, answer));
  };
}
