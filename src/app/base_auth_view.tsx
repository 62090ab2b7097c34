import { type ReactNode, useEffect, useState } from 'react';
import { whenIdle } from '@/platform/idle';
import { FailedView, LoadingView } from '@/ui/feedback';
import { leaguesIndex } from '@/v2/fantasy_tab/league_detail/screens';
import { BrazeDataHandler } from './analytics/braze_data_handler';
import { UserAnalyticsHandler } from './analytics/user_analytics_handler';
import { useStartUpLoad } from './start_up_load';
import { useAccountTopics } from './use_account_topics';

/** Around everything that only a signed-in user sees: shows it once there is data for it. */
export function BaseAuthView({ children }: { children: ReactNode }) {
  const { status, retry } = useStartUpLoad();
  // The code of the first screen arrives while the user's data are still on their way.
  useEffect(() => leaguesIndex.module.preload(), []);
  useAccountTopics(useQuietMoment(status === 'ready'));

  if (status === 'ready') {
    return (
      <>
        {/* First, to hear what the others say as they appear. */}
        <BrazeDataHandler />
        <UserAnalyticsHandler />
        {children}
      </>
    );
  }
  return status === 'failed' ? <FailedView onRetry={retry} /> : <LoadingView />;
}

/** True from the first quiet moment on: drawing the first screen comes before following events. */
function useQuietMoment(isReady: boolean): boolean {
  const [isQuiet, setIsQuiet] = useState(false);
  useEffect(() => (isReady ? whenIdle(() => setIsQuiet(true)) : undefined), [isReady]);
  return isQuiet;
}
