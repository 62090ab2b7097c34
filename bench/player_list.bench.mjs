// The players tab with 3,000 leaders, against a list of one plain text for each of them.
import {
  FELT_FRAME,
  leagueCards,
  median,
  meterWork,
  openContext,
  serveYardstick,
  signIn,
  watchFrames,
} from './pages.mjs';

const COUNT = 3000;
/** From end to end, which shows names only; and a stretch at a pace at which whole rows show. */
const RUSH = { step: 400, distance: Infinity };
const GLIDE = { step: 100, distance: 15_000 };
const ROUNDS = 5;

/** A copy has smaller figures than the one before it, so that a player doesn't follow himself. */
const scaleStats = (stats, share) =>
  Object.fromEntries(Object.entries(stats).map(([key, value]) => [key, Math.round(value * share)]));

/** From now on the season's statistics are answered with copies of the sandbox's; gives those. */
async function multiplyStats(page, platform) {
  const { urls } = await platform.start();
  const lines = [];
  await page.route(/\/stats\/nfl\/\d+\?.*order_by=pts/, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    const response = await route.fetch({ url: `${urls.api}${pathname}${search}` });
    const real = await response.json();
    for (let index = 0; index < COUNT; index++) {
      const line = real[index % real.length];
      const share = 0.6 ** Math.floor(index / real.length);
      lines[index] = { ...line, stats: scaleStats(line.stats, share) };
    }
    await route.fulfill({ response, json: lines });
  });
  return lines;
}

/** Runs in the page: scrolls the one long list on, by so many points a frame. */
async function scrollThrough({ step, distance }) {
  const list = [...document.querySelectorAll('div')].find(
    (element) =>
      element.clientHeight > 0 &&
      element.clientHeight < 1000 &&
      element.scrollHeight > 100_000 &&
      getComputedStyle(element).overflowY !== 'visible',
  );
  const end = () => Math.min(distance, list.scrollHeight - list.clientHeight - 1);
  while (list.scrollTop < end()) {
    list.scrollTop += step;
    await new Promise(requestAnimationFrame);
  }
}

/** Runs in the page: presses a text, and gives the milliseconds until the rows in sight are others. */
async function timePress(text) {
  const [button] = [...document.querySelectorAll('div, span')].filter(
    (element) =>
      !element.firstElementChild && element.textContent === text && !element.closest('[inert]'),
  );
  const start = performance.now();
  await new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      observer.disconnect();
      resolve();
    });
    observer.observe(document.querySelector('[data-testid=ranking]'), {
      subtree: true,
      characterData: true,
    });
    button.click();
  });
  // Reading a size makes the browser lay the new rows out.
  document.body.getBoundingClientRect();
  return performance.now() - start;
}

async function timePresses(page, texts) {
  const times = [];
  for (const text of Array(ROUNDS).fill(texts).flat()) {
    times.push(await page.evaluate(timePress, text));
    await page.waitForTimeout(200);
  }
  return median(times);
}

/** Runs in the page: the milliseconds of sorting the lines, with nothing shown. */
function timeBareSort(rounds) {
  return Array.from({ length: rounds }, () => {
    const start = performance.now();
    for (const key of ['pass_yd', 'rec_yd']) {
      globalThis.lines.toSorted((one, other) => (other.stats[key] ?? 0) - (one.stats[key] ?? 0));
    }
    return (performance.now() - start) / 2;
  });
}

async function timeScroll(page, pace) {
  const readWork = await meterWork(page);
  const frames = await page.evaluateHandle(watchFrames);
  const before = await readWork();
  await page.evaluate(scrollThrough, pace);
  // What is drawn when the list has come to rest counts too.
  await page.waitForTimeout(400);
  return {
    work: 1000 * ((await readWork()) - before),
    longest: await frames.evaluate((seen) => seen.longest),
  };
}

export async function measure(stage) {
  const plainAddress = await serveYardstick(stage, 'rows');
  const context = await openContext(stage);
  const page = await signIn(context, stage.address);
  await leagueCards(page).first().click();
  await page.getByRole('tab', { name: 'PLAYERS' }).click();
  await page.getByText('Rostered').first().waitFor();
  const lines = await multiplyStats(page, stage.platform);
  await page.getByRole('tab', { name: 'Leaders' }).click();
  await page.getByText('ROST %').first().waitFor();
  // The plain page has neither: a resting pointer and intercepted requests cost work of their own.
  await page.mouse.move(-1, -1);
  await page.unrouteAll();
  const filter = await timePresses(page, ['WR', 'ALL']);
  const order = await timePresses(page, ['RUSH YD', 'ROST %']);
  const glide = await timeScroll(page, GLIDE);
  const scroll = await timeScroll(page, RUSH);
  await page.close();

  const plain = await context.newPage();
  await plain.addInitScript((given) => Object.assign(globalThis, { lines: given }), lines);
  await plain.goto(plainAddress);
  await plain.getByText('pass_yd').waitFor();
  const sort = await timePresses(plain, ['pass_yd', 'rec_yd']);
  const bareSort = median(await plain.evaluate(timeBareSort, ROUNDS));
  const plainGlide = await timeScroll(plain, GLIDE);
  const plainScroll = await timeScroll(plain, RUSH);

  const compare = (name, mine, theirs, aim) => ({
    name,
    ratio: mine / theirs,
    aim,
    detail: `${mine.toFixed(1)} ms against ${theirs.toFixed(1)} ms`,
  });
  return [
    compare(
      'Main thread while the players scroll through, to plain rows',
      scroll.work,
      plainScroll.work,
      3,
    ),
    compare('Their longest frame, to one that is felt', scroll.longest, FELT_FRAME, 1),
    compare('The same while whole rows glide by', glide.work, plainGlide.work),
    compare('A change of filter, to a bare sort', filter, bareSort, 3),
    compare('The same, to a sort that is shown in plain rows', filter, sort),
    compare('A change of order, to a bare sort', order, bareSort, 3),
    compare('The same, to a sort that is shown in plain rows', order, sort),
  ];
}
