/*
 * Draws one limit as a row with an icon, its label, the amount and a switch. The row keeps no
 * state: it draws what it is given and reports presses through two callbacks. The held limit and
 * the switch position come in separately, so the switch can stand on while the text still says
 * that no limit is set. A lock end disables the switch but not the pencil, because a locked block
 * may still be lowered.
 */
import { View } from 'react-native';
import { type LimitIdentifier, PLAY_LIMITS } from '@/constants/play_limits';
import type { PlayLimit } from '@/state/auth';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { ThemedSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { findLockEnd, KINDS, LABELS, writeLimit } from './limit_rows';

interface LimitRowProps {
  identifier: LimitIdentifier;
  /** What the server holds. */
  activeLimit?: PlayLimit;
  /** What the switch shows, which is ahead of the server while something is on its way. */
  isOn: boolean;
  /**
   * Disables the pencil outright, while the switch only drops its presses.
   */
  isBusy: boolean;
  onPressEdit: () => void;
  /**
   * Gets the wanted position. The row doesn't store it, so the parent has to change isOn for the
   * switch to stay there.
   */
  onToggleEnabled: (isOn: boolean) => void;
}

export function LimitRow({ identifier, activeLimit, isOn, isBusy, ...does }: LimitRowProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  // The words follow from the kind: a deposit block of 150 reads "Blocked when over $150", an
  // alert "Alerted when over $150".
  const { icon, verb } = KINDS[PLAY_LIMITS[identifier].kind];
  const label = LABELS[identifier];
  // Worked out while rendering, without a timer: a row that stays on the screen past the end of
  // its lock opens up at its next render.
  const lockEnd = findLockEnd(identifier, activeLimit);
  return (
    <View style={styles.row}>
      <Icon color={activeLimit ? theme.white : theme.gray300} name={icon} size={22} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <AppText style={styles.label}>{label}</AppText>
          {lockEnd && (
            <View style={styles.lock}>
              <Icon color={theme.secondaryText} name="lock-closed" size={12} />
              <AppText style={styles.until}>until {lockEnd}</AppText>
            </View>
          )}
        </View>
        {activeLimit ? (
          <View style={styles.line}>
            <AppText style={styles.value}>
              {verb} when over{' '}
              <AppText inheritStyles style={styles.amount}>
                {writeLimit(identifier, activeLimit)}
              </AppText>
            </AppText>
            <Touchable
              accessibilityLabel={`Edit ${label}`}
              disabled={isBusy}
              hitSlop={8}
              onPress={does.onPressEdit}
              style={styles.pencil}
            >
              <Icon color={theme.mint} name="pencil" size={14} />
            </Touchable>
          </View>
        ) : (
          <AppText style={[styles.value, styles.none]}>No limit set</AppText>
        )}
      </View>
      <ThemedSwitch
        accessibilityLabel={label}
        disabled={!!lockEnd}
        // While it is on its way, another press changes nothing, but the switch needn't fade for that.
        onValueChange={(next) => (isBusy ? undefined : does.onToggleEnabled(next))}
        value={isOn}
      />
    </View>
  );
}

/**
 * The texts take the free width, which keeps the switch at the right edge, and a line wraps when
 * the lock mark doesn't fit beside the label. The pencil is at least 28 wide, and its hitSlop of 8
 * on each side makes 44 to touch.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, padding: 16 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
  label: { ...Fonts.Styles.Menu, textTransform: 'uppercase', color: theme.secondaryText },
  lock: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  until: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  value: { ...Fonts.Styles.Body2, color: theme.primaryText },
  none: { color: theme.secondaryText },
  amount: { fontFamily: Fonts.INTER_BOLD },
  pencil: { minWidth: 28, minHeight: 28, alignItems: 'center', justifyContent: 'center' },
}));
