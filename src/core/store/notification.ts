import type { Action, StoreEnhancer } from 'redux';
import { logException } from '@/core/crash';
import { debounceAnimationFrame } from './animation_frame';

/**
 * Tells subscribers of changes once a frame however many actions ran, so that a burst of events
 * draws the screens once. Actions of the urgent type are told within their dispatch.
 */
export function notifyOncePerFrame(urgentType: string): StoreEnhancer {
  return (createStore) => (reducer, preloadedState) => {
    const store = createStore(reducer, preloadedState);
    const subscriptions = new Set<{ notify: () => void }>();

    const notify = () => {
      for (const subscription of [...subscriptions]) subscription.notify();
    };
    const notifyInNextFrame = debounceAnimationFrame(notify);
    store.subscribe(() => {
      notifyInNextFrame().catch(logException);
    });

    return {
      ...store,
      dispatch: <Dispatched extends Action>(action: Dispatched) => {
        const result = store.dispatch(action as never);
        if (action.type === urgentType) notify();
        return result;
      },
      subscribe: (listener) => {
        const subscription = { notify: listener };
        subscriptions.add(subscription);
        return () => subscriptions.delete(subscription);
      },
    };
  };
}
