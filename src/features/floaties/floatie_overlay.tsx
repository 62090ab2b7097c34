import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { findPicture } from '@/assets';
import { floatieImages } from '@/assets/catalogues/floaties';
import type { Floatie } from '@/state/floaties';
import { Avatar } from '@/ui/avatars';
import { useTimeout } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { useAnimatedFromZero } from '@/ui/motion';
import { useFloaties } from './use_floaties';

const FLIGHT_TIME = 2000;
const RISE = 320;
const MOST_IN_FLIGHT = 24;
/** How far each drifts to the side, in turn. */
const DRIFTS = [-18, -64, 4, -42, -88];

type Flying = Floatie & { id: number };

/** Lies over its parent and lets a topic's floaties rise from the lower right corner. */
export function FloatieOverlay({ topicId }: { topicId: string }) {
  const [flying, setFlying] = useState<readonly Flying[]>([]);
  const launched = useRef(0);
  useFloaties(topicId, (floaties) => {
    const first = launched.current;
    launched.current += floaties.length;
    const added = floaties.map((floatie, place) => ({ ...floatie, id: first + place }));
    setFlying((before) => [...before, ...added].slice(-MOST_IN_FLIGHT));
  });
  return (
    <View aria-hidden style={styles.sky}>
      {flying.map((floatie) => (
        <Flight
          {...floatie}
          key={floatie.id}
          onEnd={() => setFlying((before) => before.filter((other) => other !== floatie))}
        />
      ))}
    </View>
  );
}

function Flight({ id, floatieUrl, avatar, displayName, onEnd }: Flying & { onEnd: () => void }) {
  const progress = useAnimatedFromZero(1, FLIGHT_TIME);
  useTimeout(onEnd, FLIGHT_TIME);
  const follow = (...outputRange: number[]) =>
    progress.interpolate({ inputRange: [0, 0.15, 0.7, 1], outputRange });
  const drift = DRIFTS[id % DRIFTS.length];
  const motion = {
    opacity: follow(1, 1, 1, 0),
    transform: [
      { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [0, -RISE] }) },
      { translateX: follow(0, drift / 3, drift, drift * 0.7) },
      { scale: follow(0.3, 1.1, 1, 0.9) },
    ],
  };
  return (
    <Animated.View style={[styles.floatie, motion]}>
      <Picture
        size={36}
        source={findPicture(floatieImages, floatieUrl) ?? floatieImages.floatie_heart}
      />
      <View style={styles.sender}>
        <Avatar avatar={avatar} displayName={displayName} noBorder width={18} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  floatie: { position: 'absolute', right: 16, bottom: 16 },
  sender: { position: 'absolute', right: -6, bottom: -6 },
});
