import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAudioBesideVideo } from './audio_mode';

export interface LoopingVideoControls {
  /** The system pauses videos when the app leaves the foreground. */
  resume: () => void;
}

export interface LoopingVideoProps {
  /** What `require` gives for a packaged clip, or an address. */
  source: number | string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LoopingVideoControls>;
}

/** A silent clip as scenery: it neither stops the user's music nor keeps the screen awake. */
export function LoopingVideo({ source, style, ref }: LoopingVideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.muted = true;
    created.audioMixingMode = 'mixWithOthers';
    created.keepScreenOnWhilePlaying = false;
  });
  useAudioBesideVideo();
  useEffect(() => player.play(), [player]);
  useImperativeHandle(ref, () => ({ resume: () => player.play() }), [player]);

  return (
    <VideoView
      allowsPictureInPicture={false}
      contentFit="cover"
      nativeControls={false}
      player={player}
      playsInline
      style={style}
      // Android's usual surface is neither clipped nor faded with the views around it.
      surfaceType="textureView"
    />
  );
}
