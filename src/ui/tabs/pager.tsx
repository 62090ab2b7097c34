import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { TabView, type TabViewProps } from 'react-native-tab-view';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import type { TabBarProps, TabRoute } from './types';

export type PagerSettings = Pick<
  TabViewProps<TabRoute>,
  'swipeEnabled' | 'animationEnabled' | 'onSwipeStart' | 'onSwipeEnd' | 'tabBarPosition' | 'style'
>;

export interface PagerProps extends PagerSettings {
  navigationState: TabBarProps['navigationState'];
  /** A swipe has settled on a page. */
  onIndexChange: (index: number) => void;
  initialLayout: { width: number };
  lazyPreloadDistance: number;
  renderScene: (page: { route: TabRoute }) => ReactNode;
  renderLazyPlaceholder: (page: { route: TabRoute }) => ReactNode;
  renderTabBar: (bar: Omit<TabBarProps, 'jumpTo'>) => ReactNode;
}

/**
 * Pages side by side, each built when it first comes into sight. Another page ends the typing; the
 * library's own way would end it whenever a pager appears, as when a search above it is emptied.
 */
export function Pager(props: PagerProps) {
  useDidUpdateEffect(Keyboard.dismiss, [props.navigationState.index]);
  return <TabView keyboardDismissMode="none" lazy {...props} />;
}
