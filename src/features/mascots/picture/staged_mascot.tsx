import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PackagedPicture } from '@/assets';
import { STAGE_LIGHT } from '@/assets/catalogues/mascot_shop';
import { Picture } from '@/ui/images';
import { FadingMascot } from './fading_mascot';
import type { MascotImageProps } from './mascot_image';

interface StagedMascotProps extends Pick<MascotImageProps, 'config' | 'mood' | 'urlSuffix'> {
  card: PackagedPicture;
  width: number;
  height: number;
  /** Of the mascot, which may stand out over its card. */
  size: number;
  /** Without it only the card is drawn. */
  renderImage?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How high the light stands on its card, and the feet in their picture, from below. */
const LIGHT = 0.15;
const FEET = 0.08;

/** A mascot in the light of its card. Nothing around it may clip. */
export function StagedMascot({
  card,
  width,
  height,
  size,
  renderImage,
  style,
  ...mascot
}: StagedMascotProps) {
  const place = {
    position: 'absolute',
    left: width * STAGE_LIGHT - size / 2,
    bottom: height * LIGHT - size * FEET,
  } as const;
  return (
    <View style={[{ width, height, pointerEvents: 'none' }, style]}>
      <Picture contentFit="fill" source={card} style={{ width, height }} />
      {renderImage && <FadingMascot {...mascot} size={size} style={place} />}
    </View>
  );
}
