import { allSelectors } from './state_modules';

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
