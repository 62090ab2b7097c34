import './browser_network';
import { setTimeout as pause } from 'node:timers/promises';
import type { Setup } from '@sandbox/domain';
import { nextThursday } from '@sandbox/fixtures/thursday';
import { startSandbox } from '@sandbox/index';
import '@/app/reducers';
import { abandonRequests, clearQueryCache, requestTimeLimits } from '@/core/api';
import config from '@/core/config';
import { mainSocket, presenceSocket } from '@/core/realtime';
import { ChunkedStorage } from '@/core/storage';
import { appStore } from '@/core/store';
import { login } from '@/state/auth';
import { initializeApp } from '@/state/bootstrap';
import { connectApiToSession } from '@/state/connect_api';
import { endSession } from '@/state/session';
import { emptyStore } from './empty_store';
import { watchTimers } from './pending_timers';

/**
 * The sandbox is compiled, seeded and asked on the test's own thread. On a busy machine that can
 * outlast the app's limits for a request, which are meant for a running server: a test has its own.
 */
const UNHURRIED = { POST: 240_000, GET: 240_000, patient: 240_000 };

async function complete(step: ReturnType<typeof initializeApp>) {
  const { type, errors } = await appStore.dispatch(step);
  // Or the test would fail later, at a league that it doesn't find.
  if (errors) throw new Error(`Starting ended with ${type}: ${errors}`);
}

export const loadApp = () => complete(initializeApp());

async function signInAda() {
  await complete(login('ada', 'touchdown1'));
  await loadApp();
}

/**
 * Whoever still waits for an answer hears that there is none while the test is there: later he would
 * need modules that Jest has let go, which ends the worker. He may ask again, and a body is read in steps.
 */
async function endRequests() {
  for (let round = 0; round < 5; round += 1) {
    abandonRequests();
    await pause(1);
  }
}

/** A sandbox of its own for a test, with the whole store; the app's requests and sockets go there. */
export async function startDemoSandbox() {
  const cancelTimers = watchTimers();
  emptyStore();
  await ChunkedStorage.clear();
  Object.assign(requestTimeLimits, UNHURRIED);
  const sandbox = await startSandbox({
    ports: { api: 0, socket: 0, presence: 0, content: 0 },
    quiet: true,
    usual: { findsMentionsLate: true },
  });
  const { api, socket, presence } = sandbox.urls;
  Object.assign(config.app, {
    asset_url: sandbox.world.contentUrl,
    base_api_url: api,
    socket_url: socket,
    presence_socket_url: presence,
  });

  const control = async (command: string, body: object) => {
    const address = `${api}/control/${command}`;
    const response = await fetch(address, { method: 'POST', body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`${command}: ${await response.text()}`);
    return response;
  };

  return {
    sandbox,
    control,
    /** Begins ada's session anew in the middle of a basketball week, whatever day it really is. */
    async startOnThursday(phases: Setup['phases'] = {}) {
      await endSession(appStore.dispatch);
      await control('reset', { now: nextThursday(), phases });
      await signInAda();
    },
    async stop() {
      mainSocket.disconnect();
      presenceSocket.disconnect();
      clearQueryCache();
      await endRequests();
      await sandbox.stop();
      cancelTimers();
    },
  };
}

export type DemoSandbox = Awaited<ReturnType<typeof startDemoSandbox>>;

/** For tests of signed-in screens: the store with ada's leagues as well. */
export async function startDemoSession() {
  const demo = await startDemoSandbox();
  connectApiToSession();
  await signInAda();
  return demo;
}

export const findLeague = (name: string) =>
  Object.values(appStore.getState().league.leaguesMap).find((league) => league.name === name)!;
