/*
 * Swaps the starting quarterback with one from the bench and checks who holds the place
 * afterwards, under good and bad conditions. When saving works, a league mate's open page shows
 * the swap and a reload keeps it. When the server refuses, the old lineup returns with the reason.
 * When no answer comes, the page must end up with what the server holds, whichever of the two that
 * is.
 */
import type { Locator } from '@playwright/test';
import {
  ADA,
  BEN,
  expect,
  LEAGUE,
  leagueCard,
  openTeam,
  reloadTeam,
  signIn,
  test,
} from './fixtures';

const STARTERS_PLACE = /^QB W. Whitlock/;
const STARTER = 'Wendell Whitlock';
const RESERVE = 'Jalen Vale';

/**
 * The button's label carries the player's current slot, so finding it under another slot proves
 * that the player has moved.
 */
const slotOf = (player: string, slot: string) => `Move ${player}, ${slot}`;

/**
 * Counts pictures that have really loaded: an image that is pending or broken has a natural width
 * of 0.
 */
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
  // Asks repeatedly, since the pictures arrive after the card's text.
  await expect.poll(() => countPictures(leagueCard(page))).toBeGreaterThanOrEqual(2);

  const mate = await openAs(BEN);
  await leagueCard(mate).click();
  await expect(mate.getByText('W. Whitlock')).toBeVisible();

  await openTeam(page);
  await page.getByRole('button', { name: slotOf(RESERVE, 'BN') }).click();
  await page.getByRole('button', { name: STARTERS_PLACE }).click();
  await expect(page.getByRole('button', { name: slotOf(RESERVE, 'QB') })).toBeVisible();
  // The starter stands above the one on the bench.
  const names = mate.getByText(/^(W\. Whitlock|J\. Vale)$/);
  await expect(names.first()).toHaveText('J. Vale');
  await expect(names.last()).toHaveText('W. Whitlock');

  await reloadTeam(page);
  await expect(page.getByText(LEAGUE)).toBeVisible();
  await expect(page.getByRole('button', { name: slotOf(RESERVE, 'QB') })).toBeVisible();
});

test('a refused lineup is taken back, with the reason', async ({ page, platform }) => {
  await signIn(page, ADA);
  await openTeam(page);
  const message = 'Lineups are locked while scores are checked';
  // Both operations are refused with the same message, so the reason shows whichever of them the
  // app hears from first.
  await platform.control('refuse', { operation: 'roster_update_starters', message });
  await platform.control('refuse', { operation: 'update_matchup_leg', message });
  await page.getByRole('button', { name: slotOf(RESERVE, 'BN') }).click();
  await page.getByRole('button', { name: STARTERS_PLACE }).click();
  await expect(page.getByText(message)).toBeVisible();
  await expect(page.getByRole('button', { name: slotOf(STARTER, 'QB') })).toBeVisible();
  await expect(page.getByRole('button', { name: slotOf(RESERVE, 'BN') })).toBeVisible();
});

// The expected quarterback depends on whether the change got through. With "hang" nothing was
// saved, so Whitlock stays; with "lose" it was saved and only the answer went missing, so Vale has
// the place.
for (const { fault, when, quarterback } of [
  { fault: 'hang', when: 'never answers', quarterback: STARTER },
  { fault: 'lose', when: 'saves and its answer is lost', quarterback: RESERVE },
]) {
  test(`the lineup is the server's when it ${when}`, async ({ page, platform }) => {
    await page.clock.install();
    await signIn(page, ADA);
    await openTeam(page);
    await platform.control(fault, { operation: 'update_matchup_leg' });
    await page.getByRole('button', { name: slotOf(RESERVE, 'BN') }).click();
    await page.getByRole('button', { name: STARTERS_PLACE }).click();
    // Only the silent server needs time to pass: ten seconds bring the notice of a delay, three
    // more minutes the end of waiting. The page's clock is moved, so the test itself doesn't wait.
    if (fault === 'hang') {
      await expect(page.getByText('Updating...')).toBeVisible();
      await page.clock.fastForward('00:10');
      await expect(page.getByText('taking longer than usual')).toBeVisible();
      await page.clock.fastForward('03:00');
    }

    await expect(page.getByText('we’ve reloaded what it has saved')).toBeVisible();
    await expect(page.getByText('Updating...')).toBeHidden();
    await expect(page.getByRole('button', { name: slotOf(quarterback, 'QB') })).toBeVisible();
    // A second look after a reload makes sure that the page wasn't just showing its own guess.
    await reloadTeam(page);
    await expect(page.getByRole('button', { name: slotOf(quarterback, 'QB') })).toBeVisible();
  });
}
