/*
 * Renders a pressable strip that shows either a running cancellation countdown or a locked notice.
 * The state is read once from the parlay on mount, and afterwards only the timer's end changes it.
 * Pressing leads to the cancel sheet in both states, either directly or by way of the entry's
 * screen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openEntry } from '@/features/picks/entries/open_picked';
import type { Parlay } from '@/rules/picks';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, useAppTheme } from '@/ui/theme';
import { CancelContestEntryTimer } from './cancel_contest_entry_timer';
import { openCancel, readCancelData } from './open_cancel';

interface CancelContestEntryCardFooterProps {
  parlay: Parlay;
  /** For a card that is shown in passing: it closes, and the entry's own screen takes its place. */
  onPressShowCancel?: () => void;
}

const GROUND = ['#413A6A', '#2C2A4D'] as const;
/** Until the entry's screen stands, over which the question rises. */
const SCREEN_TIME = 750;

/** Ends the card of a new entry: how long it can be taken back, or that it no longer can. */
export function CancelContestEntryCardFooter({
  parlay,
  onPressShowCancel,
}: CancelContestEntryCardFooterProps) {
  // The default of 0 is needed because the timer's end stores only isAllowCancel: false, without
  // any seconds.
  const [{ isAllowCancel, cancelSecondsLeft = 0 }, setData] = useState(() =>
    readCancelData(parlay),
  );
  const { white } = useAppTheme();
  const { parlay_id: parlayId } = parlay;

  const press = () => {
    if (!onPressShowCancel) {
      openCancel(parlayId);
      return;
    }
    // The order matters: the card closes first, the entry's screen opens in a later task, and the
    // cancel sheet follows 750 ms after the press so that it lands on top of that screen. Neither
    // timer is tied to this component, so both still fire if closing unmounts it.
    onPressShowCancel();
    setTimeout(() => openEntry(parlayId));
    setTimeout(() => openCancel(parlayId), SCREEN_TIME);
  };
  return (
    <Touchable onPress={press}>
      <LinearGradient colors={GROUND} style={styles.foot}>
        {isAllowCancel ? (
          <>
            <AppText color={white} style={styles.label}>
              FREE CANCELLATION
            </AppText>
            <Icon color={white} name="time-outline" size={16} />
            <CancelContestEntryTimer
              onTimerDone={() => setData({ isAllowCancel: false })}
              secondsLeft={cancelSecondsLeft}
              textStyle={[styles.clock, { color: white }]}
            />
          </>
        ) : (
          <>
            <Icon color={ColorsV2.APP_LIGHT_GREY_BLUE} name="lock-closed" size={14} />
            <AppText color={ColorsV2.APP_LIGHT_GREY_BLUE} style={styles.label}>
              NO CANCELLATION
            </AppText>
          </>
        )}
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  foot: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  label: Fonts.Styles.Menu,
  clock: { fontFamily: Fonts.INTER_BOLD, fontSize: 14 },
});
