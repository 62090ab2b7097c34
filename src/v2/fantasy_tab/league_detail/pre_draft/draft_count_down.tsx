import { StyleSheet } from 'react-native';
import { CountdownDigits, useSecondsUntil } from '@/ui/indicators';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';

interface DraftCountDownProps {
  /** In milliseconds. */
  draftStartTime: number | null | undefined;
  counterColor: string;
  labelColor?: string;
}

export function DraftCountDown({ draftStartTime, ...colors }: DraftCountDownProps) {
  const seconds = useSecondsUntil(draftStartTime);
  if (seconds > 0) return <CountdownDigits secondsRemaining={seconds} {...colors} />;
  return (
    <AppText color={colors.counterColor} style={styles.waiting}>
      Waiting to Start...
    </AppText>
  );
}

const styles = StyleSheet.create({ waiting: { ...Fonts.Styles.H4, textAlign: 'center' } });
