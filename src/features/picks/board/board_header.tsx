import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';
import { createThemedStyleSheet } from '@/ui/theme';

interface BoardHeaderProps {
  /** Stays when the rest has gone. */
  pinned: ReactNode;
  /** Makes way for something else, but keeps how far its strips are scrolled. */
  isHidden: boolean;
  /** What lies beneath must begin so far down. */
  onHeightChange: (height: number) => void;
  children: ReactNode;
}

/** Lies over the lists. As they are scrolled down, it leaves with the tab bar, but for its last row. */
export function BoardHeader({ pinned, isHidden, onHeightChange, children }: BoardHeaderProps) {
  const styles = themed.useThemedStyles();
  const { animation } = useBottomTabBarControls();
  const [foldingHeight, setFoldingHeight] = useState(0);
  const translateY = animation.interpolate({
    inputRange: [0, 1],
    outputRange: [0, -foldingHeight],
  });
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    onHeightChange(Math.ceil(nativeEvent.layout.height));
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
  hidden: { opacity: 0, pointerEvents: 'none' },
}));
