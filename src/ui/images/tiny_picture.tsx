import { Picture } from './picture';

export interface TinyPictureProps {
  uri: string;
  size: number;
}

/** For a drawing with over a hundred of them: it has no stand-in, and isn't cut to its box. */
export const TinyPicture = ({ uri, size }: TinyPictureProps) => (
  <Picture contentFit="contain" size={size} source={uri} />
);
