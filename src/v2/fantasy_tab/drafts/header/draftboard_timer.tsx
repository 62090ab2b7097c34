import { useEffect, useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { type DraftStatus, getTimeRemaining } from '@/rules/draft';
import { useAppState, useSyncedRef } from '@/ui/hooks';
import { PlayOnce } from '@/ui/motion';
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
  const latestRef = useSyncedRef({ clock, onPlayCountDownSound, stopCountDownSound });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the clock goes by
  useEffect(() => {
    const tick = () => {
      const left = readClock(latestRef.current.clock);
      const isLast = status === 'drafting' && left > 0 && left <= LAST_SECONDS;
      if (isLast && !isSounding.current) latestRef.current.onPlayCountDownSound();
      if (!isLast && isSounding.current) latestRef.current.stopCountDownSound();
      isSounding.current = isLast;
      setSeconds(left);
      return left;
    };
    const isRunning = tick() > 0 && status === 'drafting';
    const timer = isRunning ? setInterval(tick, Duration.seconds(1)) : undefined;
    return () => clearInterval(timer);
  }, [pickTimer, lastPickTime, offerTimerEnd, status]);
  useEffect(() => () => latestRef.current.stopCountDownSound(), [latestRef]);

  const color = useClockColor(status, seconds <= LAST_SECONDS, useAppTheme().primaryText);
  // Whoever comes during a pause sees the time that there will be when it ends.
  const shown = seconds || (status === 'paused' ? pickTimer : 0);
  return (
    <AppText numberOfLines={1} style={[styles.time, !shown && styles.timeUp, { color }, style]}>
      {shown ? formatTimer(shown) : localize(KEYS.draftboard.header.timesUp)}
    </AppText>
  );
}

interface TimerLineProps extends Clock {
  /** What it begins with, in seconds. */
  total: number;
}

/** The same as a line that runs out. */
export function TimerLine(props: TimerLineProps) {
  const isInFront = useAppState() !== 'background';
  // A new pick, and the way back to the app, begin a new run with the time that is left then.
  return <LineOfOneRun {...props} key={JSON.stringify([props, isInFront])} />;
}

const RUN_OUT = [1, 0];

/** It moves without the script, in browsers too: else every frame of a draft would cost work. */
function LineOfOneRun({ total, ...clock }: TimerLineProps) {
  const { status } = clock;
  const styles = themed.useThemedStyles();
  const [left] = useState(() => readClock(clock));
  const [isLast, setLast] = useState(left <= LAST_SECONDS);
  const isRunning = status === 'drafting' && left > 0;
  useEffect(() => {
    if (!isRunning || isLast) return;
    const timer = setTimeout(() => setLast(true), Duration.seconds(left - LAST_SECONDS));
    return () => clearTimeout(timer);
  }, [isRunning, isLast, left]);

  const whole = Math.max(total, left) || 1;
  const share = status === 'paused' && !left ? 1 : left / whole;
  const backgroundColor = useClockColor(status, isLast, useAppTheme().mint);
  return (
    <View style={styles.track}>
      {isRunning ? (
        <PlayOnce
          duration={Duration.seconds(whole)}
          elapsed={Duration.seconds(whole - left)}
          property="scaleX"
          style={[styles.line, { backgroundColor }]}
          values={RUN_OUT}
        />
      ) : (
        <View style={[styles.line, { backgroundColor, transform: [{ scaleX: share }] }]} />
      )}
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
