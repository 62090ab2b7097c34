/*
 * Draws a champion's thumbnail as a circle or a square, with a built-in picture to fall back on.
 */
import { type ImageStyle, type StyleProp, View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { isLeagueOfLegends } from '@/constants/sports';
import { getHeroThumbnailUrl, Picture } from '../images';

interface AvatarChampionProps {
  width: number;
  sport?: string;
  championId?: string | null;
  noBorderRadius?: boolean;
  style?: StyleProp<ImageStyle>;
}

/** A champion of League of Legends. Without one, it keeps the room free. */
export function AvatarChampion({
  width,
  sport,
  championId,
  noBorderRadius,
  style,
}: AvatarChampionProps) {
  // The empty box has the same sides as the picture, so a row keeps its layout while no champion
  // is chosen.
  if (!championId || !isLeagueOfLegends(sport)) return <View style={{ width, height: width }} />;
  // Shared by the picture and its fallback, so a failed load changes neither size nor shape. The
  // caller's style comes last and can override the radius.
  const look = { size: width, style: [{ borderRadius: noBorderRadius ? 0 : width / 2 }, style] };
  return (
    <Picture
      source={getHeroThumbnailUrl(championId)}
      fallback={<Picture source={lolImages.kda} {...look} />}
      {...look}
    />
  );
}
