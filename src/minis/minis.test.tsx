/*
 * Takes minis through their whole course: a script is fetched, held against its checksum,
 * evaluated and drawn within the app's context. Around that, the tests cover reloading, slow
 * loading, the server's switch, a change of user, and faults that must stay with the mini that
 * caused them.
 */
import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { isTaken } from '@/platform/taken_errors';
import { setDropdownLeagueId } from '@/state/mini';
import { getAppInfo } from '@/state/preference';
import { endSession } from '@/state/session';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown } from '@/test/user';
import { AsyncLoader } from './bundles/async_loader';
import { MiniErrorBoundary } from './bundles/mini_error_boundary';
import { MiniHostView } from './bundles/mini_host_view';
import { MiniContextProvider } from './context/mini_context_provider';
import { reloadMinis } from './developer/reload_minis';
import { forgetScripts, importModule } from './loader/containers';
import { requireForMini } from './loader/host_modules';
import { runScript } from './loader/run_script';

const session = liveSession();
// Loaded scripts outlast a test in a table of the loader. Without this, a test could get its mini
// from an earlier one and never fetch the file it means to spoil.
beforeEach(forgetScripts);

const coinToss = { id: 'coin_toss', name: 'Coin toss' };

function openCoinToss() {
  appStore.dispatch(setDropdownLeagueId(findLeague('Third Floor Rivals').league_id));
  return renderScreen(
    <MiniContextProvider>
      <MiniHostView mini={coinToss} />
    </MiniContextProvider>,
  );
}

const tellRefresh = (action: 'onRefreshStart' | 'onRefreshComplete') =>
  act(() => messageStream.onNext({ type: 'mini_dev_server', action }));

/** Another byte arrives than was published. */
function spoilFile() {
  // Kept before the spy is set, or the mock would call itself without end.
  const fetchFile = globalThis.fetch;
  return jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const answer = await fetchFile(address, init);
    // The manifest with its checksum passes unchanged, so the altered text no longer matches it.
    if (!String(address).endsWith('coin_toss.container.bundle')) return answer;
    return new Response((await answer.text()).replace('You begin', 'You began'));
  });
}

it('runs no file but the published one, and draws it with the views of the app', async () => {
  const spoiled = spoilFile();
  openCoinToss();
  await screen.findByRole('button', { name: 'Try again' });

  // The true file has to be back before the retry. The failed script was dropped from the table,
  // so the press fetches again and doesn't meet the old rejection.
  spoiled.mockRestore();
  press('Try again');
  await pressWhenShown('ben', 'radio');
  press('Toss the coin');
  expect(await screen.findByText(/^(You begin|ben begins)$/)).toBeOnTheScreen();

  await tellRefresh('onRefreshStart');
  expect(screen.queryByRole('button')).toBeNull();
  await tellRefresh('onRefreshComplete');
  // The mini is back at its opening question: a refresh mounts it anew and its toss is forgotten.
  expect(screen.getByText('Who do you toss with?')).toBeOnTheScreen();

  press('ben', 'radio');
  press('Toss the coin');
  await screen.findByText(/begins?$/);
  act(reloadMinis);
  await screen.findByRole('radio', { name: 'ben' });
  expect(screen.queryByText(/begins?$/)).toBeNull();
});

it('tells whether a mini has loaded in time, and goes on with one that has not', async () => {
  const onLoadComplete = jest.fn();
  renderScreen(
    <AsyncLoader
      bundle="coin_toss"
      canReload
      context={{ leaguesMap: {}, userLeagueList: [] }}
      onLoadComplete={onLoadComplete}
      timeout={0}
    />,
  );
  await screen.findByText('Join a league to toss a coin with its members.');
  // With a timeout of 0 the deadline passes before the script is there, so false is told first.
  // The true after it shows that loading went on.
  expect(onLoadComplete.mock.calls).toEqual([
    ['coin_toss', false],
    ['coin_toss', true],
  ]);
});

it('draws nothing of a mini that the server has switched off', async () => {
  await session.control('app_info', { disable_feature: { async_bundle_coin_toss: true } });
  await appStore.dispatch(getAppInfo());
  openCoinToss();
  // Waits until the script has surely loaded. Otherwise the text could be absent just because the
  // mini was still on its way, and the test would pass without the switch.
  await act(() => importModule('coin_toss', 'app'));
  expect(screen.queryByText('Who do you toss with?')).toBeNull();
});

it('runs a mini once for a user, and anew for the next', async () => {
  const load = () => importModule('coin_toss', 'app');
  const first = await load();
  expect(await load()).toBe(first);
  // The table of scripts goes by the user's id. Ending the session changes that id, so the next
  // import finds an empty table and evaluates the script again, which gives a different object.
  await endSession(appStore.dispatch);
  expect(await load()).not.toBe(first);
});

/**
 * Has the shape of a container file: each export is a function that returns its module, here a
 * component. The error is thrown in a press handler, where React's error boundaries don't catch it
 * by themselves.
 */
const FAULTY = `
  var React = require('react'), Button = require('tavolen-minis').Button;
  exports.app = function () {
    return function () {
      return React.createElement(Button, { text: 'Break', onPress: function () { throw new Error('Out of coins'); } });
    };
  };`;

it("keeps an uncaught fault of a mini's press to that mini", async () => {
  const script = runScript(FAULTY, 'faulty.container.bundle', requireForMini);
  const Faulty = script.app?.() as ComponentType;
  renderScreen(
    <MiniErrorBoundary id="faulty">
      <Faulty />
    </MiniErrorBoundary>,
  );
  let fault: unknown;
  await pressWhenShown('Break').catch((error) => {
    fault = error;
  });
  // An error from elsewhere must not be claimed, or faults of the app would be put down to a mini.
  expect(isTaken(new Error("The app's own"))).toBe(false);
  // Stands in act so that a redraw set off by the claim is done before the message is looked for.
  act(() => expect(isTaken(fault)).toBe(true));
  expect(screen.getByText('Error: Out of coins')).toBeOnTheScreen();
});

it('answers only for the packages that minis may use', () => {
  // A withheld package answers false, an unknown one throws. "constructor" is inherited by plain
  // objects, so it shows that names are looked up among own properties alone.
  expect(requireForMini('expo-file-system')).toBe(false);
  expect(() => requireForMini('expo-secure-store')).toThrow();
  expect(() => requireForMini('constructor')).toThrow();
});
