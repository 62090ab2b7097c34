/*
 * Draws a decision that the caller has already made as a small round button. It keeps no state:
 * the action selects the look, `isAllowed` selects between the look's color and grey, and
 * `loading` swaps the sign for a spinner. Carrying out the action is left to `onPress`.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { ACTION_LOOKS } from './action_looks';
import type { RosterDecision } from './decide_roster_action';

const DISABLED = '#657895';

interface RoundActionButtonProps extends RosterDecision {
  label: string;
  loading: boolean;
  onPress: () => void;
}

/** The small form, at the head of a list's row. What isn't allowed keeps its place, in grey. */
export function RoundActionButton(props: RoundActionButtonProps) {
  const { action, isAllowed, clearDay, label, loading, onPress } = props;
  const theme = useAppTheme();
  const look = ACTION_LOOKS[action];
  // Border, sign and spinner share this one color, so a refused action turns grey as a whole.
  const color = isAllowed ? theme[look.color] : DISABLED;
  // A claim has text in place of an icon: with a `clearDay` of 'Wed' it reads W and then Wed in
  // smaller type. The fixed font scale keeps both inside the 32-point circle.
  const sign =
    action === 'claim' ? (
      <>
        <AppText allowFontScaling={false} color={color} style={styles.waiver}>
          W
        </AppText>
        <AppText allowFontScaling={false} color={color} style={styles.day}>
          {` ${clearDay} `}
        </AppText>
      </>
    ) : (
      <Icon color={color} name={look.icon} size={16} />
    );
  return (
    <Touchable
      accessibilityLabel={label}
      disabled={!isAllowed}
      hitSlop={6}
      onPress={onPress}
      style={[styles.button, { borderColor: color }]}
    >
      {loading ? <ActivityIndicator aria-hidden color={color} /> : sign}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 32,
    height: 31,
    borderRadius: 16,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  waiver: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 11 },
  day: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 7, lineHeight: 9 },
});
