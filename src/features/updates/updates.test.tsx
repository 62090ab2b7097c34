/*
 * Runs the update gate, its views and its hooks against a demo server, with the device's answers
 * set through pretend. Most gate tests go through passGate, which sets up server, device and
 * storage, runs one query and returns the sequence of screens. Storage, server answers and the
 * query cache are reset before each test, while the restart is replaced for the whole file so that
 * it can be counted without happening.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { clearQueryCache } from '@/core/api';
import { buildSettings } from '@/core/config';
import { ChunkedStorage } from '@/core/storage';
import { appStore } from '@/core/store';
import * as crashReports from '@/platform/crash_reports';
import { type DeviceAnswers, pretend } from '@/platform/pretend';
import { updateService } from '@/platform/updates';
import { getAppInfo } from '@/state/preference';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { announceAppState } from '@/test/device_events';
import { wrapper } from '@/test/wrapper';
import { occupy, whenUnoccupied } from '@/utils/occupations';
import { CheckUpdatesButton, CodePushView, useAppUpdates } from '.';
import { StepTrail } from './step_trail';
import { UpdateGate } from './update_gate';
import { useStartUpWatchdog } from './use_start_up_watchdog';

// With the platform below, this fixes what the server maps are searched for: the flavour
// android-lite and the version 5.1.0, or 5_1_0 as a key.
jest.mock('@/platform/app_identity', () => ({
  getAppVersion: () => '5.1.0',
  getBundleId: () => 'com.tavolen.lite',
}));
jest.mock('@/platform/device_info', () => ({
  ...jest.requireActual('@/platform/device_info'),
  getPlatformName: () => 'android',
}));

const update = (label: string, isMandatory = false) => ({
  label,
  appVersion: '5.1.0',
  isMandatory,
});
const DEMANDS_V10 = { codepush: { 'android-lite': { '5_1_0': 'v10' } } };
/**
 * Higher than 5.1.0, since 10 is compared with 1 as a number; as text with the dots removed the
 * order would be lost.
 */
const TOO_OLD = { min_versions: { 'android-lite': '5.10' } };

let demo: DemoSandbox;
let restart: jest.SpyInstance;

beforeAll(async () => {
  demo = await startDemoSession();
  restart = jest.spyOn(updateService, 'restart').mockResolvedValue();
});
afterAll(() => demo.stop());

beforeEach(async () => {
  pretend();
  restart.mockClear();
  // Otherwise a test could get the app info that an earlier one had fetched.
  clearQueryCache();
  await ChunkedStorage.clear();
  await demo.control('app_info', { min_versions: {}, codepush: {} });
});

interface Case {
  server?: object;
  device?: Partial<DeviceAnswers>;
  entry?: [string, string];
}

/** Gives what the gate showed, one after the other. */
async function passGate({ server = {}, device = {}, entry }: Case) {
  await demo.control('app_info', server);
  pretend(device);
  if (entry) await ChunkedStorage.setItem(...entry);
  const gate = new UpdateGate(appStore);
  // A set keeps each name once, in order of first appearance, so repeated progress changes leave
  // one 'download'. A forced run that gives way reads 'download,app'.
  const shown = new Set<string>();
  gate.subscribe(() => {
    const { isShowForceUpdateApp, isShowForceUpdateCodePush } = gate.getState();
    shown.add(isShowForceUpdateApp ? 'store' : isShowForceUpdateCodePush ? 'download' : 'app');
  });
  await gate.query('initial-load');
  return [...shown].join();
}

