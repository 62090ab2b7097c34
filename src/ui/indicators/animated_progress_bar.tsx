import type { ComponentProps } from 'react';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GradientBox } from '../buttons';
import { useTimeout } from '../hooks/use_timeout';
import { useAnimatedTo } from '../motion';
import { ColorsV2 } from '../theme';

interface AnimatedProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  height?: number;
  /** Without one it is as wide as its parent. */
  width?: number;
  backgroundColor?: string;
  fillGradient?: ComponentProps<typeof GradientBox>['gradient'];
  /** Fills from the right. */
  flip?: boolean;
  animationDuration?: number;
}

const FIRST_WAIT = 300;
const FILL = [ColorsV2.APP_GREEN, ColorsV2.APP_CORNFLOWER] as const;

/** A thin bar that grows to its share, a moment after it is shown. */
export function AnimatedProgressBar({
  progress,
  height = 4,
  width,
  backgroundColor = ColorsV2.APP_GREY_600,
  fillGradient = FILL,
  flip,
  animationDuration = 300,
}: AnimatedProgressBarProps) {
  // The progress that it was made with, for as long as the bar waits.
  const [waitsWith, setWaitsWith] = useState<number | undefined>(progress);
  useTimeout(() => setWaitsWith(undefined), FIRST_WAIT);
  const scaleX = useAnimatedTo(progress === waitsWith ? 0 : progress, animationDuration);

  return (
    <View
      style={[
        styles.bar,
        { width, height, borderRadius: height / 2, backgroundColor },
        flip && styles.mirrored,
      ]}
    >
      <Animated.View style={[styles.fill, { transform: [{ scaleX }] }]}>
        <GradientBox gradient={fillGradient} style={styles.gradient} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  mirrored: { transform: [{ scaleX: -1 }] },
  fill: { flex: 1, transformOrigin: 'left' },
  gradient: { flex: 1, borderRadius: 0 },
});
