/*
 * Follows one team's points through two basketball leagues, one where a game is picked and one
 * where it is locked in. The choices are made on a Thursday, then the clock moves to late Sunday.
 * The server's own count is read straight from its state, and the team screen, the matchup and the
 * league list must show it, to the team's owner and to her opponent.
 */
import type { Page } from '@playwright/test';
import { findPerson } from '../sandbox/accounts/contacts';
import { afterThursday, nextThursday } from '../sandbox/fixtures/thursday';
import { rostersOf } from '../sandbox/leagues/state';
import { ADA, BEN, expect, findPlace, leagueCard, openTeam, signIn, test } from './fixtures';
import type { Platform } from './platform';

/**
 * `starters` is how many rows count towards the sum, and `mark` names the group that shows the
 * chosen game.
 */
const GAME_PICK = { name: 'Hardwood Social', starters: 9, mark: 'Chosen game' };
const LOCK_IN = { name: 'Paint Job', starters: 6, mark: 'Locked game' };

/** The league list draws only the rows that are near the screen. */
async function showInList(page: Page, name: string) {
  const card = leagueCard(page, name);
  // The wheel scrolls whatever lies under the mouse, so the mouse must be over the list first.
  await page.mouse.move(200, 400);
  await expect(async () => {
    // Scrolls only while the card is missing; a short wait then lets new rows be drawn before the
    // next try.
    if ((await card.count()) === 0) await page.mouse.wheel(0, 300);
    await expect(card).toBeAttached({ timeout: 300 });
  }).toPass();
  await card.scrollIntoViewIfNeeded();
}

const back = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).click();

async function sumOfStarters(page: Page, count: number) {
  const rows = await page.getByTestId('counted-points').allInnerTexts();
  // Rows after the starters do not count, and a text without a number counts as 0. Both this and
  // readPoints give two decimals, so they compare as text: '31.5', '-' and '8' make '39.50'.
  return rows
    .slice(0, count)
    .reduce((sum, text) => sum + (Number.parseFloat(text) || 0), 0)
    .toFixed(2);
}

/** What the server counts for her team in the present week. */
async function readPoints(platform: Platform, name: string) {
  const { world } = await platform.start();
  const state = [...world.leagues.values()].find(({ league }) => league.name === name)!;
  const [{ roster_id: id }] = rostersOf(state, findPerson(world, 'ada')!.user_id);
  return state.legs.get(state.league.settings.leg)!.get(id)!.points!.toFixed(2);
}

test('a picked and a locked game give the same points everywhere', async ({
  page,
  platform,
  openAs,
}) => {
  // Three days after Thursday is Sunday, and 23.75 hours is a quarter to midnight.
  const [thursday, lateOnSunday] = [nextThursday(), afterThursday(3, 23.75)];
  await platform.reset({ now: thursday });
  await signIn(page, ADA);
  const mate = await openAs(BEN);
  // Brings the card into his list now, because the later checks look at it without scrolling.
  await showInList(mate, LOCK_IN.name);

  for (const league of [GAME_PICK, LOCK_IN]) {
    await showInList(page, league.name);
    await openTeam(page, league.name);
    const cell = page.getByTestId('open-game').first();
    // Until the games and the choices are all there, another one may be the first.
    await findPlace(cell);
    const [opponent] = (await cell.innerText()).match(/(vs |@)\w+/)!;
    await cell.click();
    if (league === LOCK_IN) await page.getByRole('button', { name: 'LOCK', exact: true }).click();
    await expect(page.getByText('Pick Saved!')).toBeVisible();
    await expect(
      page.getByRole('group', { name: league.mark }).getByText(opponent).first(),
    ).toBeVisible();
    // The second league's team stays open, which is why the next loop starts with it and opens
    // only the other.
    if (league === GAME_PICK) await back(page);
  }

  // Late on Sunday every game is over, and the week is not yet.
  await platform.control('clock', { now: lateOnSunday });
  for (const league of [LOCK_IN, GAME_PICK]) {
    if (league === GAME_PICK) await openTeam(page, league.name);
    // The server's points are read once, so the games must have ended before that.
    await expect(page.getByRole('button', { name: /Final [WL]/ }).first()).toBeVisible();
    const points = await readPoints(platform, league.name);
    await expect.poll(() => sumOfStarters(page, league.starters)).toBe(points);
    await expect(leagueCard(mate, league.name)).toContainText(points);

    await page.getByRole('tab', { name: 'MATCH' }).click();
    await expect(page.getByTestId('team-score').first()).toHaveText(points);
    await back(page);
    await expect(leagueCard(page, league.name)).toContainText(points);

    // The two play each other, so her points are the second of his matchup.
    await leagueCard(mate, league.name).click();
    await mate.getByRole('tab', { name: 'MATCH' }).click();
    await expect(mate.getByTestId('team-score').nth(1)).toHaveText(points);
    await back(mate);
  }
});
