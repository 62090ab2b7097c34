import { buildSettings } from '@/core/config';
import { textOf } from '@/features/chat/cards/sent_data';
import {
  ArticleCard,
  type MediaCardProps,
  type MediaContext,
  PhotoCard,
  TWITTER_HOST,
  VideoLinkCard,
  VideoPlayerCard,
} from '@/features/media_cards';
import { getTopicData } from '@/rules/messages';
import type { Topic } from '@/state/topic';
import { decodeMessage } from '@/utils/text';

interface TopicMediaProps extends Omit<MediaCardProps, 'title'>, Pick<MediaContext, 'onPressChat'> {
  topic: Topic;
  /** The topic's chat is open already, and has a floatie button of its own. */
  isChatHeader?: boolean;
}

/** The sites whose own player is a better page than the one that was linked. */
const hasOwnPlayer = (hostname?: string | null) =>
  [TWITTER_HOST, buildSettings.videoSiteHost].some((host) => hostname?.includes(host));

/** A topic's title with its video, photo or article. A topic of words alone has no such card. */
export function TopicMedia({ topic, isChatHeader, onPressChat, ...look }: TopicMediaProps) {
  const { topicType, parsedText, embedData, token } = getTopicData(topic);
  const { hostname, thumbnail, embed } = embedData.data ?? {};
  // A shared topic is its sender's record.
  const [url, embedUrl] = [embedData.data?.url, embed?.url].map(textOf);
  // A file has no title to stand for its address, and the card shows it anyway.
  const card = { ...look, title: parsedText.replace(decodeMessage(token), '').trim() };
  const link = { ...card, hostname, thumbnailUrl: thumbnail?.url };
  const context = isChatHeader ? {} : { parentData: topic, onPressChat };
  const width = Number(embed?.width) || 0;
  const height = Number(embed?.height) || 0;
  const embedFirst = embedUrl || url;

  switch (topicType) {
    case 'video_raw':
      return (
        <VideoPlayerCard
          {...card}
          {...context}
          streamingUrl={embed?.streaming_url}
          thumbnailUrl={thumbnail?.url || thumbnail?.url_original}
          videoHeight={height}
          videoUrl={embedFirst}
          videoWidth={width}
        />
      );
    case 'video': {
      const prefersEmbed = !isChatHeader && hasOwnPlayer(hostname);
      return <VideoLinkCard {...link} videoUrl={prefersEmbed ? embedFirst : url || embedFirst} />;
    }
    case 'photo':
    case 'photo_raw':
      return (
        <PhotoCard
          {...card}
          {...context}
          photoHeight={height}
          photoUrl={embedUrl}
          photoWidth={width}
        />
      );
    case 'article':
      return <ArticleCard {...link} articleUrl={url} />;
    case 'text':
      return null;
  }
}
