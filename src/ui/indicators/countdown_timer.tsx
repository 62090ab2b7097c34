/*
 * Shows a running countdown as one line of text or as a row of boxed digits. The useCountdown hook
 * gets the starting seconds and the two events and gives back the current count; countdown_text
 * then splits that count into days, hours, minutes and seconds for both forms.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AppText, type AppTextProps } from '../text';
import { Fonts } from '../theme';
import { type CountdownFormat, countdownParts, countdownText } from './countdown_text';
import { type CountdownEvents, useCountdown } from './use_countdown';

interface CountdownTimerProps extends CountdownFormat, CountdownEvents, AppTextProps {
  secondsLeft: number;
  /** Each digit in a box, in place of a line of text. */
  showBoxes?: boolean;
  showLabel?: boolean;
  boxColor?: string;
  /** Seconds → the text's style from there down. */
  thresholdStyles?: Record<number, StyleProp<TextStyle>>;
}

const labels = { days: 'DAYS', hours: 'HRS', minutes: 'MINS', seconds: 'SECS' };
/**
 * The order on screen; each name is also a key of `labels` and of the parts.
 */
const units = ['days', 'hours', 'minutes', 'seconds'] as const;

/** The time that is left, second by second. */
export function CountdownTimer({
  secondsLeft,
  onTick,
  onDone,
  showBoxes,
  showLabel,
  boxColor = 'rgba(238, 238, 238, 0.3)',
  hideHours,
  hideHoursIfHasDays,
  useDaysText: daysInWords,
  thresholdStyles = {},
  style,
  ...props
}: CountdownTimerProps) {
  const count = useCountdown(secondsLeft, { onTick, onDone });
  const format = { hideHours, hideHoursIfHasDays, useDaysText: daysInWords };

  if (!showBoxes) {
    // Picks the lowest threshold that the count has reached. With styles for 60 and 10, a count of
    // 45 takes that of 60, and a count of 8 that of 10. With none reached the minimum is Infinity,
    // which finds no style.
    const threshold = Math.min(
      ...Object.keys(thresholdStyles)
        .map(Number)
        .filter((seconds) => count <= seconds),
    );
    // The threshold's style comes last, so it wins over `style`.
    return (
      <AppText {...props} style={[styles.steady, style, thresholdStyles[threshold]]}>
        {countdownText(count, format)}
      </AppText>
    );
  }

  // Days are an empty text below one day, and the filter drops them with their colon. With days in
  // words, 5 days come as "5", and the padding below adds a blank second box.
  const parts = countdownParts(count, format);
  // The row is one element to screen readers, which get the whole time as its label and not digit
  // by digit.
  return (
    <View
      accessibilityLabel={countdownText(count, { useDaysText: true })}
      accessibilityRole="timer"
      accessible
      style={styles.row}
    >
      {units
        .filter((unit) => parts[unit])
        .map((unit, index) => (
          <Fragment key={unit}>
            {index > 0 && <AppText style={styles.digit}>:</AppText>}
            <View>
              {showLabel && <AppText style={styles.label}>{labels[unit]}</AppText>}
              <View style={styles.row}>
                {/* Hundreds of days get a third box. */}
                {[...parts[unit].padEnd(2)].map((digit, place) => (
                  <View key={place} style={[styles.box, { backgroundColor: boxColor }]}>
                    <AppText style={styles.digit}>{digit}</AppText>
                  </View>
                ))}
              </View>
            </View>
          </Fragment>
        ))}
    </View>
  );
}

/**
 * The digit's line height equals the height of its box, which centres it from top to bottom.
 */
const styles = StyleSheet.create({
  steady: { fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  label: { fontSize: 9, color: '#93909D', textAlign: 'center', marginBottom: 4 },
  box: { width: 20, height: 20, borderRadius: 8, alignItems: 'center' },
  digit: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 12, lineHeight: 20, color: 'white' },
});
