import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  NavigationContainerRefContext,
  type NavigationHelpers,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';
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

type Panel = 'main' | 'right';

const ShowScenes = createContext<(panel: Panel, scenes: Scene[]) => void>(() => undefined);

/**
 * The pages of all tabs, below the bars. A turn of a tablet hands some tabs to another navigator.
 * Drawn inside of it they would be built anew, and lose whatever is open, chosen or half written there.
 */
export function TabScenes({ children }: { children: ReactNode }) {
  const [panels, setPanels] = useState<Record<Panel, Scene[]>>({ main: [], right: [] });
  const [show] = useState(
    () => (panel: Panel, scenes: Scene[]) =>
      setPanels((others) => ({ ...others, [panel]: scenes })),
  );
  const scenes = new Map([...panels.main, ...panels.right].map((scene) => [scene.name, scene]));
  return (
    <ShowScenes value={show}>
      {/* Always in the same order: browsers forget how far a view was scrolled that changes its place. */}
      {Object.keys(MAIN_TABS).map((name) => {
        const scene = scenes.get(name);
        const isAlone = panels.right.length === 0;
        return scene && <TabScene key={name} {...scene} isAlone={isAlone} />;
      })}
      {children}
    </ShowScenes>
  );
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
  };

function PanelTabs({ position, tabBar, ...options }: PanelTabsProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
  >(TabRouter, options);
  const container = use(NavigationContainerRefContext);
  const show = use(ShowScenes);
  const panel = position === 'right' ? 'right' : 'main';

  const scenes = state.routes.map(({ key, name }, index) => ({
    name,
    position,
    isActive: state.index === index,
    content: (
      <NavigationContainerRefContext value={container}>
        {render(descriptors[key].render())}
      </NavigationContainerRefContext>
    ),
  }));
  useLayoutEffect(() => show(panel, scenes));
  useLayoutEffect(() => () => show(panel, []), [show, panel]);

  return render(tabBar({ state, descriptors, navigation }));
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
  behind: { zIndex: -1, pointerEvents: 'none' },
  container: { flex: 1, overflow: 'hidden' },
});
