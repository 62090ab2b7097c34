/*
 * Draws one row with a clock, a label and the time left in a trade's review. The seconds left
 * decide everything: while there are some, the label says so and the digits follow; at zero the
 * label changes and the digits go.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons';
import { countdownParts, useSecondsUntil } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { TradeText } from '../trade_text';

/** How long the league has left to look at a trade: "1d 2h 3m 4s". */
export function VetoReviewCountdown({ isPending, endsAt }: { isPending: boolean; endsAt: number }) {
  const { green, secondaryText } = useAppTheme();
  // A trade that is no longer pending gets no target, so a review settled early does not go on
  // counting down to `endsAt`.
  const secondsLeft = useSecondsUntil(isPending ? endsAt : undefined);
  // The unary plus below turns each part into a plain number, so a padded "04" would print as 4.
  const { days, hours, minutes, seconds } = countdownParts(secondsLeft, {});
  return (
    <Row role="timer" style={styles.row}>
      <Icon color={secondaryText} name="timer-outline" size={14} />
      <TradeText isQuiet look="label">
        {secondsLeft ? 'REVIEW ENDS IN' : 'REVIEW HAS ENDED'}
      </TradeText>
      {secondsLeft > 0 && (
        <TradeText color={green} look="item" style={styles.digits}>
          {`${days && `${+days}d `}${+hours}h ${+minutes}m ${+seconds}s`}
        </TradeText>
      )}
    </Row>
  );
}

/**
 * Digits of equal width keep the text from shifting with each second.
 */
const styles = StyleSheet.create({ row: { gap: 5 }, digits: { fontVariant: ['tabular-nums'] } });
