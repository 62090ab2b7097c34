import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';

interface MascotTimerProps {
  /** When the rotation ends. */
  rotationTimer: number;
  /** Both are called at zero, and `refresh` once a minute until there is a new time. */
  refresh?: () => void;
  onTimerEnd?: () => void;
  /** Called at every tick with time left. */
  onTimerLoad?: () => void;
}

const HOUR = Duration.hours(1);
const MINUTE = Duration.minutes(1);
const SECOND = Duration.seconds(1);

const splitTime = (left: number) =>
  [left / HOUR, (left % HOUR) / MINUTE, (left % MINUTE) / SECOND].map((part) =>
    String(Math.floor(part)).padStart(2, '0'),
  );

/** Counts down to the next rotation. Only a new time starts it again, or it would never rest at zero. */
export function MascotTimer({ rotationTimer, refresh, onTimerEnd, onTimerLoad }: MascotTimerProps) {
  const [parts, setParts] = useState<string[]>();
  const tick = useEffectEvent(() => {
    const left = Math.max(0, rotationTimer - getServerTime());
    // It is 0 until it is known.
    if (rotationTimer) setParts(splitTime(left));
    if (left > 0) {
      onTimerLoad?.();
      return true;
    }
    refresh?.();
    onTimerEnd?.();
    return false;
  });
  // The server may not have known the next time yet, or not have been reached.
  const askAgain = useEffectEvent(() => refresh?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new time starts the count
  useEffect(() => {
    let timer = setInterval(() => {
      if (tick()) return;
      clearInterval(timer);
      timer = setInterval(() => askAgain(), MINUTE);
    }, SECOND);
    return () => clearInterval(timer);
  }, [rotationTimer]);

  return (
    <View role="timer" style={styles.row}>
      {parts && (
        <>
          <Icon color={ColorsV2.APP_GREY_500} name="time-outline" size={24} />
          <AppText screenShrink={2} style={styles.unit}>
            {parts.map((part, index) => (
              <AppText inheritStyles key={UNITS[index]} style={styles.number}>
                {part}
                <AppText inheritStyles style={styles.unit}>
                  {UNITS[index]}
                </AppText>
              </AppText>
            ))}
          </AppText>
        </>
      )}
    </View>
  );
}

const UNITS = [' h : ', ' m : ', ' s'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 24 },
  number: { fontFamily: Fonts.INTER_BOLD },
  unit: {
    fontFamily: Fonts.INTER_REGULAR,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    color: ColorsV2.APP_GREY_500,
  },
});
