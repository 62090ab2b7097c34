import type { Answered, Failure } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import { awaitAnswer, noteLiveChange } from './live_changes';
import type {
  ActionOf,
  DeclaredType,
  ExactAction,
  FailedAction,
  FailureType,
  Operation,
  Outcome,
  PayloadOf,
  RootState,
  StoreAction,
} from './types';

type Reload = Operation<Promise<Partial<Failure> | undefined>>;

interface ServerOperation<
  Answer,
  Start extends DeclaredType,
  Completed extends DeclaredType,
  Given,
  Failed extends FailureType,
> {
  /** Dispatched before the request leaves. */
  start?: ActionOf<Start>;
  request: () => Promise<Answered<Answer>>;
  /** The action for an answer without errors; none when the answer lacks what was asked for. */
  completed: (data: Answer | undefined) => ExactAction<Completed, Given> | undefined;
  failed: FailedAction<Failed>;
  /**
   * Loads what the server holds. A change whose answer is lost may or may not have been made, and
   * is never sent again: `failed` is dispatched, this runs, and the caller gets `isLost` with one
   * sentence to show in `errors`. Give it to every change that matters: lineups, trades, money.
   */
  reload?: Reload;
  /**
   * The record in the store by which `reload` shows that the change was made all the same: then the
   * operation ends like one that was answered with it.
   */
  findMade?: (state: RootState) => NoInfer<Answer> | false | null | undefined;
  /** The change's `completed` counts or announces something: see `serverOperation`. */
  counts?: boolean;
}

/** The `errors` are empty when the server had none, and yet nothing of what was asked for. */
export const buildFailedAction = <Type extends FailureType>(
  failed: FailedAction<Type>,
  { errors = [], errors_with_code, isLost }: Partial<Failure>,
) =>
  ({ errors, errors_with_code, isLost, ...failed }) as { type: Type } & PayloadOf<Type> & Failure;

/**
 * The common road of an operation: tell the store, ask the server, dispatch what came of it.
 * Resolves to the completed or the failed action. What does not fit is written out in full.
 *
 * A late answer never takes back what is newer: live events, and the user's own changes that left
 * after it, are made again on top of it. So `completed` of a change sets values, unless it `counts`.
 */
export function serverOperation<
  Answer,
  Start extends DeclaredType,
  Completed extends DeclaredType,
  Given,
  Failed extends FailureType,
>({
  start,
  request,
  completed,
  failed,
  reload,
  findMade,
  counts,
}: ServerOperation<Answer, Start, Completed, Given, Failed>) {
  const operation: Operation = async (dispatch, getState) => {
    const readUserId = () => getState().auth?.user?.user_id;
    const asker = readUserId();
    const isOffline = getState().network?.isConnected === false;
    if (start) dispatch(start as StoreAction);
    const waiting = awaitAnswer(dispatch, getState);
    try {
      const answer = await request();
      // Undoing a change after the sign-out would write the last user's data into the emptied store.
      const isOver = asker && asker !== readUserId();
      if (isOver && answer.errors) return buildFailedAction(failed, answer);
      if (answer.isLost) {
        const errors = [localize(isOffline ? KEYS.loginScreen.offline : KEYS.feedback.answerLost)];
        // What was shown in advance is taken back first, so that the server's word is the last.
        const action = waiting.take(buildFailedAction(failed, { errors, isLost: true }));
        const reloaded = await dispatch(reloadAfter(action, reload));
        const made = findMade?.(getState());
        const done = made ? completed(made) : undefined;
        return done ? dispatch(done as StoreAction) : reloaded;
      }
      const { leftAt } = answer;
      const action = (answer.errors ? undefined : completed(answer.data)) as
        | StoreAction
        | undefined;
      if (!action) {
        const failure = buildFailedAction(failed, answer) as StoreAction;
        // A load that has failed takes nothing back.
        return start || leftAt ? waiting.take(failure, leftAt) : dispatch(failure);
      }
      waiting.take(action, leftAt);
      if (leftAt && !counts && asker === readUserId()) noteLiveChange(action, leftAt);
      return action;
    } finally {
      waiting.end();
    }
  };
  return operation as Operation<Promise<Outcome<Completed>>>;
}

const reloadAfter =
  <Action extends StoreAction>(action: Action, reload?: Reload): Operation<Promise<Action>> =>
  async (dispatch) => {
    if (!reload) return action;
    const reloaded = await dispatch(reload);
    return reloaded?.errors
      ? action
      : { ...action, errors: [localize(KEYS.feedback.answerLostReloaded)] };
  };
