import {
  BaseNavigationContainer,
  NavigationIndependentTree,
  useNavigation,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { VerticalTabBarWidth } from '@/constants/layout';
import { useAppSelector } from '@/core/store';
import {
  AppWindowDimensions,
  ChatNavigationContextProvider,
  useAppWindowDimensions,
} from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { ChatModalDeltaYMappingProvider } from '../chat_modal/drag_offsets';
import { NAV_THEME } from '../nav_theme';
import { setLandscapeRightPanelNavigator } from '../navigation_service';
import { handleUnhandledAction, notePanelMove } from '../panels';
import type { RouteRenderer } from '../routes/route_registry';
import { BottomTabBarAnimatedValueContext, createBarAnimation } from '../tab_bars/bar_animation';
import { listTabs, TabPanel } from './tab_panel';
import { TabScenes } from './tab_scenes';

/** The tabs: in one panel, or in two side by side on a tablet in landscape. */
export function SplitView({ routes }: { routes: RouteRenderer }) {
  const { width, height } = useAppWindowDimensions();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  const hasRightPanel = isSplit && listTabs('right', routes).length > 0;
  const [bar] = useState(createBarAnimation);

  return (
    <AppWindowDimensions.Provider
      height={height}
      width={(hasRightPanel ? width / 2 : width) - (isSplit ? VerticalTabBarWidth : 0)}
    >
      <ChatNavigationContextProvider>
        <ChatModalDeltaYMappingProvider>
          <BottomTabBarAnimatedValueContext value={bar}>
            <TabScenes>
              <TabPanel position={isSplit ? 'left' : 'bottom'} routes={routes} />
              {hasRightPanel && <RightPanel routes={routes} />}
            </TabScenes>
          </BottomTabBarAnimatedValueContext>
        </ChatModalDeltaYMappingProvider>
      </ChatNavigationContextProvider>
    </AppWindowDimensions.Provider>
  );
}

/** Has a history of its own. The bare container leaves the back button to the window. */
function RightPanel({ routes }: { routes: RouteRenderer }) {
  const styles = themed.useThemedStyles();
  const main = useNavigation();
  const containerRef = useNavigationContainerRef();

  useEffect(() => {
    setLandscapeRightPanelNavigator(containerRef, main);
    return () => setLandscapeRightPanelNavigator(null);
  }, [containerRef, main]);

  return (
    <NavigationIndependentTree>
      <BaseNavigationContainer
        onStateChange={() => notePanelMove('right')}
        onUnhandledAction={handleUnhandledAction}
        ref={containerRef}
        theme={NAV_THEME}
      >
        <View style={styles.divider} />
        <TabPanel position="right" routes={routes} />
      </BaseNavigationContainer>
    </NavigationIndependentTree>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  divider: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '50%',
    width: 1,
    backgroundColor: `${theme.lavender}4d`,
  },
}));
