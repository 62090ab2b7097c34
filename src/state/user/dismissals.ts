/*
 * Reads, adds and removes the user's dismissals on the server. Each request answers with a
 * dismissal map, which the reducer takes in through one shared handler. Both changes name the
 * query as their reload.
 */
import { serverOperation } from '@/core/store';
import { dismissalsRequest, removeDismissalsRequest, updateDismissalsRequest } from './requests';

export const queryDismissalMap = () =>
  serverOperation({
    start: { type: 'user/QUERY_DISMISSALS' },
    request: () => dismissalsRequest(),
    completed: (dismissalMap = {}) => ({ type: 'user/QUERY_DISMISSALS_COMPLETED', dismissalMap }),
    failed: { type: 'user/QUERY_DISMISSALS_ERROR' },
  });

export const addDismissal = (type: string, value: string) =>
  serverOperation({
    start: { type: 'user/UPDATE_DISMISSALS' },
    request: () => updateDismissalsRequest({ type, value }),
    // The store gets the map from the answer, not the pair that was sent; an undefined answer
    // counts as an empty map.
    completed: (dismissalMap = {}) => ({ type: 'user/UPDATE_DISMISSALS_COMPLETED', dismissalMap }),
    failed: { type: 'user/UPDATE_DISMISSALS_ERROR' },
    reload: queryDismissalMap(),
  });

export const removeDismissal = (type: string) =>
  serverOperation({
    start: { type: 'user/REMOVE_DISMISSALS' },
    request: () => removeDismissalsRequest({ type }),
    completed: (dismissalMap = {}) => ({ type: 'user/REMOVE_DISMISSALS_COMPLETED', dismissalMap }),
    failed: { type: 'user/REMOVE_DISMISSALS_ERROR' },
    reload: queryDismissalMap(),
  });
