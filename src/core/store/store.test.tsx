/*
 * Drives the one `appStore` under fake timers, with a small counting slice registered as `misc`.
 * Actions go in through `add`, `readCount` reads the result, and `nextFrame` lets pending
 * notifications out. The tests check when subscribers and views hear of a change, and what reports
 * and breadcrumbs tell of an action. The store is not reset in between, so counts are compared
 * with an earlier reading, not with fixed numbers.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import * as crashReports from '@/platform/crash_reports';
import { appStore, registerReducers, useAppSelector } from './index';
import type { AnyAction } from './types';

interface Counter {
  count: number;
}

const readCount = (state: object) => (state as { misc: Counter }).misc.count;
/**
 * Each action carries `secret`, so that the crash test can look for its value in the log.
 */
const add = (type = 'misc/ADD') => (appStore as Store).dispatch({ type, secret: 'token-1' });
const nextFrame = () => act(() => jest.advanceTimersByTime(20));

const Count = ({ name }: { name: string }) => (
  <Text testID={name}>{useAppSelector(readCount)}</Text>
);

const Counts = ({ names }: { names: string[] }) => (
  <Provider store={appStore as Store}>
    {names.map((name) => (
      <Count key={name} name={name} />
    ))}
  </Provider>
);

beforeAll(() => {
  jest.useFakeTimers();
  // Counts any type that contains ADD or SET_APP_STATE, so the app state action moves the number
  // too.
  const reducer = (state: Counter = { count: 0 }, { type }: AnyAction) => {
    if (type === 'misc/FAIL') throw new Error('cannot reduce');
    return /ADD|SET_APP_STATE/.test(type) ? { count: state.count + 1 } : state;
  };
  registerReducers({
    misc: reducer,
  });
});

afterEach(() => {
  jest.restoreAllMocks();
});

test('subscribers hear of a burst of actions once, in the next frame, and of the app state at once', () => {
  // Lets out what earlier dispatches may have left pending, which would otherwise count as a call
  // to the new subscriber.
  nextFrame();
  const subscriber = jest.fn();
  const unsubscribe = appStore.subscribe(subscriber);
  const before = readCount(appStore.getState());
  for (let index = 0; index < 10; index += 1) add();
  expect(readCount(appStore.getState())).toBe(before + 10);
  expect(subscriber).not.toHaveBeenCalled();
  nextFrame();
  expect(subscriber).toHaveBeenCalledTimes(1);
  add('native.ui/SET_APP_STATE');
  expect(subscriber).toHaveBeenCalledTimes(2);
  unsubscribe();
});

test('a page that gets no frames still tells its subscribers', () => {
  nextFrame();
  // The frame callback is dropped and never runs, so the news has to come by a timer, within 4 ×
  // 50 = 200 ms.
  jest.spyOn(global, 'requestAnimationFrame').mockReturnValue(0);
  const subscriber = jest.fn();
  const unsubscribe = appStore.subscribe(subscriber);
  for (let elapsed = 0; elapsed < 200; elapsed += 50) {
    add();
    jest.advanceTimersByTime(50);
  }
  expect(subscriber).toHaveBeenCalled();
  unsubscribe();
});

test('views that are drawn between a change and its frame end up showing the same state', () => {
  render(<Counts names={['first']} />);
  add();
  // `second` mounts after the change but before its frame, when `first` has already been drawn
  // with the old count.
  screen.rerender(<Counts names={['first', 'second']} />);
  const count = readCount(appStore.getState());
  expect(screen.getByTestId('second')).toHaveTextContent(String(count));
  add();
  nextFrame();
  for (const name of ['first', 'second']) {
    expect(screen.getByTestId(name)).toHaveTextContent(String(count + 1));
  }
});

test('a reducer that throws is reported by the type of the action alone', () => {
  const capture = jest.spyOn(crashReports, 'captureException').mockReturnValue();
  const log = jest.spyOn(console, 'error').mockReturnValue();
  expect(() => add('misc/FAIL')).toThrow('cannot reduce');
  expect(capture).toHaveBeenCalledWith(expect.any(Error), { action: 'misc/FAIL' });
  expect(JSON.stringify(log.mock.calls)).not.toContain('token-1');
});

// The wallet action gives away neither its name nor its amount, and a type without a slash leaves
// an empty message.
test.each([
  [{ type: 'audio/PLAY_MY_TURN' }, 'audio/PLAY_MY_TURN NumKeys: 1'],
  [{ type: 'wallet/BANK_WITHDRAWAL_COMPLETED', amount: 5 }, 'wallet'],
  [{ type: 'PLAIN' }, ''],
])('%j leaves the breadcrumb "%s"', (action, message) => {
  const leave = jest.spyOn(crashReports, 'addBreadcrumb').mockReturnValue();
  (appStore as Store).dispatch(action);
  expect(leave).toHaveBeenCalledWith(expect.objectContaining({ message, level: 'info' }));
});
