import { getStoreCacheData, type Operation, type StoreAction } from '@/core/store';

/** The operation, left out while its last completion under the path is younger than the limit. */
export const unlessFresh =
  (
    type: string,
    path: readonly (string | number)[],
    minutes: number,
    operation: Operation,
  ): Operation<Promise<StoreAction | undefined>> =>
  async (dispatch, getState) =>
    getStoreCacheData(type, path, minutes).withinTimeLimit
      ? undefined
      : operation(dispatch, getState);
