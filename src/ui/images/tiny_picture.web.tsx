import type { TinyPictureProps } from './tiny_picture';

/** One element that is fetched at once: those that come into sight while something moves hold it up. */
export const TinyPicture = ({ uri, size }: TinyPictureProps) => (
  <img alt="" draggable={false} height={size} src={uri} style={{ flexShrink: 0 }} width={size} />
);
