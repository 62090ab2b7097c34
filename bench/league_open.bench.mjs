// From a press on a league's card to its matchup and to the whole screen, on a processor like a phone's.
import {
  EMPTY_SCREEN,
  leagueCards,
  median,
  openContext,
  signIn,
  slowDown,
  timeOpening,
} from './pages.mjs';

const TIMES = 5;
const LEAGUE = ['[data-testid=team-score]', '[aria-label^="Move "]', '[data-testid=chat_panel]'];

async function openAndLeave(page, opening) {
  const times = await timeOpening(page, opening);
  await page.waitForTimeout(2500);
  await page.evaluate(() => globalThis.openScreen('LeaguesIndexScreen'));
  await page.locator(opening.selectors[0]).first().waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  return times;
}

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  const openBoth = async () => [
    ...(await openAndLeave(page, {
      button: await leagueCards(page).first().elementHandle(),
      selectors: LEAGUE,
    })),
    ...(await openAndLeave(page, EMPTY_SCREEN)),
  ];

  // Both have their code, and the store its week, before anything counts.
  await openBoth();
  await slowDown(page);
  const rounds = [];
  for (let round = 0; round < TIMES; round++) rounds.push(await openBoth());
  const [card, starters, whole, empty] = [0, 1, 2, 3].map((at) =>
    median(rounds.map((times) => times[at])),
  );
  const detail = `an empty screen: ${Math.round(empty)} ms`;
  return [
    { name: 'A league opens on its matchup’s card', value: card, unit: 'ms', aim: 100, detail },
    { name: 'Its first starters follow', value: starters, unit: 'ms' },
    { name: 'The screen is full, with its chat panel last', value: whole, unit: 'ms', aim: 500 },
  ];
}
