/*
 * Shows the time left on an offer, or EXPIRED when none is left. A hook supplies the seconds that
 * remain, which are split into parts and joined to one text. The icon's color turns on the same
 * seconds, so it changes together with the text.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons';
import { countdownParts, useSecondsUntil } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { TradeText } from '../trade_text';

interface TradeOfferCountdownProps {
  /** In seconds. */
  expiresAt: number | undefined;
  /** Quieter digits, for a card. */
  isDark?: boolean;
}

/** How long an offer stays open: "01D 02H 03M 04S". */
export function TradeOfferCountdown({ expiresAt, isDark }: TradeOfferCountdownProps) {
  const theme = useAppTheme();
  // Runs ahead of the early return because hooks must be called in the same order at each render.
  // The 0 for a missing time affects nothing, as nothing is drawn then.
  const secondsLeft = useSecondsUntil(Duration.seconds(expiresAt ?? 0));
  if (!expiresAt) return null;
  const { days, hours, minutes, seconds } = countdownParts(secondsLeft, {});
  // A falsy days drops its group, leaving "02H 03M 04S". The other three are texts that are not
  // empty, so they stay even at zero.
  const groups = [days && `${days}D`, `${hours}H`, `${minutes}M`, `${seconds}S`];
  return (
    <Row role="timer" style={styles.row}>
      <Icon color={secondsLeft ? theme.yellow : theme.salmon} name="timer-outline" size={14} />
      <TradeText color={isDark ? '#B4BAC3' : undefined} look="item" style={styles.digits}>
        {secondsLeft ? groups.filter(Boolean).join(' ') : 'EXPIRED'}
      </TradeText>
    </Row>
  );
}

/**
 * Digits of equal width keep the line from shifting as the seconds change.
 */
const styles = StyleSheet.create({ row: { gap: 5 }, digits: { fontVariant: ['tabular-nums'] } });
