import type { Locator } from '@playwright/test';
import { ADA, BEN, expect, LEAGUE, leagueCard, openTeam, signIn, test } from './fixtures';

const STARTER = 'Wendell Whitlock';
const RESERVE = 'Jalen Vale';

const slotOf = (player: string, slot: string) => `Move ${player}, ${slot}`;

const countPictures = (place: Locator) =>
  place
    .locator('img')
    .evaluateAll((all) => all.filter((one) => (one as HTMLImageElement).naturalWidth > 0).length);

test('a lineup change is still there after a reload, and league mates see it at once', async ({
  page,
  openAs,
}) => {
  await signIn(page, ADA);
  await expect(leagueCard(page)).toContainText('Gravy Train Express');
  await expect.poll(() => countPictures(leagueCard(page))).toBeGreaterThanOrEqual(2);

  const mate = await openAs(BEN);
  await leagueCard(mate).click();
  await expect(mate.getByText('W. Whitlock')).toBeVisible();

  await openTeam(page);
  await page.getByRole('button', { name: slotOf(RESERVE, 'BN') }).click();
  await page.getByRole('button', { name: `QB: ${STARTER}` }).click();
  await expect(page.getByRole('button', { name: slotOf(RESERVE, 'QB') })).toBeVisible();
  await expect(mate.getByText('J. Vale')).toBeVisible();
  await expect(mate.getByText('W. Whitlock')).toBeHidden();

  await page.reload();
  await expect(page.getByText(LEAGUE)).toBeVisible();
  await expect(page.getByRole('button', { name: slotOf(RESERVE, 'QB') })).toBeVisible();
});

test('a refused lineup is taken back, with the reason', async ({ page, platform }) => {
  await signIn(page, ADA);
  await openTeam(page);
  const message = 'Lineups are locked while scores are checked';
  await platform.control('refuse', { operation: 'roster_update_starters', message });
  await platform.control('refuse', { operation: 'update_matchup_leg', message });
  await page.getByRole('button', { name: slotOf(RESERVE, 'BN') }).click();
  await page.getByRole('button', { name: `QB: ${STARTER}` }).click();
  await expect(page.getByText(message)).toBeVisible();
  await expect(page.getByRole('button', { name: slotOf(STARTER, 'QB') })).toBeVisible();
  await expect(page.getByRole('button', { name: slotOf(RESERVE, 'BN') })).toBeVisible();
});
