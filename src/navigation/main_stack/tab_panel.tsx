import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { VerticalTabBarWidth } from '@/constants/layout';
import { localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { isDisableDfs } from '@/state/preference';
import { ChatNavigationContextProvider } from '@/ui/hooks';
import { ChatModalDeltaYMappingProvider } from '../chat_modal/drag_offsets';
import { noteTabChoice } from '../navigation_service';
import { renderRoutes, Stack } from '../routes/declared_routes';
import type { RouteRenderer } from '../routes/route_registry';
import { watchSight } from '../sight/watch_sight';
import {
  BottomTabBarAnimatedValueContext,
  blockBarAnimation,
  createBarAnimation,
} from '../tab_bars/bar_animation';
import { BottomTabBar } from '../tab_bars/bottom_tab_bar';
import { useReliableBottomTabBarHeight } from '../tab_bars/use_bottom_tab_bar_controls';
import { VerticalTabBar } from '../tab_bars/vertical_tab_bar';
import { MAIN_TABS, TAB_SETS, type TabBarPosition } from './main_tabs';
import { useInitialTab, useMovedTab } from './remembered_place';

const Tabs = createBottomTabNavigator();

const BESIDE_BAR: Record<TabBarPosition, ViewStyle> = {
  bottom: {},
  left: { paddingLeft: VerticalTabBarWidth },
  right: { paddingRight: VerticalTabBarWidth },
};

/** The tabs of a bar for which features have screens. */
export const listTabs = (position: TabBarPosition, routes: RouteRenderer) =>
  TAB_SETS[position].flatMap((name) => {
    const screens = routes.Tabs[MAIN_TABS[name].routes];
    return screens ? [{ ...MAIN_TABS[name], name, screens }] : [];
  });

/** One bar with its tabs: the whole window, or a half of a tablet in landscape. */
export function TabPanel({
  position,
  routes,
}: {
  position: TabBarPosition;
  routes: RouteRenderer;
}) {
  const [bar] = useState(createBarAnimation);
  const tabs = listTabs(position, routes);
  const wantedTab = useWantedTab();
  const tabPress = () => {
    blockBarAnimation(bar);
    noteTabChoice();
  };

  return (
    <ChatNavigationContextProvider>
      <ChatModalDeltaYMappingProvider>
        <BottomTabBarAnimatedValueContext value={bar}>
          <Tabs.Navigator
            {...watchSight()}
            initialRouteName={tabs.find(({ name }) => name === wantedTab)?.name}
            screenListeners={{ tabPress }}
            // The library would put a bar at the side before the screens, and a turn move them: browsers
            // then forget how far they were scrolled. The bars themselves stand at their edges.
            screenOptions={{ headerShown: false, lazy: false, sceneStyle: BESIDE_BAR[position] }}
            tabBar={(props) =>
              position === 'bottom' ? (
                <BottomTabBar {...props} />
              ) : (
                <VerticalTabBar
                  {...props}
                  includeProfile={position === 'left'}
                  position={position}
                />
              )
            }
          >
            {tabs.map(({ name, label, ...tab }) => (
              <Tabs.Screen key={name} name={name} options={{ tabBarLabel: localize(label) }}>
                {() => <TabScreens {...tab} name={name} position={position} />}
              </Tabs.Screen>
            ))}
          </Tabs.Navigator>
        </BottomTabBarAnimatedValueContext>
      </ChatModalDeltaYMappingProvider>
    </ChatNavigationContextProvider>
  );
}

/** The tab that the link of the installation named, or else the last one; never a hidden one. */
function useWantedTab(): string {
  const installTab = useAppSelector((state) => state.onboarding.onboardingInstallDefaultTab);
  const arePicksHidden = useAppSelector(isDisableDfs);
  const rememberedTab = useInitialTab();
  const wanted = installTab || rememberedTab;
  return wanted === 'PicksTab' && arePicksHidden ? 'FantasyTab' : wanted;
}

type Tab = ReturnType<typeof listTabs>[number];

interface TabScreensProps extends Omit<Tab, 'label'> {
  position: TabBarPosition;
}

function TabScreens({ name, position, ...tab }: TabScreensProps) {
  const { initialRoute, screens, screenOptions } = tab;
  const barHeight = useReliableBottomTabBarHeight();
  return (
    <Stack.Navigator
      {...watchSight()}
      {...useMovedTab(name, position)}
      initialRouteName={initialRoute}
      screenOptions={{ cardStyle: { flex: 1, paddingBottom: barHeight }, ...screenOptions }}
    >
      {renderRoutes(screens)}
    </Stack.Navigator>
  );
}
