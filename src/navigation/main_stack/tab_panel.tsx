/*
 * Builds one bar of tabs, each with a stack of the screens that features declare for it.
 * `listTabs` decides which tabs a position has, and `TabPanel` turns them into a navigator that
 * starts on the wanted tab. State changes and presses are reported from here, and a later turn
 * relies on both to restore the tab that was open.
 */
import { type ComponentProps, use } from 'react';
import { localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { isDisableDfs } from '@/state/preference';
import { noteTabChoice } from '../navigation_service';
import { renderRoutes, Stack } from '../routes/declared_routes';
import type { RouteRenderer } from '../routes/route_registry';
import { watchSight } from '../sight/watch_sight';
import { BottomTabBarAnimatedValueContext, blockBarAnimation } from '../tab_bars/bar_animation';
import { BottomTabBar } from '../tab_bars/bottom_tab_bar';
import { useReliableBottomTabBarHeight } from '../tab_bars/use_bottom_tab_bar_controls';
import { VerticalTabBar } from '../tab_bars/vertical_tab_bar';
import { MAIN_TABS, TAB_SETS, type TabBarPosition } from './main_tabs';
import { NO_TAB, useInitialTab, useMovedTabs } from './remembered_place';
import { createPanelTabs } from './tab_scenes';

/**
 * One navigator type for both panels, made outside of rendering: a new type on each render would
 * mount everything anew.
 */
const Tabs = createPanelTabs();

/** The tabs of a bar for which features have screens. */
export const listTabs = (position: TabBarPosition, routes: RouteRenderer) =>
  TAB_SETS[position].flatMap((name) => {
    // A tab without screens is dropped here, so the result can be empty; the right panel is then
    // not shown.
    const screens = routes.Tabs[MAIN_TABS[name].routes];
    return screens ? [{ ...MAIN_TABS[name], name, screens }] : [];
  });

interface TabPanelProps
  extends Pick<ComponentProps<typeof Tabs.Navigator>, 'isInFront' | 'scenes'> {
  position: TabBarPosition;
  tabs: readonly Tab[];
}

/** One bar with its tabs: the whole window, or a half of a tablet in landscape. */
export function TabPanel({ position, tabs, ...panel }: TabPanelProps) {
  const bar = use(BottomTabBarAnimatedValueContext);
  const wantedTab = useWantedTab();
  // `state` is a listener and goes to `screenListeners`. The rest are props of the navigator,
  // among them the router that takes over moved tabs.
  const { state, ...movedTabs } = useMovedTabs(position);
  // Runs for a press on the open tab too. The count it raises tells a later turn that the user has
  // moved on.
  const tabPress = () => {
    if (bar) blockBarAnimation(bar);
    noteTabChoice();
  };

  // If the wanted tab stands in the other bar, the name is undefined and the bar starts on its
  // first tab. With FeedTab wanted in landscape, the right panel starts on Feed and the left one
  // on Fantasy.
  return (
    <Tabs.Navigator
      {...watchSight()}
      {...movedTabs}
      {...panel}
      initialRouteName={tabs.find(({ name }) => name === wantedTab)?.name}
      position={position}
      screenListeners={{ state, tabPress }}
      tabBar={(props) =>
        position === 'bottom' ? (
          <BottomTabBar {...props} />
        ) : (
          tabs.length > 0 && (
            <VerticalTabBar {...props} includeProfile={position === 'left'} position={position} />
          )
        )
      }
    >
      {/* A navigator has at least one. */}
      {tabs.length === 0 && <Tabs.Screen name={NO_TAB}>{() => null}</Tabs.Screen>}
      {tabs.map(({ name, label, ...tab }) => (
        <Tabs.Screen key={name} name={name} options={{ tabBarLabel: localize(label) }}>
          {() => <TabScreens {...tab} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

/** The tab that the link of the installation named, or else the last one; never a hidden one. */
function useWantedTab(): string {
  const installTab = useAppSelector((state) => state.onboarding.onboardingInstallDefaultTab);
  const arePicksHidden = useAppSelector(isDisableDfs);
  const rememberedTab = useInitialTab();
  // An empty install tab also gives way to the remembered one.
  const wanted = installTab || rememberedTab;
  return wanted === 'PicksTab' && arePicksHidden ? 'FantasyTab' : wanted;
}

type Tab = ReturnType<typeof listTabs>[number];

function TabScreens({ initialRoute, screens, screenOptions }: Omit<Tab, 'name' | 'label'>) {
  const barHeight = useReliableBottomTabBarHeight();
  // A `cardStyle` among the tab's own options replaces this one whole, including the padding that
  // keeps content clear of the bar.
  return (
    <Stack.Navigator
      {...watchSight()}
      initialRouteName={initialRoute}
      screenOptions={{ cardStyle: { flex: 1, paddingBottom: barHeight }, ...screenOptions }}
    >
      {renderRoutes(screens)}
    </Stack.Navigator>
  );
}
