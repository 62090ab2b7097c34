/*
 * Takes a staff account through the developer tools, which open after a code is pressed on a
 * keypad under the account page. The tests change the environment, export the store and set up a
 * mini. Two of them gather tokens with watchTokens before the sign-in and then search the storage
 * or the export for them.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { people } from '../scripts/sign_in.mjs';
import { button, expect, fillSignIn, press, readStorage, tab, test, watchTokens } from './fixtures';
import { dragByMouse } from './gestures';

const STAGING = 'staging.tavolen.example';

async function openKeypad(page: Page) {
  await press(page, 'Profile');
  await press(page, 'Account');
  await press(page, 'Developer');
}

/**
 * Expects a signed-in app that shows Profile. It ends once the heading is there, so a caller can
 * press a tool at once.
 */
async function unlock(page: Page) {
  await openKeypad(page);
  for (const digit of '159357') await press(page, digit);
  await expect(page.getByText('Developer Settings')).toBeVisible();
}

test('staff unlock the tools, move to another environment, and come back signed in', async ({
  page,
}) => {
  // The app starts four times.
  test.slow();
  const tokens = watchTokens(page);
  await page.goto('/');
  await fillSignIn(page, people.felix);
  await unlock(page);
  await press(page, STAGING);

  // The start button shows that the move has signed the person out. What is kept across it may
  // hold neither a token nor the name.
  await page.getByRole('button', { name: 'Get started' }).waitFor();
  const kept = await readStorage(page);
  expect(kept).toContain('dev_auth_data');
  for (const secret of [...tokens, people.felix.name]) expect(kept).not.toContain(secret);

  await fillSignIn(page, people.felix);
  await unlock(page);
  await press(page, 'localhost');
  await expect(page.getByText(/Autologin successful.\s+Welcome to localhost/)).toBeVisible();
  await unlock(page);

  // No digits are pressed after this reload: the way to the keypad has to lead straight to the
  // tools.
  await page.reload();
  await openKeypad(page);
  await expect(page.getByText('Developer Settings')).toBeVisible();
});

test('the store is shown and handed out without its token', async ({ page }) => {
  const tokens = watchTokens(page);
  await page.goto('/');
  await fillSignIn(page, people.felix);
  await unlock(page);
  await page.getByRole('radio', { name: 'State' }).click();
  await page.getByRole('button', { name: /^auth/ }).click();
  await expect(page.getByText('"[hidden]"')).toBeVisible();

  const file = page.waitForEvent('download');
  await press(page, 'Share');
  const shared = await readFile(await (await file).path(), 'utf8');
  expect(JSON.parse(shared).auth.user.display_name).toBe(people.felix.name);
  // Without this count the loop below would pass on an empty set and prove nothing.
  expect(tokens.size).toBe(1);
  for (const token of tokens) expect(shared).not.toContain(token);
});

test('whoever builds a mini gets a panel that stays above all screens', async ({ page }) => {
  await page.goto('/');
  await fillSignIn(page, people.felix);
  await unlock(page);
  await page.getByLabel('Team', { exact: true }).fill('lakeside');
  await page.keyboard.press('Enter');
  await page.getByRole('switch', { name: 'Dev Mode' }).click();

  await page.reload();
  await tab(page, 'Minis').click();
  await button(page, 'Close').last().click();
  await press(page, 'Developer menu', 'Toggle Minis Overlay');
  const panel = page.getByText('Team: lakeside');
  await dragByMouse(panel, 180, 500);
  // The box is measured anew on each try, so the check passes once the panel has come to lie more
  // than 400 pixels down.
  await expect.poll(async () => (await panel.boundingBox())!.y).toBeGreaterThan(400);
  await press(page, /My Custom Developer Mini$/, 'Reload the minis');
  await expect(page.getByText('Waiting for connection...')).toBeVisible();
  await expect(panel).toBeVisible();
});
