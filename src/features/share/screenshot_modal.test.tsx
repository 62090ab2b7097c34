/*
 * Tests the screenshot modal with the capture replaced by a mock, by firing the load or error
 * event on the copy by hand. One helper renders the modal and settles the copy; the tests then
 * look at the toasts, the button and the number of captures.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image as RemoteImage } from 'expo-image';
import { Image } from 'react-native';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { ScreenshotModal } from './screenshot_modal';
import '@/test/whole_store';

/**
 * Jest moves `jest.mock` above the imports and lets its factory refer only to outer names that
 * begin with "mock". The inner arrow reads the variable at call time, when it is set.
 */
const mockCapture = jest.fn();
jest.mock('react-native-view-shot', () => ({ captureRef: () => mockCapture() }));

const { toasts } = recordBus();

/** What becomes of the copy that is shared; the preview stands before it. */
function copy(outcome: 'load' | 'error') {
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, tell) => tell?.(300, 200));
  renderScreen(<ScreenshotModal onClose={jest.fn()} type="bracket" uri="file:///bracket.png" />);
  // The copy is rendered only after the size has been measured, so the second picture may be
  // missing at first and the lookup is tried again.
  return waitFor(() => {
    const [, copied] = screen.UNSAFE_getAllByType(RemoteImage);
    fireEvent(copied, outcome, { nativeEvent: {} });
  });
}

test('two presses share a picture once, and a failure says so', async () => {
  // The capture fails, which shows both rules at once: the second press starts no capture of its
  // own, and the error ends as a toast.
  mockCapture.mockRejectedValue(new Error('There is no room left'));
  await copy('load');
  press('SHARE');
  press('SHARE');
  await waitFor(() => expect(toasts()).toEqual(['Unable to share the picture']));
  expect(mockCapture).toHaveBeenCalledTimes(1);
});

test('a picture that can’t be drawn says so, and is not shared as an empty one', async () => {
  await copy('error');
  expect(toasts()).toEqual(['Unable to read the picture']);
  expect(screen.getByRole('button', { name: 'SHARE' })).toBeDisabled();
});
