/*
 * Provides two bordered pills that draw their border, icon and texts in one given colour over a
 * faint tint of it. Both take their font sizes from a table with a regular and a small set, picked
 * by the screen size in the store. They differ in content: one shows a picture with up to two
 * lines, the other a fixed icon and a localised invitation.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { Icon } from '../icons';
import { Picture, type PictureSource } from '../images';
import { AppText } from '../text';
import { Fonts } from '../theme';
import { Pill } from './pill';

const HEIGHT = 46;

const sizes = {
  regular: { icon: 24, firstLine: 14, secondLine: 9, padding: 16, invite: 14 },
  small: { icon: 20, firstLine: 10, secondLine: 7, padding: 12, invite: 13 },
};

/**
 * The selector hands out one of two constant objects, so its result changes only when the screen
 * class does. Building the sizes inside it would give a new object on each run.
 */
const useSizes = () =>
  useAppSelector((state) => sizes[state.device.isSmallScreen ? 'small' : 'regular']);

interface TwoLineButtonProps {
  /** Of the border, the icon and the texts. */
  color: string;
  text: string;
  text2?: string;
  source: PictureSource;
  backgroundColor?: string;
  /**
   * Undefined leaves the border in the platform's default style.
   */
  borderStyle?: ViewStyle['borderStyle'];
  onPress: () => void;
}

/** A pill in one colour, with an icon, a bold line and a small one that explains it. */
export function AppButtonWithIconAndTwoLineText({
  color,
  text,
  text2,
  source,
  backgroundColor,
  borderStyle,
  onPress,
}: TwoLineButtonProps) {
  const size = useSizes();
  // The tint at 0.15 is a fallback, used only where no `backgroundColor` is given. An empty
  // `text2` adds no second line, which leaves the title centred alone in the pill.
  return (
    <Pill
      height={HEIGHT}
      onPress={onPress}
      style={[
        styles.pill,
        { borderColor: color, borderStyle, paddingHorizontal: size.padding },
        { backgroundColor: backgroundColor ?? hexToRbgWithOpacity(color, 0.15) },
      ]}
    >
      <Picture size={size.icon} source={source} tintColor={color} />
      <View style={styles.lines}>
        <AppText
          color={color}
          numberOfLines={1}
          style={[styles.title, { fontSize: size.firstLine }]}
        >
          {text}
        </AppText>
        {!!text2 && (
          <AppText color={color} numberOfLines={1} style={{ fontSize: size.secondLine }}>
            {text2}
          </AppText>
        )}
      </View>
    </Pill>
  );
}

interface InviteButtonProps {
  color: string;
  onPressInvite: () => void;
}

export function ButtonLeagueInviteFriends({ color, onPressInvite }: InviteButtonProps) {
  const size = useSizes();
  return (
    <Pill
      height={HEIGHT}
      onPress={onPressInvite}
      style={[
        styles.pill,
        styles.invite,
        { borderColor: color, backgroundColor: hexToRbgWithOpacity(color, 0.2) },
      ]}
    >
      <Icon color={color} name="person-add" />
      <AppText color={color} numberOfLines={1} style={[styles.title, { fontSize: size.invite }]}>
        {localize(KEYS.leagueInviteFriendsButton.title).toUpperCase()}
      </AppText>
    </Pill>
  );
}

/**
 * `flexShrink` on the lines and the title lets a long text be cut off at one line instead of
 * pushing past the end of the pill.
 */
const styles = StyleSheet.create({
  pill: { borderWidth: 2, gap: 8 },
  invite: { marginHorizontal: 20, paddingHorizontal: 16 },
  lines: { flexShrink: 1 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, letterSpacing: 1, flexShrink: 1 },
});
