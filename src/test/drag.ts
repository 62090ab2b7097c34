import { act } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

/** Lets animations run to their end. For tests with fake timers. */
export const finishMotion = () => act(() => jest.advanceTimersByTimeAsync(1500));

/** Pulls the view of that test id down by so many points, and lets go at a speed a second. */
export const pull = (testID: string, translationY: number, velocityY = 0) =>
  fireGestureHandler(getByGestureTestId(testID), [
    { state: State.BEGAN, translationY: 0 },
    { state: State.ACTIVE, translationY: 0 },
    { state: State.ACTIVE, translationY },
    { state: State.END, translationY, velocityY },
  ]);

/** Pulls it likewise, and waits until it has come to rest. */
export async function drag(testID: string, translationY: number, velocityY = 0) {
  await act(async () => pull(testID, translationY, velocityY));
  await finishMotion();
}
