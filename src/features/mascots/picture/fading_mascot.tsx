import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FadeContainer } from '@/ui/motion';
import { MascotImage, type MascotImageProps } from './mascot_image';

interface FadingMascotProps
  extends Pick<MascotImageProps, 'config' | 'mood' | 'urlSuffix' | 'isSticker' | 'size'> {
  style?: StyleProp<ViewStyle>;
}

/** A mascot's picture that fades in once it is there. It lets touches through. */
export function FadingMascot({ style, ...picture }: FadingMascotProps) {
  const [isThere, setIsThere] = useState(false);
  return (
    <FadeContainer show={isThere} style={[{ pointerEvents: 'none' }, style]}>
      <MascotImage {...picture} onSettled={() => setIsThere(true)} />
    </FadeContainer>
  );
}
