import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LoopingVideo, type LoopingVideoControls } from '@/platform/looping_video';
import { AppStateHandler } from '../conditions';
import { useGetTheme } from '../theme';

interface StadiumBackgroundProps {
  height: number;
  isAbsolute?: boolean;
  showVideo?: boolean;
  /** The clip waits for this, so that it doesn't slow a screen's opening. */
  isReady?: boolean;
}

// Drawn by scripts/artwork/stadium.mjs. A still is the first frame of its clip.
const scenes = {
  light: {
    still: require('@/assets/stadium/stadium_day2.jpg'),
    clip: require('@/assets/stadium/stadium_day2.mp4'),
  },
  dark: {
    still: require('@/assets/stadium/stadium_night2.jpg'),
    clip: require('@/assets/stadium/stadium_night2.mp4'),
  },
};

/** A stadium by day or by night, as the theme has it, standing on its container's bottom edge. */
export function StadiumBackground({
  height,
  isAbsolute = true,
  showVideo = true,
  isReady = true,
}: StadiumBackgroundProps) {
  const { still, clip } = scenes[useGetTheme().name];
  const video = useRef<LoopingVideoControls>(null);
  const resume = () => video.current?.resume();
  return (
    <View aria-hidden style={[styles.container, { height }, isAbsolute && styles.absolute]}>
      <View style={styles.scene}>
        <Image source={still} style={styles.layer} />
        {isReady && showVideo && <LoopingVideo ref={video} source={clip} style={styles.layer} />}
      </View>
      <AppStateHandler onComingBackFromBackground={resume} onComingBackFromInactive={resume} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', overflow: 'hidden', pointerEvents: 'none' },
  absolute: { position: 'absolute' },
  scene: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 1.25 },
  layer: { position: 'absolute', width: '100%', height: '100%' },
});
