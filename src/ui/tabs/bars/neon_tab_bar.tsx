/*
 * Draws a row of titles, with optional icons and dots, above a glowing line. Two sources say which
 * tab is selected: `navigationState.index` switches the text and icon styles in one step, while
 * the pager's `position` fades the line in and out. `NeonTabBar` settles the sizing and text style
 * of each tab, and `NeonIcon` picks the icon with its fallbacks and its glow.
 */
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Picture } from '../../images';
import { Row } from '../../layout';
import { GLOW_ROOM, TightText } from '../../text';
import { createThemedStyleSheet, Fonts, useAccent, useAppTheme } from '../../theme';
import type { BarRoute, TabBarProps, TabMeta } from '../types';
import { nearness, RedDot, TabButton, TabList } from './bar_parts';

export interface NeonTabBarProps extends Omit<TabBarProps, 'navigationState' | 'layout'> {
  /**
   * `index` is compared with each route's own `index`, not with its place in the array.
   */
  navigationState: { index: number; routes: readonly BarRoute[] };
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  /**
   * Colours the glow of the title, the icon and the line; the accent colour if left out. The line
   * itself stays white.
   */
  neonColor?: string;
  customIndicatorStyle?: StyleProp<ViewStyle>;
  /**
   * Overrides the default padding and flex, but with `automaticSizing` the `automatic` style comes
   * later and wins on growth, basis and width.
   */
  tabStyle?: StyleProp<ViewStyle>;
  tabBarContainerStyle?: StyleProp<ViewStyle>;
  /** Each tab is as wide as what it shows. Without room for all, the long titles give way. */
  automaticSizing?: boolean;
  scrollable?: boolean;
}

const MOST_LETTERS = 8;
/**
 * Exactly 8 characters still count as short, 9 don't. A missing title counts as empty, and so as
 * short.
 */
const isShort = (title = '') => title.length <= MOST_LETTERS;

/** Titles, with a glowing line under the selected one. */
export function NeonTabBar(bar: NeonTabBarProps) {
  const styles = themed.useThemedStyles();
  const accent = useAccent();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const { navigationState, neonColor = accent, scrollable, automaticSizing } = bar;
  const font = isSmallScreen ? Fonts.Styles.ButtonSmall : Fonts.Styles.ButtonLarge;
  const glow = { boxShadow: `0 0 8px 2px ${neonColor}` };

  // The inset is meant for tabs that share the width equally, so it is left out when they scroll
  // or size themselves.
  return (
    <TabList
      scrollable={scrollable}
      style={[
        styles.bar,
        !scrollable && !automaticSizing && styles.inset,
        bar.tabBarContainerStyle,
      ]}
    >
      {navigationState.routes.map((route) => {
        const { meta = {} } = route;
        const isSelected = route.index === navigationState.index;
        // Later entries win. A style in the route's `meta` replaces the bar's style for that state
        // instead of being merged with it.
        const look = isSelected
          ? [
              styles.selected,
              { textShadowColor: neonColor },
              meta.activeTextStyle ?? bar.activeTextStyle,
            ]
          : [styles.unselected, meta.inactiveTextStyle ?? bar.inactiveTextStyle];
        // Each tab keeps its line mounted and changes just the opacity, so the tab's height is the
        // same whether it is selected or not.
        const opacity = nearness(bar.position, route.index);
        return (
          <TabButton
            bar={bar}
            key={route.key}
            route={route}
            style={[
              styles.tab,
              scrollable ? styles.roomy : styles.even,
              bar.tabStyle,
              automaticSizing && styles.automatic,
              automaticSizing && isShort(route.title) && styles.whole,
            ]}
          >
            <NeonIcon isSelected={isSelected} meta={meta} neonColor={neonColor} />
            <Row style={styles.line}>
              <TightText style={[font, styles.title, look]}>{route.title ?? ''}</TightText>
              {meta.hasNotification && <RedDot color={meta.notificationColor} />}
            </Row>
            <Animated.View
              style={[styles.indicator, glow, { opacity }, bar.customIndicatorStyle]}
            />
          </TabButton>
        );
      })}
    </TabList>
  );
}

function NeonIcon(props: { meta: TabMeta; isSelected: boolean; neonColor: string }) {
  const theme = useAppTheme();
  const { meta, isSelected, neonColor } = props;
  const active = meta.activeIcon ?? meta.icon;
  const inactive = meta.inactiveIcon ?? meta.icon;
  // Both states need an icon. With an `activeIcon` but neither `inactiveIcon` nor `icon`, nothing
  // is drawn even while selected, so an icon doesn't come and go with the selection. The icon's
  // dot is dropped along with it.
  if (!active || !inactive) return null;

  // An `activeIconStyle` takes the place of the glow.
  const glows = isSelected && !meta.activeIconStyle;
  return (
    <View>
      <View style={glows && { filter: `drop-shadow(0 0 4px ${neonColor})` }}>
        <Picture
          size={20}
          source={isSelected ? active : inactive}
          style={isSelected ? meta.activeIconStyle : meta.inactiveIconStyle}
          tintColor={isSelected ? theme.primaryText : theme.gray300}
        />
      </View>
      {meta.hasIconNotification && <RedDot borderColor={theme.backgroundBase} />}
    </View>
  );
}

/**
 * Order matters for the tab styles: `even` gives equal shares from a basis of 0, `automatic` then
 * returns to the content's width but keeps the shrinking of `even`, and `whole` takes that away
 * from short titles. In a full row a title of 12 letters is thus cut while one of 5 stays whole.
 */
const themed = createThemedStyleSheet((theme) => ({
  bar: { justifyContent: 'space-evenly', backgroundColor: theme.backgroundBase },
  // A title that fills its tab stays clear of the screen's edge.
  inset: { paddingHorizontal: 8 },
  tab: { minHeight: 48, alignItems: 'center', justifyContent: 'flex-end', gap: 4, paddingBlock: 8 },
  even: { flexGrow: 1, flexShrink: 1, flexBasis: 0, paddingHorizontal: 4 },
  roomy: { paddingHorizontal: 16 },
  automatic: { flexGrow: 0, flexBasis: 'auto', width: 'auto' },
  whole: { flexShrink: 0 },
  line: { gap: 4, maxWidth: '100%' },
  title: { flexShrink: 1 },
  selected: { ...GLOW_ROOM, color: theme.primaryText, textShadowRadius: 6 },
  unselected: { color: theme.gray300 },
  indicator: { width: 32, height: 3, borderRadius: 2, backgroundColor: theme.white },
}));
