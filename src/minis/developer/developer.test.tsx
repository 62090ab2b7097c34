/*
 * Both ends of a developer's connection run in this one process: the app's server is rendered
 * beside the mini's `DevServer`, with sockets from a test module and a small HTTP server for the
 * code. The long test goes in order through consent, data, rights, code and the loss of the
 * network, and each stage builds on the one before. The short one at the end covers errors that
 * would end the app.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { isTaken } from '@/platform/taken_errors';
import { updateService } from '@/platform/updates';
import { setEntitlements } from '@/state/mini';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { getTcp, servers } from '@/test/tcp_in_pieces';
import { BundleRegistry } from '../bundles/bundle_registry';
import { DevServer } from '../sdk/developer/dev_server';
import type { MiniContext } from '../sdk/types';
import { MiniDevServerWithContext } from './mini_dev_server';
import { restartAfterCrash } from './restart_after_crash';

jest.mock('@/platform/tcp', () => require('@/test/tcp_in_pieces'));
/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with `mock`.
 */
let mockTellAddress: (address?: string) => void;

jest.mock('@/platform/network', () => ({
  ...jest.requireActual('@/platform/network'),
  getLocalAddress: async () => '127.0.0.1',
  subscribeToLocalAddress(listener: typeof mockTellAddress) {
    // Keeping the listener lets a test report another address later.
    mockTellAddress = listener;
    listener('127.0.0.1');
    return () => {};
  },
}));

liveSession();
const { lastPosted, postedAs, sayYes } = recordBus();
const { dispatch, getState } = appStore;

/** The mini's end, in a build of its own. */
function developMini() {
  // Collects what the callbacks of the mini's end report, so that the test can compare it with the
  // app's store.
  const told = {
    context: undefined as MiniContext | undefined,
    entitlements: {} as object,
    isConnected: false,
  };
  DevServer.init({ name: 'dice', remoteIP: '127.0.0.1', entitlements: ['user:email'] });
  const view = (
    <DevServer
      onConnected={(isConnected) => {
        told.isConnected = isConnected;
      }}
      onContextChanged={(context, entitlements) => Object.assign(told, { context, entitlements })}
      onContextUpdated={(changed) => Object.assign(told.context!, changed)}
      onEntitlementsUpdated={(entitlements) => Object.assign(told, { entitlements })}
    />
  );
  return { told, view };
}

/** The code that the developer's machine has just now. */
async function serveCode() {
  // Each request reads this anew, so `write` changes what the next load gets.
  let text = '';
  const server = createServer((request, answer) => {
    answer.statusCode = request.url === '/dice.container.bundle' ? 200 : 404;
    answer.end(`exports.app = () => ${JSON.stringify(text)};`);
  });
  // Port 0 has the system choose a free port, while the map lists the server under 9000.
  servers.set(9000, server.listen(0, '127.0.0.1'));
  // Without this wait, a load could come before the server listens.
  await once(server, 'listening');
  return {
    write: (newText: string) => {
      text = newText;
    },
    close: () => server.close(),
  };
}

/** What watches the developer's files tells of a build in one piece. */
const tellBuild = (...statuses: string[]) =>
  new Promise<void>((resolve) => {
    const address = { host: '127.0.0.1', port: 9093 };
    const socket = getTcp().createConnection(address, () => {
      const records = statuses.map((status) => JSON.stringify({ status }));
      // The records go out back to back with nothing between them, as
      // `{"status":"building"}{"status":"built"}`, so the receiver has to find where one ends.
      socket.write(records.join(''), 'utf8', () => {
        socket.destroy();
        resolve();
      });
    });
  });

it('gives a developer’s mini what the user lets it have, and nothing before he agrees', async () => {
  // What a published mini of that name may know is not for this one.
  dispatch(setEntitlements({ id: 'dice' }, { 'user:email': true }));
  renderScreen(<MiniDevServerWithContext />);
  // The mini's end starts only when the app has its address.
  await waitFor(() => expect(getState().mini.hostIP).toBe('127.0.0.1'));
  const { told, view } = developMini();
  const mini = renderScreen(view);
  await waitFor(() => expect(lastPosted('alert')?.title).toBe('Connect “dice”?'));
  // The connection stands before the user has answered, but no context has crossed it yet.
  expect(told).toMatchObject({ isConnected: true, context: undefined });
  expect(getState().mini.clientData).toBeNull();

  await sayYes();
  await waitFor(() => expect(told.context?.user?.username).toBe('ada'));
  // The grant made above to the bare id `dice` has not reached the developer's mini.
  expect(told.entitlements).toEqual({});
  expect(postedAs('mini_dev_server').map(({ action }) => action)).toEqual([
    'onRefreshStart',
    'onRefreshComplete',
  ]);

  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  const readRound = () => told.context?.matchupsInLeagueMap[leagueId][2];
  // The first read finds nothing, but it is what has the app fetch the round. The repeated reads
  // below then see it arrive.
  expect(readRound()).toBeUndefined();
  await waitFor(() => expect(Object.keys(readRound() ?? {}).length).toBeGreaterThan(0));

  // This grant goes to the record the app holds for the connected mini, not to a bare id as
  // before.
  const served = { ...getState().mini.clientData!.mini!, id: 'dice' };
  // `void` keeps the callback from returning what `dispatch` gives, so `act` stays synchronous.
  act(() => void dispatch(setEntitlements(served, { 'user:email': true })));
  await waitFor(() => expect(told.entitlements).toHaveProperty('user:email'));

  const code = await serveCode();
  const load = (isDevelopers = true) =>
    BundleRegistry.getBundle('dice', isDevelopers).module.load();
  code.write('Zoë rolls 🎲');
  expect(await load()).toBe('Zoë rolls 🎲');
  code.write('a newer build');
  await tellBuild('building', 'built');
  // Loads again until the new text comes, as the sent message may not have been handled yet.
  await waitFor(async () => expect(await load()).toBe('a newer build'));
  code.close();

  const unpublished = 'There is no mini "dice"';
  // Asked for as a published mini, the same name finds nothing, even while the developer's is
  // connected.
  await expect(load(false)).rejects.toThrow(unpublished);

  // Called without an address, the listener hears that the network is gone. The connection ends,
  // the store forgets host and client, and the developer's bundle can no longer be loaded either.
  act(() => mockTellAddress());
  await waitFor(() => expect(told.isConnected).toBe(false));
  expect(getState().mini).toMatchObject({ hostIP: '', clientData: null });
  await expect(load()).rejects.toThrow(unpublished);
  mini.unmount();
  screen.unmount();
});

it('shows what would end the app, and then restarts it', async () => {
  restartAfterCrash();
  // A second call must not lead to a second alert.
  restartAfterCrash();
  // Without the second argument the error is left alone and nothing is shown; with `true` it is
  // taken and the alert appears.
  expect(isTaken(new Error('Out of dice'))).toBe(false);
  expect(isTaken(new TypeError('Out of dice'), true)).toBe(true);
  expect(postedAs('alert')).toHaveLength(1);
  expect(lastPosted('alert')?.message).toContain('TypeError Out of dice');
  // The mock stands in for the real restart, so the test can count the calls.
  const restart = jest.spyOn(updateService, 'restart').mockResolvedValue();
  // The restart follows the answer to the alert, here 0.
  await act(async () => lastPosted('alert')!.resolve(0));
  expect(restart).toHaveBeenCalledTimes(1);
});
