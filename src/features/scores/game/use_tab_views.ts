import { useEffect } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { useIsScreenAndTabFocused } from '@/ui/hooks';

/** Counts each time that a tab of the page comes into view. */
export function useTabViews(tab: 'fantasy' | 'plays' | 'stats') {
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  useEffect(() => {
    if (isScreenAndTabFocused) AnalyticsTracker.trackScoresSubTabView(tab);
  }, [isScreenAndTabFocused, tab]);
}
