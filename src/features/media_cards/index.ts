export { PhotoCard } from './photo_card';
export { VideoCard } from './video_card';
