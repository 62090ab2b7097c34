/*
 * Shows a channel's own picture, or a generic icon on a coloured square when there is none or it
 * fails to load. A channel without a picture of its own also gets a small badge for its sport,
 * unless the caller hides it.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { findPicture } from '@/assets';
import { channelImages, channelSportImages } from '@/assets/catalogues/channels';
import { getImageUrl, Picture, stringToHexColor } from '../images';
import { ColorsV2, hexIsLight } from '../theme';

interface AvatarChannelProps {
  avatar?: string | null;
  name: string;
  sport?: string | null;
  width?: number;
  hideSportsIcon?: boolean;
  /** Behind a picture that can be seen through. */
  backgroundColor?: string;
}

/**
 * Half as wide as the avatar. With a width of 40 the side is 20, and on iOS the offsets of -10 put
 * the badge's centre on the avatar's corner; elsewhere it stays inside the corner. A sport without
 * a picture gets no badge.
 */
function SportBadge({ sport, width }: { sport?: string | null; width: number }) {
  const picture = findPicture(channelSportImages, sport);
  if (!picture) return null;
  const side = width / 2;
  const bubble = {
    right: -side / 2,
    bottom: -side / 2,
    borderRadius: side / 2,
    backgroundColor: '#efefef',
  };
  return (
    <View
      style={[
        styles.center,
        styles.badge,
        { width: side, height: side },
        Platform.OS === 'ios' && bubble,
      ]}
    >
      <Picture source={picture} size={side - 4} style={styles.rounded} />
    </View>
  );
}

/** A public channel's picture, or else a square in a colour from its name. */
export function AvatarChannel({
  avatar,
  name,
  sport,
  width = 40,
  hideSportsIcon,
  backgroundColor,
}: AvatarChannelProps) {
  const size = { width, height: width };
  // Names that start with a bracket get black instead of a colour from the name.
  const color = name.startsWith('[') ? '#000000' : stringToHexColor(name);
  const picture = (
    <Picture
      source={avatar && getImageUrl('channel', { avatar })}
      style={[size, styles.rounded, { backgroundColor }]}
      fallback={
        <View style={[size, styles.rounded, styles.center, { backgroundColor: color }]}>
          <Picture
            source={channelImages.generic}
            size={width - 6}
            tintColor={hexIsLight(color) ? ColorsV2.APP_NAVY : undefined}
          />
        </View>
      }
    />
  );
  // This goes by whether an avatar was given, not by whether it loaded, so the fallback for a
  // failed picture has no badge.
  if (avatar || hideSportsIcon) return picture;
  return (
    <View style={size}>
      {picture}
      <SportBadge sport={sport} width={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  rounded: { borderRadius: 5 },
  center: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', right: 0, bottom: 0 },
});
