/*
 * Walks through the app with keys instead of clicks where it can, and checks after each opening
 * where the focus has gone. The accessibility check runs on several screens along the way and has
 * to come back with an empty list.
 */
import type { Page } from '@playwright/test';
import { findViolations } from './accessibility';
import { ADA, expect, leagueCard, signIn, test } from './fixtures';

/** What has come to the front takes the focus itself, and the key leads on from there. */
async function pressTab(page: Page) {
  // Waits until the focus has arrived on something that only a script can focus. A Tab sent
  // earlier would set out from wherever the focus was before.
  await expect(page.locator('[tabindex="-1"]:focus')).toHaveCount(1);
  await page.keyboard.press('Tab');
}

test('the keyboard leads through the app, and the browser’s buttons stay inside', async ({
  page,
}) => {
  await signIn(page, ADA);
  await leagueCard(page).press('Enter');
  const team = page.getByRole('tab', { name: 'TEAM' });
  await team.waitFor();
  await pressTab(page);
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeFocused();
  await team.press('Space');
  await expect(team).toHaveAttribute('aria-selected', 'true');
  await page
    .getByRole('button', { name: /^Move / })
    .first()
    .waitFor();
  expect(await findViolations(page)).toEqual([]);
  await page.getByRole('tab', { name: 'LEAGUE' }).press('Space');
  expect(await findViolations(page)).toEqual([]);

  await page.getByRole('tab', { name: 'PLAYERS' }).press('Space');
  await page.getByRole('tab', { name: 'Available' }).press('Space');
  const positions = page.getByRole('radiogroup', { name: 'Position' });
  // The arrow moves the focus within the group, from the first position to the second. The Tab
  // after it must leave the group altogether and not stop at the third.
  await positions.getByRole('radio').first().press('ArrowRight');
  await expect(positions.getByRole('radio').nth(1)).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(positions.locator(':focus')).toHaveCount(0);

  // Going back has to return the focus to the card that opened the league, not to the top of the
  // page.
  await page.goBack();
  await expect(leagueCard(page)).toBeFocused();
  await page.goForward();
  await leagueCard(page).click();
  await expect(team).toBeVisible();
});

test('on a tablet, the open drawer has the focus to itself', async ({ page }) => {
  await page.setViewportSize({ width: 1194, height: 834 });
  await signIn(page, ADA);
  expect(await findViolations(page)).toEqual([]);

  const profile = page.getByRole('button', { name: 'Profile' });
  await profile.press('Enter');
  const first = page.getByRole('button', { name: 'Enlarge your picture' });
  await first.waitFor();
  await pressTab(page);
  await expect(first).toBeFocused();
  expect(await findViolations(page)).toEqual([]);
});
