import { type ActionType, getStoreCacheData, type Operation } from '@/core/store';

/** The operation, left out while its last completion under the path is younger than the limit. */
export const unlessFresh =
  <Result>(
    type: ActionType,
    path: readonly (string | number)[],
    minutes: number,
    operation: Operation<Promise<Result>>,
  ): Operation<Promise<Result | undefined>> =>
  async (dispatch, getState) =>
    getStoreCacheData(type, path, minutes).withinTimeLimit
      ? undefined
      : operation(dispatch, getState);
