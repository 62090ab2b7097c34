import { Pressable, StyleSheet, View } from 'react-native';
import { RESERVE, TAXI } from '@/rules/league';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getBrightness, redesignDarkTheme } from '@/ui/theme';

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

interface SlotBadgeProps {
  slot: string;
  /** Nothing can be done with it: it steps back. */
  isQuiet?: boolean;
}

/** The slot of a row in the colour of its position. */
export function SlotBadge({ slot, isQuiet = false }: SlotBadgeProps) {
  const styles = themed.useThemedStyles();
  const color = getColorForPosition(getSlotName(slot), SIDE_COLORS[slot]) ?? '';
  return (
    <View style={[styles.badge, isQuiet ? styles.quiet : { backgroundColor: color }]}>
      <AppText
        numberOfLines={1}
        style={[styles.text, !isQuiet && getBrightness(color) > MIDDLE_BRIGHTNESS && styles.dark]}
      >
        {getSlotLabel(slot)}
      </AppText>
    </View>
  );
}

interface SlotButtonProps extends SlotBadgeProps {
  label: string;
  hint?: string;
  onPress: () => void;
}

/** The badge as the way to a slot move, with the whole height of its row for the thumb. */
export function SlotButton({ label, hint, onPress, ...badge }: SlotButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={onPress}
      style={({ pressed }) => [buttonStyles.area, pressed && buttonStyles.pressed]}
    >
      <SlotBadge {...badge} />
    </Pressable>
  );
}

const buttonStyles = StyleSheet.create({
  area: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});

const themed = createThemedStyleSheet((theme) => ({
  badge: {
    width: 44,
    height: 30,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  quiet: { borderColor: theme.gray500 },
  text: { ...Fonts.Styles.Body3Bold, fontFamily: Fonts.INTER_BOLD, color: theme.white },
  dark: { color: theme.backgroundBase },
}));
