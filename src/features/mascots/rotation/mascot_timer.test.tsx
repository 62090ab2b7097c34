/*
 * Moves fake time past the end of a rotation and counts the calls of `refresh`.
 */
import { act, render } from '@testing-library/react-native';
import { wrapper } from '@/test/wrapper';
import { getServerTime } from '@/utils/server_time';
import '@/test/whole_store';
import { MascotTimer } from './mascot_timer';

jest.useFakeTimers();

it('asks at zero, then once a minute, until there is a new time to count to', () => {
  const refresh = jest.fn();
  const draw = (rotationTimer: number) => (
    <MascotTimer refresh={() => refresh()} rotationTimer={rotationTimer} />
  );
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const end = getServerTime() + 3000;
  const { rerender } = render(draw(end), { wrapper });
  wait(2);
  expect(refresh).not.toHaveBeenCalled();
  wait(5);
  // Were the count started again by the same time, its first tick would ask a second time.
  rerender(draw(end));
  wait(5);
  expect(refresh).toHaveBeenCalledTimes(1);
  // Zero came at 3 seconds, so the next call is due at 63, and 72 have passed after this.
  wait(60);
  expect(refresh).toHaveBeenCalledTimes(2);
  rerender(draw(getServerTime() + 3000));
  wait(5);
  expect(refresh).toHaveBeenCalledTimes(3);
});
