import { useEffect, useRef } from 'react';
import type { VideoPlayerProps } from './video_player_types';

/** A browser that refuses a clip with sound still plays it without. */
async function play(video: HTMLVideoElement) {
  await video.play().catch(({ name }: DOMException) => {
    if (name !== 'NotAllowedError') return;
    video.muted = true;
    return video.play().catch(() => undefined);
  });
}

export function VideoPlayer({ address, isMuted, fit = 'contain', ...listeners }: VideoPlayerProps) {
  const { onLoad, onError, onProgress, onEnd } = listeners;
  const element = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const followSight = () => {
      const video = element.current;
      if (document.hidden) video?.pause();
      else if (video && !video.ended) play(video);
    };
    followSight();
    document.addEventListener('visibilitychange', followSight);
    return () => document.removeEventListener('visibilitychange', followSight);
  }, []);

  return (
    <video
      disablePictureInPicture
      muted={isMuted}
      onEnded={onEnd}
      onError={onError}
      onLoadedData={onLoad}
      onTimeUpdate={({ currentTarget: video }) =>
        onProgress?.(video.currentTime, video.duration || 0)
      }
      playsInline
      ref={element}
      src={address}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
