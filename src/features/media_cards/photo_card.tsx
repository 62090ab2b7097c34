import { openGlobalFullModal } from '@/core/message_bus';
import type { TouchableProps } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { useGetTheme } from '@/ui/theme';
import { MediaTile } from './media_tile';

interface PhotoCardProps extends Pick<TouchableProps, 'onLongPress'> {
  photoUrl: string;
  photoUrlOriginal?: string | null;
  /** 0 where it is not known. */
  photoWidth: number;
  photoHeight: number;
  maxWidth: number;
}

/** Height by width: what is flatter or taller is cropped until it is opened. */
const FLATTEST = 1 / 4;
const USUAL = 3 / 4;
const TALLEST = 4 / 3;

export function PhotoCard({ photoUrl, photoWidth, photoHeight, ...props }: PhotoCardProps) {
  const theme = useGetTheme();
  const shape = photoWidth > 0 && photoHeight > 0 ? photoHeight / photoWidth : USUAL;
  const url = props.photoUrlOriginal || photoUrl;
  return (
    <MediaTile
      accessibilityLabel="Photo"
      fallback={<Icon color={theme.secondaryTextColor} name="image-outline" size={40} />}
      height={props.maxWidth * Math.min(Math.max(shape, FLATTEST), TALLEST)}
      onLongPress={props.onLongPress}
      onPress={() => openGlobalFullModal({ modal: 'photo', modalParams: { url } })}
      source={photoUrl}
      width={props.maxWidth}
    />
  );
}
