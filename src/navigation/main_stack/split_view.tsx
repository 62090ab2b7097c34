/*
 * Lays out the main area as one tab panel or as two halves, and tells the pages how much room they
 * have. The right panel is handed to the first one as its `scenes`, so it stands inside that
 * navigator and can draw the pages of both bars. It has a navigation container of its own, which
 * is announced to the navigation service only while the panel is shown. Its moves are noted and
 * its unhandled actions passed on, so that both histories work as one.
 */
import {
  BaseNavigationContainer,
  NavigationIndependentTree,
  useIsFocused,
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
import { useTabTour } from './use_tab_tour';

/** The tabs: in one panel, or in two side by side on a tablet in landscape. */
export function SplitView({ routes }: { routes: RouteRenderer }) {
  const { width, height } = useAppWindowDimensions();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  // A split window whose features have no screens for the right side keeps a single panel over the
  // full width.
  const hasRightPanel = isSplit && listTabs('right', routes).length > 0;
  // Created once and kept through turns, so both panels share the same animation.
  const [bar] = useState(createBarAnimation);
  const isInFront = useIsFocused();
  useTabTour();

  // A split window 1200 wide gives each panel 600 less its bar. Without a right panel it is 1200
  // less the bar, and in portrait all 1200.
  return (
    <AppWindowDimensions.Provider
      height={height}
      isPanel={hasRightPanel}
      width={(hasRightPanel ? width / 2 : width) - (isSplit ? VerticalTabBarWidth : 0)}
    >
      <ChatNavigationContextProvider>
        <ChatModalDeltaYMappingProvider>
          <BottomTabBarAnimatedValueContext value={bar}>
            <TabPanel
              isInFront={isInFront}
              position={isSplit ? 'left' : 'bottom'}
              scenes={<RightPanel isInFront={isInFront} isShown={hasRightPanel} routes={routes} />}
              tabs={listTabs(isSplit ? 'left' : 'bottom', routes)}
            />
          </BottomTabBarAnimatedValueContext>
        </ChatModalDeltaYMappingProvider>
      </ChatNavigationContextProvider>
    </AppWindowDimensions.Provider>
  );
}

interface RightPanelProps {
  isInFront: boolean;
  isShown: boolean;
  routes: RouteRenderer;
}

/**
 * Has a history of its own. The bare container leaves the back button to the window. It is always there,
 * since all pages stand in it, but in portrait it has no tabs.
 */
function RightPanel({ isInFront, isShown, routes }: RightPanelProps) {
  const styles = themed.useThemedStyles();
  // Read outside the independent tree, so this is the navigation of the first panel's tabs and not
  // of the container below.
  const main = useNavigation();
  const containerRef = useNavigationContainerRef();

  // The cleanup withdraws the navigator on a turn to portrait. Otherwise actions could still be
  // sent to a panel that has only its empty placeholder tab.
  useEffect(() => {
    if (!isShown) return;
    setLandscapeRightPanelNavigator(containerRef, main);
    return () => setLandscapeRightPanelNavigator(null);
  }, [containerRef, isShown, main]);

  return (
    <NavigationIndependentTree>
      <BaseNavigationContainer
        onStateChange={() => notePanelMove('right')}
        onUnhandledAction={handleUnhandledAction}
        ref={containerRef}
        theme={NAV_THEME}
      >
        <TabPanel
          isInFront={isInFront}
          position="right"
          scenes={<TabScenes />}
          tabs={isShown ? listTabs('right', routes) : []}
        />
        {isShown && <View style={styles.divider} />}
      </BaseNavigationContainer>
    </NavigationIndependentTree>
  );
}

/**
 * The line lies over the pages, so it must let presses through. The suffix adds transparency,
 * which needs a theme colour of six hex digits.
 */
const themed = createThemedStyleSheet((theme) => ({
  divider: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '50%',
    width: 1,
    backgroundColor: `${theme.lavender}4d`,
    pointerEvents: 'none',
  },
}));
