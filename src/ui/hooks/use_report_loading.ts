import { createContext, use, useLayoutEffect } from 'react';

/** Hears of every load under way in a part of a page (`ShownOnceLoaded`); gives what tells that it has ended. */
export const LoadingReports = createContext<(() => () => void) | undefined>(undefined);

/**
 * Tells the part of a page that a view stands in whether it still waits for its content. Gives whether
 * that part is still held back for such views.
 */
export function useReportLoading(isLoading: boolean): boolean {
  const join = use(LoadingReports);
  useLayoutEffect(() => (isLoading ? join?.() : undefined), [isLoading, join]);
  return !!join;
}
