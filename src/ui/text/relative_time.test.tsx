import { act, render, screen } from '@testing-library/react-native';
import { Duration } from '@/utils/duration';
import { InboxRow } from '../rows';

it('an age in a list grows while its row stays as it is', () => {
  jest.useFakeTimers();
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
  act(() => jest.advanceTimersByTime(Duration.hours(2)));
  screen.getByText('2h');
});
