// From opening the address to the league list, against the same toolkit showing one text.
import { join } from 'node:path';
import { root } from '../scripts/machine.mjs';
import { exportWeb } from '../scripts/web_build.mjs';
import { median, meterWork, openContext, serveYardstick, signIn, slowDown } from './pages.mjs';
import { watchStart } from './watch_start.mjs';

const TIMES = 5;
/** About what a cheap phone is to a developer's machine. */
const SLOWDOWN = 6;
/** Of a phone's network. */
const NETWORK_DELAY = 300;
const LEAGUE_LIST = 'Sunday Supper Club';
const ONE_TEXT = 'Ready';

/** Opens an address as at a later start, whose code the browser has kept compiled. */
async function open(context, address, text) {
  const page = await context.newPage();
  await slowDown(page, SLOWDOWN);
  const readWork = await meterWork(page);
  await page.addInitScript(watchStart, text);
  await page.goto(address, { waitUntil: 'commit' });
  const start = await page.evaluate(() => globalThis.started);
  const work = (await readWork()) * 1000;
  // By then the browser has also kept what it compiled, and the device its copy.
  await page.waitForTimeout(1000);
  await page.close();
  return { ...start, work };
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

/** How many times the other's: the medians of some starts. */
function compare(ours, theirs, measured, unit = measured) {
  const [one, other] = [ours, theirs].map((starts) =>
    median(starts.map((start) => start[measured])),
  );
  return { ratio: one / other, detail: `${Math.round(one)} against ${Math.round(other)} ${unit}` };
}

async function openOften(context, address, text) {
  const starts = [];
  for (let time = 0; time < TIMES; time++) starts.push(await open(context, address, text));
  return starts;
}

export async function measure(stage) {
  const emptyAddress = await serveYardstick(stage, 'text');
  const splitAddress = await serveRelease(stage, 'split');
  // In one file, as a phone gets it.
  const unsplitAddress = await serveRelease(stage, 'unsplit', { EXPO_NO_BUNDLE_SPLITTING: '1' });
  const context = await openContext(stage);
  for (const address of [splitAddress, unsplitAddress]) await keepSignedIn(context, address);

  const unsplit = [await open(context, unsplitAddress, LEAGUE_LIST)];
  // The first starts fill the browser's caches.
  await openOften(context, splitAddress, LEAGUE_LIST);
  await openOften(context, emptyAddress, ONE_TEXT);
  const app = await openOften(context, splitAddress, LEAGUE_LIST);
  const empty = await openOften(context, emptyAddress, ONE_TEXT);
  await stage.platform.control('delay', { ms: NETWORK_DELAY, times: 1000 });
  const late = await openOften(context, splitAddress, LEAGUE_LIST);
  return [
    {
      name: `Work before the league list, slowed ${SLOWDOWN} ×`,
      aim: 3,
      ...compare(app, empty, 'work', 'ms'),
    },
    {
      name: `The league list with answers ${NETWORK_DELAY} ms late, to the same without`,
      aim: 1.5,
      ...compare(late, app, 'milliseconds', 'ms'),
    },
    { name: 'Compressed code before the league list', ...compare(app, empty, 'kilobytes') },
    // Only an alarm: a module costs what it does.
    { name: 'Modules evaluated before the league list', ...compare(unsplit, empty, 'modules') },
  ];
}
