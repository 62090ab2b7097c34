/*
 * Tests for the countdowns, the ring and the text of running games. The pure functions are checked
 * as tables of input and expected text; the components are rendered and driven by a simulated
 * clock. What matters most is how often an end is reported: once for a countdown that runs out or
 * is cut short, and not at all for a ring that is interrupted.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Game } from '@/state/score';
import { announceAppState } from '@/test/device_events';
import { passTime } from '@/test/time';
import { countdownText } from './countdown_text';
import { CountdownTimer } from './countdown_timer';
import { liveText } from './live_text';
import { TimerRing, type TimerRingControls } from './timer_ring';

jest.useFakeTimers();

// 90061 is 86400 + 3600 + 60 + 1, so each unit reads 1 and a mixed-up unit would show. A fraction
// is cut off, a negative count reads as zero, and what is no number gets dashes.
test.each([
  [90061, {}, '01:01:01:01'],
  [90061, { useDaysText: true }, '1 day and 01:01:01'],
  [90061, { hideHoursIfHasDays: true }, '01 day'],
  [65.5, { hideHours: true }, '01:05'],
  [-5, {}, '00:00:00'],
  [Number.NaN, {}, '-:-:-'],
])('%d seconds with %j read %s', (seconds, format, text) => {
  expect(countdownText(seconds, format)).toBe(text);
});

test('a countdown restarts with a new value, restyles itself on the way, and ends once', () => {
  const props = {
    onDone: jest.fn(),
    thresholdStyles: { 1: { color: 'red' }, 2: { color: 'gold' } },
  };
  // The rerender comes before a second has passed, so the run from 1 must be dropped without
  // reporting its end.
  render(<CountdownTimer {...props} secondsLeft={1} />);
  screen.rerender(<CountdownTimer {...props} secondsLeft={3} />);
  passTime(1000);
  expect(screen.getByText('00:00:02')).toHaveStyle({ color: 'gold' });
  passTime(1000);
  expect(screen.getByText('00:00:01')).toHaveStyle({ color: 'red' });
  expect(props.onDone).not.toHaveBeenCalled();
  // Time runs well past the end, and then a start value of 0 arrives. Neither may report the end a
  // second time.
  passTime(5000);
  screen.rerender(<CountdownTimer {...props} secondsLeft={0} />);
  expect(props.onDone).toHaveBeenCalledTimes(1);
});

test('a countdown goes on while the app is away and its ticks stand still', () => {
  render(<CountdownTimer secondsLeft={300} />);
  // Only the clock jumps here; no tick fires for these 200 seconds. The one tick that follows sees
  // 201 seconds gone, and 300 - 201 = 99 reads 00:01:39.
  jest.setSystemTime(Date.now() + 200_000);
  passTime(1000);
  screen.getByText('00:01:39');
});

// A count that starts at 0 has ended at once, and -1 adds no second end. Going from 30 to 0 cuts a
// run short, which counts as its end. NaN never starts a run, so the 0 after it has nothing to
// end.
test.each([
  [[0, -1], 1],
  [[30, 0], 1],
  [[Number.NaN, 0], 0],
])('a countdown given %p ends %i times', ([first, second], times) => {
  const onDone = jest.fn();
  render(<CountdownTimer onDone={onDone} secondsLeft={first} />);
  screen.rerender(<CountdownTimer onDone={onDone} secondsLeft={second} />);
  expect(onDone).toHaveBeenCalledTimes(times);
});

// Each case interferes right after a start of 1000 milliseconds, and 2000 then pass. The restart
// with 500 would complete twice if the first run were not cancelled.
test.each<[string, number, (ring: TimerRingControls) => void]>([
  ['left alone', 1, () => {}],
  ['started again', 1, (ring) => act(() => ring.startTimer(500))],
  ['stopped', 0, (ring) => act(ring.stopTimer)],
  ['sent to the background', 0, () => announceAppState('background')],
  ['removed', 0, () => screen.unmount()],
])('a ring that is %s completes %i times', (_case, times, interfere) => {
  const [ring, onTimerComplete] = [createRef<TimerRingControls>(), jest.fn()];
  render(
    <TimerRing onTimerComplete={onTimerComplete} ref={ring} size={20} tintColor="red" width={2} />,
  );
  act(() => ring.current!.startTimer(1000));
  interfere(ring.current!);
  passTime(2000);
  expect(onTimerComplete).toHaveBeenCalledTimes(times);
});

// A missing clock puts LIVE in front of the quarter, halftime drops its clock, and a quarter_num
// above 4 leaves out the Q. Missing metadata and a sport without wording of its own both fall back
// to LIVE.
test.each<[string, string, Game['metadata']]>([
  ['Q2 5:32', 'nfl', { quarter: '2', quarter_num: 2, time_remaining: '5:32' }],
  ['LIVE Q2', 'nfl', { quarter: '2', quarter_num: 2 }],
  ['HALF', 'nfl', { quarter: 'HALF', quarter_num: 2, time_remaining: '0:00' }],
  ['OT 2:10', 'nba', { quarter: 'OT', quarter_num: 5, clock: '2:10' }],
  ['Bot 7th', 'mlb', { current_inning: 7, current_inning_half: 'B' }],
  ['LIVE', 'mlb', undefined],
  ['2OT', 'nhl', { period: 5 }],
  ['LIVE', 'soccer', {}],
])('a running game reads %s in %s', (text, sport, metadata) => {
  expect(liveText(sport, { sport, season_type: 'post', metadata } as Game)).toBe(text);
});
