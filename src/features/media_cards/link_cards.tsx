import { openExternalLink } from '@/core/prompts';
import { useAppNavigation } from '@/navigation';
import { isWebAddress } from '@/platform/web_view_types';
import { MediaCard, type MediaCardProps } from './media_card';

interface LinkCardProps extends MediaCardProps {
  thumbnailUrl?: string | null;
  hostname?: string | null;
}

/** Its posts play in its own app, or in the browser. */
export const TWITTER_HOST = 'twitter.com';

const AUTOPLAY = 'auto_play=true&autoplay=1&playsinline=1';

/** The parameters go before a "#", behind which the site would never see them. */
const withAutoplay = (url: string) =>
  url.replace(/^[^#]*/, (page) => `${page}${page.includes('?') ? '&' : '?'}${AUTOPLAY}`);

/** A video on another site. */
export function VideoLinkCard({
  videoUrl,
  thumbnailUrl,
  ...card
}: LinkCardProps & { videoUrl: string }) {
  const navigation = useAppNavigation();
  const isRow = card.isCollapsed || !thumbnailUrl;

  function open() {
    const url = isRow ? videoUrl : withAutoplay(videoUrl);
    // The host's name is the sender's word, and the system would also dial a number.
    if (isRow && card.hostname === TWITTER_HOST && isWebAddress(url)) openExternalLink(url);
    else navigation.navigate('WebviewScreen', { url, title: card.title });
  }

  return (
    <MediaCard
      {...card}
      isRow={isRow}
      label="Play video"
      onPress={open}
      pictureUrl={thumbnailUrl}
    />
  );
}

export function ArticleCard({
  articleUrl,
  thumbnailUrl,
  ...card
}: LinkCardProps & { articleUrl: string }) {
  const navigation = useAppNavigation();
  return (
    <MediaCard
      {...card}
      icon="newspaper-outline"
      isRow={!thumbnailUrl}
      label="Read article"
      onPress={() => navigation.navigate('WebviewScreen', { url: articleUrl, title: card.title })}
      pictureUrl={thumbnailUrl}
    />
  );
}
