/*
 * Showcases for the indicators, keyed by the title each is listed under. Each entry is a component
 * without props that feeds an indicator fixed values, so nothing here needs a server. The
 * countdowns and the ring run for real once they are on screen, while the game pills and the bars
 * only show the values they are given.
 */
import { useRef } from 'react';
import type { Game } from '@/state/score';
import { Touchable } from '../buttons';
import { SampleRow, type Samples } from '../samples';
import { redesignDarkTheme as theme } from '../theme';
import {
  AnimatedProgressBar,
  CountdownTimer,
  LiveIndicator,
  TimerRing,
  type TimerRingControls,
  TriangleArrow,
} from '.';

const clock = { color: theme.primaryText, fontSize: 16 };
/**
 * The spread comes after the default status, so a game's own status wins: the last one stays
 * complete and reads FINAL, while the other four count as running.
 */
const games = [
  { sport: 'nfl', metadata: { quarter: '2', quarter_num: 2, time_remaining: '5:32' } },
  { sport: 'mlb', metadata: { current_inning: 7, current_inning_half: 'B' } },
  { sport: 'nhl', metadata: { period: 2, clock: '12:04' } },
  { sport: 'soccer' },
  { sport: 'nfl', status: 'complete' },
].map((game) => ({ status: 'in_game', ...game }) as Game);

function Ring() {
  // The ring is started through its ref, not by a prop. A press during the 3000 milliseconds
  // cancels that run and begins another.
  const ring = useRef<TimerRingControls>(null);
  return (
    <Touchable accessibilityLabel="Start the ring" onPress={() => ring.current?.startTimer(3000)}>
      <TimerRing
        backgroundColor={theme.gray600}
        lineCap="round"
        ref={ring}
        size={56}
        tintColor={theme.mint}
        width={6}
      />
    </Touchable>
  );
}

/**
 * 95000 seconds are 1 day and 02:23:20, enough to need the days text; 300000 are 3 days and
 * 11:20:00.
 */
export const samples: Samples = {
  Countdowns: () => (
    <>
      <SampleRow>
        <CountdownTimer secondsLeft={95000} style={clock} useDaysText />
        <CountdownTimer
          hideHours
          secondsLeft={45}
          style={clock}
          thresholdStyles={{ 60: { color: theme.salmon } }}
        />
      </SampleRow>
      <CountdownTimer secondsLeft={300000} showBoxes showLabel />
    </>
  ),
  Games: () => (
    <SampleRow>
      {games.map((game, key) => (
        <LiveIndicator gameId="" key={key} lineScore={game} sport={game.sport} />
      ))}
    </SampleRow>
  ),
  'A ring that starts at a press': Ring,
  Shares: () => (
    <>
      <AnimatedProgressBar backgroundColor={theme.gray600} progress={0.7} />
      <AnimatedProgressBar flip height={8} progress={0.25} width={200} />
    </>
  ),
  'Slanted bars': () =>
    (['forward', 'backward', 'none'] as const).map((lean) => (
      <TriangleArrow color={theme.aqua} height={12} key={lean} lean={lean} />
    )),
};
