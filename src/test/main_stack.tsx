/*
 * Builds the app's main navigator around placeholder pages, so that tests can move between tabs
 * and modals without the real screens. `renderMainStack` turns the route tables into routes,
 * registers a navigation container with them and draws the tree; the container that it returns is
 * what a test navigates with. `go` and `turnTo` then drive the drawn tree step by step. `turnTo`
 * writes to the shared `appStore`, so the orientation outlasts the call.
 */
import './whole_store';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import {
  createRouteRenderer,
  handleUnhandledAction,
  MainStackNavigator,
  type NavigationRouteRegistry,
  notePanelMove,
  type ScreenInterface,
  setMainNavigator,
  stack,
} from '@/navigation';
import { updateDeviceDimensions } from '@/state/device';
import { AlertHost } from '@/ui/feedback';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { pages } from './pages';
import { wrapper } from './wrapper';

const league = {
  SharedStackScreens: {
    LeagueExperience: stack(
      'LeaguesIndexScreen',
      pages('LeaguesIndexScreen', 'LeaguesDetailScreen', 'LeaguesDetailScreen:ChatModal'),
      { headerShown: false },
    ),
  },
};
const shared = (...names: string[]) => ({ SharedStackScreens: pages(...names) });
const scores = shared('ScoreIndexScreen', 'ScoreDetailScreen');

const ALL_TABS: NavigationRouteRegistry['Tabs'] = {
  Fantasy: [league, scores],
  Scores: [scores],
  Picks: [shared('PicksIndexScreen'), scores],
  Feed: [shared('FeedIndexScreen', 'ChannelScreen')],
  Minis: [shared('MinisIndexScreen')],
};

/** Runs each step, and what it sets off at once. */
export async function go(...steps: (() => unknown)[]) {
  // Each step has an `act` of its own, awaited in turn: a later step sees what the earlier one
  // drew, and one that fails keeps the rest from running.
  for (const step of steps) await act(async () => step());
}

export const turnTo = (way: 'portrait' | 'landscape') =>
  go(
    () =>
      appStore.dispatch(
        way === 'portrait' ? updateDeviceDimensions(834, 1194) : updateDeviceDimensions(1194, 834),
      ),
    // Screens hear of the store's news with the next frame.
    () => new Promise(requestAnimationFrame),
  );

/** The skeleton with all five tabs, and pages for screens; `modals` stand above the tabs. */
export async function renderMainStack(
  modals: ScreenInterface['GlobalFullscreenModals'] = {},
  otherTabs: Partial<typeof ALL_TABS> = {},
) {
  // `otherTabs` is spread last and replaces a tab's whole list: giving `Picks` drops its index
  // page and its score pages alike.
  const routes = createRouteRenderer({
    General: [{ GlobalFullscreenModals: modals }],
    Tabs: { ...ALL_TABS, ...otherTabs },
  });
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  // The ref is still empty here; the container fills it when it mounts.
  setMainNavigator(container, routes.places);
  render(
    <NavigationContainer
      onStateChange={() => notePanelMove('main')}
      onUnhandledAction={handleUnhandledAction}
      ref={container}
    >
      <LayerProvider>
        <MainStackNavigator routes={routes} />
        <LayerOutlet />
        <AlertHost />
      </LayerProvider>
    </NavigationContainer>,
    { wrapper },
  );
  // Even an empty step opens an awaited `act`, which lets updates still pending from the first
  // drawing be applied before the caller goes on.
  await go(() => undefined);
  return container;
}
