import { mergeInto } from '@/utils/merge_into';

/** The selectors of the modules in use, by name; of two with one name the later stands. */
export const allSelectors: Record<string, unknown> = {};

/** A module with memoised selectors names them in its door; until it is loaded they don't run. */
export function registerSelectors(selectors: object): void {
  mergeInto(allSelectors, { ...selectors });
}

const unread: (() => object)[] = [];

/** For a door whose selectors are not all to be evaluated with it: they are read when counted. */
export function registerSelectorsLazily(read: () => object): void {
  unread.push(read);
}

interface CountingSelector {
  recomputations?: () => number;
  resetRecomputations?: () => void;
}

function getSelectors() {
  for (const read of unread.splice(0)) registerSelectors(read());
  return Object.entries(allSelectors) as [string, CountingSelector][];
}

/** The selectors that were computed most often, with their counts, highest first. */
export function getTopRecomputedSelectors(count: number): Record<string, number> {
  const counts = getSelectors().flatMap(([name, { recomputations }]) =>
    recomputations ? [[name, recomputations()] as const] : [],
  );
  return Object.fromEntries(counts.sort(([, a], [, b]) => b - a).slice(0, count));
}

export function resetSelectorRecomputationCounts(): void {
  for (const [, selector] of getSelectors()) selector.resetRecomputations?.();
}
