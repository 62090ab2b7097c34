/*
 * Records the order in which steps run while fake timers move time on by hand, first for waits and
 * conditions, then for cancelling.
 */
import { timeline } from './timeline';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

test('steps run one after another, each after its wait or as soon as its condition holds', () => {
  const run: string[] = [];
  let isReady = false;
  timeline(
    () => run.push('at once'),
    100,
    () => true,
  )
    .queue(() => run.push('after 50'), 50)
    .queue(
      () => run.push('when ready'),
      100,
      () => isReady,
    )
    .queue(() => run.push('last'), 10);
  expect(run).toEqual(['at once']);
  jest.advanceTimersByTime(50);
  expect(run).toEqual(['at once', 'after 50']);
  jest.advanceTimersByTime(300);
  // The condition was asked at 50, 150, 250 and 350 ms, so the next try comes at 450.
  isReady = true;
  jest.advanceTimersByTime(100);
  expect(run).toEqual(['at once', 'after 50', 'when ready']);
  jest.advanceTimersByTime(10);
  expect(run.at(-1)).toBe('last');
});

test('cancelling drops every step still to come, also from within a step', () => {
  const run: string[] = [];
  // The first step needs its wait: run at once, it would read `steps` before that is assigned.
  const steps = timeline(() => steps.cancel().queue(() => run.push('new'), 20), 10)
    .queue(() => run.push('dropped'), 10)
    .onCancel(() => run.push('cancelled'));
  jest.advanceTimersByTime(10);
  steps.queue(() => run.push('after new'), 0);
  jest.runAllTimers();
  expect(run).toEqual(['cancelled', 'new', 'after new']);
  // Even with no step left, cancelling calls the callback, which outlived the first cancel.
  steps.cancel();
  expect(run.at(-1)).toBe('cancelled');
});
