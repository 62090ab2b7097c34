import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Dimensions, Keyboard, Platform } from 'react-native';
import { useRostersByUser } from './run_once_loaders';
import { useKeyboardHeight } from './use_keyboard_height';

test('a view that comes while the keyboard is up knows its height', () => {
  const frame = { screenX: 0, screenY: 360, width: 360, height: 280 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValueOnce(frame);
  expect(renderHook(useKeyboardHeight).result.current.keyboardHeight).toBe(280);
});

test('when an iPhone is turned, the keyboard may tell of it before the window does', () => {
  const turnTo = (width: number, height: number) => {
    const size = { width, height, scale: 1, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
  };
  const { width, height } = Dimensions.get('window');
  const os = jest.replaceProperty(Platform, 'OS', 'ios');
  turnTo(844, 390);
  const frame = { screenX: 0, screenY: 508, width: 390, height: 336 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValueOnce(frame);
  const { result } = renderHook(useKeyboardHeight);
  act(() => turnTo(390, 844));
  expect(result.current.keyboardHeight).toBe(336);
  act(() => turnTo(width, height));
  os.restore();
});

test('a load that fails comes to an end', async () => {
  const fail = () => Promise.reject(new Error('Offline'));
  const { result } = renderHook(() => useRostersByUser(fail, '2026', 'regular', 'nfl', '1'));
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, rosters: [] }));
});
