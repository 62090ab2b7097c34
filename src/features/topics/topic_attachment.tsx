/*
 * Turns a topic's attachment into a video or photo card, and draws nothing for another type or
 * when there is no address. The attachment's data is treated as unknown in shape, so each value is
 * checked before use.
 */
import {
  type MediaCardProps,
  type MediaContext,
  PhotoCard,
  RawVideoCard,
} from '@/features/media_cards';
import type { Topic } from '@/state/topic';

interface TopicAttachmentProps
  extends Pick<MediaCardProps, 'onLongPress'>,
    Pick<MediaContext, 'onPressChat'> {
  topic: Topic;
}

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The photo or the video that its author has put to a topic, below whatever its words link. */
export function TopicAttachment({ topic, onPressChat, onLongPress }: TopicAttachmentProps) {
  const { type, data } = topic.attachment ?? {};
  // Object() turns a missing or null value into an empty object, which can be taken apart without
  // throwing.
  const { url, url_original: original, width, height } = Object(data);
  if (!toText(url)) return null;
  // A numeric string such as '640' becomes 640; a missing or unreadable side becomes 0.
  const size = [width, height].map((side) => Number(side) || 0);
  if (type === 'video')
    return (
      <RawVideoCard
        onLongPress={onLongPress}
        videoHeight={size[1]}
        videoUrl={url}
        videoWidth={size[0]}
      />
    );
  if (type !== 'photo') return null;
  return (
    <PhotoCard
      onLongPress={onLongPress}
      onPressChat={onPressChat}
      parentData={topic}
      photoHeight={size[1]}
      photoUrl={url}
      photoUrlOriginal={toText(original)}
      photoWidth={size[0]}
    />
  );
}
