import { mergeInto } from '@/utils/merge_into';

/** The selectors of the modules in use, by name; of two with one name the later stands. */
export const allSelectors: Record<string, unknown> = {};

/** A module with memoised selectors names them in its door; until it is loaded they don't run. */
export function registerSelectors(selectors: object): void {
  mergeInto(allSelectors, { ...selectors });
}

interface CountingSelector {
  recomputations?: () => number;
  resetRecomputations?: () => void;
}

const getSelectors = () => Object.entries(allSelectors) as [string, CountingSelector][];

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
