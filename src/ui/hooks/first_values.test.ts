import { renderHook, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { useRostersByUser } from './run_once_loaders';
import { useKeyboardHeight } from './use_keyboard_height';

test('a view that comes while the keyboard is up knows its height', () => {
  const frame = { screenX: 0, screenY: 360, width: 360, height: 280 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValueOnce(frame);
  expect(renderHook(useKeyboardHeight).result.current.keyboardHeight).toBe(280);
});

test('a load that fails comes to an end', async () => {
  const fail = () => Promise.reject(new Error('Offline'));
  const { result } = renderHook(() => useRostersByUser(fail, '2026', 'regular', 'nfl', '1'));
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, rosters: [] }));
});
