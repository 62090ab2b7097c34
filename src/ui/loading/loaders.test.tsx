/*
 * Follows a channel through three renders of one LoadingContainer: loaded, loading again, and
 * loaded once more. Fake timers let the test step over the wait in FadingSkeleton.
 */
import { render, screen } from '@testing-library/react-native';
import { passTime } from '@/test/time';
import { AppText } from '../text';
import { LoadingContainer } from '.';

jest.useFakeTimers();

const channel = (loading: boolean) => (
  <LoadingContainer loading={loading} type="channel">
    <AppText>Topics</AppText>
  </LoadingContainer>
);
const shown = () => ({
  content: !!screen.queryByText('Topics'),
  skeleton: !!screen.queryByRole('progressbar'),
});

test('a channel shows under its fading skeleton, which is back for the next load', () => {
  render(channel(false));
  expect(shown()).toEqual({ content: true, skeleton: false });
  // Stays mounted through rerender, since a fresh mount would not show that the cover returns.
  screen.rerender(channel(true));
  expect(shown()).toEqual({ content: false, skeleton: true });
  screen.rerender(channel(false));
  expect(shown()).toEqual({ content: true, skeleton: true });
  // The 300 ms after which the cover is removed, with no delay added.
  passTime(300);
  expect(shown()).toEqual({ content: true, skeleton: false });
});
