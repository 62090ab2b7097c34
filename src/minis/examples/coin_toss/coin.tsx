/*
 * Spins a two-sided coin for each new toss and tells the caller when it has landed. One animated
 * value counts whole turns and drives both faces, which lie on top of each other half a turn apart
 * with their backs hidden. Without a toss the value rests at 0, heads up.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { Fonts, Text, Theme } from 'tavolen-minis';

const SIZE = 144;
const TURNS = 4;
const DURATION = 900;

/** Which side is up. */
export type Side = 'heads' | 'tails';

interface CoinProps {
  /** What is on the coin's sides. */
  heads: string;
  tails: string;
  /** Each new toss turns the coin. */
  toss?: { side: Side };
  onLanded: () => void;
}

export function Coin({ heads, tails, toss, onLanded }: CoinProps) {
  const [turns] = useState(() => new Animated.Value(0));
  // An effect event lets the effect call the latest onLanded without depending on it, so a new
  // callback doesn't restart the spin.
  const land = useEffectEvent(onLanded);

  useEffect(() => {
    if (!toss) return turns.setValue(0);
    // Tails ends at 4.5 turns, or 1620 degrees: the heads face shows its hidden back, and the
    // tails face, 180 ahead, stands upright at 1800.
    const end = toss.side === 'heads' ? TURNS : TURNS + 0.5;
    let isOver = false;
    AccessibilityInfo.isReduceMotionEnabled().then((isCalm) => {
      if (isOver) return;
      // With reduced motion the coin is put at its end at once; the animation of no length still
      // runs, so that the landing is told.
      turns.setValue(isCalm ? end : 0);
      Animated.timing(turns, {
        toValue: end,
        duration: isCalm ? 0 : DURATION,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: Platform.OS !== 'web',
      }).start(({ finished }) => finished && land());
    });
    return () => {
      isOver = true;
      // A stopped animation reports finished as false, so a replaced toss never counts as landed.
      turns.stopAnimation();
    };
  }, [toss, turns]);

  const turnedBy = (degrees: number) => ({
    transform: [
      { perspective: 800 },
      {
        rotateX: turns.interpolate({
          inputRange: [0, 1],
          outputRange: [`${degrees}deg`, `${degrees + 360}deg`],
        }),
      },
    ],
  });
  return (
    <View aria-hidden style={styles.coin}>
      <Animated.View style={[styles.side, styles.heads, turnedBy(0)]}>
        <Text style={styles.letters}>{heads}</Text>
      </Animated.View>
      <Animated.View style={[styles.side, styles.tails, turnedBy(180)]}>
        <Text style={styles.letters}>{tails}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  coin: { width: SIZE, height: SIZE },
  side: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backfaceVisibility: 'hidden',
  },
  heads: { backgroundColor: '#ffc54d', borderColor: '#e9a21f' },
  tails: { backgroundColor: Theme.gray200, borderColor: Theme.gray300 },
  letters: { ...Fonts.Styles.H1, color: Theme.dark },
});
