import { act, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createRouteRenderer, setMainNavigator } from '@/navigation';
import { setDismissedMap } from '@/state/native_popup';
import { updatePreferences } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { TabsOnboardingScreen } from './tabs_onboarding_screen';

liveSession();
const { dispatch, getState } = appStore;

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
  const seen = jest.spyOn(appStore, 'dispatch');
  expectRound({ Fantasy: [], Scores: [], Picks: [], Feed: [] }, [
    'SCORES',
    'VUZER',
    'FEED',
    'FANTASY',
  ]);
  expect(seen).not.toHaveBeenCalledWith(setDismissedMap('hasSeenTabTutorial'));
  screen.unmount();
  expect(seen).toHaveBeenCalledWith(setDismissedMap('hasSeenTabTutorial'));
});

it('presents neither a tab that is not there, nor picks to somebody who may not play', async () => {
  const userId = getState().auth.user?.user_id ?? '';
  await dispatch(updatePreferences([{ name: 'show_picks_tab', value: 'off' }], userId));
  expectRound({ Fantasy: [], Picks: [], Feed: [] }, ['FEED', 'FANTASY']);
});
