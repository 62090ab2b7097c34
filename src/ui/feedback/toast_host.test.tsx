import { act, render, renderHook, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { hideToast, showToast, showToastAfterLeaving, showToastModal } from '@/core/message_bus';
import { passTime } from '@/test/time';
import { useHighestClearance, useToastClearance } from './toast_clearance';
import { ToastHost } from './toast_host';

const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 24, left: 0, right: 0, bottom: 16 },
};

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToastHost />
    </SafeAreaProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test('shows the latest toast for its own full time', () => {
  act(() => showToast({ text: 'first' }));
  passTime(1000);
  act(() => showToast({ text: 'second', time: 3000 }));
  passTime(2900);
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeTruthy();
  passTime(300);
  expect(screen.queryByText('second')).toBeNull();
});

test('a hidden toast takes nothing from the next one, and other hosts keep theirs', () => {
  act(() => showToastModal({ text: 'elsewhere' }));
  act(() => showToast({ text: 'first', time: 1000 }));
  passTime(500);
  expect(screen.queryByText('elsewhere')).toBeNull();
  act(() => hideToast());
  passTime(300);
  act(() => showToast({ text: 'second' }));
  passTime(1000);
  expect(screen.getByText('second')).toBeTruthy();
});

test('a toast for the next screen outlasts the change of screens, and the one after it does not', () => {
  for (const show of [showToastAfterLeaving, showToast]) {
    act(() => show({ text: 'sent' }));
    act(() => hideToast());
    passTime(1000);
    expect(!!screen.queryByText('sent')).toBe(show === showToastAfterLeaving);
  }
});

test('toasts keep off the highest foot for as long as it is there', () => {
  const clearance = renderHook(useHighestClearance).result;
  const composer = renderHook(() => useToastClearance(56));
  const sheet = renderHook(() => useToastClearance(64));
  expect(clearance.current).toBe(64);
  sheet.unmount();
  expect(clearance.current).toBe(56);
  composer.unmount();
  expect(clearance.current).toBe(0);
});
