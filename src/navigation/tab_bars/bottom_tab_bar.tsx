import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useKeyboardHeight } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { TabBarIcon } from './tab_bar_icon';
import { useBottomTabBarControls } from './use_bottom_tab_bar_controls';

/** The tabs along the bottom edge. The bar slides away while the user scrolls down or types. */
export function BottomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const styles = themed.useThemedStyles();
  const { animation, height, hide, show } = useBottomTabBarControls();
  const { keyboardVisible: isKeyboardUp } = useKeyboardHeight();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the keyboard moves the bar here
  useEffect(() => {
    if (isKeyboardUp) hide(undefined, true);
    else show(false, 0);
  }, [isKeyboardUp]);

  const translateY = animation.interpolate({
    inputRange: [0, 1],
    outputRange: [0, height],
    extrapolate: 'clamp',
  });

  return (
    <View pointerEvents="box-none" style={[styles.edge, { height }]}>
      <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>
        <View accessibilityRole="tablist" style={styles.icons}>
          {state.routes.map((route, index) => (
            <TabBarIcon
              descriptors={descriptors}
              index={index}
              key={route.key}
              navigation={navigation}
              route={route}
              state={state}
            />
          ))}
        </View>
      </Animated.View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  // A hidden bar must not lengthen the page, or browsers would scroll to it.
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  bar: {
    flex: 1,
    backgroundColor: theme.backgroundBase,
    borderTopColor: theme.backgroundCard,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  icons: {
    position: 'absolute',
    top: 16,
    left: 32,
    right: 32,
    flexDirection: 'row',
    justifyContent: 'space-around',
  },
}));
