import type { AppDispatch, Operation, StoreAction } from '@/core/store';
import { watchSession } from './session';

/** An operation, where what is to be done depends on what the answer has brought. */
type LiveChange = StoreAction | Operation<void>;

/** For each load that is under way, the live changes since it began. */
const loads = new Set<LiveChange[]>();

/** Only for a change that may be made twice: one that sets values, and counts or announces nothing. */
export function noteLiveChange(change: Operation<void>): Operation<void>;
export function noteLiveChange<Change extends StoreAction>(change: Change): Change;
export function noteLiveChange(change: LiveChange): LiveChange {
  for (const heard of loads) heard.push(change);
  return change;
}

/** What the event changes outlasts an older answer that is still on its way. */
export const noted =
  <Args extends unknown[]>(createAction: (...args: Args) => StoreAction) =>
  (...args: Args) =>
    noteLiveChange(createAction(...args));

/** For changes that the user's own has replaced: made again, they would undo it. */
export function forgetLiveChanges(isOutdated: (change: StoreAction) => boolean): void {
  const isKept = (one: LiveChange) => typeof one === 'function' || !isOutdated(one);
  for (const heard of loads) heard.splice(0, heard.length, ...heard.filter(isKept));
}

/**
 * A live event can overtake an answer that the server gave before it. So the changes heard during a
 * load are made again on top of its answer, in their order and before anything is drawn. Asking
 * again instead might never end while games run.
 */
export const keepingLiveChanges =
  <Result>(load: Operation<Promise<Result>>): Operation<Promise<Result>> =>
  async (dispatch, getState) => {
    const session = watchSession(getState);
    const heard: LiveChange[] = [];
    const dispatchAndRepeat = ((action: StoreAction | Operation<unknown>) => {
      if (typeof action === 'function') return action(dispatchAndRepeat, getState);
      const result = dispatch(action);
      if (/_COMPLETED?$/.test(action.type) && !session.isOver()) {
        for (const change of heard) dispatch(change as StoreAction);
      }
      return result;
    }) as AppDispatch;

    loads.add(heard);
    try {
      return await load(dispatchAndRepeat, getState);
    } finally {
      loads.delete(heard);
    }
  };
