/*
 * Draws the main stack and the modal hosts from a `DeferredRoutes` source, and checks when the
 * full tables are read. The app starts on the first tables alone. `App` hands `readAll` to the
 * navigation service, so a request for a name that only the full tables hold can bring them in,
 * and the app is then drawn again with them.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { setDismissedMap } from '@/state/native_popup';
import { turnTo } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { wrapper } from '@/test/wrapper';
import { MainStackNavigator } from '../main_stack/main_stack_navigator';
import { GlobalModals } from '../modal_hosts/global_modals';
import { isDeclared, navigateFromOutside, setMainNavigator } from '../navigation_service';
import { DeferredRoutes, useRoutes } from './deferred_routes';
import { declareScreens, modal } from './screen_interface';

const first = { SharedStackScreens: pages('LeagueExperience') };
const Sheet = () => <Text>A sheet</Text>;
/**
 * `first` stands here too, so the screen that is already open keeps its place when the full tables
 * take over.
 */
const listAll = jest.fn(() => ({
  General: [
    { GlobalFullscreenModals: pages('Settings') },
    declareScreens({ sheets: { info: modal(async () => ({ Sheet }), 'Sheet') } }),
  ],
  Tabs: { Fantasy: [first, { SharedStackScreens: pages('Player') }] },
}));

// The tour of the tabs, which comes after a while, would ask for all of them.
beforeEach(() => void appStore.dispatch(setDismissedMap('hasSeenTabTutorial')));

// Nothing is idle here, so tables are read only for whoever asks.
jest.mock('@/platform/idle', () => ({ whenIdle: () => () => undefined }));

function App({ source }: { source: DeferredRoutes }) {
  const routes = useRoutes(source);
  const containerRef = useNavigationContainerRef();
  useEffect(() => {
    // Runs again when `routes` changes: the new places replace the old ones, and once these are
    // the full tables there is no reader left to hand over.
    setMainNavigator(
      containerRef,
      routes.places,
      source.areAll(routes) ? undefined : source.readAll,
    );
  }, [containerRef, routes, source]);
  return (
    <NavigationContainer ref={containerRef}>
      <MainStackNavigator routes={routes} />
      <GlobalModals fullModals={routes.fullModals} sheets={routes.sheets} />
    </NavigationContainer>
  );
}

it.each<[string, () => unknown, string]>([
  ['a screen above the tabs', () => navigateFromOutside<string>('Settings'), 'Settings'],
  ['a screen inside a tab', () => navigateFromOutside<string>('Player'), 'Player'],
  [
    'a sheet',
    () => messageStream.onNext({ type: 'global_modal', action: 'open', modal: 'info' }),
    'A sheet',
  ],
])('starts with the first tables, and reads the others for %s', async (_, open, text) => {
  // The three cases share this mock, so calls left from an earlier one would fail the check before
  // `open`.
  listAll.mockClear();
  await turnTo('portrait');
  const source = new DeferredRoutes(() => ({ General: [], Tabs: { Fantasy: [first] } }), listAll);
  render(<App source={source} />, { wrapper });
  expect(await screen.findByText('LeagueExperience')).toBeVisible();
  expect(listAll).not.toHaveBeenCalled();

  // `readAll` tells its listeners in a microtask, which the awaited `act` lets run.
  await act(async () => open());
  expect(await screen.findByText(text)).toBeOnTheScreen();
  // An unknown name is asked for after everything is read, and the count below stays at one
  // because `readAll` keeps its result.
  expect(isDeclared<string>('Nowhere')).toBe(false);
  expect(listAll).toHaveBeenCalledTimes(1);
});
