import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoCard, RawVideoCard, VideoLinkCard, VideoPlayerCard } from '@/features/media_cards';
import { type EmbedData, getMediaTitleFromMessageEmbed, type MediaSize } from '@/rules/messages';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center } from '@/ui/layout';
import { useGetTheme } from '@/ui/theme';
import { ChatText } from '../../row/chat_text';
import { useMediaWidth } from '../card_frame';
import type { CardProps, DataProps } from '../types';

/** The first usable one of sizes that a sender wrote; 0 without any. */
const firstSize = (...sizes: MediaSize['width'][]) =>
  sizes.map(Number).find((size) => size > 0 && Number.isFinite(size)) ?? 0;

/** Where a photo or a video is, how large it is, and how wide it is drawn. */
function useMedia({ embed, ...data }: EmbedData) {
  const limit = useMediaWidth();
  const width = firstSize(embed?.width, data.width);
  const height = firstSize(embed?.height, data.height);
  return {
    url: embed?.url || data.url || '',
    width,
    height,
    maxWidth: Math.min(width || limit, limit),
  };
}

export function CommentEmbedPhoto({ data, showReactionsOnLongPress }: DataProps<EmbedData>) {
  const { url, width, height, maxWidth } = useMedia(data);
  return (
    <PhotoCard
      maxWidth={maxWidth}
      onLongPress={showReactionsOnLongPress}
      photoHeight={height}
      photoUrl={url}
      photoUrlOriginal={data.url_original}
      photoWidth={width}
    />
  );
}

/** What every kind of video card is given. */
function useVideo({ data, showReactionsOnLongPress: onLongPress }: DataProps<EmbedData>) {
  const { url: videoUrl, width: videoWidth, height: videoHeight, maxWidth } = useMedia(data);
  const thumbnailUrl = data.thumbnail?.url || data.thumbnail?.url_original;
  return { videoUrl, videoWidth, videoHeight, maxWidth, thumbnailUrl, onLongPress };
}

/** A still has the title under it; without one the title stands beside the play sign. */
function Captioned({ data, card }: { data: EmbedData; card: (title?: string) => ReactNode }) {
  const title = getMediaTitleFromMessageEmbed(data) || undefined;
  const maxWidth = useMediaWidth();
  return (
    <View style={{ maxWidth }}>
      {card(data.thumbnail ? undefined : title)}
      {data.thumbnail && title && <ChatText look="detail">{title}</ChatText>}
    </View>
  );
}

export function CommentEmbedUploadedVideo(props: DataProps<EmbedData>) {
  return <RawVideoCard {...useVideo(props)} />;
}

/** Hosted by the platform. */
export function CommentEmbedRawVideo(props: DataProps<EmbedData>) {
  const video = { ...useVideo(props), streamingUrl: props.data.embed?.streaming_url };
  return (
    <Captioned card={(title) => <VideoPlayerCard {...video} title={title} />} data={props.data} />
  );
}

/** On another site. */
export function CommentEmbedVideo(props: DataProps<EmbedData>) {
  const video = { ...useVideo(props), hostname: props.data.hostname };
  return (
    <Captioned card={(title) => <VideoLinkCard {...video} title={title} />} data={props.data} />
  );
}

type GifData = MediaSize &
  Partial<Record<'fixed_width_webp' | 'fixed_width_url' | 'url', string>> &
  Partial<Record<`${'fixed_width' | 'url'}_${'width' | 'height'}`, MediaSize['width']>>;

const GIF_SIDE = 150;
const GIF_ZOOM = 1.1;
const TALLEST_GIF = 600;

export function CommentEmbedGif({ data }: CardProps<GifData>) {
  const theme = useGetTheme();
  const width = firstSize(data.fixed_width_width, data.url_width, data.width, GIF_SIDE);
  const height = firstSize(data.fixed_width_height, data.url_height, data.height, GIF_SIDE);
  const scale = Math.min(GIF_ZOOM, useMediaWidth() / width);
  const size = { width: width * scale, height: Math.min(height * scale, TALLEST_GIF) };
  return (
    <Center
      aria-label="GIF"
      role="img"
      style={[styles.gif, size, { backgroundColor: theme.chatEmbedBackgroundColor }]}
    >
      <Picture
        contentFit="contain"
        fallback={<Icon color={theme.secondaryTextColor} name="film-outline" size={40} />}
        source={data.fixed_width_webp || data.fixed_width_url || data.url}
        style={size}
      />
    </Center>
  );
}

const styles = StyleSheet.create({
  gif: { marginVertical: 5, borderRadius: 8, overflow: 'hidden' },
});
