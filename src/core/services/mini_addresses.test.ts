/*
 * Checks the addresses of scripts, icons and version maps, and the search for the first one that
 * has a file. One local server plays both hosts, told apart by the prefixes /live and /test. It
 * starts anew for each test, and its address is written into the shared config, which works
 * because the address functions read their host at each call.
 */
import '@/test/browser_network';
import config, { buildSettings } from '@/core/config';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import {
  type BundleUrlOptions,
  fetchMainVersionMap,
  getMainUrl,
  getMiniUrl,
} from './mini_addresses';
import { getMiniAppImageSource } from './minis_service';

const options: BundleUrlOptions = {
  isBundleTestCDN: false,
  isMiniTestCDN: false,
  platform: 'android-full',
  binaryVersion: '101.16',
  dist: '0',
  internalBundleVersion: '7',
  miniName: 'dice',
  externalBundleVersion: 3,
};
const test = { isBundleTestCDN: true, isMiniTestCDN: true };

let server: RecordingServer;
beforeEach(async () => {
  server = await startRecordingServer();
  config.app.asset_url = `${server.url}/live`;
  buildSettings.testAssetUrl = `${server.url}/test`;
});
afterEach(() => server.close());

// Each row gives the container, the options that differ and the path expected. A dist other than
// "0" leads to the codepush folder, and the slash in "../a" is encoded, so that a name cannot
// climb out of its folder.
it.each([
  ['dice', {}, '/live/minis/data/1/v3/dice/android/dice.container.bundle'],
  ['dice', test, '/test/minis/1/dice/android/dice.container.bundle'],
  ['tavolen', {}, '/live/bundles/data/android/7/tavolen.container.bundle'],
  ['tavolen', test, '/test/bundles/android-full/101.16/0/tavolen.container.bundle'],
  [
    'tavolen',
    { ...test, dist: 'v12' },
    '/test/bundles/android-full/codepush/v12/tavolen.container.bundle',
  ],
  ['../a', { miniName: '../a' }, '/live/minis/data/1/v3/..%2Fa/android/..%2Fa.container.bundle'],
])('knows where the script of %s is with %j', (container, changes, path) => {
  expect(getMiniUrl(container, undefined, { ...options, ...changes })).toBe(server.url + path);
});

it("prefers a developer's machine", () => {
  // The mini's own folder is already listed under "dice"; the developer's machine claims the name
  // after it and so replaces it.
  const clientData = { ip: '10.0.0.7', mini: { name: 'dice' } };
  expect(getMiniUrl('face', 'dice', { ...options, clientData })).toBe(
    'http://10.0.0.7:9000/face.chunk.bundle',
  );
});

it('shows the icon that a manifest names, or the one beside the files', () => {
  const mini = { id: 'dice', name: 'Dice', version: 3 };
  expect(getMiniAppImageSource(mini, false)).toBe(
    `${server.url}/live/minis/data/1/v3/dice/icon.png`,
  );
  expect(getMiniAppImageSource({ ...mini, _icon: 'data:,' }, true)).toBe('data:,');
});

it('takes the first address that has the file, and asks again until one does', async () => {
  // Kept from before the spy: the replacement would call itself if it used the global function.
  const wait = globalThis.setTimeout;
  const waits = jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((task, time) => wait(task, time === 5000 ? 0 : time));
  server.answer(({ url }) => {
    // A round asks two addresses, so the first round finds nothing and a second one has to follow.
    const isPublished = server.requests.length > 2 && url.includes('codepush');
    return { status: isPublished ? 200 : 404, body: [url] };
  });
  expect(await fetchMainVersionMap('android-full', '101.16', 'v12')).toEqual([
    '/live/bundles/version_maps/android-full/codepush/v12.json',
  ]);
  expect(waits).toHaveBeenCalledWith(expect.any(Function), 5000);

  // Now both addresses answer, and the one with the binary version wins because it is listed
  // first.
  server.answer(() => ({}));
  expect(await getMainUrl('drafts', undefined, { ...options, ...test })).toBe(
    `${server.url}/test/bundles/android-full/101.16/0/drafts.chunk.bundle`,
  );
});
