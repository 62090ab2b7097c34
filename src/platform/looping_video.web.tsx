import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { LoopingVideoProps } from './looping_video';

/** Browsers play a silent clip by themselves. One that refuses leaves what lies behind in sight. */
export function LoopingVideo({ source, style, ref }: LoopingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(
    ref,
    () => ({ resume: () => video.current?.play().catch(() => undefined) }),
    [],
  );
  return (
    <View style={style}>
      <video
        autoPlay
        disablePictureInPicture
        loop
        muted
        playsInline
        ref={video}
        src={String(source)}
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}
