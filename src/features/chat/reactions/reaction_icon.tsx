/*
 * Draws the picture that the catalogue holds for a kind of reaction, at whatever size the caller's
 * style gives it.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { getReactionIconImageSource } from '@/assets/catalogues/reactions';
import type { ReactionType } from '@/constants/reaction_types';
import { Picture } from '@/ui/images';

export function ReactionIcon({
  type,
  style,
}: {
  type: ReactionType;
  style: StyleProp<ImageStyle>;
}) {
  return <Picture source={getReactionIconImageSource(type)} style={style} />;
}
