/*
 * Checks how the addresses of the app's scripts are put together. The first table feeds fixed
 * builds straight to `getMainUrl`; the later tests go through `createHostScripts`, where `learn`
 * plays the app that reports itself and `find` the mini that asks for a script.
 */
import '@/test/browser_network';
import config from '@/core/config';
import { startRecordingServer } from '@/test/recording_server';
import { createHostScripts, getMainUrl } from './host_scripts';

const build = {
  platform: 'android-full',
  binaryVersion: '101.16.0',
  dist: '0',
  isStaging: false,
  remoteIP: '10.0.0.7',
  bundleVersion: 7,
};

// Without a caller the name ends in `.container.bundle`, with one in `.chunk.bundle`. Staging
// passes over the bundle version 7 and goes by `dist`: '0' leads to the binary version's folder,
// 'v3' to a codepush one. Only the end is compared, so the content host's own name stays open.
it.each([
  ['tavolen', undefined, {}, '/bundles/data/android/7/tavolen.container.bundle'],
  ['scores', 'tavolen', {}, '/bundles/data/android/7/scores.chunk.bundle'],
  ['scores', 'tavolen', { isStaging: true }, '/android-full/101.16.0/0/scores.chunk.bundle'],
  [
    'scores',
    'tavolen',
    { isStaging: true, dist: 'v3' },
    '/android-full/codepush/v3/scores.chunk.bundle',
  ],
  ['scores', 'tavolen', { dev: true }, 'http://10.0.0.7:8081/scores.chunk.bundle'],
])('finds %s for %s with %j', (script, caller, options, end) => {
  expect(getMainUrl(script, caller, { ...build, ...options }).endsWith(end)).toBe(true);
});

const describeApp = (_binaryVersion: string) => ({
  _platform: 'android-full',
  _binaryVersion,
  _dist: '0',
  _isStaging: false,
});

it('waits until the app has said what it is', async () => {
  const scripts = createHostScripts({ name: 'dice', remoteIP: '10.0.0.7', dev: true });
  // Asked before `learn`, so the promise is still pending at this point; awaiting it here would
  // hang the test.
  const found = scripts.find('tavolen');
  scripts.learn(describeApp('1'));
  expect(await found).toBe('http://10.0.0.7:8081/tavolen.container.bundle?platform=android');
});

it('finds the files of the very app that it is connected to', async () => {
  const server = await startRecordingServer();
  config.app.asset_url = server.url;
  server.answer(({ url }) => ({
    body: { 'tavolen.container.bundle': url.includes('/101.2/') ? 9 : 8 },
  }));
  const scripts = createHostScripts({ name: 'dice', remoteIP: '10.0.0.7' });
  for (const [version, folder] of Object.entries({ '101.1': 8, '101.2': 9 })) {
    scripts.learn(describeApp(version));
    const address = `${server.url}/bundles/data/android/${folder}/tavolen.container.bundle`;
    expect([await scripts.find('tavolen'), await scripts.find('tavolen')]).toEqual([
      address,
      address,
    ]);
  }
  // Four searches, but one version map for each of the two apps, at two requests a map. The second
  // search for an app is served from the map already held.
  expect(server.requests).toHaveLength(4);
  server.close();
});
