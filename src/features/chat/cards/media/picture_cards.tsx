import { StyleSheet } from 'react-native';
import { PhotoCard, VideoCard } from '@/features/media_cards';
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

/** Uploaded from a phone, hosted by the platform, or on another site. */
export function CommentEmbedVideo({ data, showReactionsOnLongPress }: DataProps<EmbedData>) {
  const { url, width, height, maxWidth } = useMedia(data);
  const title = getMediaTitleFromMessageEmbed(data);
  return (
    <>
      <VideoCard
        hostname={data.hostname}
        maxWidth={maxWidth}
        onLongPress={showReactionsOnLongPress}
        thumbnailUrl={data.thumbnail?.url || data.thumbnail?.url_original}
        videoHeight={height}
        videoUrl={url}
        videoWidth={width}
      />
      {!!title && (
        <ChatText look="detail" style={{ maxWidth }}>
          {title}
        </ChatText>
      )}
    </>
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
