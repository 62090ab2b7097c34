/*
 * Follows league settings from the commissioner's change to what others see of it. Ada renames and
 * later deletes a league while ben has it open; he finds the new name, may read the values but not
 * change them, and loses the screen when the league goes. A second test takes leagues off ada's
 * own list and reloads to see that they stay off.
 */
import type { Page } from '@playwright/test';
import {
  ADA,
  BEN,
  button,
  dismissDraftNotice,
  expect,
  leagueCard,
  press,
  signIn,
  tab,
  test,
} from './fixtures';

const LEAGUE = 'Back Porch Bowl';
const RENAMED = 'Front Porch Bowl';

async function openSettings(page: Page, league: string) {
  await leagueCard(page, league).click();
  await press(page, 'League settings');
}

test('a new name reaches a member, who reads the settings, until the league is deleted', async ({
  page,
  openAs,
}) => {
  await signIn(page, ADA);
  const mate = await openAs(BEN);
  for (const one of [page, mate]) await dismissDraftNotice(one);
  await openSettings(page, LEAGUE);
  await button(page, /^League settings Waivers/).click();
  await page.getByLabel('League name').fill(RENAMED);
  await page.getByRole('radio', { name: /^Keeper/ }).click();
  // The search is kept inside the group and the text must match exactly, since a plain "3" would
  // also be found in a number such as 13.
  await page
    .getByRole('radiogroup', { name: 'Max keepers' })
    .getByText('3', { exact: true })
    .click();
  await press(page, 'SAVE');
  await expect(page.getByRole('heading', { name: RENAMED })).toBeVisible();

  await openSettings(mate, RENAMED);
  await expect(tab(mate, 'COMMISH')).toHaveCount(0);
  await button(mate, /^League settings Waivers/).click();
  await expect(mate.getByText('Only a commissioner can change them')).toBeVisible();
  await expect(mate.getByText('Keeper', { exact: true })).toBeVisible();
  // Climbs two elements up from the label, to what holds the label and its value together.
  await expect(mate.getByText('Max keepers').locator('xpath=../..')).toContainText('3');

  await tab(page, 'COMMISH').click();
  await button(page, /^Reset league/).click();
  await press(page, 'Cancel');
  await button(page, /^Delete league/).click();
  const name = page.getByLabel('Enter the league’s name to confirm');
  // Part of the name leaves the button disabled. The whole name is enough even in small letters,
  // as the next try shows.
  await name.fill('front porch');
  await expect(button(page, 'DELETE LEAGUE')).toBeDisabled();
  await name.fill('front porch bowl');
  await press(page, 'DELETE LEAGUE');
  await expect(leagueCard(page)).toBeVisible();
  await expect(leagueCard(page, RENAMED)).toHaveCount(0);
  await expect(mate.getByText('Only a commissioner can change them')).toHaveCount(0);
});

test('a league is hidden or left, and stays away after a reload', async ({ page }) => {
  await signIn(page, ADA);
  for (const [league, way] of [
    ['Finders Keepers', 'Hide league'],
    ['The Long Haul', 'Leave league'],
  ]) {
    await openSettings(page, league);
    await press(page, way, 'Confirm');
    await expect(leagueCard(page)).toBeVisible();
    await expect(leagueCard(page, league)).toHaveCount(0);
  }
  await page.reload();
  // Waits for some card before counting, because a page that is still loading has none and would
  // pass the check below.
  await expect(leagueCard(page)).toBeVisible();
  await expect(
    leagueCard(page, 'Finders Keepers').or(leagueCard(page, 'The Long Haul')),
  ).toHaveCount(0);
});
