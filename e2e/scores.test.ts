/*
 * Walks through the scores as ada: from the day's games to the current week and the standings, and
 * then through a chosen order of sports and a conference of college games. Both tests first get
 * past an introduction that greets her on the tab.
 */
import { ADA, button, expect, press, signIn, tab, test } from './fixtures';

/**
 * Makes /TOP.*MLB/ of "TOP" and "MLB": other tabs may stand between them, but the order has to be
 * kept.
 */
const sportTabs = (names: string[]) => new RegExp(names.join('.*'));

test('the day’s games lead to their week, and from there to the standings', async ({ page }) => {
  await signIn(page, ADA);
  await tab(page, 'Scores').click();
  // The hint about the menu lies over the days.
  await button(page, 'Close').last().click();
  await expect(page.getByText('Top Games')).toBeVisible();

  await press(page, 'GO TO NFL');
  await expect(
    page.getByRole('tab', { name: /^CURRENT ?WEEK \d+$/, selected: true }),
  ).toBeVisible();
  await press(page, 'STANDINGS');
  await page.getByRole('radio', { name: 'League' }).click();
  await expect(page.getByRole('row')).toHaveCount(33);
  await press(page, 'Close');

  // A week chosen by hand is left behind by the next jump.
  await tab(page, 'WEEK 1').first().click();
  await tab(page, 'TOP').click();
  await press(page, 'GO TO NFL');
  await expect(page.getByRole('tab', { name: /^CURRENT/, selected: true })).toBeVisible();
});

test('college games are narrowed to a conference, and the sports keep the user’s order', async ({
  page,
}) => {
  await signIn(page, ADA);
  await tab(page, 'Scores').click();
  await page.getByText('START', { exact: true }).click();
  await page.getByRole('checkbox', { name: /MLB/ }).click();
  await page.getByRole('checkbox', { name: /CFB/ }).click();
  await press(page, 'Next');
  await press(page, 'Done');
  const list = page.getByRole('tablist').filter({ hasText: 'TOP' });
  // The sports ticked come first, in the order of ticking, and NFL, which was not ticked, comes
  // after them.
  await expect(list).toHaveText(sportTabs(['TOP', 'MLB', 'CFB', 'NFL']));

  await tab(page, 'CFB').click();
  await tab(page, 'TOP 25').click();
  await page.getByRole('radio', { name: 'Coastal' }).click();
  await expect(page.getByRole('tab', { name: 'Coastal', selected: true })).toBeVisible();

  // The order has to be remembered beyond the running page, so it is checked again after a fresh
  // start.
  await page.reload();
  await expect(list).toHaveText(sportTabs(['TOP', 'MLB', 'CFB', 'NFL']));
});
