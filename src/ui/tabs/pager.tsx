import type { ReactNode } from 'react';
import { TabView, type TabViewProps } from 'react-native-tab-view';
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

/** Pages side by side, each built when it first comes into sight. */
export const Pager = (props: PagerProps) => <TabView lazy {...props} />;
