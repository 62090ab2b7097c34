import { listChanged } from './effects';
import type { AppDispatch, GetState, Operation, StoreAction } from './types';

/** An operation, where what is to be done depends on what the answer has brought. */
type LiveChange = StoreAction | Operation<void>;

/** What has changed while answers are on their way, in the order in which it came about. */
let changes: { change: LiveChange; at: number }[] = [];

/** When each request that is under way has left. */
const departures = new Set<{ at: number }>();

/**
 * Only for a change that may be made twice: one that sets values, and counts or announces nothing.
 * The user's own change counts from when its request left.
 */
export function noteLiveChange(change: Operation<void>, at?: number): Operation<void>;
export function noteLiveChange<Change extends StoreAction>(change: Change, at?: number): Change;
export function noteLiveChange(change: LiveChange, at = performance.now()): LiveChange {
  if (departures.size === 0) return change;
  const place = changes.findLastIndex((earlier) => earlier.at <= at) + 1;
  changes.splice(place, 0, { change, at });
  return change;
}

/** What the event changes outlasts an older answer that is still on its way. */
export const noted =
  <Args extends unknown[]>(createAction: (...args: Args) => StoreAction) =>
  (...args: Args) =>
    noteLiveChange(createAction(...args));

/** For changes that something later has taken back: made again, they would undo it. */
export function forgetLiveChanges(isOutdated: (change: StoreAction) => boolean): void {
  changes = changes.filter(({ change }) => typeof change === 'function' || !isOutdated(change));
}

const readUserId = (getState: GetState) => getState().auth?.user?.user_id;

/**
 * Begins to wait for an answer, which may be older than what the store hears meanwhile. So `take`
 * dispatches what came of it, and makes all later changes again on top of that, in their order and
 * before anything is drawn: only in the slices that it has changed, as elsewhere something newer may
 * stand by now. Asking again instead might never end while games run.
 */
export function awaitAnswer(dispatch: AppDispatch, getState: GetState) {
  const departure = { at: performance.now() };
  const userId = readUserId(getState);
  departures.add(departure);
  return {
    take<Action extends StoreAction>(action: Action, leftAt = departure.at): Action {
      const before = getState();
      const result = dispatch(action as StoreAction) as Action;
      if (readUserId(getState) !== userId) return result;
      const onlyIn = listChanged(before, getState(), action.type);
      const later = onlyIn.size > 0 ? changes.filter(({ at }) => at >= leftAt) : [];
      for (const { change } of later) {
        if (typeof change === 'function') dispatch(change);
        else dispatch({ ...change, onlyIn } as StoreAction);
      }
      return result;
    },
    end(): void {
      departures.delete(departure);
      const oldest = Math.min(...[...departures].map(({ at }) => at));
      const isNeeded = changes.findIndex(({ at }) => at >= oldest);
      changes.splice(0, isNeeded < 0 ? changes.length : isNeeded);
    },
  };
}

/** For a load that is written out in full: `serverOperation` does the same by itself. */
export const keepingLiveChanges =
  <Result>(load: Operation<Promise<Result>>): Operation<Promise<Result>> =>
  async (dispatch, getState) => {
    const answer = awaitAnswer(dispatch, getState);
    const dispatchAndRepeat = ((action: StoreAction | Operation<unknown>) => {
      if (typeof action === 'function') return action(dispatchAndRepeat, getState);
      return /_COMPLETED?$/.test(action.type) ? answer.take(action) : dispatch(action);
    }) as AppDispatch;
    try {
      return await load(dispatchAndRepeat, getState);
    } finally {
      answer.end();
    }
  };
