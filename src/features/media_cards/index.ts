export { ArticleCard, TWITTER_HOST, VideoLinkCard } from './link_cards';
export type { MediaCardProps } from './media_card';
export { PhotoCard } from './photo_card';
export { RawVideoCard, VideoPlayerCard } from './video_cards';
export type { MediaContext } from './viewer/media_viewer';
