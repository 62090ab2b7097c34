/*
 * Fills in a whole tournament bracket by clicking, then changes its first game and checks what
 * falls away. A second browser watches the entry in the pool's list meanwhile, where its champion
 * has to appear and vanish. The last test founds a pool and finds an empty bracket in it.
 */
import type { Page } from '@playwright/test';
import { ADA, BEN, button, expect, leagueCard, press, signIn, test } from './fixtures';

const POOL = 'Office Pool';
/**
 * A knockout of 64 teams: 32 + 16 + 8 + 4 + 2 + 1 games.
 */
const GAMES = 63;

const sides = (page: Page) => page.getByRole('radio');
/**
 * One element must have both the game's id and a label that tells of a pick, so a game without a
 * pick counts as none.
 */
const pickedIn = (page: Page, gameId: string) =>
  page.getByTestId(gameId).and(page.getByLabel(/your pick/));

/** Makes a new entry, leaves its empty bracket open, and gives its name. */
async function openNewBracket(page: Page) {
  await press(page, 'ADD', 'CREATE');
  const open = button(page, /^Open Bracket \d+$/);
  // The name is read before the click, which leaves the list. 'Open Bracket 3' gives 'Bracket 3',
  // as the list shows it.
  const name = await open.getAttribute('aria-label');
  await open.click();
  return name!.replace('Open ', '');
}

/** Picks every game from the first to the final, by turns the left side and the right one. */
async function pickAll(page: Page) {
  await page.getByTestId('RD1_EAST_1').click();
  const title = page.getByRole('dialog').getByRole('heading').first();
  let requests = 0;
  page.on('request', () => {
    requests += 1;
  });
  for (let picked = 0; picked < GAMES; picked += 1) {
    const before = await title.textContent();
    await sides(page)
      .nth(picked % 2)
      .click();
    // The dialog moves on to the next game by itself. Without this wait a quick second click could
    // fall on the same game. After the final there is no next title to wait for.
    if (picked < GAMES - 1) await expect(title).not.toHaveText(before!);
  }
  await expect(page.getByRole('button', { name: 'SET TIEBREAKER' })).toBeEnabled();
  // Each game takes about four. Were all asked about again at each pick, they would be thousands.
  expect(requests).toBeLessThan(10 * GAMES);
}

test('a bracket is filled in game by game, and a changed first game takes its champion back for everybody', async ({
  page,
  openAs,
}) => {
  // Sixty-three picks one after another need more than the usual time, and this triples it.
  test.slow();
  await signIn(page, ADA);
  await leagueCard(page, POOL).click();
  const name = await openNewBracket(page);
  await pickAll(page);
  await page.keyboard.press('Escape');
  // The last pick, and one that it builds on.
  await expect(pickedIn(page, 'RD5_FINALFOUR_1')).toBeVisible();

  const mate = await openAs(BEN);
  await leagueCard(mate, POOL).click();
  await mate.mouse.move(200, 400);
  const entry = mate.getByText(`(${name})`);
  await expect(async () => {
    await mate.mouse.wheel(0, 600);
    await expect(entry).toBeVisible({ timeout: 500 });
  }).toPass();
  // Climbs from the name to the nearest ancestor that has a button in it, which is the row of the
  // entry.
  const row = entry.locator('xpath=ancestor::*[.//*[@role="button"]][1]');
  const champion = row.getByText('ASHU');
  await expect(champion).toBeVisible();

  await page.getByTestId('RD1_EAST_1').click();
  // pickAll began with the left side, so the right one reverses its first pick.
  await sides(page).nth(1).click();
  await page.keyboard.press('Escape');
  // These games lie on the path of the team that is now out, up to the final.
  for (const gone of ['RD2_EAST_1', 'RD4_EAST_1', 'RD5_FINALFOUR_1']) {
    await expect(pickedIn(page, gone)).toHaveCount(0);
  }
  // This game is fed by others, so its pick must stay.
  await expect(pickedIn(page, 'RD2_EAST_2')).toHaveCount(1);
  await expect(champion).toHaveCount(0);
  // The row is still there, so the champion is not missing merely because the list has moved.
  await expect(entry).toBeVisible();

  const shared = page.waitForEvent('download');
  await press(page, 'Share', 'SHARE');
  await shared;
});

test('a pool is founded while its tournament is still to come, with an empty bracket in it', async ({
  page,
}) => {
  await signIn(page, ADA);
  await press(page, 'Create a league', /Bracket Rally/, 'CREATE A POOL');
  await page.getByLabel('Pool name').fill('Cider and Buzzers');
  await press(page, 'NEXT');
  await expect(page.getByText('Tap to fill out your bracket - 0 out of 63')).toBeVisible();
});
