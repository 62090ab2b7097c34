/*
 * Runs the app in a window of 1440 by 900, with Ada signed in before each test, and checks what
 * mouse and keyboard do there. One test closes pages by a press beside them and by Escape, the
 * other opens a message's menu by a right click. Both begin at the league card.
 */
import type { Page } from '@playwright/test';
import { ADA, button, expect, leagueCard, signIn, tab, test } from './fixtures';

test.use({ viewport: { width: 1440, height: 900 } });
test.beforeEach(({ page }) => signIn(page, ADA));

const pressBeside = (page: Page) => page.mouse.click(100, 500);
const pressEscape = (page: Page) => page.keyboard.press('Escape');

test('a press beside a page and Escape close it, and ask first where something is unsaved', async ({
  page,
}) => {
  const question = page.getByText('Leave without saving?');
  for (const leave of [pressBeside, pressEscape]) {
    await leagueCard(page).click();
    await button(page, 'League settings').click();
    await button(page, /^My team/i).click();
    const name = page.getByRole('textbox', { name: 'Team name' });
    await name.fill('Leftovers');
    // A page that is closed over it loses nothing of it.
    await page.evaluate(`openScreen('WalletIndexScreen')`);
    const wallet = page.getByTestId('route:WalletIndexScreen');
    // Hovering waits until the page has stopped moving, so the gesture meets it in place.
    await wallet.hover();
    await leave(page);
    await expect(wallet).toHaveCount(0);

    // With the wallet gone, the same gesture reaches the form, whose changed name raises the
    // question.
    await leave(page);
    await expect(question).toBeVisible();
    await pressEscape(page);
    await expect(question).toBeHidden();
    await expect(name).toHaveValue('Leftovers');
    await leave(page);
    await button(page, 'Leave').click();
    await expect(name).toHaveCount(0);
    await page.goBack();
  }
});

test('a right click opens a message’s menu beside it', async ({ page }) => {
  await leagueCard(page).click();
  await button(page, 'Chat').first().click();
  const message = page.getByText('You said that last week.');
  await message.click({ button: 'right' });
  const reply = button(page, 'Reply').last();
  const [{ x, y }, menu] = [(await message.boundingBox())!, (await reply.boundingBox())!];
  // Measured between the upper left corners: 180 across and 240 down make exactly 300, which
  // already fails.
  expect(Math.hypot(menu.x - x, menu.y - y)).toBeLessThan(300);
  await pressEscape(page);
  await expect(page.getByRole('dialog', { name: 'Message menu' })).toHaveCount(0);
  await expect(tab(page, 'Feed')).toBeVisible();
});
