/*
 * Checks that an age shown in a row moves on without a new drawing from outside, be it by the
 * minute timer or by the app's return.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Duration } from '@/utils/duration';
import { InboxRow } from '../rows';

it.each<[string, (pass: number) => void]>([
  ['a row that stays as it is', (pass) => jest.advanceTimersByTime(pass)],
  [
    'an app that comes back, whose timers have stood still',
    (pass) => {
      // Moves the clock without running any timer, so only the handlers called below can bring the
      // new age.
      jest.setSystemTime(Date.now() + pass);
      for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('active');
    },
  ],
])('an age grows in %s', (_case, letPass) => {
  jest.useFakeTimers();
  // Set before the render, so that the handler is recorded when the row subscribes.
  jest.spyOn(AppState, 'addEventListener');
  render(
    <InboxRow
      isUnread={false}
      onPress={jest.fn()}
      picture={null}
      text="Anybody up?"
      time={Date.now()}
      title="ben"
    />,
  );
  screen.getByText('now');
  act(() => letPass(Duration.hours(2)));
  screen.getByText('2h');
});
