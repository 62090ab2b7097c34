import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { useAudioBesideVideo } from './audio_mode';
import type { VideoPlayerProps } from './video_player_types';

/** Plays a clip once and whole, with its sound, in all the room that its parent has. */
export function VideoPlayer({
  address,
  isMuted = false,
  fit = 'contain',
  ...listeners
}: VideoPlayerProps) {
  const { onLoad, onError, onProgress, onEnd } = listeners;
  const hasEnded = useRef(false);
  const player = useVideoPlayer({ uri: address, useCaching: true }, (created) => {
    created.audioMixingMode = 'mixWithOthers';
    created.keepScreenOnWhilePlaying = false;
    created.timeUpdateEventInterval = 0.25;
  });

  useAudioBesideVideo();

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onLoad();
    if (status === 'error') onError();
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) =>
    onProgress?.(currentTime, player.duration),
  );
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = true;
    onEnd?.();
  });

  useEffect(() => {
    Object.assign(player, { muted: isMuted });
  }, [player, isMuted]);

  useEffect(() => {
    player.play();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') player.pause();
      else if (!hasEnded.current) player.play();
    });
    return () => subscription.remove();
  }, [player]);

  return (
    <VideoView
      allowsPictureInPicture={false}
      contentFit={fit}
      nativeControls={false}
      player={player}
      style={StyleSheet.absoluteFill}
      surfaceType="textureView"
    />
  );
}
