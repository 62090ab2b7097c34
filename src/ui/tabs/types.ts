import type { ComponentType, ReactNode } from 'react';
import type { ImageStyle, StyleProp, TextStyle } from 'react-native';
import type { NavigationState, SceneRendererProps } from 'react-native-tab-view';
import type { PictureSource } from '../images';

/** How a tab looks in its bar. Each bar reads what it can show. */
export interface TabMeta {
  icon?: PictureSource;
  activeIcon?: PictureSource;
  inactiveIcon?: PictureSource;
  iconStyle?: StyleProp<ImageStyle>;
  activeIconStyle?: StyleProp<ImageStyle>;
  inactiveIconStyle?: StyleProp<ImageStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  /** A red dot on the icon. */
  hasIconNotification?: boolean;
  /** A dot after the title, red unless it has a colour of its own. */
  hasNotification?: boolean;
  notificationColor?: string;
  notificationCount?: number;
  leftContent?: ReactNode;
  rightContent?: ReactNode;
  /** Dims the title while the tab is not selected. */
  inactive?: boolean;
  /** A small line above the title, such as a date's weekday. */
  label?: string;
  labelColor?: string;
  /** Which sport's page it is, for tabs that share a component. */
  sport?: string;
}

/** A tab as its owner lists it. */
export interface TabEntry {
  key: string;
  title: string;
  /** Must stay the same from one drawing to the next, or the tab is built afresh. */
  component: ComponentType<TabSceneProps>;
  meta?: TabMeta;
  lazyPlaceholderComponent?: () => ReactNode;
  /** In an `IconTabBar`, runs in place of selecting the tab. */
  onPress?: () => void;
}

export interface TabRoute extends TabEntry {
  /** Its position, which the tab view fills in. */
  index: number;
}

/** What a bar needs to know of a tab, also where there is no tab view. */
export type BarRoute = Omit<TabRoute, 'component'>;

/** What a tab's content is told: as its props, and further down by `useTabViewContext`. */
export interface TabSceneProps {
  route: TabRoute;
  jumpTo: (key: string) => void;
  isFocused: boolean;
  focusIndex: number;
}

/** What `renderTabBar` gets and hands to a bar. */
export interface TabBarProps extends SceneRendererProps {
  navigationState: NavigationState<TabRoute>;
}
