import * as crashReports from '@/platform/crash_reports';
import { NavigationInstrumentation } from './navigation_instrumentation';

it('times a change of screen from the wish for it, and only changes that were wished for', () => {
  jest.useFakeTimers({ now: 1000 });
  const capture = jest.spyOn(crashReports, 'captureTrace').mockReturnValue();
  const listeners = new Map<string, () => void>();
  const container = {
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
    getCurrentRoute: () => ({ name: 'LeaguesDetailScreen' }),
  };
  const stop = new NavigationInstrumentation().registerNavigationContainer(container as never);

  listeners.get('__unsafe_action__')?.();
  jest.advanceTimersByTime(300);
  listeners.get('state')?.();
  listeners.get('state')?.();
  jest.advanceTimersByTime(20);
  expect(capture.mock.calls).toEqual([['LeaguesDetailScreen', 'navigation', 1000]]);

  stop();
  expect(listeners.size).toBe(0);
  jest.useRealTimers();
});
