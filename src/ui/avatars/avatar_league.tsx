/*
 * Shows a league's picture at a fixed size, with a drawn one in its place when it is absent or
 * fails.
 */
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { getImageUrl, LeaguePicture, Picture } from '../images';

interface AvatarLeagueProps {
  avatar?: string | null;
  name?: string;
  sport?: string;
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/** A league's picture, or else one drawn from its name and sport. */
export function AvatarLeague({ avatar, name, sport, width = 40, style }: AvatarLeagueProps) {
  const drawn = (
    <View style={style}>
      <LeaguePicture name={name} sport={sport} size={width} />
    </View>
  );
  // The drawn picture serves as the whole result here and as the fallback below, and carries the
  // caller's style in both cases.
  if (!avatar) return drawn;
  return (
    <Picture
      source={getImageUrl('league', { avatar })}
      fallback={drawn}
      style={[{ width, height: width, borderRadius: 5 }, style as StyleProp<ImageStyle>]}
    />
  );
}
