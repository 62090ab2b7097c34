import type { Page } from '@playwright/test';
import {
  ADA,
  BEN,
  button,
  expect,
  LEAGUE,
  leagueCard,
  press,
  pretend,
  signIn,
  tab,
  test,
} from './fixtures';

/** A press that meets a hint on its way goes to neither, so each is waited for. */
async function closeHint(page: Page, text: string) {
  const hint = page.getByText(text);
  await hint.waitFor();
  await button(page, 'Close').last().click();
  await expect(hint).toHaveCount(0);
}

test('a mini is opened, gets the right it asks for, and is left and reported', async ({ page }) => {
  await signIn(page, ADA);
  await pretend(page, { outsideLinks: 'refused' });
  await tab(page, 'Minis').click();
  const dots = page.getByRole('img', { name: 'New' });
  await expect(dots).toHaveCount(3);
  await closeHint(page, 'Small apps, for your leagues');
  await press(page, 'Save Season records', /^Lineup check/);

  // Without the right it does what it can.
  await page.getByRole('dialog', { name: 'Manage Permissions' }).waitFor();
  await button(page, 'Close').last().click();
  await expect(page.getByText(/needs? a look|ready to play/)).toBeVisible();
  await expect(page.getByText(/To be reminded before kickoff/)).toBeVisible();
  await closeHint(page, 'Choose League');
  await closeHint(page, 'Data Sharing');
  await press(page, 'Manage mini', 'Manage Permissions', 'SELECT ALL', 'APPLY');
  await page.getByRole('radio').nth(1).click();
  await press(page, 'Remind me', 'Cancel reminder');
  await expect(button(page, 'Remind me')).toBeVisible();

  await press(page, 'Manage mini', 'Report a bug');
  await expect(page.getByText('Email client not detected.')).toBeVisible();
  await press(page, 'Back');
  await expect(dots).toHaveCount(2);

  // The next visit begins with the saved one, and has nothing new.
  await tab(page, 'Fantasy').click();
  await tab(page, 'Minis').click();
  await expect(dots).toHaveCount(0);
  const first = page.getByRole('button', { name: /^(Players|Season records)/ }).first();
  await expect(first).toHaveText(/^Season records/);
  await page.reload();
  await tab(page, 'Minis').click();
  await expect(first).toHaveText(/^Season records/);
  await expect(dots).toHaveCount(0);
});

test('no other file runs than the published one, and who is sent a mini can open it', async ({
  page,
  openAs,
}) => {
  await signIn(page, ADA);
  const file = '**/coin_toss.container.bundle';
  await page.route(file, (route) =>
    route.fulfill({
      headers: { 'access-control-allow-origin': '*' },
      body: 'globalThis.hasRun = true;',
    }),
  );
  await tab(page, 'Minis').click();
  await closeHint(page, 'Small apps, for your leagues');
  await press(page, /^Coin toss/);
  await closeHint(page, 'Choose League');
  await button(page, 'Try again').waitFor();
  expect(await page.evaluate('globalThis.hasRun')).toBeUndefined();
  await page.unroute(file);
  await press(page, 'Try again');
  await page.getByRole('radio', { name: 'ben' }).click();
  await press(page, 'Toss the coin');
  await expect(page.getByText(/^(You begin|ben begins)$/)).toBeVisible();

  await press(page, 'Manage mini', 'Share to chat');
  await page.getByRole('dialog').getByText(LEAGUE).click();
  await press(page, 'SHARE', 'Send');

  const ben = await openAs(BEN);
  await leagueCard(ben).click();
  await press(ben, 'Chat', /^Coin toss/);
  await expect(ben.getByText('Who do you toss with?')).toBeVisible();
  // It leads back into the chat, where the mini's card is.
  await press(ben, 'Back', /^Coin toss/);
  await expect(ben.getByText('Who do you toss with?')).toBeVisible();
});
