/*
 * Draws one winner as a narrow column: heading, then a cup or a circle with the person, then name
 * and record. The cup wins when both cup and person are given, and it also changes how the name is
 * set. Sizes follow from one flag, so large and small places can stand side by side.
 */
import { View } from 'react-native';
import { avatarParts } from '@/assets/catalogues/avatar_parts';
import { Avatar } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { Picture, type PictureSource } from '@/ui/images';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * Callers pass this as the name themselves; the component writes an empty name when it gets none.
 */
export const NOBODY = '???';

interface PodiumPlaceProps {
  /** A place's number, or a year. */
  heading?: string | number;
  headingColor: string;
  isLarge: boolean;
  hasCrown?: boolean;
  /** Takes the place of a person's circle. */
  cup?: PictureSource;
  person?: { avatar?: string | null; display_name?: string | null };
  name?: string;
  record?: string;
}

/** One who won something, as a column. */
export function PodiumPlace({ heading, cup, person, name, record, ...look }: PodiumPlaceProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // The other sizes derive from this one: the person icon is half of it, 28 or 24, and the crown
  // is 32 or about 27.
  const size = look.isLarge ? 56 : 48;
  // The display name decides between avatar and icon, so a person with an avatar but no name still
  // gets the icon. A name under a cup may wrap to two lines, while one under a circle goes through
  // TightText.
  return (
    <View style={[styles.place, !look.isLarge && styles.lower]}>
      {!!heading && (
        <AppText color={look.headingColor} style={Fonts.Styles.Subhead}>
          {heading}
        </AppText>
      )}
      {cup ? (
        <Picture size={size} source={cup} />
      ) : (
        <View style={[styles.circle, { width: size, height: size }]}>
          {person?.display_name ? (
            <Avatar
              avatar={person?.avatar}
              displayName={person?.display_name}
              noBorder
              width={size}
            />
          ) : (
            <Icon color={secondaryText} name="person" size={size / 2} />
          )}
          {look.hasCrown && (
            <Picture size={size / 1.75} source={avatarParts.champion_crown} style={styles.crown} />
          )}
        </View>
      )}
      {cup ? (
        <AppText numberOfLines={2} style={styles.name}>
          {name}
        </AppText>
      ) : (
        <TightText style={styles.name}>{name ?? ''}</TightText>
      )}
      {!!record && <AppText style={styles.record}>{record}</AppText>}
    </View>
  );
}

/**
 * The padding of 8 in `lower` is the difference between the sizes 56 and 48, so the names of large
 * and small places start at the same height. The radius of 28 is half the large circle and more
 * than half the small one, which makes both round.
 */
const themed = createThemedStyleSheet((theme) => ({
  place: { width: 100, alignItems: 'center', gap: 4, paddingHorizontal: 4, paddingBottom: 10 },
  lower: { paddingTop: 8 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: theme.gray600,
  },
  crown: { position: 'absolute', left: -6, bottom: -4 },
  name: { ...Fonts.Styles.Body2Bold, marginTop: 2, textAlign: 'center', color: theme.primaryText },
  record: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
