/*
 * Draws one bonus as a still picture or as a burst from the plain shield to the filled one. The
 * item's type sets the resting state, and a press on a default one plays the burst for a while
 * through local state. Burst runs its animation when it mounts, so each switch from the still
 * picture to it starts afresh.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { BarePressable } from '@/ui/buttons';
import { useTimeout } from '@/ui/hooks';
import { Picture, type PictureSource } from '@/ui/images';

export interface BonusItem {
  /**
   * A default one is a button, an animated one bursts at mount and then stays filled, and a
   * claimed one is still.
   */
  type: 'default' | 'animated' | 'claimed';
  defaultSource: PictureSource;
  /** Bursts out of the other, once. */
  animatedSource: PictureSource;
  claimedSource: PictureSource;
}

interface PicksInviteBonusItemProps {
  width: number;
  height: number;
  item: BonusItem;
  /** What the picture says. */
  label: string;
}

/**
 * The five shakes take a twelfth each, about 833 ms together. The filling starts after 667 ms and
 * is done at 1333.
 */
const DURATION = 2000;
/**
 * Longer than the burst, so the filled shield can be seen for a moment before the plain one
 * returns.
 */
const SHOWN_AGAIN_AFTER = 3000;

/** One bonus of the ladder. A press gives a glimpse of one that has yet to be reached. */
export function PicksInviteBonusItem({ width, height, item, label }: PicksInviteBonusItemProps) {
  const [isPlaying, setIsPlaying] = useState(false);
  // No delay while nothing plays. A press during the burst sets the same value again and doesn't
  // prolong it.
  useTimeout(() => setIsPlaying(false), isPlaying ? SHOWN_AGAIN_AFTER : null);
  const size = { width, height };
  const isShownBurst = item.type === 'animated' || isPlaying;
  const content = isShownBurst ? (
    <Burst {...item} size={size} />
  ) : (
    <Picture
      source={item.type === 'claimed' ? item.claimedSource : item.defaultSource}
      style={size}
    />
  );
  return item.type === 'default' ? (
    <BarePressable
      accessibilityLabel={label}
      accessibilityRole="button"
      onPress={() => setIsPlaying(true)}
    >
      {content}
    </BarePressable>
  ) : (
    <View accessibilityLabel={label} accessible role="img">
      {content}
    </View>
  );
}

type BurstProps = Pick<BonusItem, 'defaultSource' | 'animatedSource'> & {
  size: { width: number; height: number };
};

/** The shield shakes, and comes out filled. */
function Burst({ defaultSource, animatedSource, size }: BurstProps) {
  const isCalm = useReducedMotion();
  const turn = useSharedValue(0);
  // With reduced motion the filled shield is there at once, and the effect below leaves both
  // values alone.
  const filled = useSharedValue(isCalm ? 1 : 0);
  useEffect(() => {
    if (isCalm) return;
    const shake = (degrees: number) => withTiming(degrees, { duration: DURATION / 12 });
    turn.set(withSequence(shake(-6), shake(6), shake(-8), shake(8), shake(0)));
    filled.set(withDelay(DURATION / 3, withTiming(1, { duration: DURATION / 3 })));
  }, [isCalm, turn, filled]);
  // The sine is 0 at both ends of the filling and 1 halfway, so the shield swells to 1.16 and
  // comes back to its own size.
  const frame = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${turn.get()}deg` },
      { scale: 1 + 0.16 * Math.sin(Math.PI * filled.get()) },
    ],
  }));
  // The filled picture lies exactly over the plain one and fades in, so the plain one needs no
  // fading out.
  const cover = useAnimatedStyle(() => ({ opacity: filled.get() }));
  return (
    <Animated.View style={[size, frame]}>
      <Picture source={defaultSource} style={size} />
      <Animated.View style={[StyleSheet.absoluteFill, cover]}>
        <Picture source={animatedSource} style={size} />
      </Animated.View>
    </Animated.View>
  );
}
