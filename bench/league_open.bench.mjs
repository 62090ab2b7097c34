// From a press on a league's card to its matchup, against opening a screen that has only a header.
import { leagueCards, median, openContext, signIn, slowDown } from './pages.mjs';

const TIMES = 5;

/** Runs in the page: the milliseconds until what is opened has been painted. */
async function timeOpening([card, selector]) {
  const painted = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
  const start = performance.now();
  if (card) card.click();
  // Without a video, the player's screen stays empty.
  else globalThis.openScreen('VideoScreen', { title: 'Empty' });
  await new Promise((found) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(selector)) return;
      observer.disconnect();
      found();
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  await painted();
  return performance.now() - start;
}

async function openAndLeave(page, card, selector) {
  const time = await page.evaluate(timeOpening, [card, selector]);
  await page.waitForTimeout(2500);
  await page.evaluate(() => globalThis.openScreen('LeaguesIndexScreen'));
  await page.locator(selector).first().waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  return time;
}

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  const openLeague = async () =>
    openAndLeave(page, await leagueCards(page).first().elementHandle(), '[data-testid=team-score]');
  const openEmpty = () =>
    openAndLeave(page, null, '[data-testid="route:VideoScreen"] [role=button]');

  // Both have their code, and the store its week, before anything counts.
  await openLeague();
  await openEmpty();
  await slowDown(page);
  const [leagues, empties] = [[], []];
  for (let round = 0; round < TIMES; round++) {
    leagues.push(await openLeague());
    empties.push(await openEmpty());
  }
  const [league, empty] = [median(leagues), median(empties)];
  const detail = `${Math.round(league)} ms against ${Math.round(empty)} ms`;
  return [{ name: 'A league opens on its matchup', ratio: league / empty, aim: 2, detail }];
}
