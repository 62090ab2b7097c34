// A college Saturday: 120 games in one list, scrolled through while live updates storm in.
import { countFeltFrames, median, openContext, signIn, slowDown } from './pages.mjs';

const TIMES = 3;
const BURST = { sport: 'cfb', games: 120, players: 300, events: 1000, seconds: 10 };
/** A brisk fling, to and fro. */
const POINTS_A_FRAME = 30;

const tab = (page, name) => page.getByRole('tab', { name });

/** Runs in the page: scrolls the list in sight to its end and back until the time is over. */
function scrollOn([milliseconds, step]) {
  const list = [...document.querySelectorAll('div')].find(
    (element) =>
      element.scrollHeight > element.clientHeight + 2000 && element.getBoundingClientRect().x === 0,
  );
  const end = performance.now() + milliseconds;
  let direction = step;
  const move = () => {
    const before = list.scrollTop;
    list.scrollTop += direction;
    if (list.scrollTop === before) direction = -direction;
    if (performance.now() < end) requestAnimationFrame(move);
  };
  requestAnimationFrame(move);
}

async function feelBurst({ platform }, page, isScrolled) {
  await platform.control('burst', BURST);
  const duration = BURST.seconds * 1000;
  if (isScrolled) await page.evaluate(scrollOn, [duration, POINTS_A_FRAME]);
  return countFeltFrames(page, duration);
}

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  await tab(page, 'Scores').click();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await tab(page, 'CFB').click();
  await tab(page, 'TOP 25').click();
  await page.getByRole('radio', { name: 'All CFB' }).click();
  await tab(page, 'ALL CFB').waitFor();
  await page.waitForTimeout(2000);
  // No finger rests on a list: the browser would look for it again in each frame.
  await page.mouse.move(-1, -1);
  await slowDown(page);
  // All games kick off in the first burst.
  await feelBurst(stage, page, true);

  const results = [];
  for (const [name, isScrolled] of [
    ['at rest', false],
    ['while it is scrolled', true],
  ]) {
    const rounds = [];
    for (let round = 0; round < TIMES; round++) {
      rounds.push(await feelBurst(stage, page, isScrolled));
    }
    results.push({
      name: `Of ${BURST.seconds * 60} frames of 120 live games ${name}, felt`,
      value: median(rounds.map(({ count }) => count)),
      unit: 'frames',
      aim: 1,
      detail: `the longest ${rounds.map(({ longest }) => longest).join(', ')} ms`,
    });
  }
  return results;
}
