import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import {
  type NavigationGesture,
  NavigationGestureView,
  type NavigationGestureViewProps,
} from '../drag';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { DeferredFreeze } from './deferred_freeze';
import { Pager, type PagerSettings } from './pager';
import { TabViewContext, useTabViewContext } from './tab_context';
import type { TabBarProps, TabEntry, TabRoute, TabSceneProps } from './types';

export interface TabViewHandle {
  jumpTo: (index: number) => void;
}

export interface TabViewProps extends PagerSettings {
  routes: readonly TabEntry[];
  renderTabBar: (props: TabBarProps) => ReactNode;
  /** Counts only when the view is created. */
  defaultIndex?: number;
  /** How many tabs, the selected one in their middle, stay built. Without it, all do. */
  renderWindowSize?: number;
  /** How many of them follow the store; the others are frozen. */
  freezeWindowSize?: number;
  /** Frozen tabs show themselves as they last were, not their placeholder. */
  showFrozen?: boolean;
  /** How many tabs on each side are built before they are selected. */
  preloadCount?: number;
  onIndexChange?: (index: number) => void;
  renderLazyPlaceholder?: (route: TabRoute) => ReactNode;
  navigationGestureViewProps?: Partial<NavigationGestureViewProps>;
  ref?: Ref<TabViewHandle>;
}

const IS_IOS = Platform.OS === 'ios';
const FROM_THE_EDGE: NavigationGesture[] = [{ origin: 'edge:left', direction: 'right' }];
const FROM_ANYWHERE: NavigationGesture[] = [{ origin: 'anywhere', direction: 'right' }];

/** Tabs under a bar. Each is built when first needed, and only those near the selected one live. */
export function TabView({
  routes: entries,
  renderTabBar,
  defaultIndex = 0,
  renderWindowSize = Number.POSITIVE_INFINITY,
  freezeWindowSize = 1,
  showFrozen,
  preloadCount = 0,
  onIndexChange,
  renderLazyPlaceholder,
  navigationGestureViewProps,
  swipeEnabled = IS_IOS,
  animationEnabled,
  ref,
  ...pager
}: TabViewProps) {
  const routes = entries.map((entry, index) => ({ ...entry, index }));
  const { width } = useAppWindowDimensions();
  const { index, select, jumpTo } = useSelection(entries, defaultIndex, onIndexChange);
  useImperativeHandle(ref, () => ({ jumpTo: select }));
  const isAroundFocused = useTabViewContext()?.isFocused ?? true;

  const placeholderOf = (route: TabRoute) => {
    // A swipe shows no more than the next tab.
    if (Math.abs(route.index - index) > 1) return null;
    const placeholder = route.lazyPlaceholderComponent?.() || renderLazyPlaceholder?.(route);
    const isFocused = isAroundFocused && route.index === index;
    return placeholder ? (
      <TabViewContext value={{ route, jumpTo, isFocused, focusIndex: index }}>
        <View style={styles.fill} inert={route.index !== index}>
          {placeholder}
        </View>
      </TabViewContext>
    ) : null;
  };
  const isOutside = (windowSize: number, route: TabRoute) =>
    Math.abs(route.index - index) > (windowSize - 1) / 2;

  const renderScene = ({ route }: { route: TabRoute }) =>
    isOutside(renderWindowSize, route) ? null : (
      <Scene
        focusIndex={index}
        freeze={isOutside(freezeWindowSize, route)}
        jumpTo={jumpTo}
        placeholder={placeholderOf(route)}
        route={route}
        showFrozen={showFrozen}
      />
    );

  return (
    <NavigationGestureView
      allowed={swipeEnabled && index > 0 ? FROM_THE_EDGE : FROM_ANYWHERE}
      style={styles.fill}
      {...navigationGestureViewProps}
    >
      <Pager
        animationEnabled={animationEnabled ?? routes.length < 3}
        initialLayout={{ width }}
        lazyPreloadDistance={preloadCount}
        navigationState={{ index, routes }}
        onIndexChange={select}
        renderLazyPlaceholder={({ route }) => placeholderOf(route)}
        renderScene={renderScene}
        renderTabBar={({ navigationState, position, layout }) =>
          renderTabBar({ navigationState, position, layout, jumpTo })
        }
        swipeEnabled={swipeEnabled}
        {...pager}
      />
    </NavigationGestureView>
  );
}

type SceneProps = Omit<TabSceneProps, 'isFocused'> & ComponentProps<typeof DeferredFreeze>;

/** A view of its own, so that a pager that builds a page or measures itself redraws no other tab. */
function Scene({ route, jumpTo, focusIndex, ...freezing }: SceneProps) {
  // Its whole tab view may stand in a tab that isn't selected.
  const isAroundFocused = useTabViewContext()?.isFocused ?? true;
  const isFocused = isAroundFocused && route.index === focusIndex;
  const scene: TabSceneProps = { route, jumpTo, isFocused, focusIndex };
  return (
    <TabViewContext value={scene}>
      {/* The keyboard would otherwise walk into the tabs beside the window. */}
      <View style={styles.fill} inert={!isFocused}>
        <DeferredFreeze {...freezing}>
          <route.component {...scene} />
        </DeferredFreeze>
      </View>
    </TabViewContext>
  );
}

/** For a league's few tabs, between which people swipe to and fro. */
export const AppTabViewCustom = (props: TabViewProps) => <TabView showFrozen {...props} />;

function useSelection(
  tabs: readonly TabEntry[],
  defaultIndex: number,
  onChange?: (index: number) => void,
) {
  const [chosen, setChosen] = useState({ index: defaultIndex, key: tabs[defaultIndex]?.key });
  // Ahead of the state: the pager reports one change more than once.
  const reported = useRef(chosen.key);
  const latestRef = useSyncedRef({ tabs, onChange });

  const select = (index: number) => {
    const key = latestRef.current.tabs[index]?.key;
    if (key === undefined || key === reported.current) return;
    reported.current = key;
    latestRef.current.onChange?.(index);
    setChosen({ index, key });
  };
  const jumpTo = (key: string) =>
    select(latestRef.current.tabs.findIndex((tab) => tab.key === key));

  // Others may come, go or change places before it, as days do at midnight.
  const place =
    tabs[chosen.index]?.key === chosen.key
      ? chosen.index
      : tabs.findIndex(({ key }) => key === chosen.key);
  const nearest = tabs[chosen.index] ? chosen.index : 0;
  return { index: tabs[place] ? place : nearest, select, jumpTo };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
