import isDeepEqual from 'fast-deep-equal';
import { createSelectorCreator, lruMemoize, weakMapMemoize } from 'reselect';

/** A `createSelector` that compares inputs by value and keeps the results of the last few. */
export const createSelectorCustomCache = (size: number) =>
  createSelectorCreator({
    memoize: lruMemoize,
    memoizeOptions: { equalityCheck: isDeepEqual, maxSize: size },
  });

export const createDeepEqualSelector = createSelectorCustomCache(1);

/** A selector for each place of a list, so that rows don't push out each other's results. */
export function createSelectorArray<Selector>(create: () => Selector, count: number): Selector[] {
  return Array.from({ length: count }, () => create());
}

/**
 * For a selector that reads the clock, and so may answer otherwise for the same state: it runs
 * every time, and a result equal to one of the last `size` keeps its reference.
 */
export const createTimedSelector = <Args extends unknown[], Result>(
  select: (...args: Args) => Result,
  size = 1,
): ((...args: Args) => Result) =>
  lruMemoize(select, {
    equalityCheck: () => false,
    resultEqualityCheck: isDeepEqual,
    maxSize: size,
  });

const listOf = weakMapMemoize((...items: unknown[]) => items);

/** One and the same list for the same records in the same order: for selectors that filter. */
export const sameList = <Item extends object>(items: readonly Item[]) =>
  listOf(...items) as readonly Item[];
