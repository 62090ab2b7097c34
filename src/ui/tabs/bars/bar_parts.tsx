import { type ReactNode, useId } from 'react';
import { type Animated, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import type { TouchableProps } from '../../buttons';
import { MOVING_ROW_ID } from '../../drag/second_tap';
import { OptionPressable } from '../../options';
import { createThemedStyleSheet } from '../../theme';
import type { BarRoute, TabBarProps } from '../types';

/** 1 while the pager stands on that tab, falling to 0 on the way to its neighbours. */
export const nearness = (
  position: TabBarProps['position'],
  index: number,
  outputRange = [0, 1, 0],
): Animated.AnimatedInterpolation<number> =>
  position.interpolate({
    inputRange: [index - 1, index, index + 1],
    outputRange,
    extrapolate: 'clamp',
  });

interface TabListProps {
  scrollable?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function TabList({ scrollable, style, children }: TabListProps) {
  const styles = themed.useThemedStyles();
  const id = MOVING_ROW_ID + useId();
  const list = (
    <View accessibilityRole="tablist" id={id} style={[styles.list, style]}>
      {children}
    </View>
  );
  if (!scrollable) return list;
  return (
    <ScrollView
      contentContainerStyle={styles.scrolled}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {list}
    </ScrollView>
  );
}

interface TabButtonProps extends TouchableProps {
  bar: Pick<TabBarProps, 'jumpTo'> & { navigationState: { index: number } };
  route: BarRoute;
}

/** What is pressed to select a tab; the bar draws it, and the texts that it draws name it. */
export function TabButton({ bar, route, ...props }: TabButtonProps) {
  return (
    <OptionPressable
      kind="tab"
      onPress={() => bar.jumpTo(route.key)}
      selected={route.index === bar.navigationState.index}
      {...props}
    />
  );
}

/** Says that there is news: after a title, or with `borderColor` on the corner of an icon. */
export function RedDot({ borderColor, color }: { borderColor?: string; color?: string }) {
  const styles = themed.useThemedStyles();
  return (
    <View
      style={[
        styles.dot,
        !!color && { backgroundColor: color },
        !!borderColor && [styles.onIcon, { borderColor }],
      ]}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  list: { flexDirection: 'row' },
  scroller: { flexGrow: 0, flexShrink: 0 },
  scrolled: { flexGrow: 1, flexDirection: 'column' },
  dot: { width: 7, height: 7, borderRadius: 6, backgroundColor: theme.red },
  onIcon: { position: 'absolute', top: -3, right: -5, width: 11, height: 11, borderWidth: 2 },
}));
