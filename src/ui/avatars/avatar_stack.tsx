/*
 * Lays out the first few people as overlapping circles, optionally followed by a circle with the
 * number left out and by a line of names. The circles are placed absolutely, so the box around
 * them gets a computed width; without it, the names beside the stack would not know where to
 * start.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, AutoShrinkText } from '../text';
import { Fonts, useGetTheme } from '../theme';
import { Avatar } from './avatar';
import type { PicturedUser } from './user_record';

interface AvatarStackProps {
  users: readonly (PicturedUser | undefined)[];
  avatarWidth?: number;
  /** How far each circle stands to the right of the one before. */
  avatarOffset?: number;
  maxNumAvatars?: number;
  showNames?: boolean;
  isHideBorder?: boolean;
  borderColor?: string;
  /** Ends with the number of people left out. */
  showExtraCount?: boolean;
  /** Earlier people lie on top. */
  stackDecending?: boolean;
}

const BORDER = 2;

/**
 * Five users with three shown give "Ann, Bo, Cy and 2 more". People without a name are dropped
 * from the list, while the number goes by places and still counts the unnamed among those left
 * out.
 */
function joinNames(users: AvatarStackProps['users'], shown: number): string {
  const names = users.slice(0, shown).map((user) => user?.display_name);
  const extra = users.length - shown;
  return names.filter(Boolean).join(', ') + (extra > 0 ? ` and ${extra} more` : '');
}

/** People in a row of overlapping circles. */
export function AvatarStack({
  users,
  avatarWidth = 30,
  avatarOffset = 15,
  maxNumAvatars = 3,
  showNames = false,
  isHideBorder = false,
  borderColor = '#EEEEEE',
  showExtraCount = false,
  stackDecending = true,
}: AvatarStackProps) {
  const theme = useGetTheme();
  if (!users.length) return <View />;

  const border = isHideBorder ? 0 : BORDER;
  // The border lies outside the picture: 30 wide with a border of 2 on both sides makes 34.
  const diameter = avatarWidth + 2 * border;
  const shown = Math.min(maxNumAvatars, users.length);
  const extra = users.length - shown;
  const hasCount = showExtraCount && extra > 0;
  const count = `+${extra}`;
  // The first circle counts in full and each further one adds only its offset. Three people and a
  // count give 34 + 3 * 15 = 79.
  const width = diameter + (shown - 1 + (hasCount ? 1 : 0)) * avatarOffset;

  // With three shown, the stacking order runs 3, 2, 1 when earlier people lie on top, and 0, 1, 2
  // otherwise.
  const place = (index: number) => ({
    left: index * avatarOffset,
    height: diameter,
    minWidth: diameter,
    borderRadius: diameter / 2,
    borderWidth: border,
    borderColor,
    zIndex: stackDecending ? shown - index : index,
    backgroundColor: index === 0 ? '#ffffff' : '#C4D4E5',
  });

  // An undefined user leaves a gap, since the others keep the places of their index. The count
  // takes the place after the last person, and its order of `shown + 1` puts it above every circle
  // in both directions. From 10 on, its text has two digits and gets a little padding.
  const stack = (
    <View style={{ width, height: diameter, top: isHideBorder ? -2 : 0 }}>
      {users.slice(0, shown).map(
        (user, index) =>
          user && (
            <View key={user.user_id ?? index} style={[styles.circle, place(index)]}>
              <Avatar avatar={user.avatar} displayName={user.display_name} width={avatarWidth} />
            </View>
          ),
      )}
      {hasCount && (
        <View
          style={[
            styles.circle,
            place(shown),
            { zIndex: shown + 1 },
            extra >= 10 && { paddingLeft: 1, paddingRight: 2 },
          ]}
        >
          <AppText style={styles.count}>{count}</AppText>
        </View>
      )}
    </View>
  );
  if (!showNames) return stack;

  return (
    <View style={[styles.named, { gap: avatarOffset / 2 }]}>
      {stack}
      <AutoShrinkText
        text={joinNames(users, shown)}
        style={[styles.namesText, { color: theme.primaryTextColor }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center' },
  count: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 10,
    lineHeight: 13,
    textAlign: 'center',
    color: '#344054',
  },
  named: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  namesText: { flexShrink: 1, fontFamily: Fonts.INTER_REGULAR, fontSize: 15 },
});
