/*
 * Drives the tour with fake timers and checks which headings come up, in what order, and when the
 * tour counts as seen. `expectRound` sets up the tabs, renders and steps through the titles; it
 * leaves the screen mounted, so that the first test can unmount it itself.
 */
import { act, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createRouteRenderer, setMainNavigator } from '@/navigation';
import { updatePreferences } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import '@/test/whole_store';
import { TabsOnboardingScreen } from './tabs_onboarding_screen';

const { dispatch, getState } = appStore;
const isSeen = () => getState().nativePopup.dismissedMap.hasSeenTabTutorial;

/**
 * Five seconds pass before the first check, so `titles` begins with the second page and ends with
 * the first one come round again.
 */
function expectRound(Tabs: Parameters<typeof createRouteRenderer>[0]['Tabs'], titles: string[]) {
  setMainNavigator(null, createRouteRenderer({ General: [], Tabs }).places);
  jest.useFakeTimers();
  renderScreen(<TabsOnboardingScreen />);
  for (const title of titles) {
    act(() => jest.advanceTimersByTime(5000));
    expect(screen.getByRole('heading')).toHaveTextContent(title);
  }
  jest.useRealTimers();
}

it('turns its pages round and round, and counts as seen only once it is left', () => {
  expectRound({ Fantasy: [], Scores: [], Picks: [], Feed: [] }, [
    'SCORES',
    'VUZER',
    'FEED',
    'FANTASY',
  ]);
  expect(isSeen()).toBe(false);
  screen.unmount();
  expect(isSeen()).toBe(true);
});

describe('signed in', () => {
  liveSession();

  it('presents neither a tab that is not there, nor picks to somebody who may not play', async () => {
    const userId = getState().auth.user?.user_id ?? '';
    // With picks off here and Scores not declared below, two of the four pages remain: FANTASY and
    // FEED.
    await dispatch(updatePreferences([{ name: 'show_picks_tab', value: 'off' }], userId));
    expectRound({ Fantasy: [], Picks: [], Feed: [] }, ['FEED', 'FANTASY']);
  });
});
