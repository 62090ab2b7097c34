import { useEffect, useEffectEvent, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { getPlayTime, getStillUrl, getUrl, type PictureInputs } from '@/rules/mascots';
import { Picture, type PictureProps, type PictureSource } from '@/ui/images';

export interface MascotImageProps extends PictureInputs, Omit<PictureProps, 'source'> {
  /** Drawn as it is, in place of a mood. */
  source?: PictureSource;
  /** The name of its picture. */
  mood?: string;
  /** How often it plays before `onAnimationComplete`; 0 is without end. */
  loopCount?: number;
  onAnimationComplete?: () => void;
}

/** One picture of a mascot. It stands still for whoever has asked the device for less motion. */
export function MascotImage({
  source,
  mood = 'idle',
  config,
  format,
  urlSuffix,
  isSticker,
  loopCount = 0,
  onAnimationComplete,
  onSettled,
  ...look
}: MascotImageProps) {
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const isCalm = useReducedMotion();
  const sized = urlSuffix ?? (isSmallScreen ? '-mobile-smallest' : '-mobile-small');
  const picture =
    source ??
    (isCalm
      ? getStillUrl(config, mood)
      : getUrl({ config, format, isSticker, urlSuffix: sized }, mood));

  const [settled, setSettled] = useState<PictureSource>();
  const hasBegun = settled === picture;
  const playTime = loopCount * getPlayTime(config, mood);
  const reportEnd = useEffectEvent(() => onAnimationComplete?.());
  useEffect(() => {
    if (!hasBegun || !playTime) return;
    const timer = setTimeout(() => reportEnd(), playTime);
    return () => clearTimeout(timer);
  }, [hasBegun, playTime]);

  return (
    <Picture
      contentFit="contain"
      keepsLast
      {...look}
      onSettled={() => {
        setSettled(picture);
        onSettled?.();
      }}
      source={picture}
    />
  );
}
