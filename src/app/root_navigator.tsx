import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  DeclaredStack,
  GlobalModals,
  MainStackNavigator,
  NAV_THEME,
  reportUnhandledAction,
  setMainNavigator,
} from '@/navigation';
import { followBackButton, keepBackButton } from '@/platform/back_button';
import { getRootNavigatorState, setAppState, showSplashScreen } from '@/state/native_ui';
import { GlobalPopUpDialog, PopUpMenu } from '@/ui/dialogs';
import { AlertHost, ToastHost } from '@/ui/feedback';
import { CoverableScreens } from '@/ui/hooks';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { ColorsV2 } from '@/ui/theme';
import { BaseAuthView } from './base_auth_view';
import type { NavigationInstrumentation } from './navigation_instrumentation';
import { type ChosenNavigator, chooseRootNavigator } from './root_choice';
import { AppNavigationRegistryRouteRenderer as routes } from './routes';
import { ScreenTracker } from './screen_tracking';

const rootNavigators: Record<ChosenNavigator, () => ReactNode> = {
  MainNavigator: () => (
    <BaseAuthView>
      <MainStackNavigator routes={routes} />
    </BaseAuthView>
  ),
  AuthNavigator: () => <DeclaredStack screens={routes.General.AuthNavigator} />,
};

/** Fills the window with the navigator that suits the session, and lays the app's hosts over it. */
export function RootNavigator({ routing }: { routing: NavigationInstrumentation }) {
  const name = chooseRootNavigator(useAppSelector(getRootNavigatorState));
  const isSignedIn = name === 'MainNavigator';
  const container = useNavigationContainerRef();
  // In landscape a phone's camera or its own buttons stand beside the screens; sheets dim them too.
  const { left: paddingLeft, right: paddingRight } = useSafeAreaInsets();
  const [tracker] = useState(() => new ScreenTracker());
  useAppStateReport();
  useSplashRelease(!isSignedIn);

  useEffect(() => {
    setMainNavigator(container, routes.places);
    const unfollow = followBackButton(container);
    const stopTiming = routing.registerNavigationContainer(container);
    return () => {
      setMainNavigator(null);
      unfollow();
      stopTiming();
    };
  }, [container, routing]);

  return (
    <View style={[styles.root, { paddingLeft, paddingRight }]} testID="root-container">
      <NavigationContainer
        documentTitle={{ enabled: false }}
        onStateChange={(state) => {
          tracker.onStateChange(state, { isSignedIn });
          keepBackButton(container);
        }}
        onUnhandledAction={reportUnhandledAction}
        ref={container}
        theme={NAV_THEME}
      >
        {/* With the navigator goes all that was shown above it. */}
        <LayerProvider key={name}>
          <CoverableScreens screens={rootNavigators[name]()}>
            <GlobalModals fullModals={routes.fullModals} sheets={routes.sheets} />
            <PopUpMenu />
            <GlobalPopUpDialog />
            <LayerOutlet />
            <ToastHost />
            <AlertHost />
          </CoverableScreens>
        </LayerProvider>
      </NavigationContainer>
    </View>
  );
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

/** The signed-in screens take the splash away themselves, once they have data. */
function useSplashRelease(isReady: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isReady) dispatch(showSplashScreen(false));
  }, [dispatch, isReady]);
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: ColorsV2.SPLASH_BACKGROUND_COLOR },
});
