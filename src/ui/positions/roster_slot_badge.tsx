import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { RESERVE, TAXI } from '@/rules/league';
import { Touchable } from '../buttons';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, getBrightness, redesignDarkTheme } from '../theme';
import { getColorForPosition } from './position_colors';

const SHORT_NAMES: Record<string, string | undefined> = {
  WRRB_FLEX: 'W/R',
  REC_FLEX: 'W/T',
  SUPER_FLEX: 'SFLX',
  IDP_FLEX: 'IDP',
};

const SIDE_COLORS: Record<string, string | undefined> = {
  [RESERVE]: redesignDarkTheme.red,
  [TAXI]: redesignDarkTheme.purple,
};

/** From here on dark letters are easier to read on a colour than white ones. */
const MIDDLE_BRIGHTNESS = 100;

/** Slot names as a person says them. */
export const getSlotName = (slot: string) => slot.replace('_', ' ');

/** What a slot's badge says. */
export const getSlotLabel = (slot: string) => SHORT_NAMES[slot] ?? slot;

interface RosterSlotBadgeProps {
  slotPosition: string;
  width?: number;
  /** Nothing can be done with it: it steps back. */
  disabled?: boolean;
  /** "SUPER FLEX" in place of "SFLX". */
  isFullName?: boolean;
}

/** The slot of a row in the colour of its position. */
export function RosterSlotBadge({
  slotPosition,
  width = 44,
  disabled,
  isFullName,
}: RosterSlotBadgeProps) {
  const styles = themed.useThemedStyles();
  const name = isFullName ? getSlotName(slotPosition) : getSlotLabel(slotPosition);
  const isLong = name.includes(' ');
  const color = getColorForPosition(getSlotName(slotPosition), SIDE_COLORS[slotPosition]) ?? '';
  const isLight = !disabled && getBrightness(color) > MIDDLE_BRIGHTNESS;
  return (
    <View style={[styles.badge, { width }, disabled ? styles.quiet : { backgroundColor: color }]}>
      <AppText
        numberOfLines={isLong ? 2 : 1}
        style={[styles.text, isLong && styles.long, isLight && styles.dark]}
      >
        {name.replace(' ', '\n')}
      </AppText>
    </View>
  );
}

interface RosterSlotButtonProps extends Omit<RosterSlotBadgeProps, 'disabled'> {
  label: string;
  /** Its player has played: it looks disabled, and a press leads to the reason. */
  isLocked?: boolean;
  onPress: () => void;
}

/** The badge as the way to a slot move, with the whole height of its row for the thumb. */
export function RosterSlotButton({ label, isLocked, onPress, ...badge }: RosterSlotButtonProps) {
  const styles = themed.useThemedStyles();
  return (
    <Touchable
      accessibilityHint={isLocked ? localize(KEYS.common.Locked) : undefined}
      accessibilityLabel={label}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.area}
    >
      <RosterSlotBadge {...badge} disabled={isLocked} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  area: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center' },
  badge: {
    height: 30,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  quiet: { borderColor: theme.gray500 },
  text: { ...Fonts.Styles.Body3Bold, fontFamily: Fonts.INTER_BOLD, color: theme.white },
  long: { fontSize: 10, lineHeight: 12, textAlign: 'center' },
  dark: { color: theme.backgroundBase },
}));
