import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useAppFullWindowDimensions } from '@/ui/hooks';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { AppText } from '@/ui/text';

interface EmojiRainProps {
  emoji: string;
  count: number;
}

const LONGEST_WAIT = 2000;
/** Beside the texts, which stay legible, in percent of the width. */
const LANES = [0, 18, 74, 92];
const SIZES = [22, 28, 36];

const random = (least: number, most: number) => least + Math.random() * (most - least);

function pickPlace(): `${number}%` {
  const lane = Math.random() < 0.5 ? 0 : 2;
  return `${random(LANES[lane], LANES[lane + 1])}%`;
}

function Drop({ emoji, height }: { emoji: string; height: number }) {
  const [fall] = useState(() => new Animated.Value(0));
  const [look] = useState(() => ({
    left: pickPlace(),
    size: SIZES[Math.floor(random(0, SIZES.length))],
    turn: `${random(-60, 60)}deg`,
    delay: random(0, LONGEST_WAIT),
    duration: random(1800, 3000),
  }));
  useEffect(() => {
    const { delay, duration } = look;
    const animation = Animated.timing(fall, {
      toValue: 1,
      delay,
      duration,
      easing: Easing.in(Easing.quad),
      isInteraction: false,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    animation.start();
    return () => animation.stop();
  }, [fall, look]);

  const transform = [
    { translateY: fall.interpolate({ inputRange: [0, 1], outputRange: [-60, height + 60] }) },
    { rotate: fall.interpolate({ inputRange: [0, 1], outputRange: ['0deg', look.turn] }) },
  ];
  return (
    <Animated.View style={[styles.drop, { left: look.left, transform }]}>
      <AppText allowFontScaling={false} style={{ fontSize: look.size }}>
        {emoji}
      </AppText>
    </Animated.View>
  );
}

/** Falls once, and not at all for whoever has asked the device for less motion. */
export function EmojiRain({ emoji, count }: EmojiRainProps) {
  const { height } = useAppFullWindowDimensions();
  const isCalm = useReducedMotion();
  if (isCalm) return null;
  return (
    <View aria-hidden style={styles.sky}>
      {Array.from({ length: count }, (_, drop) => (
        <Drop emoji={emoji} height={height} key={drop} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  drop: { position: 'absolute', top: 0 },
});
