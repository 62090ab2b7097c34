import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  NavigationContainerRefContext,
  type NavigationHelpers,
  type NavigationProp,
  NavigationProvider,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Screen, ScreenContainer, screensEnabled } from 'react-native-screens';
import { VerticalTabBarWidth } from '@/constants/layout';
import { MAIN_TABS, type TabBarPosition } from './main_tabs';

type TabEvents = { tabPress: { data: undefined; canPreventDefault: true } };

interface TabOptions {
  tabBarLabel?: string;
}

export interface TabBarProps {
  state: TabNavigationState<ParamListBase>;
  descriptors: Record<string, { options: TabOptions }>;
  navigation: NavigationHelpers<ParamListBase, TabEvents>;
}

interface Scene {
  name: string;
  isActive: boolean;
  position: TabBarPosition;
  content: ReactNode;
}

const Scenes = createContext<readonly Scene[]>([]);

/**
 * The pages of all tabs, to stand inside of both panels. A turn of a tablet hands some tabs to another
 * navigator: drawn there they would be built anew, and lose what is open, chosen or half written in them.
 */
export function TabScenes() {
  const scenes = use(Scenes).filter(({ name }) => name in MAIN_TABS);
  const isAlone = scenes.every(({ position }) => position !== 'right');
  // Always in the same order: browsers forget how far a view was scrolled that changes its place.
  return Object.keys(MAIN_TABS).map((name) => {
    const scene = scenes.find((each) => each.name === name);
    return scene && <TabScene key={name} {...scene} isAlone={isAlone} />;
  });
}

function TabScene({ isActive, isAlone, position, content }: Scene & { isAlone: boolean }) {
  return (
    <View
      style={[styles.scene, FRAMES[position], isAlone && styles.alone, !isActive && styles.behind]}
    >
      <ScreenContainer style={styles.container}>
        <Screen
          // Browsers lay a view out anew that comes back: there the page itself hides.
          activityState={isActive || !screensEnabled() ? 2 : 0}
          enabled
          shouldFreeze={!isActive}
          style={StyleSheet.absoluteFill}
        >
          {content}
        </Screen>
      </ScreenContainer>
    </View>
  );
}

type PanelTabsProps = TabRouterOptions &
  DefaultNavigatorOptions<
    ParamListBase,
    string | undefined,
    TabNavigationState<ParamListBase>,
    TabOptions,
    TabEvents,
    unknown
  > & {
    position: TabBarPosition;
    tabBar: (props: TabBarProps) => ReactNode;
    /** Whether what the pages stand in is in front itself. */
    isInFront: boolean;
    /** Has the `TabScenes` in it. */
    scenes: ReactNode;
  };

const BEHIND = { key: '', name: '' };

function PanelTabs({ position, tabBar, isInFront, scenes, ...options }: PanelTabsProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
  >(TabRouter, options);
  const container = use(NavigationContainerRefContext);
  const others = use(Scenes);

  const own = state.routes.map(({ key, name }, index) => ({
    name,
    position,
    isActive: state.index === index,
    content: (
      <NavigationContainerRefContext value={container}>
        {render(descriptors[key].render())}
      </NavigationContainerRefContext>
    ),
  }));
  const bar = tabBar({ state, descriptors, navigation });
  return render(
    <>
      {/* Keys and screen readers go from left to right, while the bar at the bottom lies over the pages. */}
      {position === 'left' && bar}
      {/* Tells the other panel's pages, too, whether they can be in front. */}
      <NavigationProvider
        navigation={navigation as unknown as NavigationProp<ParamListBase>}
        route={isInFront ? state.routes[state.index] : BEHIND}
      >
        <Scenes value={[...others, ...own]}>{scenes}</Scenes>
      </NavigationProvider>
      {position !== 'left' && bar}
    </>,
  );
}

/** The tabs of one bar: their pages are drawn among the `TabScenes`, only the bar in place. */
export const createPanelTabs = createNavigatorFactory(PanelTabs) as () => TypedNavigator<{
  ParamList: ParamListBase;
  NavigatorID: undefined;
  State: TabNavigationState<ParamListBase>;
  ScreenOptions: TabOptions;
  EventMap: TabEvents;
  NavigationList: Record<string, unknown>;
  Navigator: typeof PanelTabs;
}>;

const FRAMES: Record<TabBarPosition, ViewStyle> = {
  bottom: { left: 0, right: 0 },
  left: { left: VerticalTabBarWidth, right: '50%' },
  right: { left: '50%', right: VerticalTabBarWidth },
};

const styles = StyleSheet.create({
  scene: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
  alone: { right: 0 },
  // Phones empty it. A new place in the order would have them take both pages out, and put them in again.
  behind: { zIndex: screensEnabled() ? undefined : -1, pointerEvents: 'none' },
  container: { flex: 1, overflow: 'hidden' },
});
