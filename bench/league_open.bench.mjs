// From a press on a league's card to its matchup, against opening a screen that has only a header.
import { leagueCards, median, openContext, signIn, slowDown } from './pages.mjs';

const TIMES = 5;
const LEAGUE = ['[data-testid=team-score]', '[aria-label^="Move "]', '[data-testid=chat_panel]'];
const EMPTY = ['[data-testid="route:VideoScreen"] [role=button]'];

/** Runs in the page: the milliseconds until each of the things waited for has been painted. */
function timeOpening([card, selectors]) {
  const start = performance.now();
  const timePaint = (selector) =>
    new Promise((painted) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector(selector)) return;
        observer.disconnect();
        // A timer would stand behind whatever the app goes on with once the frame is out.
        const note = () => painted(performance.now() - start);
        requestAnimationFrame(() => scheduler.postTask(note, { priority: 'user-blocking' }));
      });
      observer.observe(document, { childList: true, subtree: true });
    });
  const times = Promise.all(selectors.map(timePaint));
  if (card) card.click();
  // Without a video, the player's screen stays empty.
  else globalThis.openScreen('VideoScreen', { title: 'Empty' });
  return times;
}

async function openAndLeave(page, card, selectors) {
  const times = await page.evaluate(timeOpening, [card, selectors]);
  await page.waitForTimeout(2500);
  await page.evaluate(() => globalThis.openScreen('LeaguesIndexScreen'));
  await page.locator(selectors[0]).first().waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  return times;
}

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  const openBoth = async () => [
    ...(await openAndLeave(page, await leagueCards(page).first().elementHandle(), LEAGUE)),
    ...(await openAndLeave(page, null, EMPTY)),
  ];

  // Both have their code, and the store its week, before anything counts.
  await openBoth();
  await slowDown(page);
  const rounds = [];
  for (let round = 0; round < TIMES; round++) rounds.push(await openBoth());
  const [card, starters, whole, empty] = [0, 1, 2, 3].map((at) =>
    median(rounds.map((times) => times[at])),
  );
  const compare = (time) => ({
    ratio: time / empty,
    detail: `${Math.round(time)} ms against ${Math.round(empty)} ms`,
  });
  return [
    { name: 'A league opens on its matchup’s card', ...compare(card), aim: 2 },
    { name: 'Its first starters follow', ...compare(starters) },
    { name: 'The screen is full, with its chat panel last', ...compare(whole) },
  ];
}
