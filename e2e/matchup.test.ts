import type { Page } from '@playwright/test';
import { swipe } from '../scripts/swipe.mjs';
import { ADA, expect, LEAGUE, leagueCard, signIn, test } from './fixtures';
import type { Platform } from './platform';

const STARTERS = 9;

const readAll = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).allInnerTexts();

const readCard = async (page: Page) => ({
  scores: await readAll(page, 'team-score'),
  projections: await readAll(page, 'team-projection'),
  chances: await readAll(page, 'win-chance'),
});

/** The rows' points over their projections, in the tab that is in front. */
const pointsOfRows = (page: Page) =>
  page.getByRole('button', { name: /^(-|-?\d+\.\d\d) -?\d+\.\d\d$/ });

/** The points and projections of the week's teams, as the server has them. */
async function readServer(platform: Platform) {
  const { world } = await platform.start();
  const { league, legs } = [...world.leagues.values()].find((one) => one.league.name === LEAGUE)!;
  return [...legs.get(league.settings.leg)!.values()].map((leg) =>
    [leg.points, leg.proj_points].map((points) => points.toFixed(2)),
  );
}

const addUp = (rows: string[]) =>
  rows.reduce((sum, row) => sum + (Number.parseFloat(row) || 0), 0).toFixed(2);

test('on a Sunday points, projections and chances move, agree everywhere, and make the standings', async ({
  page,
  platform,
}) => {
  test.slow();
  await signIn(page, ADA);
  await leagueCard(page).click();
  const ownSide = page.getByRole('button', { name: /Gravy Train Express/ });
  await expect(ownSide).toContainText('4-4');
  await page.getByText('Bench').waitFor();
  const before = await readCard(page);

  await platform.control('clock', { hours: 4.5 });
  await platform.control('play', { speed: 900 });
  await expect(async () => {
    const now = await readCard(page);
    for (const figures of ['scores', 'projections', 'chances'] as const) {
      expect(now[figures]).not.toEqual(before[figures]);
    }
  }).toPass();
  await platform.control('play', { speed: 0 });

  const ofServer = await readServer(platform);
  let card = before;
  await expect(async () => {
    card = await readCard(page);
    for (const side of [0, 1]) {
      expect(ofServer).toContainEqual([card.scores[side], card.projections[side]]);
    }
    const rows = (await pointsOfRows(page).allInnerTexts()).slice(0, 2 * STARTERS);
    const sides = [0, 1].map((side) => addUp(rows.filter((_, index) => index % 2 === side)));
    expect(sides).toEqual(card.scores);
  }).toPass();

  const scored = pointsOfRows(page).filter({ hasText: /^\d/ }).first();
  const [points] = (await scored.innerText()).split('\n');
  await scored.click();
  await expect(page.getByText('Total', { exact: true }).locator('..')).toContainText(points);
  await page.keyboard.press('Escape');

  await page.getByRole('tab', { name: 'TEAM' }).click();
  await expect
    .poll(async () => addUp((await pointsOfRows(page).allInnerTexts()).slice(0, STARTERS)))
    .toBe(card.scores[0]);

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  for (const figure of [...card.scores, ...card.projections]) {
    await expect(leagueCard(page)).toContainText(figure);
  }

  await leagueCard(page).click();
  await page.getByRole('tab', { name: 'MATCH' }).click();
  await platform.control('clock', { days: 6 });
  await expect(page.getByRole('button', { name: 'WEEK 10' })).toBeVisible();
  await page.getByRole('button', { name: 'Previous week' }).click();
  await expect(page.getByRole('img', { name: 'Winner' })).toBeVisible();
  const [own, other] = (await readCard(page)).scores.map(Number);
  await expect(ownSide).toContainText(own > other ? '5-4' : '4-5');

  // The card takes a swipe for itself; anywhere else it turns the league's tabs.
  const { y } = (await ownSide.boundingBox())!;
  await swipe(page, 340, 40, y + 20);
  await expect(ownSide).toBeHidden();
  await expect(page.getByRole('tab', { name: 'MATCH', selected: true })).toBeVisible();
});
