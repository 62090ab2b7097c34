/*
 * Runs the bottom bar inside the whole main stack and checks where presses and starts lead, by the
 * name of the route in front. Before each test a user with the daily drafts bundle is signed in,
 * the account cache is emptied and the window is turned to portrait. The tests then change one
 * condition, such as the build, the window or an open chat, and render the stack anew.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { showAlert } from '@/core/message_bus';
import { accountCache } from '@/core/storage';
import { appStore } from '@/core/store';
import type { User } from '@/state/auth';
import { setDismissedMap } from '@/state/native_popup';
import { go, renderMainStack, turnTo } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { getCurrentMainRouteData, navigateFromOutside } from '../navigation_service';

jest.mock('@/platform/device_info', () => ({
  ...jest.requireActual('@/platform/device_info'),
  // Reads the flag at each call. Jest lifts the mock above the constant below, so reading it while
  // the factory runs would fail; the `mock` prefix is what lets the factory refer to it.
  isLiteBuild: () => mockBuild.isLite,
}));
const mockBuild = { isLite: false };

const inFront = () => getCurrentMainRouteData().routeName;
const banner = () => screen.queryByRole('button', { name: /Daily Drafts/ });

beforeEach(async () => {
  mockBuild.isLite = false;
  const user = { user_id: '1', async_bundles: ['daily_drafts:nfl'] } as User;
  appStore.dispatch({ type: 'auth/SIGN_UP_COMPLETED', token: 'token', user });
  // Or the tab stored by one case would decide where the next one starts.
  await accountCache.clear();
  await turnTo('portrait');
});

// With the picks hidden, the stored tab is not on offer: the start falls back to the leagues and
// one of the five tabs is missing.
it.each([
  [false, 'PicksIndexScreen', 5],
  [true, 'LeaguesIndexScreen', 4],
])('with the picks last open and hidden = %s, starts on %s', async (isLite, first, tabs) => {
  mockBuild.isLite = isLite;
  await accountCache.setItem('initialTab', 'PicksTab');
  await renderMainStack();
  expect(inFront()).toBe(first);
  expect(screen.getAllByRole('tab')).toHaveLength(tabs);
  expect(banner() === null).toBe(isLite);
});

it('takes no presses while a chat lies over it', async () => {
  await renderMainStack();
  await go(
    () => navigateFromOutside<string>('LeaguesDetailScreen:ChatModal'),
    () => fireEvent.press(screen.getByRole('tab', { name: 'Feed' })),
  );
  expect(inFront()).toBe('LeaguesDetailScreen:ChatModal');
});

// The bar fades between two positions of the chat that are worked out from the window's height, so
// a low window is tried as well as high ones.
it.each([915, 390, 170])('can’t be seen under a chat in a window %d high', async (height) => {
  const usual = Dimensions.get('window');
  Dimensions.set({ window: { ...usual, height } });
  await renderMainStack();
  // Queries by role pass over what is hidden from screen readers, and the bar must still be found
  // under the chat.
  const feed = () => screen.getByRole('tab', { name: 'Feed', hidden: true });
  expect(feed()).toBeVisible();
  await go(() => navigateFromOutside<string>('LeaguesDetailScreen:ChatModal'));
  expect(feed()).not.toBeVisible();
  await go(() => Dimensions.set({ window: usual }));
});

it('leads from the banner to the minis; only its cross keeps it away for good', async () => {
  await renderMainStack();
  fireEvent.press(banner()!);
  await waitFor(() => expect(inFront()).toBe('MinisIndexScreen'));
  // The bar drops the banner while the minis are the active tab, so coming back mounts a new one,
  // whose own flag is true again. Opening it has dismissed nothing in the store.
  await go(() => navigateFromOutside<string>('FantasyTab'));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The dismissal is dispatched from a timer, after the press has returned.
  await waitFor(() =>
    expect(appStore.getState().nativePopup.dismissedMap.dailyDraftMiniTooltip).toBe(true),
  );
  expect(banner()).toBeNull();
});

it.each(['portrait', 'landscape'] as const)(
  'in %s opens the tour of the tabs until it has been seen, but once a start',
  async (way) => {
    await turnTo(way);
    jest.useFakeTimers();
    for (const expected of ['TabsOnboardingScreen', 'LeaguesIndexScreen']) {
      await renderMainStack(pages('TabsOnboardingScreen', 'WalletScreen'));
      await go(() => jest.advanceTimersByTime(250));
      expect(inFront()).toBe(expected);

      // A push has led on from it, to a screen that asks something.
      await go(
        () => navigateFromOutside<string>('WalletScreen'),
        () => void showAlert({ title: 'Sure?', buttons: [{ text: 'Yes' }] }),
        () => fireEvent.press(screen.getByText('Yes')),
        () => jest.advanceTimersByTime(250),
      );
      // In the first round the tour has not yet been marked as seen, so staying here shows that it
      // opens only once in a start. The mark set below is what makes the second round begin on the
      // leagues.
      expect(inFront()).toBe('WalletScreen');
      screen.unmount();
      appStore.dispatch(setDismissedMap('hasSeenTabTutorial'));
    }
    jest.useRealTimers();
  },
);
