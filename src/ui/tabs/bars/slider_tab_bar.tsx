/*
 * Draws equally wide tabs over a track, with a pill between the two that marks the selection. The
 * measured width of the bar gives the width of a tab, and from that the pager's `position` is
 * mapped to the pill's offset, so the pill moves with a swipe. Text and icon colours switch with
 * `navigationState.index` instead.
 */
import { useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { Picture } from '../../images';
import { AppText } from '../../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../../theme';
import type { TabBarProps } from '../types';
import { RedDot, TabButton, TabList } from './bar_parts';

export interface SliderTabBarProps extends TabBarProps {
  tabStyle?: StyleProp<ViewStyle>;
  activeTextColor?: string;
  inactiveTextColor?: string;
  /**
   * Also borders the dot on the selected tab's icon, which lies on the pill.
   */
  indicatorColor?: string;
  /** What a dot on an unselected tab's icon is bordered with. */
  indicatorContainerColor?: string;
  indicatorContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Shared by the list's padding and the pill's offsets; the two must agree, or the pill would stand
 * beside its tab.
 */
const INSET = 20;

/** Tabs on a track, along which a pill follows the pager. */
export function SliderTabBar(bar: SliderTabBarProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, gray300, gray500, primaryText } = useAppTheme();
  // The pager's width serves for the first render, until `onLayout` reports the bar's own.
  const [barWidth, setBarWidth] = useState(bar.layout.width);
  const {
    navigationState: { routes, index },
    activeTextColor = primaryText,
    inactiveTextColor = gray300,
    indicatorColor = gray500,
    indicatorContainerColor = backgroundCard,
  } = bar;
  // The pill fits as long as the tabs share the width equally, so a `tabStyle` that changes their
  // flex or width would part them. A bar 340 wide with 3 tabs gives (340 - 40) / 3 = 100 each.
  const width = (barWidth - 2 * INSET) / routes.length;
  const last = routes.length - 1;
  // With those 3 tabs, positions 0 to 2 map to 20 to 220, and 1.5 gives 170. A single tab would
  // make the input range 0 to 0, hence the 1; both outputs are then 20 and the pill rests.
  // Clamping keeps it on the track when the pager is pulled past an end.
  const translateX = bar.position.interpolate({
    inputRange: [0, last || 1],
    outputRange: [INSET, INSET + last * width],
    extrapolate: 'clamp',
  });

  return (
    <View onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}>
      <View style={[styles.track, bar.indicatorContainerStyle]} />
      <Animated.View
        style={[
          styles.pill,
          { width, backgroundColor: indicatorColor, transform: [{ translateX }] },
        ]}
      />
      <TabList style={styles.list}>
        {routes.map((route) => {
          const { meta = {} } = route;
          const isSelected = route.index === index;
          const color = isSelected ? activeTextColor : inactiveTextColor;
          return (
            <TabButton bar={bar} key={route.key} route={route} style={[styles.tab, bar.tabStyle]}>
              {meta.leftContent}
              {!!meta.icon && (
                <View>
                  <Picture size={16} source={meta.icon} tintColor={color} />
                  {meta.hasIconNotification && (
                    <RedDot borderColor={isSelected ? indicatorColor : indicatorContainerColor} />
                  )}
                </View>
              )}
              <AppText color={color} numberOfLines={1} style={styles.title}>
                {route.title}
              </AppText>
              {meta.rightContent}
            </TabButton>
          );
        })}
      </TabList>
    </View>
  );
}

/**
 * Track and pill are absolute, so the list alone gives the height. In a row of 56 the track is 40
 * high and the pill 32, and the track reaches 4 further out on each side.
 */
const themed = createThemedStyleSheet((theme) => ({
  track: {
    position: 'absolute',
    top: 8,
    bottom: 8,
    left: INSET - 4,
    right: INSET - 4,
    borderRadius: 24,
    backgroundColor: hexToRbgWithOpacity(theme.lavender, 0.1),
  },
  pill: { position: 'absolute', top: 12, bottom: 12, borderRadius: 24 },
  list: { paddingHorizontal: INSET },
  tab: {
    flex: 1,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 6,
  },
  title: { ...Fonts.Styles.Menu, flexShrink: 1 },
}));
