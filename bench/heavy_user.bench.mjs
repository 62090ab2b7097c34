// Somebody with 14 leagues in a sport of 4,000 players: his data on its way into the store, the
// memory that it takes there, and what a live update costs him beside somebody with one league.
import { leagueCards, median, openContext, serveYardstick, signIn } from './pages.mjs';

const TIMES = 5;
const UPDATES = 2000;
const HEAVY = { leagues: 14, players: 4000 };
const LIGHT = { leagues: 1, players: 600 };
const BURST = { games: 16, players: 300, events: 500, seconds: 4 };

/** Times in milliseconds and heaps in bytes, on a page of its own. */
async function measureUser(context, address, size) {
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => globalThis.steps);
  const session = await context.newCDPSession(page);
  const step = (name, argument) =>
    page.evaluate(([named, given]) => globalThis.steps[named](given), [name, argument]);
  const readHeap = async () => {
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  };

  await step('prepare', size);
  const empty = await readHeap();
  const parse = await step('parse');
  const parsedHeap = (await readHeap()) - empty;
  const intake = await step('takeIn');
  const storeHeap = (await readHeap()) - empty;
  const update = (await step('update', UPDATES)) / UPDATES;
  await page.close();
  return { parse, intake, parsedHeap, storeHeap, update };
}

/** How often the real app, open on a team, writes to the device during a burst of live events. */
async function countWrites(context, { address, platform }) {
  const page = await signIn(context, address);
  await leagueCards(page).first().click();
  await page.getByRole('tab', { name: 'TEAM' }).click();
  await page.waitForTimeout(3000);
  await page.evaluate(() => {
    globalThis.writes = 0;
    for (const [{ prototype }, name] of [
      [Storage, 'setItem'],
      [IDBObjectStore, 'put'],
    ]) {
      const write = prototype[name];
      prototype[name] = function counted(...values) {
        globalThis.writes += 1;
        return write.apply(this, values);
      };
    }
  });
  const readScreen = () => page.locator('body').innerText();
  const before = await readScreen();
  await platform.control('burst', BURST);
  // The last statistics wait three seconds for others before they reach the store.
  await page.waitForTimeout((BURST.seconds + 4) * 1000);
  // An app that hears no events writes nothing either.
  if ((await readScreen()) === before) throw new Error('The live events did not reach the screen.');
  return page.evaluate(() => globalThis.writes);
}

export async function measure(stage) {
  const address = await serveYardstick(stage, 'store');
  const context = await openContext(stage);
  const rounds = [];
  for (let round = 0; round < TIMES; round++) {
    const heavy = await measureUser(context, address, HEAVY);
    rounds.push({ ...heavy, lightUpdate: (await measureUser(context, address, LIGHT)).update });
  }
  const compare = (name, measured, yardstick, aim, write) => {
    const [mine, theirs] = [measured, yardstick].map((key) =>
      median(rounds.map((one) => one[key])),
    );
    return { name, ratio: mine / theirs, aim, detail: `${write(mine)} against ${write(theirs)}` };
  };
  const inMilliseconds = (time) => `${Number(time.toPrecision(2))} ms`;
  const inMegabytes = (bytes) => `${(bytes / 1e6).toFixed(1)} MB`;
  const writes = await countWrites(context, stage);
  return [
    compare(
      "Taking in a heavy user's answers, to parsing them",
      'intake',
      'parse',
      3,
      inMilliseconds,
    ),
    compare('His heap, to the parsed answers', 'storeHeap', 'parsedHeap', 3, inMegabytes),
    compare("His live update, to a light user's", 'update', 'lightUpdate', 1.5, inMilliseconds),
    {
      name: 'Writes to the device, to live events',
      ratio: writes / BURST.events,
      detail: `${writes} in all; aim: none`,
    },
  ];
}
