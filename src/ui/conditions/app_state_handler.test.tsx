/*
 * Feeds sequences of app states to a mounted handler and checks which callbacks run, and in what
 * order. The cases cover a first state, a repeated state and a return by way of "inactive".
 */
import { render } from '@testing-library/react-native';
import { announceAppState } from '@/test/device_events';
import { AppStateHandler } from './app_state_handler';

test.each([
  [['active'], []],
  [
    ['background', 'background', 'active'],
    ['left', 'back'],
  ],
  [
    ['background', 'inactive', 'active'],
    ['left', 'back', 'active again'],
  ],
])('%j is told as %j', (states, expected) => {
  const heard: string[] = [];
  // Mounted without callbacks at first, so the test passes only if those given by a later render
  // are the ones called.
  const { rerender } = render(<AppStateHandler />);
  rerender(
    <AppStateHandler
      onComingBackFromBackground={() => heard.push('back')}
      onComingBackFromInactive={() => heard.push('active again')}
      onGoingIntoBackground={() => heard.push('left')}
    />,
  );
  for (const state of states) announceAppState(state);
  expect(heard).toEqual(expected);
});
