import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { AppState, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logException } from '@/core/crash';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { SoloOverUnderProvider } from '@/features/picks/slip/slip_context';
import { SportDataManagers } from '@/features/players/loaders/sport_data_managers';
import { ShareModal } from '@/features/share/sheet/share_modal';
import { RootView } from '@/minis/async_sport/root_view';
import { MiniDeveloperTools } from '@/minis/developer/mini_developer_tools';
import {
  DeclaredSheets,
  GlobalModals,
  getRootNavigator,
  handleUnhandledAction,
  MainStackNavigator,
  NAV_THEME,
  notePanelMove,
  type RootNavigatorName,
  type RouteRenderer,
  setMainNavigator,
  useRoutes,
  windowHistory,
} from '@/navigation';
import { SlideDownNotificationHost, useNotificationDeepLinking } from '@/notifications';
import { followBackButton } from '@/platform/back_button';
import { autologinToDevEnvironment } from '@/state/debug';
import { getRootNavigatorState, setAppState, showSplashScreen } from '@/state/native_ui';
import { GlobalPopUpDialog, PopUpMenu } from '@/ui/dialogs';
import { AlertHost, ToastHost } from '@/ui/feedback';
import {
  AppWindowDimensions,
  CoverableScreens,
  useIsWindowTaken,
  useRestartHold,
} from '@/ui/hooks';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { ColorsV2 } from '@/ui/theme';
import { BaseAuthView } from './base_auth_view';
import { ConversionDeepLinkHandler, DeepLinkHandler } from './links/link_handlers';
import type { NavigationInstrumentation } from './navigation_instrumentation';
import { chooseRootNavigator, comesUnasked } from './root_choice';
import { appRoutes } from './routes';
import { ScreenTracker } from './screen_tracking';
import { useStartUpTrace } from './start_up_trace';

const INVITATION_WAITS = 'The invitation opens once you have finished what you began here.';

const SIGNED_OUT: readonly RootNavigatorName[] = ['AuthNavigator', 'InviteNavigator'];

/** Fills the window with the navigator that suits the session, and lays the app's hosts over it. */
export function RootNavigator({ routing }: { routing: NavigationInstrumentation }) {
  const routes = useRoutes(appRoutes);
  const name = useRootNavigatorName();
  const isMain = name === 'MainNavigator';
  const isSignedIn = !SIGNED_OUT.includes(name);
  const hasSession = useIsSessionRunning(name);
  const containerRef = useNavigationContainerRef();
  // In landscape a phone's camera or its own buttons stand beside the screens; sheets dim them too.
  const { left: paddingLeft, right: paddingRight } = useSafeAreaInsets();
  const width = useWindowDimensions().width - paddingLeft - paddingRight;
  const [tracker] = useState(() => new ScreenTracker());
  useStartUpTrace(name);
  useAppStateReport();
  useSplashRelease(name);
  const isLoggedInOnAppLaunch = useSessionAtLaunch();

  useEffect(() => {
    const unfollow = followBackButton(windowHistory);
    return () => {
      setMainNavigator(null);
      unfollow();
    };
  }, []);

  useEffect(() => {
    const readAll = appRoutes.areAll(routes) ? undefined : appRoutes.readAll;
    setMainNavigator(containerRef, routes.places, readAll);
  }, [containerRef, routes]);

  useEffect(() => {
    if (isMain) return routing.registerNavigationContainer(containerRef);
  }, [containerRef, routing, isMain]);

  const navigator = (
    <AppWindowDimensions.Provider width={width}>
      <AfterPredecessor key={name}>
        {isMain ? <MainStack routes={routes} /> : getRootNavigator(name, appRoutes.readAll())}
      </AfterPredecessor>
    </AppWindowDimensions.Provider>
  );

  return (
    <View style={[styles.root, { paddingLeft, paddingRight }]} testID="root-container">
      <NavigationContainer
        documentTitle={{ enabled: false }}
        onStateChange={(state) => {
          tracker.onStateChange(state, { isSignedIn });
          notePanelMove('main');
        }}
        onUnhandledAction={handleUnhandledAction}
        ref={containerRef}
        theme={NAV_THEME}
      >
        <DeclaredSheets value={routes.sheets}>
          <SoloOverUnderProvider>
            <LayerProvider>
              <CoverableScreens
                screens={
                  <>
                    {hasSession && (
                      <BaseAuthView
                        isCovered={!isSignedIn}
                        isLoggedInOnAppLaunch={isLoggedInOnAppLaunch}
                      >
                        {navigator}
                      </BaseAuthView>
                    )}
                    {!isSignedIn && navigator}
                  </>
                }
              >
                {/* With the navigator goes all that was shown above it. */}
                <Fragment key={name}>
                  {isMain && <RootView />}
                  <GlobalModals fullModals={routes.fullModals} sheets={routes.sheets} />
                  {isMain && <ShareModal />}
                  <PopUpMenu />
                  <GlobalPopUpDialog />
                  <LayerOutlet />
                  {isMain && <MiniDeveloperTools />}
                  <SlideDownNotificationHost />
                  <ToastHost />
                  <AlertHost />
                </Fragment>
              </CoverableScreens>
            </LayerProvider>
          </SoloOverUnderProvider>
        </DeclaredSheets>
      </NavigationContainer>
      <DeepLinkHandler isEnabled={isMain} />
      <ConversionDeepLinkHandler isEnabled={isMain} />
    </View>
  );
}

