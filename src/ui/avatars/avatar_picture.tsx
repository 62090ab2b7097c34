/*
 * Chooses what fills an avatar's circle. A team without a picture gets the default team picture;
 * otherwise the id or address becomes a source, and a failed load falls back to the team picture
 * or to a portrait made from the name. Mascots are enlarged inside a clipping frame.
 */
import { StyleSheet } from 'react-native';
import { avatarParts } from '@/assets/catalogues/avatar_parts';
import {
  getAvatarImageSource,
  getDefaultAvatarList,
  isAvatarMascot,
} from '@/assets/catalogues/built_in_avatars';
import { BareView } from '@/platform/bare_view';
import { getImageUrl, PersonPortrait, Picture, type PictureSource } from '../images';
import { useAppTheme } from '../theme';

interface AvatarPictureProps {
  avatar?: string | null;
  name: string;
  isTeam: boolean;
  /** The diameter with a ring around it, and without. */
  width: number;
  /**
   * Smaller than `width` only if a ring is drawn.
   */
  size: number;
  highRes?: boolean;
  backgroundColor?: string;
  isNarrow?: boolean;
}

/** Up to this width a thumbnail is sharp enough, even enlarged. */
const SMALL_MASCOT = 20;
/**
 * A mascot of width and size 20 is drawn at 28 and shifted by 2.5, and the frame cuts off what
 * sticks out.
 */
const MASCOT_ZOOM = 1.4;
const MASCOT_SHIFT = 0.125;

/**
 * Built-in pictures come first, then web addresses as they are; anything else is taken for the id
 * of an uploaded avatar.
 */
function getSource(avatar: string, highRes?: boolean): PictureSource {
  const isAddress = /^https?:/i.test(avatar);
  return (
    getAvatarImageSource(avatar) ?? (isAddress ? avatar : getImageUrl('user', { avatar, highRes }))
  );
}

/** The round picture inside an avatar. */
export function AvatarPicture({
  avatar,
  name,
  isTeam,
  width,
  size,
  highRes,
  backgroundColor,
  isNarrow,
}: AvatarPictureProps) {
  const theme = useAppTheme();
  // False for a person, which lets the fallback below move on to the portrait.
  const team = isTeam && (
    <Picture
      source={
        theme.name === 'light' ? avatarParts.default_team_light : avatarParts.default_team_dark
      }
      size={size}
    />
  );
  if (!avatar && team) return team;

  // Stands in for a missing avatar, and also for the portrait when there is no name to draw one
  // from.
  const standard = getDefaultAvatarList(true)[0];
  const person = name ? (
    <PersonPortrait isNarrow={isNarrow} name={name} size={size} />
  ) : (
    <Picture source={getSource(standard)} size={size} />
  );
  const fallback = team || person;

  // Above the small width a mascot is loaded in full size even if the caller did not ask for it.
  if (avatar && isAvatarMascot(avatar)) {
    const frame = {
      width,
      height: width,
      borderRadius: width / 2,
      borderColor: theme.backgroundBase,
      backgroundColor: theme.backgroundCard,
    };
    return (
      <BareView style={[styles.mascotFrame, frame]}>
        <Picture
          source={getSource(avatar, highRes || width > SMALL_MASCOT)}
          size={size * MASCOT_ZOOM}
          fallback={fallback}
          style={{ left: width * MASCOT_SHIFT }}
        />
      </BareView>
    );
  }
  return (
    <Picture
      source={getSource(avatar || standard, highRes)}
      size={size}
      fallback={fallback}
      style={{ borderRadius: size / 2, backgroundColor }}
    />
  );
}

const styles = StyleSheet.create({
  mascotFrame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    overflow: 'hidden',
  },
});
