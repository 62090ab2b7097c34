/*
 * Checks the stopwatch on a faked clock that is set by hand, so that the times come out exact.
 */
import { StopWatch } from './stopwatch';

test('a stopwatch measures from its start and from the last stop, and only once started', () => {
  jest.useFakeTimers({ now: 0 });
  jest.spyOn(console, 'log').mockReturnValue();
  expect(StopWatch.track('boot')).toEqual({});
  StopWatch.start('boot');
  jest.setSystemTime(300);
  expect(StopWatch.track('boot', 'cache')).toEqual({ sinceStart: 300, sinceLastStop: 300 });
  // 500 from the start at 0, but 200 from the stop at 300.
  jest.setSystemTime(500);
  expect(StopWatch.track('boot')).toEqual({ sinceStart: 500, sinceLastStop: 200 });
  expect(StopWatch.get('boot')).toEqual({
    start: 0,
    stops: [300, 500],
    labels: ['cache', undefined],
  });
  jest.useRealTimers();
});