it.each<[string, Case, string]>([
  ['too old, which beats all else', { server: { ...TOO_OLD, ...DEMANDS_V10 } }, 'store'],
  [
    'too old, with the check off',
    { server: TOO_OLD, entry: ['forceUpdateEnabled', 'false'] },
    'app',
  ],
  ['only too old for another flavour', { server: { min_versions: { android: '9' } } }, 'app'],
  [
    'as new as demanded',
    { server: DEMANDS_V10, device: { installedUpdates: { running: update('v10') } } },
    'app',
  ],
  [
    'behind, with nothing on offer',
    { server: DEMANDS_V10, device: { installedUpdates: { running: update('v9') } } },
    'download,app',
  ],
  ['behind, with updates off', { server: DEMANDS_V10, entry: ['codepushEnabled', 'false'] }, 'app'],
  [
    'behind, with a failing download',
    {
      server: DEMANDS_V10,
      device: { updateService: { offers: update('v10'), download: 'fails' } },
    },
    'download,app',
  ],
  ['back from a crash', { device: { crashedLastLaunch: true } }, 'download,app'],
])('a build that is %s', async (_, given, shown) => {
  expect(await passGate(given)).toBe(shown);
  // In none of these cases has an update been installed, so a restart would be wrong, even where
  // the download screen was shown.
  expect(restart).not.toHaveBeenCalled();
});

it('shows the app once the server has said nothing for 5 seconds', async () => {
  jest.useFakeTimers();
  // This request never answers and fails only when it is aborted, so the gate gets on solely
  // through its own timeout.
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      (_address, settings) =>
        new Promise((_answer, fail) => settings?.signal?.addEventListener('abort', fail)),
    );
  const gate = new UpdateGate(appStore);
  gate.query('initial-load');
  // Without a crash the limit is 5 seconds: at 4.9 the gate must still wait, and at 5.1 it must
  // have let the app in.
  await jest.advanceTimersByTimeAsync(4900);
  const isReadyBefore = gate.getState().isReady;
  await jest.advanceTimersByTimeAsync(200);
  // Restored before the assertion, so that a failing one cannot leave the silent fetch and the
  // fake clock to later tests.
  request.mockRestore();
  jest.useRealTimers();
  expect([isReadyBefore, gate.getState().isReady]).toEqual([false, true]);
});

it('restarts for a mandatory update that is already there', async () => {
  expect(await passGate({ device: { installedUpdates: { pending: update('v2', true) } } })).toBe(
    'download',
  );
  // The query ends before the restart, which a timer sets off a second later.
  await waitFor(() => expect(restart).toHaveBeenCalled());
});

it('leaves a payment on the screen, however mandatory the update is', async () => {
  await demo.control('app_info', TOO_OLD);
  const gate = new UpdateGate(appStore);
  // Marks the app as occupied until endPayment is called, which is what whenUnoccupied waits for.
  const endPayment = occupy();
  const facts = jest.spyOn(gate.trail, 'note');
  const decision = gate.query('background');
  await waitFor(() => expect(facts.mock.calls.join()).toContain('didCrash'));
  // Gives the gate time to get its own answer. Without this, the check for false could pass merely
  // because the server had not replied yet.
  await appStore.dispatch(getAppInfo());
  await new Promise(setImmediate);
  expect(gate.getState().isShowForceUpdateApp).toBe(false);
  endPayment();
  await decision;
  expect(gate.getState().isShowForceUpdateApp).toBe(true);
});

it('installs a required update whose quiet download had already begun', async () => {
  await passGate({ device: { updateService: { offers: update('v10') } } });
  // The second gate must ask the server anew to learn of the demand. Its forced run is not held
  // back by the sync time that the first one stored a moment ago.
  clearQueryCache();
  expect(await passGate({ server: DEMANDS_V10 })).toBe('download');
  expect(restart).toHaveBeenCalled();
});

