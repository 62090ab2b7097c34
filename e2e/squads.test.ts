import type { Page } from '@playwright/test';
import { ADA, BEN, button, expect, openPicksBoard, press, signIn, tab, test } from './fixtures';

/** Squads play for money, which has terms of its own. */
async function agree(page: Page) {
  await page.getByText(/^Paid-Entry Contests/).click();
  await press(page, 'CONFIRM');
}

test('a squad is founded, joined, renamed, led by somebody else and disbanded', async ({
  page: ada,
  openAs,
}) => {
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await openPicksBoard(ada);
  await press(ada, 'Create a squad');
  await ada.getByLabel('Squad name').fill('Late Swappers');
  await ada.keyboard.press('Enter');
  await agree(ada);
  await press(ada, 'INVITE ben', 'Back');

  await openPicksBoard(ben);
  await press(ben, 'Chat of Late Swappers', 'JOIN');
  await agree(ben);

  await press(ada, 'Squad settings', 'Late Swappers, rename');
  await ada.getByLabel('Squad name').fill('Early Birds');
  await press(ada, 'SAVE');
  await press(ben, 'Chat of Early Birds', 'Squad picks', 'Back');

  await press(ada, 'Squad settings');
  await tab(ada, 'CAPTAIN').click();
  await press(ada, /^New captain/, 'ben', 'Confirm');
  await expect(ada.getByText('@ben is the captain now')).toBeVisible();
  await expect(tab(ada, 'CAPTAIN')).toHaveCount(0);

  await press(ben, 'Squad settings', 'Squad settings');
  await tab(ben, 'CAPTAIN').click();
  await press(ben, /^Disband squad/);
  await expect(button(ben, 'DISBAND')).toBeDisabled();
  await ben.getByLabel('Enter squad name for confirmation').fill('early birds');
  await press(ben, 'DISBAND');
  await expect(button(ben, 'Create a squad')).toBeVisible();
});
