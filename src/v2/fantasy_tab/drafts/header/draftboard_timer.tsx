import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { type DraftStatus, getTimeRemaining } from '@/rules/draft';
import { useAppState, useSyncedRef } from '@/ui/hooks';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { formatTimer } from '@/utils/text';

/** Seconds from which on one had better hurry. */
const LAST_SECONDS = 10;

interface Clock {
  /** Seconds for a pick; 0 without a limit. */
  pickTimer: number;
  lastPickTime?: number | null;
  /** An auction's clock ends at a time of its own. */
  offerTimerEnd?: string | false;
  status: DraftStatus;
}

interface DraftboardTimerProps extends Clock {
  onPlayCountDownSound: () => void;
  stopCountDownSound: () => void;
  style?: StyleProp<TextStyle>;
}

const readClock = ({ pickTimer, lastPickTime, offerTimerEnd }: Clock) =>
  getTimeRemaining(pickTimer, lastPickTime, offerTimerEnd || undefined);

function useClockColor(status: DraftStatus, isLast: boolean, usual: string) {
  const { gray300, salmon } = useAppTheme();
  if (status !== 'drafting') return gray300;
  return isLast ? salmon : usual;
}

/** How long the pick or the offer on the clock still has. */
export function DraftboardTimer({
  onPlayCountDownSound,
  stopCountDownSound,
  style,
  ...clock
}: DraftboardTimerProps) {
  const { pickTimer, lastPickTime, offerTimerEnd, status } = clock;
  const styles = themed.useThemedStyles();
  const [seconds, setSeconds] = useState(60);
  const isSounding = useRef(false);
  const latest = useSyncedRef({ clock, onPlayCountDownSound, stopCountDownSound });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the clock goes by
  useEffect(() => {
    const tick = () => {
      const left = readClock(latest.current.clock);
      const isLast = status === 'drafting' && left > 0 && left <= LAST_SECONDS;
      if (isLast && !isSounding.current) latest.current.onPlayCountDownSound();
      if (!isLast && isSounding.current) latest.current.stopCountDownSound();
      isSounding.current = isLast;
      setSeconds(left);
      return left;
    };
    const isRunning = tick() > 0 && status === 'drafting';
    const timer = isRunning ? setInterval(tick, Duration.seconds(1)) : undefined;
    return () => clearInterval(timer);
  }, [pickTimer, lastPickTime, offerTimerEnd, status]);
  useEffect(() => () => latest.current.stopCountDownSound(), [latest]);

  const color = useClockColor(status, seconds <= LAST_SECONDS, useAppTheme().primaryText);
  // Whoever comes during a pause sees the time that there will be when it ends.
  const shown = seconds || (status === 'paused' ? pickTimer : 0);
  return (
    <AppText numberOfLines={1} style={[styles.time, !shown && styles.timeUp, { color }, style]}>
      {shown ? formatTimer(shown) : localize(KEYS.draftboard.header.timesUp)}
    </AppText>
  );
}

/** The same as a line that runs out; `total` is what it begins with, in seconds. */
export function TimerLine({ total, ...clock }: Clock & { total: number }) {
  const { pickTimer, lastPickTime, offerTimerEnd, status } = clock;
  const styles = themed.useThemedStyles();
  const [progress] = useState(() => new Animated.Value(0));
  const [isLast, setLast] = useState(false);
  const latest = useSyncedRef(clock);
  const isInFront = useAppState() !== 'background';

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the clock goes by
  useEffect(() => {
    const left = readClock(latest.current);
    const isPausedLong = status === 'paused' && !left;
    progress.setValue(isPausedLong ? 1 : Math.min(1, left / (total || left || 1)));
    setLast(left <= LAST_SECONDS);
    if (status !== 'drafting' || !left || !isInFront) return;
    const running = Animated.timing(progress, {
      toValue: 0,
      duration: Duration.seconds(left),
      easing: Easing.linear,
      useNativeDriver: HAS_NATIVE_DRIVER,
      isInteraction: false,
    });
    running.start();
    const toLast = Duration.seconds(left - LAST_SECONDS);
    const timer = toLast > 0 ? setTimeout(() => setLast(true), toLast) : undefined;
    return () => {
      running.stop();
      clearTimeout(timer);
    };
  }, [pickTimer, lastPickTime, offerTimerEnd, status, total, isInFront]);

  const backgroundColor = useClockColor(status, isLast, useAppTheme().mint);
  return (
    <View style={styles.track}>
      <Animated.View
        style={[styles.line, { backgroundColor, transform: [{ scaleX: progress }] }]}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  time: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
  timeUp: { fontSize: 14 },
  track: { height: 3, backgroundColor: theme.backgroundDark },
  line: { height: 3, transformOrigin: 'left' },
}));