it('looks quietly once in 45 seconds, and restarts only after as long away', async () => {
  const check = jest.spyOn(updateService, 'check');
  // Catches the handler that waits for the app's return, so the test can call it by hand.
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  // Drops calls from before, so that the first recorded one belongs to this update.
  listen.mockClear();
  await passGate({ device: { updateService: { offers: update('v1') } } });
  await waitFor(() => expect(listen).toHaveBeenCalled());
  // A second start within 45 seconds: its quiet run must stop before asking the service, hence the
  // single check expected at the end.
  await passGate({});

  const stayAway = async (seconds: number) => {
    listen.mock.calls[0][1]('background');
    // Moves the clock just for the return: the handler sees the app leave now and come back the
    // given number of seconds later.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + seconds * 1000);
    listen.mock.calls[0][1]('active');
    clock.mockRestore();
    await new Promise(setImmediate);
  };
  await stayAway(30);
  expect(restart).not.toHaveBeenCalled();
  // The bank's app took its time.
  const endPayment = occupy();
  // 46 seconds would be enough, but the app is occupied. That absence must not count afterwards
  // either; a new one of 46 seconds is needed for the restart.
  await stayAway(46);
  endPayment();
  expect(restart).not.toHaveBeenCalled();
  await whenUnoccupied();
  await stayAway(46);
  expect(restart).toHaveBeenCalled();
  expect(check).toHaveBeenCalledTimes(1);
});

it('stops a build that has become too old while it was in the background', async () => {
  render(
    <CodePushView>
      <Text>The app</Text>
    </CodePushView>,
    { wrapper },
  );
  await screen.findByText('The app');
  await demo.control('app_info', TOO_OLD);
  // Makes the return to the foreground fetch the new minimum instead of the answer from the start.
  clearQueryCache();
  announceAppState('background');
  announceAppState('active');
  await screen.findByText('Please Update Tavolen');
  expect(screen.queryByText('The app')).toBeNull();
});

it('tells in the label how a check by hand goes', async () => {
  render(<CheckUpdatesButton />, { wrapper });
  fireEvent.press(screen.getByRole('button', { name: 'CHECK UPDATES' }));
  await screen.findByText('UP TO DATE');
  pretend({ updateService: { offers: update('v1'), download: 'fails' } });
  // Found by role alone, because the label now tells the last result.
  fireEvent.press(screen.getByRole('button'));
  await screen.findByText('DOWNLOADING 25%');
  await screen.findByText('HMM');
});

it('offers what is newer, and does not stay busy after a download that fails', async () => {
  // The platform is android here, so without this address there would be no store version to
  // compare.
  buildSettings.storeLookupUrl = `${demo.sandbox.urls.api}/outside/store`;
  pretend({
    installedUpdates: { running: update('v1') },
    updateService: { offers: update('v2'), download: 'fails' },
    outsideLinks: 'opened',
  });
  const { result } = renderHook(useAppUpdates, { wrapper });
  // Both calls start in the same tick. The first does the work and gives true; the second finds it
  // running and gives false.
  const checkTwice = () => Promise.all([1, 2].map(() => result.current.checkUpdateStatus()));
  expect(await act(checkTwice)).toEqual([true, false]);
  expect(result.current).toMatchObject({
    currentVersion: '5.1.0.v1',
    targetCodepushVersion: '5.1.0.v2',
    isAppStoreUpdateAvailable: false,
  });
  expect(await act(result.current.updateToLatestAppVersion)).toBe(false);
  expect(result.current.isCodepushUpdateDownloading).toBe(false);

  await demo.control('app_info', { store_version: '5.2' });
  // Now 5.2 beats 5.1.0, and the store takes precedence over the update that is still on offer:
  // true is returned without a restart.
  await act(checkTwice);
  expect(await act(result.current.updateToLatestAppVersion)).toBe(true);
  expect(restart).not.toHaveBeenCalled();
});

it('reports where a start that takes half a minute has stopped', () => {
  jest.useFakeTimers();
  const capture = jest.spyOn(crashReports, 'captureEvent');
  const trail = new StepTrail();
  renderHook(() => useStartUpWatchdog(trail, false));
  // This start is already decided and must report nothing; the expected list holds exactly one
  // call.
  renderHook(() => useStartUpWatchdog(new StepTrail(), true));
  // Noted after the hook began, which shows that the steps are read when the report is made.
  trail.note('stuck');
  jest.advanceTimersByTime(30_000);
  jest.useRealTimers();
  expect(capture.mock.calls).toMatchObject([[{ level: 'warning' }, { steps: ['stuck'] }]]);
});
