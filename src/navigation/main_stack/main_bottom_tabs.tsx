/*
 * Builds the tab navigator and, within each tab, a stack of that tab's screens. The orientation in
 * the store decides both where the bar sits and which bar component is drawn, so the two must
 * change together. One animation object, shared through context, links the bar and the screens,
 * and a tab press blocks it. The starting tab comes from onboarding or from the remembered place.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { VerticalTabBarWidth } from '@/constants/layout';
import { localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import {
  AppWindowDimensions,
  ChatNavigationContextProvider,
  useAppWindowDimensions,
} from '@/ui/hooks';
import { renderRoutes, Stack } from '../routes/declared_routes';
import type { RouteRenderer } from '../routes/route_registry';
import type { RouteTable } from '../routes/screen_interface';
import { watchSight } from '../sight/watch_sight';
import {
  BottomTabBarAnimatedValueContext,
  blockBarAnimation,
  createBarAnimation,
} from '../tab_bars/bar_animation';
import { BottomTabBar } from '../tab_bars/bottom_tab_bar';
import { useReliableBottomTabBarHeight } from '../tab_bars/use_bottom_tab_bar_controls';
import { VerticalTabBar } from '../tab_bars/vertical_tab_bar';
import { MAIN_TABS } from './main_tabs';
import { useInitialTab } from './remembered_place';

const Tabs = createBottomTabNavigator();

/** The tabs: above a bar at the bottom, or beside one on a tablet in landscape. */
export function MainBottomTabs({ routes }: { routes: RouteRenderer }) {
  const { width, height } = useAppWindowDimensions();
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  const installTab = useAppSelector((state) => state.onboarding.onboardingInstallDefaultTab);
  const rememberedTab = useInitialTab();
  // The function is passed, not called, so React creates the animation once per mount and later
  // renders keep the same object.
  const [bar] = useState(createBarAnimation);

  const tabs = MAIN_TABS.flatMap((tab) => {
    const screens = routes.Tabs[tab.routes];
    return screens ? [{ ...tab, screens }] : [];
  });
  // With `||`, an empty install tab counts as none and the remembered one is used; otherwise the
  // install tab wins.
  const wantedTab = installTab || rememberedTab;
  // A wanted name that is not among the tabs falls back to the first one. With no tabs at all this
  // is undefined, hence the optional chain below.
  const initialTab = tabs.find(({ name }) => name === wantedTab) ?? tabs[0];

  // With `lazy` off, all tabs are built at once instead of on their first visit.
  return (
    <AppWindowDimensions.Provider width={width - VerticalTabBarWidth} height={height}>
      <ChatNavigationContextProvider>
        <BottomTabBarAnimatedValueContext value={bar}>
          <Tabs.Navigator
            {...watchSight()}
            initialRouteName={initialTab?.name}
            screenListeners={{ tabPress: () => blockBarAnimation(bar) }}
            screenOptions={{
              headerShown: false,
              lazy: false,
              tabBarPosition: isLandscape ? 'left' : 'bottom',
            }}
            tabBar={(props) =>
              isLandscape ? (
                <VerticalTabBar {...props} position="left" includeProfile />
              ) : (
                <BottomTabBar {...props} />
              )
            }
          >
            {tabs.map(({ name, label, initialRoute, screens }) => (
              <Tabs.Screen key={name} name={name} options={{ tabBarLabel: localize(label) }}>
                {() => <TabScreens initialRoute={initialRoute} screens={screens} />}
              </Tabs.Screen>
            ))}
          </Tabs.Navigator>
        </BottomTabBarAnimatedValueContext>
      </ChatNavigationContextProvider>
    </AppWindowDimensions.Provider>
  );
}

/**
 * A component of its own, so that the height hook runs inside a tab's screen and not above the
 * navigator. The directive keeps the React Compiler from memoizing it.
 */
function TabScreens({ initialRoute, screens }: { initialRoute: string; screens: RouteTable }) {
  'use no memo';
  const barHeight = useReliableBottomTabBarHeight();
  // The bar's height becomes padding on each card: a bar of 80 keeps the lowest 80 free of
  // content.
  return (
    <Stack.Navigator
      {...watchSight()}
      initialRouteName={initialRoute}
      screenOptions={{ cardStyle: { flex: 1, paddingBottom: barHeight } }}
    >
      {renderRoutes(screens)}
    </Stack.Navigator>
  );
}
