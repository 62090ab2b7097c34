/*
 * Brings the same promotion to Ben in three ways, by a wrapped link, by typing its code and by an
 * invitation, and follows it to the deposit or to the banner on the picks board. Wherever money is
 * paid, payByCard goes through the payment frame and is told which of its buttons to end with. A
 * cancelled payment must leave the banner in place; a completed one removes it.
 */
import type { Page } from '@playwright/test';
import { balancesOf } from '../sandbox/wallet/ledger';
import {
  BEN,
  button,
  DENVER,
  expect,
  openLink,
  openPicksBoard,
  press,
  pretend,
  signIn,
  tab,
  test,
} from './fixtures';

async function payByCard(page: Page, ending: string) {
  await expect(page.getByText('+$100 match • $200 in your wallet')).toBeVisible();
  await press(page, /^New Debit or Credit Card/);
  const frame = page.frameLocator('iframe[title="Payment"]');
  const end = frame.getByRole('button', { name: ending });
  await end.waitFor();
  await expect(page.getByText('Connecting...')).toBeHidden();
  await end.click();
}

test('the promotion of a link waits on the picks board until a deposit has brought it', async ({
  page,
  platform,
}) => {
  test.slow();
  await signIn(page, BEN);
  await pretend(page, { permissions: { LOCATION: 'granted' }, position: DENVER });
  const { world } = await platform.start();
  const ben = [...world.people.values()].find(({ display_name }) => display_name === 'ben')!;

  // Encoded, so that the inner link's own "?" and "=" stay within the one parameter.
  const deeplink = encodeURIComponent('vevoreruza://onboarding/picks?promoCode=WELCOME100');
  await openLink(page, `https://tavolen.example/hello?deeplink=${deeplink}`);
  await openPicksBoard(page);
  const banner = button(page, /^DEPOSIT MATCH BONUS .* WELCOME100$/);
  await expect(banner).toBeVisible();
  // The promotion has to outlast a fresh start of the app, not just a change of screen.
  await page.reload();
  await press(page, 'CLOSE');
  await banner.click();

  await payByCard(page, 'I change my mind');
  await expect(page.getByText('Transaction Canceled')).toBeVisible();
  await press(page, 'DONE');
  await banner.click();
  await payByCard(page, 'PAY');
  await expect(page.getByText('$200.00 credited to your wallet')).toBeVisible();
  // The ledger counts in cents: $100 paid and $100 matched are 20000.
  expect(balancesOf(world, ben.user_id).total).toBe(200_00);
  await press(page, 'DONE');
  await expect(banner).toBeHidden();
});

test('after the deposit that used a code, the way goes on to the picks', async ({ page }) => {
  test.slow();
  await signIn(page, BEN);
  await pretend(page, { permissions: { LOCATION: 'granted' }, position: DENVER });
  await tab(page, 'VUZER').click();
  await press(page, 'HAVE A CODE?', 'CHECK LOCATION');
  await page.getByRole('textbox', { name: 'Promo code' }).fill('WELCOME100');
  await press(page, 'APPLY', 'DEPOSIT NOW');
  await payByCard(page, 'PAY');
  await press(page, 'DONE');
  await expect(page.getByText('Have a promo code?')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'VUZER' })).toBeVisible();
});

test('an invitation to the picks asks where one is, and its promotion waits on the board', async ({
  page,
}) => {
  await signIn(page, BEN);
  await pretend(page, { permissions: { LOCATION: 'granted' }, position: DENVER });
  await openLink(page, 'https://links.tavolen.example/i?type=picks_invite&promo=WELCOME100');
  await press(page, 'PLAY NOW', 'CHECK LOCATION');
  await expect(button(page, /^DEPOSIT MATCH BONUS .* WELCOME100$/)).toBeVisible();
});
