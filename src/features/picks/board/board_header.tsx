import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';
import { useIsWindowLow } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';

interface BoardHeaderProps {
  /** Stays when the rest has gone. */
  pinned: ReactNode;
  /** Makes way for something else, but keeps how far its strips are scrolled. */
  isHidden: boolean;
  /** What lies beneath must begin so far down. */
  onHeightChange: (height: number) => void;
  /** So much lies over its own end where it reaches down to that of the lists. */
  footerOffset: number;
  children: ReactNode;
}

/** Of the width of a turned phone. */
export const HEADER_SHARE = 0.46;

/**
 * Lies over the lists. As they are scrolled down, it leaves with the tab bar, but for its last row.
 * On a turned phone it would cover them all, and stands beside them.
 */
export function BoardHeader(props: BoardHeaderProps) {
  const { pinned, isHidden, onHeightChange, footerOffset, children } = props;
  const styles = themed.useThemedStyles();
  const isLow = useIsWindowLow();
  const { animation } = useBottomTabBarControls();
  const [foldingHeight, setFoldingHeight] = useState(0);
  const translateY = animation.interpolate({
    inputRange: [0, 1],
    outputRange: [0, -foldingHeight],
  });
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    onHeightChange(Math.ceil(nativeEvent.layout.height));
  if (isLow) {
    return (
      <View
        aria-hidden={isHidden}
        inert={isHidden}
        style={[styles.header, isHidden ? styles.hidden : styles.beside]}
      >
        <ScrollView
          contentContainerStyle={{ paddingBottom: footerOffset }}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {children}
          {pinned}
        </ScrollView>
      </View>
    );
  }
  return (
    <Animated.View
      aria-hidden={isHidden}
      onLayout={measure}
      style={[styles.header, { transform: [{ translateY }] }, isHidden && styles.hidden]}
      inert={isHidden}
    >
      <View onLayout={({ nativeEvent }) => setFoldingHeight(nativeEvent.layout.height)}>
        {children}
      </View>
      {pinned}
    </Animated.View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: theme.backgroundBase,
  },
  beside: { position: 'relative', width: `${100 * HEADER_SHARE}%` },
  hidden: { opacity: 0, pointerEvents: 'none' },
}));
