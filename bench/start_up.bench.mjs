// From opening the address to the league list, against the same toolkit showing one text.
import { join } from 'node:path';
import { root } from '../scripts/machine.mjs';
import { exportWeb } from '../scripts/web_build.mjs';
import { median, openContext, serveYardstick, signIn } from './pages.mjs';
import { watchStart } from './watch_start.mjs';

const TIMES = 5;
/** About what a cheap phone is to a developer's machine. */
const SLOWDOWN = 6;
const LEAGUE_LIST = 'Sunday Supper Club';
const ONE_TEXT = 'Ready';

/** Opens an address with none of its code in the cache. */
async function open(context, address, text) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(watchStart, text);
  await page.goto(address, { waitUntil: 'commit' });
  const start = await page.evaluate(() => globalThis.started);
  await page.close();
  return start;
}

/** Without the gallery, which moves every kit view that it shares with a screen into the first download. */
async function serveRelease(stage, name, env = {}) {
  const folder = join(root, 'dist', name);
  await exportWeb(folder, { env: { ...env, EXPO_PUBLIC_KIT_GALLERY: '' } });
  return stage.serve(folder);
}

async function keepSignedIn(context, address) {
  const page = await signIn(context, address);
  // The device's copy is written a little after it is shown.
  await page.waitForTimeout(2000);
  await page.close();
}

function compare(app, empty, unit) {
  const [ours, theirs] = [app, empty].map((starts) => median(starts.map((start) => start[unit])));
  const detail = `${Math.round(ours)} against ${Math.round(theirs)} ${unit}`;
  return { ratio: ours / theirs, detail };
}

export async function measure(stage) {
  const emptyAddress = await serveYardstick(stage, 'text');
  const splitAddress = await serveRelease(stage, 'split');
  // In one file, as a phone gets it.
  const unsplitAddress = await serveRelease(stage, 'unsplit', { EXPO_NO_BUNDLE_SPLITTING: '1' });
  const context = await openContext(stage);
  for (const address of [splitAddress, unsplitAddress]) await keepSignedIn(context, address);

  const unsplit = [await open(context, unsplitAddress, LEAGUE_LIST)];
  const app = [];
  const empty = [];
  for (let round = 0; round < TIMES; round++) {
    app.push(await open(context, splitAddress, LEAGUE_LIST));
    empty.push(await open(context, emptyAddress, ONE_TEXT));
  }
  return [
    {
      name: 'Modules evaluated before the league list',
      aim: 1.7,
      ...compare(unsplit, empty, 'modules'),
    },
    {
      name: `Time to the league list, slowed ${SLOWDOWN} ×`,
      aim: 2,
      ...compare(app, empty, 'milliseconds'),
    },
    { name: 'Compressed code before the league list', ...compare(app, empty, 'kilobytes') },
  ];
}
