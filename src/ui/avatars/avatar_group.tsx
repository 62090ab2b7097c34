/*
 * Fits one, two or three people into a circle: a whole picture, two halves, or a half beside two
 * quarters. The outer row clips them to the circle, and a badge counts those beyond the third.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../text';
import { Fonts, toLegible, useGetTheme } from '../theme';
import { Avatar } from './avatar';
import type { PicturedUser } from './user_record';

interface AvatarGroupProps {
  users: PicturedUser[];
  width?: number;
}

const DIVIDER = 2;

/**
 * A picture in the user's metadata goes before the general one. An empty string there counts as
 * none.
 */
const toAvatarProps = (user: PicturedUser) => ({
  avatar: user.metadata?.avatar || user.avatar,
  displayName: user.display_name,
});

/** A square cut from the middle of a picture, whose circle is just large enough to fill it. */
function Quarter({ user, side }: { user: PicturedUser; side: number }) {
  // A circle covers a square if its diameter is the square's diagonal, hence the root of two: a
  // side of 20 needs a circle of about 28.3.
  return (
    <View style={[styles.quarter, { width: side, height: side }]}>
      <Avatar {...toAvatarProps(user)} isNarrow width={side * Math.SQRT2} />
    </View>
  );
}

/** Up to three people who share one circle, such as the owners of a team. */
export function AvatarGroup({ users, width = 40 }: AvatarGroupProps) {
  const theme = useGetTheme();
  // The extra 2 make room for the divider: with a width of 40, two halves of 20 and a line of 2
  // fill 42. The two quarters and their line fill the height in the same way, so this has to
  // change together with `DIVIDER`.
  const diameter = width + 2;
  const [first, second, third] = users;
  // Zero or negative for up to three users, but shown only above three: five users give +2.
  const extra = `+${users.length - 3}`;
  const size = { width: diameter, height: diameter };
  const circle = {
    borderRadius: diameter / 2,
    backgroundColor: theme.avatarBackgroundColor,
  };
  const dividerColor = { backgroundColor: theme.secondaryBackgroundColor };
  // With a width of 40, a picture of 42 is moved 10 to the left behind a window of 20, which
  // leaves roughly its middle in view.
  const half = { width: width / 2, height: diameter };
  /** The middle of a picture that is wider than its half, enlarged to reach the half's corners. */
  const middle = { width: diameter, marginLeft: -width / 4, transform: [{ scale: 1.12 }] };

  // Without users just the empty circle remains, so the room is kept. The badge stands outside the
  // clipped row, or the circle would cut it off.
  return (
    <View style={size}>
      <View style={[styles.row, size, circle]}>
        {users.length === 1 && <Avatar {...toAvatarProps(first)} width={diameter} />}
        {users.length > 1 && (
          <>
            <View style={[styles.half, half]}>
              <View style={middle}>
                <Avatar {...toAvatarProps(first)} isNarrow width={diameter} />
              </View>
            </View>
            <View style={[{ width: DIVIDER, height: diameter }, dividerColor]} />
            <View style={[styles.half, styles.right, half]}>
              {third ? (
                <>
                  <Quarter user={second} side={width / 2} />
                  <View style={[{ width, height: DIVIDER }, dividerColor]} />
                  <Quarter user={third} side={width / 2} />
                </>
              ) : (
                <View style={middle}>
                  <Avatar {...toAvatarProps(second)} isNarrow width={diameter} />
                </View>
              )}
            </View>
          </>
        )}
      </View>
      {users.length > 3 && (
        <View style={[styles.badge, dividerColor]}>
          <AppText
            color={toLegible('#8a8a8a', theme.secondaryBackgroundColor)}
            style={styles.badgeText}
          >
            {extra}
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  half: { overflow: 'hidden' },
  right: { backgroundColor: '#ffffff' },
  quarter: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  badge: { position: 'absolute', right: 0, bottom: 0, borderRadius: 6, paddingHorizontal: 3 },
  badgeText: { fontFamily: Fonts.INTER_BOLD, fontSize: 10 },
});
