/*
 * Draws a tab bar in which each tab holds its label twice: one copy in the inactive colour and,
 * laid over it, one in the active colour. The pager's `position` drives the opacity of both
 * copies, so the colours fade into each other during a swipe without a state change in this
 * component. The selected index isn't read here; which tab looks selected follows from `position`.
 * A press runs the route's own `onPress` if it has one, in place of `jumpTo`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture } from '../../images';
import { CountBadge } from '../../indicators/count_badge';
import { TightText } from '../../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../../theme';
import type { TabBarProps, TabRoute } from '../types';
import { nearness, TabButton, TabList } from './bar_parts';

export interface IconTabBarProps extends TabBarProps {
  /**
   * Tints the icon as well as the title, and fills the lit indicator.
   */
  activeColor?: string;
  inactiveColor?: string;
  backgroundColor?: string;
  showSeparator?: boolean;
  /** Icon and title stand side by side. */
  horizontal?: boolean;
  /**
   * Applied after the label's colour, so a `color` in here wins in both copies and the title no
   * longer fades.
   */
  titleStyle?: StyleProp<TextStyle>;
  showIndicator?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the outer view after `backgroundColor`. A background set here isn't known to the
   * separators, whose ends take the `backgroundColor` prop.
   */
  tabBarStyle?: StyleProp<ViewStyle>;
}

/** Icons with titles and counts, whose colours fade into each other as the pager moves. */
export function IconTabBar(bar: IconTabBarProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, gray300, gray400, primaryText } = useAppTheme();
  const {
    navigationState: { routes },
    activeColor = primaryText,
    inactiveColor = gray300,
    backgroundColor = backgroundCard,
    showSeparator = true,
  } = bar;

  // The inactive copy stays in the layout and gives the tab its size, while the active one fills
  // the same box. Both must therefore lay out alike, or the text would seem to shift during the
  // fade. The active copy is hidden from screen readers, so that a title isn't read twice.
  return (
    <View style={[{ backgroundColor }, bar.tabBarStyle]}>
      <TabList style={bar.contentContainerStyle}>
        {routes.map((route) => {
          // This is the route's own index, which has to match its place in the list: with 4
          // routes, indices 0 to 2 get a separator and 3 gets none.
          const { index, meta } = route;

          return (
            <TabButton
              activeOpacity={1}
              bar={bar}
              key={route.key}
              onPress={() => (route.onPress ? route.onPress() : bar.jumpTo(route.key))}
              route={route}
              style={[styles.tab, bar.horizontal && styles.lowTab]}
            >
              <View style={styles.labels}>
                <Animated.View style={{ opacity: nearness(bar.position, index, [1, 0, 1]) }}>
                  <Label bar={bar} color={inactiveColor} route={route} />
                </Animated.View>
                <Animated.View
                  aria-hidden
                  style={[StyleSheet.absoluteFill, { opacity: nearness(bar.position, index) }]}
                >
                  <Label bar={bar} color={activeColor} isSelected route={route} />
                </Animated.View>
                <CountBadge
                  borderColor={backgroundCard}
                  count={meta?.notificationCount ?? 0}
                  style={bar.horizontal ? styles.badgeAtEnd : styles.badgeOnIcon}
                />
              </View>
              {showSeparator && index < routes.length - 1 && (
                <LinearGradient
                  colors={[backgroundColor, gray400, backgroundColor]}
                  style={styles.separator}
                />
              )}
            </TabButton>
          );
        })}
      </TabList>
    </View>
  );
}

interface LabelProps {
  bar: IconTabBarProps;
  route: TabRoute;
  color: string;
  isSelected?: boolean;
}

function Label({ bar, route: { title, meta }, color, isSelected }: LabelProps) {
  const styles = themed.useThemedStyles();
  // Without `isSelected` this is falsy and adds no style. The indicator is still rendered,
  // uncoloured, so that it takes the same room in both copies.
  const lit = isSelected && { backgroundColor: color, boxShadow: `0 0 6px ${color}` };
  return (
    <>
      <View style={[styles.label, bar.horizontal && styles.sideBySide]}>
        <Picture size={20} source={meta?.icon} style={meta?.iconStyle} tintColor={color} />
        <TightText style={[styles.title, { color }, bar.titleStyle]}>{title ?? ''}</TightText>
      </View>
      {bar.showIndicator && <View style={[styles.indicator, lit]} />}
    </>
  );
}

/**
 * `lowTab` and `sideBySide` are applied after `tab` and `label` and override them, so a horizontal
 * tab is at least 44 high instead of 56.
 */
const themed = createThemedStyleSheet((_theme) => ({
  tab: { flex: 1, minHeight: 56, justifyContent: 'center', paddingHorizontal: 4 },
  lowTab: { minHeight: 44 },
  labels: { alignSelf: 'center', maxWidth: '100%' },
  label: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  sideBySide: { flexDirection: 'row', gap: 6 },
  title: { ...Fonts.Styles.Overline, flexShrink: 1, maxWidth: '100%' },
  indicator: { top: 4, height: 7, width: 40, marginTop: 6, borderRadius: 4, alignSelf: 'center' },
  separator: { position: 'absolute', top: 0, right: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  badgeOnIcon: { top: -7, left: '50%', right: 'auto', marginLeft: 4 },
  badgeAtEnd: { top: -11, right: -16 },
}));
