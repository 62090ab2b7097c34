// The picks' board with some 1,500 lines, of which 50 move every second, on a slowed processor.
import { countFeltFrames, median, openContext, signIn, slowDown } from './pages.mjs';

const TIMES = 3;
const SECONDS = 8;
const STORM = { sport: 'nba', events: 50 * SECONDS, seconds: SECONDS };
/** A brisk fling, to and fro. */
const POINTS_A_FRAME = 20;

/** Runs in the page: scrolls the players to and fro until the time is over. */
function scrollOn([milliseconds, step]) {
  const list = [
    ...document.querySelectorAll('[data-testid=picks-players], [data-testid=picks-players] *'),
  ].find((element) => element.scrollHeight > element.clientHeight + 2000);
  const end = performance.now() + milliseconds;
  let direction = step;
  const move = () => {
    const before = list.scrollTop;
    list.scrollTop += direction;
    if (list.scrollTop === before || list.scrollTop > 12_000) direction = -direction;
    if (performance.now() < end) requestAnimationFrame(move);
  };
  requestAnimationFrame(move);
}

/** The kinds of lines one after the other, and a search letter by letter. */
async function narrow(page) {
  for (const name of ['REB', 'AST', 'PTS']) {
    await page.getByRole('radio', { name, exact: true }).first().click();
    await page.waitForTimeout(400);
  }
  await page.getByRole('button', { name: 'Search players' }).click();
  await page.keyboard.type('vale', { delay: 250 });
  await page.waitForTimeout(400);
  await page.getByRole('button', { name: 'CANCEL' }).click();
}

const WAYS = {
  'at rest': async () => undefined,
  'while it is scrolled': (page) => page.evaluate(scrollOn, [1000 * SECONDS, POINTS_A_FRAME]),
  'while it is filtered and searched': narrow,
};

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  await page.getByRole('tab', { name: 'VUZER' }).click();
  await page.getByRole('button', { name: 'LETS GO!' }).click();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.addLocatorHandler(page.getByText('More or Less?'), () =>
    page.getByRole('button', { name: 'Close' }).last().click(),
  );
  await page.getByRole('radio', { name: 'NBA' }).click();
  await page.getByRole('radio', { name: 'REB', exact: true }).first().waitFor();
  await page.waitForTimeout(2000);
  // No finger rests on a list: the browser would look for it again in each frame.
  await page.mouse.move(-1, -1);
  await slowDown(page);

  const results = [];
  for (const [name, act] of Object.entries(WAYS)) {
    const rounds = [];
    let lines = 0;
    for (let round = 0; round < TIMES; round++) {
      const answer = await stage.platform.control('market', STORM);
      lines = answer?.lines ?? lines;
      const [felt] = await Promise.all([countFeltFrames(page, 1000 * SECONDS), act(page)]);
      rounds.push(felt);
    }
    results.push({
      name: `Of ${60 * SECONDS} frames of a board with ${lines} lines ${name}, felt`,
      value: median(rounds.map(({ count }) => count)),
      unit: 'frames',
      aim: 1,
      detail: `the longest ${rounds.map(({ longest }) => longest).join(', ')} ms`,
    });
  }
  return results;
}