/** An invitation, or new terms, wait until they take nothing away that is unsent or unpaid. */
function useRootNavigatorName(): RootNavigatorName {
  const next = chooseRootNavigator(useAppSelector(getRootNavigatorState), appRoutes);
  const [present, setPresent] = useState(next);
  const isWaiting = useIsWindowTaken() && comesUnasked(next, present);
  if (!isWaiting && next !== present) setPresent(next);

  const isInvited = next === 'InviteNavigator';
  useEffect(() => {
    // Whoever has pressed its link would take it for broken.
    if (isInvited && isWaiting) showToast({ text: INVITATION_WAITS, stays: true });
  }, [isInvited, isWaiting]);
  // Only the store knows of an invitation, which a new start empties; and of onboarding, nobody knows the step.
  useRestartHold(isInvited || next === 'OnboardingNavigator');
  return isWaiting ? present : next;
}

function MainStack({ routes }: { routes: RouteRenderer }) {
  useNotificationDeepLinking();
  return (
    <>
      <SportDataManagers />
      <MainStackNavigator routes={routes} />
    </>
  );
}

/** A navigator that came in the same drawing as the last one left would take over its routes. */
function AfterPredecessor({ children }: { children: ReactNode }) {
  const [hasLeft, setHasLeft] = useState(false);
  useEffect(() => setHasLeft(true), []);
  return hasLeft && children;
}

/**
 * An invitation doesn't end the session that it covers. One that begins under it waits, so that
 * its first load brings the league that was joined.
 */
function useIsSessionRunning(name: RootNavigatorName): boolean {
  const hasToken = useAppSelector((state) => Boolean(state.auth.token));
  const [wasRunning, setWasRunning] = useState(false);
  const isRunning = name === 'InviteNavigator' ? wasRunning && hasToken : name !== 'AuthNavigator';
  if (isRunning !== wasRunning) setWasRunning(isRunning);
  return isRunning;
}

/** Whether the app started with a session; without one, a developer's remembered one is tried. */
function useSessionAtLaunch(): boolean {
  const [hadSession] = useState(useAppSelector((state) => Boolean(state.auth.token)));
  useEffect(() => {
    if (!hadSession) autologinToDevEnvironment().catch(logException);
  }, [hadSession]);
  return hadSession;
}

function useAppStateReport() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setAppState('active'));
    const subscription = AppState.addEventListener('change', (state) => {
      dispatch(setAppState(state));
    });
    return () => subscription.remove();
  }, [dispatch]);
}

/** The main screens take the splash away themselves, once they have data. A sign-out asks for it anew. */
function useSplashRelease(name: RootNavigatorName) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (name !== 'MainNavigator') dispatch(showSplashScreen(false));
  }, [dispatch, name]);
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: ColorsV2.SPLASH_BACKGROUND_COLOR },
});
