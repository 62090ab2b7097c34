import {
  BaseNavigationContainer,
  NavigationIndependentTree,
  useIsFocused,
  useNavigation,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { VerticalTabBarWidth } from '@/constants/layout';
import { useAppSelector } from '@/core/store';
import { AppWindowDimensions, useAppWindowDimensions } from '@/ui/hooks';
import { FlexFill } from '@/ui/layout';
import { IsPanelInFront } from '@/ui/tabs/tab_context';
import { createThemedStyleSheet } from '@/ui/theme';
import { NAV_THEME } from '../nav_theme';
import { setLandscapeRightPanelNavigator } from '../navigation_service';
import { markFromRightPanel, notePanelMove } from '../panels';
import type { RouteRenderer } from '../routes/route_registry';
import { listTabs, TabPanel } from './tab_panel';

/** The tabs: in one panel, or in two side by side on a tablet in landscape. */
export function SplitView({ routes }: { routes: RouteRenderer }) {
  const styles = themed.useThemedStyles();
  const { width, height } = useAppWindowDimensions();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  const hasRightPanel = isSplit && listTabs('right', routes).length > 0;

  return (
    <AppWindowDimensions.Provider
      height={height}
      width={(hasRightPanel ? width / 2 : width) - (isSplit ? VerticalTabBarWidth : 0)}
    >
      <View style={styles.panels}>
        <FlexFill>
          <TabPanel position={isSplit ? 'left' : 'bottom'} routes={routes} />
        </FlexFill>
        {hasRightPanel && (
          <View style={styles.right}>
            <RightPanel routes={routes} />
          </View>
        )}
      </View>
    </AppWindowDimensions.Provider>
  );
}

/** Has a history of its own. The bare container leaves the back button to the window. */
function RightPanel({ routes }: { routes: RouteRenderer }) {
  const main = useNavigation();
  const containerRef = useNavigationContainerRef();
  const isInFront = useIsFocused();

  useEffect(() => {
    setLandscapeRightPanelNavigator(containerRef);
    return () => setLandscapeRightPanelNavigator(null);
  }, [containerRef]);

  return (
    <NavigationIndependentTree>
      <BaseNavigationContainer
        onStateChange={() => notePanelMove('right')}
        onUnhandledAction={(action) => main.dispatch(markFromRightPanel(action))}
        ref={containerRef}
        theme={NAV_THEME}
      >
        <IsPanelInFront value={isInFront}>
          <TabPanel position="right" routes={routes} />
        </IsPanelInFront>
      </BaseNavigationContainer>
    </NavigationIndependentTree>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  panels: { flex: 1, flexDirection: 'row' },
  right: {
    flex: 1,
    overflow: 'hidden',
    borderLeftWidth: 1,
    borderLeftColor: `${theme.lavender}4d`,
  },
}));
