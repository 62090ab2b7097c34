// A whole bracket dragged and zoomed on a slowed processor: the longest frame, against two of a phone's.
import { median, openContext, signIn, slowDown, watchFrames } from './pages.mjs';

const POOL = 'Office Pool';
/**
 * In milliseconds. A median longest frame of 32 gives the ratio 1, which is just the aim; 48 would
 * give 1.5.
 */
const TWO_FRAMES = 32;
const TIMES = 5;
const STEPS = 40;

/** Moves fingers across the page at a frame's pace; each is given by where it starts and ends. */
async function moveFingers(page, ...fingers) {
  const session = await page.context().newCDPSession(page);
  const touch = (type, touchPoints) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  // Places every finger at the same share of its own straight path. Halfway through the first
  // drag, from (380, 700) to (40, 250), the finger is at (210, 475). The index serves as id, so a
  // finger keeps its identity from one event to the next.
  const at = (share) =>
    fingers.map(([from, to], id) => ({
      id,
      x: from[0] + (to[0] - from[0]) * share,
      y: from[1] + (to[1] - from[1]) * share,
    }));
  await touch('touchStart', at(0));
  // Each move is awaited before the next is sent, so they arrive in order. The last has the share
  // 1 and lands exactly on the end.
  for (let step = 1; step <= STEPS; step++) await touch('touchMove', at(step / STEPS));
  await touch('touchEnd', []);
  await session.detach();
}

/**
 * Both ways retrace their path, so that the next round begins with the fingers, and roughly the
 * bracket, where this one did.
 */
const WAYS = {
  dragged: async (page) => {
    await moveFingers(page, [
      [380, 700],
      [40, 250],
    ]);
    await moveFingers(page, [
      [40, 250],
      [380, 700],
    ]);
  },
  zoomed: async (page) => {
    const [left, right] = [
      [60, 500],
      [350, 500],
    ];
    // Pinches from 290 points apart to 20, then spreads them to 290 again.
    await moveFingers(page, [left, [195, 500]], [right, [215, 500]]);
    await moveFingers(page, [[195, 500], left], [[215, 500], right]);
  },
};

export async function measure(stage) {
  const { world } = await stage.platform.start();
  const pool = [...world.leagues.values()].find(({ league }) => league.name === POOL);
  const { league_id: leagueId } = pool.league;
  const page = await signIn(await openContext(stage), stage.address);
  await page.evaluate((params) => globalThis.openScreen('BracketDetailModal', params), {
    leagueId,
    rosterId: 1,
  });
  await page
    .getByText(/^\d+%$/)
    .first()
    .waitFor();
  await page.waitForTimeout(1000);
  await slowDown(page);

  const frames = await page.evaluateHandle(watchFrames);
  const results = [];
  for (const [name, act] of Object.entries(WAYS)) {
    // Each layer is painted at its first move.
    await act(page);
    const longest = [];
    for (let round = 0; round < TIMES; round++) {
      // Without this reset a slow frame of an earlier round, or of the uncounted first go, would
      // stand in for this round's.
      await frames.evaluate((seen) => {
        seen.longest = 0;
      });
      await act(page);
      longest.push(await frames.evaluate((seen) => seen.longest));
    }
    results.push({
      name: `Longest frame while a bracket is ${name}, against ${TWO_FRAMES} ms`,
      ratio: median(longest) / TWO_FRAMES,
      aim: 1,
      detail: longest.map(Math.round).join(', '),
    });
  }
  return results;
}
