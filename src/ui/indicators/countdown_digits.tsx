/*
 * Splits a number of seconds into four counters and sets them in a row with colons between them.
 * It has no clock of its own: the digits change only when a new `secondsRemaining` is passed in.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';

interface CountdownDigitsProps {
  secondsRemaining: number;
  counterColor: string;
  labelColor?: string;
}

/**
 * The styles below use these same line heights, so the exported sum of 54 follows a change to
 * either.
 */
const [DIGITS_LINE, LABEL_LINE] = [40, 14];
export const COUNTDOWN_HEIGHT = DIGITS_LINE + LABEL_LINE;

/** Days, hours, minutes and seconds in large digits, each over its name. */
export function CountdownDigits({
  secondsRemaining,
  counterColor,
  ...props
}: CountdownDigitsProps) {
  const { secondaryText } = useAppTheme();
  // 93784 seconds give 1 day, 2 hours, 3 minutes and 4 seconds. The fractions stay in until the
  // floor at printing. Days have no remainder taken, so from 100 on they need three digits.
  const counters = [
    [KEYS.common.days, secondsRemaining / 86400],
    [KEYS.common.Hrs, (secondsRemaining / 3600) % 24],
    [KEYS.common.Mins, (secondsRemaining / 60) % 60],
    [KEYS.common.Secs, secondsRemaining % 60],
  ] as const;
  // A counter at zero keeps its place as "00", days included, so the row has four counters
  // throughout.
  return (
    <View role="timer" style={styles.row}>
      {counters.map(([label, count], index) => (
        <Fragment key={index}>
          {index > 0 && (
            <AppText color={counterColor} screenShrink={6} style={styles.digits}>
              :
            </AppText>
          )}
          <View style={styles.counter}>
            <AppText color={counterColor} screenShrink={6} style={styles.digits}>
              {String(Math.floor(count)).padStart(2, '0')}
            </AppText>
            <AppText
              color={props.labelColor ?? secondaryText}
              numberOfLines={1}
              style={styles.label}
            >
              {localize(label).toUpperCase()}
            </AppText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  counter: { minWidth: 50, alignItems: 'center' },
  digits: { fontFamily: Fonts.POPPINS_BLACK, fontSize: 32, lineHeight: DIGITS_LINE },
  label: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: LABEL_LINE },
});
