import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { QueryCacheStateManager } from '@/core/services/query_cache_state_manager';
import { PersistGate, restoreState, useAppDispatch } from '@/core/store';
import { SupportViewer } from '@/features/support/support_viewer';
import { CodePushView } from '@/features/updates';
import { AppCrashScreen, ErrorBoundary, loadNavigators } from '@/navigation';
import { PushTray } from '@/notifications';
import { GestureRoot } from '@/platform/gesture_root';
import { initializeDeviceInfo } from '@/state/bootstrap';
import { showSplashScreen } from '@/state/native_ui';
import { touchRules } from '@/ui/drag/swallow_click';
import { SplashLoader } from '@/ui/feedback';
import { ColorsV2, useAppFonts } from '@/ui/theme';
import { leaguesIndex } from '@/v2/fantasy_tab/league_detail/screens';
import { SingularDataHandler } from './analytics/singular_data_handler';
import { useLinkIntake } from './links/use_link_intake';
import { DeviceListener } from './listeners/device_listener';
import { ImageCacheVersionListener } from './listeners/image_cache_version_listener';
import { LanguageListener } from './listeners/language_listener';
import { NetworkListener } from './listeners/network_listener';
import { PushListener } from './listeners/push_listener';
import { ScreenReaderListener } from './listeners/screen_reader_listener';
import { SoundAssetManager } from './listeners/sound_asset_manager';
import { TypedFieldListener } from './listeners/typed_field_listener';
import type { NavigationInstrumentation } from './navigation_instrumentation';
import { NoInternetBanner } from './no_internet_banner';
import { RootNavigator } from './root_navigator';
import { textsReady } from './start_up';
import { useSavedEnvironment } from './use_saved_environment';

/** What stands around all screens, from the window's edges to the store that was read back. */
export function AppShell({ routing }: { routing: NavigationInstrumentation }) {
  const dispatch = useAppDispatch();
  const hasFonts = useAppFonts();
  const hasTexts = useTexts();
  // Nothing is asked of a server before it is known which one is meant.
  const hasEnvironment = useSavedEnvironment();
  const releaseLinks = useLinkIntake(hasEnvironment);
  // What follows the update gate gets ready while that waits for its answer.
  useEffect(() => {
    if (!hasEnvironment) return;
    restoreState();
    loadNavigators();
    leaguesIndex.module.preload();
  }, [hasEnvironment]);

  const onStoreRead = () => {
    dispatch(initializeDeviceInfo());
    dispatch({ type: 'native_nav/SET_LAUNCH_NAV' });
    releaseLinks();
  };

  return (
    <GestureRoot {...touchRules} style={styles.window}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ErrorBoundary fallback={() => <AppCrashScreen />}>
          <DeviceListener />
          <PushListener />
          <TypedFieldListener />
          {hasEnvironment && (
            <CodePushView>
              <PersistGate onPersistComplete={onStoreRead}>
                <ErrorBoundary fallback={() => <CrashedNavigator />}>
                  {hasFonts && hasTexts && <RootNavigator routing={routing} />}
                </ErrorBoundary>
                <SingularDataHandler />
                <LanguageListener />
                <NetworkListener />
                <ScreenReaderListener />
                <SoundAssetManager />
                <QueryCacheStateManager />
                <ImageCacheVersionListener />
              </PersistGate>
            </CodePushView>
          )}
          <SplashLoader />
          <NoInternetBanner />
          <PushTray />
        </ErrorBoundary>
        <SupportViewer />
      </SafeAreaProvider>
    </GestureRoot>
  );
}

/** Inside the update gate, which may yet bring a repair; the splash must not hide it. */
function CrashedNavigator() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(showSplashScreen(false));
  }, [dispatch]);
  return <AppCrashScreen />;
}

/** Whether the texts of the user's language are there. */
function useTexts(): boolean {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    textsReady.then(() => setIsReady(true));
  }, []);
  return isReady;
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: ColorsV2.SPLASH_BACKGROUND_COLOR },
});
