import { createContext, use, useLayoutEffect } from 'react';

/** Hears of every load under way in a part of a page (`ShownOnceLoaded`); gives what tells that it has ended. */
export const LoadingReports = createContext<(() => () => void) | undefined>(undefined);

/** Tells the part of a page that a view stands in whether it still waits for its content. */
export function useReportLoading(isLoading: boolean): void {
  const join = use(LoadingReports);
  useLayoutEffect(() => (isLoading ? join?.() : undefined), [isLoading, join]);
}
