import type { StyleProp, TextStyle } from 'react-native';
import { countdownText, useCountdown } from '@/ui/indicators';
import { AppText } from '@/ui/text';

interface CancelContestEntryTimerProps {
  secondsLeft: number;
  onTimerDone: () => void;
  textStyle?: StyleProp<TextStyle>;
}

/** The time in which an entry can be taken back: "04:59". It shows "00:00" for a second too. */
export function CancelContestEntryTimer({
  secondsLeft,
  onTimerDone,
  textStyle,
}: CancelContestEntryTimerProps) {
  const count = useCountdown(secondsLeft + 1, { onDone: onTimerDone });
  return (
    <AppText accessibilityRole="timer" style={[{ fontVariant: ['tabular-nums'] }, textStyle]}>
      {countdownText(count - 1, { hideHours: true })}
    </AppText>
  );
}
