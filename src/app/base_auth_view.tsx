import type { ReactNode } from 'react';
import { Platform, StatusBar } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { LinkedPromotionLoader } from '@/features/contests/promotions/linked_promotion_loader';
import { useInterruptedCheck } from '@/features/wallet/identity/use_interrupted_check';
import { LocationEligibilityLoader } from '@/features/wallet/location/location_eligibility_loader';
import { ErrorBoundaryWithReporting } from '@/navigation';
import { PushTokenSyncHandler } from '@/notifications';
import { resetIsOpenFromPush } from '@/state/ui';
import { AppStateHandler } from '@/ui/conditions';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useIsQuiet } from '@/ui/hooks';
import { DraftReminders } from '@/v2/fantasy_tab/drafts/lobby/draft_reminders';
import { BrazeDataHandler } from './analytics/braze_data_handler';
import { UserAnalyticsHandler } from './analytics/user_analytics_handler';
import { AppDataSyncHandler } from './app_data_sync_handler';
import { useBootAnnouncement } from './boot_announcements';
import { useStartUpLoad } from './start_up_load';
import { useAccountTopics } from './use_account_topics';
import { usePresentWeeks } from './use_present_weeks';
import { useScoredLegs } from './use_scored_legs';

interface BaseAuthViewProps {
  isLoggedInOnAppLaunch: boolean;
  /** An invitation fills the window: the session goes on, and shows nothing. */
  isCovered?: boolean;
  children: ReactNode;
}

/** Around everything that only a signed-in user sees: shows it once there is data for it. */
export function BaseAuthView({ isLoggedInOnAppLaunch, isCovered, children }: BaseAuthViewProps) {
  const dispatch = useAppDispatch();
  const { status, retry, refresh } = useStartUpLoad();
  const shown = isCovered ? undefined : status;
  const isQuiet = useIsQuiet(status !== 'loading');
  // From the start: the device's own copy may be of a week that is over by now.
  useScoredLegs();

  return (
    <>
      <ErrorBoundaryWithReporting name="analytics">
        {/* First, to hear what the others say as they appear. */}
        <BrazeDataHandler />
        {/* Before the leagues are there: it reports their numbers only as they change. */}
        <UserAnalyticsHandler />
      </ErrorBoundaryWithReporting>
      {isQuiet && (
        <SessionUpkeep
          hasData={status === 'ready'}
          mayAnnounce={isLoggedInOnAppLaunch && shown === 'ready'}
          refresh={refresh}
        />
      )}
      <AppStateHandler onGoingIntoBackground={() => dispatch(resetIsOpenFromPush())} />
      {Platform.OS === 'android' && status !== 'loading' && (
        <StatusBar backgroundColor="transparent" barStyle="light-content" translucent />
      )}
      {shown === 'ready' && children}
      {shown === 'loading' && <LoadingView />}
      {shown === 'failed' && <FailedView onRetry={retry} />}
    </>
  );
}

interface SessionUpkeepProps {
  hasData: boolean;
  mayAnnounce: boolean;
  refresh: () => void;
}

/** Draws nothing: all that a session needs and its first screen doesn't. */
function SessionUpkeep({ hasData, mayAnnounce, refresh }: SessionUpkeepProps) {
  useAccountTopics(hasData, refresh);
  usePresentWeeks();
  useBootAnnouncement(mayAnnounce);
  useInterruptedCheck();
  return (
    <>
      <PushTokenSyncHandler />
      <AppDataSyncHandler />
      <DraftReminders />
      <LocationEligibilityLoader />
      <LinkedPromotionLoader />
    </>
  );
}
