import { act, render, screen } from '@testing-library/react-native';
import { registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { wrapper } from '@/test/wrapper';
import { DraftCountDown } from './draft_count_down';

registerReducers({ device });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const countdown = (seconds: number) => (
  <DraftCountDown counterColor="#ffffff" draftStartTime={Date.now() + seconds * 1000} />
);
const digits = () => screen.getAllByText(/^\d+$/).map(({ children }) => children.join(''));

it('follows the clock and a new start time, and then waits', () => {
  render(countdown(100 * 86400 + 3 * 3600 + 4 * 60 + 5), { wrapper });
  expect(digits()).toEqual(['100', '03', '04', '05']);

  // The device slept for three minutes, and no timer ran.
  jest.setSystemTime(Date.now() + 180_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(digits()).toEqual(['100', '03', '01', '04']);

  screen.rerender(countdown(1));
  expect(digits()).toEqual(['00', '00', '00', '01']);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Waiting to Start...')).toBeOnTheScreen();
});
