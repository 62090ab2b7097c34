/*
 * Checks how games loaded on demand follow the user's record and the server's switch: which views
 * stay over the app, which screen a game opens on, and what appears when the build lacks it.
 * `join` sets the user's games in the real store, and `setSwitch` changes the server's answer and
 * fetches it.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStore } from '@/core/store';
import { LazyModule } from '@/navigation';
import * as navigation from '@/navigation/navigation_service';
import type { User } from '@/state/auth';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { BundleRegistry } from '../bundles/bundle_registry';
import { onAsyncSportOpen } from './async_sport_interface';
import { DailyDraftsScreen } from './daily_drafts_screen';
import { RootView } from './root_view';

const session = liveSession();

/**
 * Replaces the whole list, so a game that is left out counts as one that the user has left.
 */
const join = (...async_bundles: string[]) => {
  const user = { ...appStore.getState().auth.user, async_bundles } as User;
  return act(async () => appStore.dispatch({ type: 'auth/SIGN_UP_COMPLETED', token: 't', user }));
};

/**
 * The flag disables the games, so `setSwitch(false)` is what opens them.
 */
const setSwitch = async (isOff: boolean) => {
  await session.control('app_info', { disable_feature: { async_bundle_daily_drafts: isOff } });
  await act(() => appStore.dispatch(getAppInfo()));
};

const Game = ({ sport, open }: { sport: string; open: boolean }) => (
  <Text>{`${sport} ${open}`}</Text>
);

it('keeps the views of joined games over the app, while the server lets them load', async () => {
  // Any bundle now yields `Game`, which writes its props as text: 'nfl false' is a mounted game
  // whose screen isn't in front.
  const module = new LazyModule(async () => ({ default: Game }));
  const getBundle = jest.spyOn(BundleRegistry, 'getBundle').mockReturnValue({ module });
  await join('daily_drafts:nfl', 'daily_drafts:nba', 'chess:blitz');
  renderScreen(<RootView />);
  expect(screen.queryByText(/nfl/)).toBeNull();

  await setSwitch(false);
  await screen.findByText('nfl false');
  expect(screen.getByText('nba false')).toBeOnTheScreen();
  // The user has joined this one too, but `chess` is no bundle that loads on startup, so it isn't
  // mounted.
  expect(screen.queryByText(/blitz/)).toBeNull();

  await join('daily_drafts:nba');
  await waitFor(() => expect(screen.queryByText(/nfl/)).toBeNull());
  expect(screen.getByText('nba false')).toBeOnTheScreen();
  getBundle.mockRestore();
});

it('leads newcomers to a game to its introduction, and nobody while it is switched off', async () => {
  const open = jest.spyOn(navigation, 'navigateMainNested').mockReturnValue();
  await join('daily_drafts:nba');
  onAsyncSportOpen('daily_drafts', 'nfl');
  // The games are still switched off here, so the call must lead nowhere.
  expect(open).not.toHaveBeenCalled();

  await setSwitch(false);
  onAsyncSportOpen('daily_drafts', 'nfl');
  onAsyncSportOpen('daily_drafts', 'nba', true);
  expect(open.mock.calls).toEqual([
    ['MinisTab', 'DailyDraftsOnboardingScreen', { sport: 'nfl', fromAppLaunch: false }],
    ['MinisTab', 'DailyDraftsLobbyScreen', { sport: 'nba', fromAppLaunch: true }],
  ]);
  open.mockRestore();
});

it('says that a game is closed where the server has opened it and the build lacks it', async () => {
  // The registry isn't mocked in this test, so the name finds the built-in entry, whose module is
  // the notice itself.
  await setSwitch(false);
  renderScreen(<DailyDraftsScreen />);
  await screen.findByText('Daily drafts aren’t open right now');
});
