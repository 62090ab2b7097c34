// A league's tabs swiped to and fro: the longest frame, against one that is felt.
import { swipe } from '../scripts/swipe.mjs';
import { FELT_FRAME, leagueCards, median, openContext, signIn, watchFrames } from './pages.mjs';

const TIMES = 3;
const [LEFT, RIGHT] = [40, 370];

async function swipeTo(page, name, [from, to]) {
  await swipe(page, from, to);
  // Asked of the page itself: a search by role would be the longest frame.
  await page.waitForFunction(
    (title) =>
      [...document.querySelectorAll('[aria-selected="true"]')].some(
        (tab) => tab.textContent === title,
      ),
    name,
  );
}

async function timeRound(page) {
  const frames = await page.evaluateHandle(watchFrames);
  for (const name of ['TEAM', 'PLAYERS', 'LEAGUE']) await swipeTo(page, name, [RIGHT, LEFT]);
  for (const name of ['PLAYERS', 'TEAM', 'MATCH']) await swipeTo(page, name, [LEFT, RIGHT]);
  return frames.evaluate((seen) => seen.longest);
}

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  await leagueCards(page).first().click();
  await page.getByText('W. Whitlock').hover();
  // The first wait loads the driver's own script into the page, which is no frame of the app's.
  await page.waitForFunction(() => true);

  const first = await timeRound(page);
  const later = [];
  for (let round = 0; round < TIMES; round++) later.push(await timeRound(page));
  return Object.entries({ 'for the first time': first, again: median(later) }).map(
    ([when, longest]) => ({
      name: `Longest frame while tabs are swiped ${when}, against ${FELT_FRAME} ms`,
      ratio: longest / FELT_FRAME,
      aim: 1,
    }),
  );
}
