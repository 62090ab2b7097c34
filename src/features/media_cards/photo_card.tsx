/*
 * Shows a photo as a card and opens it in the global photo modal on a press, in its original
 * version where there is one.
 */
import { openGlobalFullModal } from '@/core/message_bus';
import { clamp } from '@/utils/numbers';
import { MediaCard, type MediaCardProps } from './media_card';
import type { MediaContext } from './viewer/media_viewer';

interface PhotoCardProps extends MediaCardProps, MediaContext {
  photoUrl: string;
  photoUrlOriginal?: string | null;
  /** 0 where it is not known. */
  photoWidth: number;
  photoHeight: number;
}

/** Height by width: what is flatter or taller is cropped until it is opened. */
const FLATTEST = 1 / 4;
const USUAL = 3 / 4;
const TALLEST = 4 / 3;

export function PhotoCard({ photoUrl, photoWidth, photoHeight, ...props }: PhotoCardProps) {
  // The viewer's own fields are taken out, so that the rest can be spread onto the card.
  const { photoUrlOriginal, parentData, onPressChat, ...card } = props;
  // 1000 by 3000 gives 3, which is clamped to 4/3 below. An unknown side gives 3/4.
  const shape = photoWidth > 0 && photoHeight > 0 ? photoHeight / photoWidth : USUAL;
  const modalParams = { url: photoUrlOriginal || photoUrl, parentData, onPressChat };
  return (
    <MediaCard
      {...card}
      icon="image-outline"
      label="Photo"
      onPress={() => openGlobalFullModal({ modal: 'photo', modalParams })}
      pictureUrl={photoUrl}
      shape={clamp(shape, FLATTEST, TALLEST)}
    />
  );
}
