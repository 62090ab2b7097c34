import type { Page } from '@playwright/test';
import { balancesOf } from '../sandbox/wallet/ledger';
import {
  ADA,
  BEN,
  button,
  DENVER,
  expect,
  openLink,
  press,
  pretend,
  signIn,
  test,
} from './fixtures';
import type { Platform } from './platform';

const SEATTLE = { latitude: 47.6, longitude: -122.3 };

const text = (page: Page, words: string | RegExp) => page.getByText(words).last();

/** What covers a page while it loads would take the press. */
async function onPaymentPage(page: Page, name: string) {
  const target = page.frameLocator('iframe[title="Payment"]').getByRole('button', { name });
  await target.waitFor();
  await expect(page.getByText('Connecting...')).toBeHidden();
  await target.click();
}

const WENT_THROUGH = 'This has gone through already. Do it once more?';

const method = (page: Page, name: RegExp) => page.getByRole('radio', { name });

async function readTotal(platform: Platform, name: string) {
  const { world } = await platform.start();
  const person = [...world.people.values()].find(({ display_name }) => display_name === name)!;
  return balancesOf(world, person.user_id).total / 100;
}

async function openDeposit(page: Page, person: typeof ADA) {
  await signIn(page, person);
  await pretend(page, {
    permissions: { LOCATION: 'granted' },
    position: DENVER,
    outsideLinks: 'opened',
  });
  await openLink(page, 'vevoreruza://wallet/deposit');
  await text(page, 'PAY WITH').waitFor();
}

/** In another app, which leads back by a link. */
async function payOutside(page: Page, platform: Platform) {
  await expect(text(page, 'PAY WITH')).toBeHidden();
  const { world, urls } = await platform.start();
  const { id } = [...world.payments.values()].at(-1)!;
  const body = JSON.stringify({ ending: 'done' });
  await fetch(`${urls.api}/pay/${id}`, { method: 'POST', body });
  await openLink(page, `vevoreruza://wallet/deposit_return_redirect?PPP_TransactionID=${id}`);
  await expect(text(page, '$100.00 credited to your wallet')).toBeVisible();
}

/** From the receipt back out, and to another deposit. */
async function depositAgain(page: Page) {
  await press(page, 'DONE');
  await expect(button(page, 'DONE')).toBeHidden();
  await openLink(page, 'vevoreruza://wallet/deposit');
}

test('money comes from each saved method, and each way out of a payment ends in the truth', async ({
  page,
  platform,
}) => {
  test.slow();
  await openDeposit(page, ADA);
  const total = await readTotal(platform, 'ada');

  // The first bank account is chosen already.
  await method(page, /^\$20$/).click();
  await press(page, 'DEPOSIT $20');
  await onPaymentPage(page, 'The account is empty');
  await onPaymentPage(page, 'GO BACK');
  await expect(text(page, 'Insufficient Funds')).toBeVisible();
  await depositAgain(page);

  await method(page, /Everyday Card/).click();
  await method(page, /^\$20$/).click();
  for (const [way, title] of [
    ['Something breaks', 'Transaction Error'],
    ['I change my mind', 'Transaction Canceled'],
  ]) {
    await press(page, 'DEPOSIT $20');
    await onPaymentPage(page, way);
    await expect(text(page, title)).toBeVisible();
    await press(page, 'Back');
  }
  expect(await readTotal(platform, 'ada')).toBe(total);

  await press(page, 'DEPOSIT $20');
  await onPaymentPage(page, 'PAY');
  await expect(text(page, '$20.00 credited to your wallet')).toBeVisible();
  await press(page, 'DONE');

  await page.evaluate(`openScreen('WalletIndexScreen')`);
  await press(page, 'DEPOSIT');
  await method(page, /Everyday Card/).click();
  await method(page, /^\$50$/).click();
  await press(page, 'DEPOSIT $50');
  await onPaymentPage(page, 'PAY');
  await press(page, 'DONE');
  await expect(page.getByLabel(`$${(total + 70).toFixed(2)}`)).toBeVisible();

  await press(page, 'DEPOSIT');
  await platform.control('refuse', { operation: 'interactive_bank_deposit' });
  await press(page, 'DEPOSIT $100');
  await expect(page.getByRole('alert')).toBeVisible();
  await pretend(page, { position: SEATTLE });
  await press(page, 'DEPOSIT $100', 'Cancel');
  expect(await readTotal(platform, 'ada')).toBe(total + 70);
});

test('a first deposit begins with a new card, account or service, and brings its promotion along', async ({
  page,
  platform,
}) => {
  test.slow();
  await openDeposit(page, BEN);
  await press(page, 'Add promo code');
  const code = page.getByRole('textbox', { name: 'Promo code' });
  await code.fill('LASTSUMMER');
  await press(page, 'CONTINUE');
  await expect(text(page, 'This code has expired.')).toBeVisible();
  await code.fill('WELCOME100');
  await press(page, 'CONTINUE');
  await expect(text(page, '+$100 match • $200 in your wallet')).toBeVisible();

  await press(page, '$100, enter custom amount');
  await page.getByRole('textbox', { name: 'Enter custom amount' }).fill('30');
  await press(page, 'SAVE', /^New Bank Account/);
  await onPaymentPage(page, 'PAY');
  await expect(text(page, '$60.00 credited to your wallet')).toBeVisible();
  expect(await readTotal(platform, 'ben')).toBe(60);
  await depositAgain(page);

  await press(page, /^New Debit or Credit Card/);
  await onPaymentPage(page, 'PAY');
  await expect(text(page, '$100.00 credited to your wallet')).toBeVisible();
  await depositAgain(page);

  await press(page, /^PayPal/, 'OK');
  await payOutside(page, platform);
  await depositAgain(page);
  await press(page, /^Venmo/);
  await payOutside(page, platform);
  expect(await readTotal(platform, 'ben')).toBe(360);
});

test('a service whose page comes too late for the browser to open it opens by another press', async ({
  page,
  platform,
}) => {
  // This browser refuses to tell where it is, which the demo makes up for.
  await signIn(page, BEN);
  await openLink(page, 'vevoreruza://wallet/deposit');
  await platform.control('delay', { operation: 'deposit', ms: 6000 });
  await press(page, /^PayPal/, 'OK');
  // Each look from outside would pass for another press, so the page looks by itself.
  await page.waitForFunction(() => document.body.textContent?.includes('Open the page?'));
  const opened = page.context().waitForEvent('page');
  await press(page, 'Open');
  const service = await opened;
  await press(service, 'PAY', 'GO BACK');
  await expect.poll(() => service.isClosed()).toBe(true);
  await expect(button(page, /^Deposit - PayPal/)).toBeVisible();
});

/** What the statement's page says is left, and what there was before. */
async function readStatement(page: Page) {
  const rows = await page.locator('tr').allInnerTexts();
  return rows.map(
    (row) => Number(row.split('$').at(-1)?.replace(',', '')) * (/-\$/.test(row) ? -1 : 1),
  );
}

/** By the way that everybody has. */
async function openWallet(page: Page) {
  await signIn(page, ADA);
  await pretend(page, { permissions: { LOCATION: 'granted' }, position: DENVER });
  await press(page, 'Profile', 'Account', 'Wallet');
}

const amountField = (page: Page) => page.getByRole('textbox', { name: 'Amount' });

async function withdrawToCard(page: Page, amount: number) {
  await press(page, 'WITHDRAW');
  await method(page, /Everyday Card/).click();
  await amountField(page).fill(`${amount}`);
  await press(page, `WITHDRAW $${amount}`);
}

/** With the same user's wallet in it. */
async function openAnotherTab(page: Page) {
  const other = await page.context().newPage();
  await other.goto(page.url());
  await pretend(other, { permissions: { LOCATION: 'granted' }, position: DENVER });
  await press(other, 'Profile', 'Account', 'Wallet');
  return other;
}

test('a $1 deposit shows that a new bank account is the own one, and comes back with the rest', async ({
  page,
  platform,
}) => {
  await platform.control('app_info', { enable_feature: {} });
  await openWallet(page);
  const total = await readTotal(platform, 'ada');
  await press(page, 'WITHDRAW');
  await amountField(page).fill('30');
  await press(page, /^New Bank Account/, 'CONTINUE');
  await onPaymentPage(page, 'PAY');
  await expect(text(page, 'Hold deposit, returned')).toBeVisible();
  await press(page, 'MAX');
  await expect(amountField(page)).toHaveValue('287.50');
  await amountField(page).fill('30');
  await expect(method(page, /Harbor Savings/)).toBeChecked();
  await press(page, 'WITHDRAW $31');
  await expect(text(page, /will be transferred to your Harbor Savings account/)).toBeVisible();
  await press(page, 'DONE');
  await expect(text(page, 'TOTAL')).toBeVisible();
  expect(await readTotal(platform, 'ada')).toBe(total - 30);
});

test('a withdrawal that takes long is paid once, for whoever goes back, reloads or presses again', async ({
  page,
  platform,
}) => {
  test.slow();
  await page.clock.install();
  await openWallet(page);
  const total = await readTotal(platform, 'ada');
  const withdraw = (amount: number) => withdrawToCard(page, amount);
  await platform.control('hang', { operation: 'cc_withdrawal' });
  await withdraw(20);
  await page.clock.fastForward('00:10');
  await expect(text(page, /^This is taking longer than usual/)).toBeVisible();
  await press(page, 'Back');
  await withdraw(20);

  await page.reload();
  await press(page, 'Profile', 'Account', 'Wallet');
  await withdraw(20);
  await expect(text(page, 'Your $20 may still be on its way. Send another?')).toBeVisible();
  await press(page, 'Cancel');
  await expect(button(page, 'WITHDRAW $20')).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(await readTotal(platform, 'ada')).toBe(total);
  await platform.control('release');
  await expect.poll(() => readTotal(platform, 'ada')).toBe(total - 20);
  await press(page, 'WITHDRAW $20');
  await expect(text(page, WENT_THROUGH)).toBeVisible();
  await press(page, 'No');
  await expect(text(page, /will be transferred to your Everyday Card account/)).toBeVisible();
  await press(page, 'DONE');

  await platform.control('hang', { operation: 'cc_withdrawal' });
  await withdraw(5);
  await press(page, 'Help with withdrawals');
  await platform.control('release');
  await expect(text(page, 'Your $5 is on its way')).toBeVisible();
  // Its form no longer waits there to be sent again.
  await press(page, 'Back');
  await expect(text(page, 'TOTAL')).toBeVisible();
  expect(await readTotal(platform, 'ada')).toBe(total - 25);
});

test('two tabs that pay at once pay once, and a bank’s page that broke off is looked up', async ({
  page,
  platform,
}) => {
  test.slow();
  await openWallet(page);
  const total = await readTotal(platform, 'ada');
  const other = await openAnotherTab(page);
  await platform.control('hang', { operation: 'cc_withdrawal' });
  const tabs = [page, other];
  for (const one of tabs) {
    await press(one, 'WITHDRAW');
    await method(one, /Everyday Card/).click();
    await amountField(one).fill('20');
  }
  await Promise.all(tabs.map((one) => press(one, 'WITHDRAW $20')));
  const second = await Promise.any(
    tabs.map(async (one) => {
      await text(one, 'Your $20 may still be on its way. Send another?').waitFor();
      return one;
    }),
  );
  await press(second, 'Cancel');
  await platform.control('release');
  const receipt = /will be transferred to your Everyday Card account/;
  await expect(text(second === page ? other : page, receipt)).toBeVisible();
  await press(second, 'WITHDRAW $20');
  await expect(text(second, WENT_THROUGH)).toBeVisible();
  await press(second, 'No');
  await expect(text(second, receipt)).toBeVisible();
  expect(await readTotal(platform, 'ada')).toBe(total - 20);
  await other.close();

  await press(page, 'DONE');
  const toNewBank = async () => {
    await press(page, 'WITHDRAW');
    await amountField(page).fill('30');
    await press(page, /^New Bank Account/);
  };
  await toNewBank();
  await page.frameLocator('iframe[title="Payment"]').getByRole('button', { name: 'PAY' }).waitFor();
  const { world, urls } = await platform.start();
  const { id } = [...world.payments.values()].at(-1)!;
  await fetch(`${urls.api}/pay/${id}`, { method: 'POST', body: '{"ending":"done"}' });
  await page.reload();
  await press(page, 'Profile', 'Account', 'Wallet');
  await toNewBank();
  await expect(text(page, WENT_THROUGH)).toBeVisible();
  await press(page, 'No');
  await expect(text(page, /Your withdrawal of/)).toBeVisible();
  expect(await readTotal(platform, 'ada')).toBe(total - 50);
});

test('a tab says that the other one still has a question about a payment, and finds what that has paid', async ({
  page,
  platform,
}) => {
  test.slow();
  await openWallet(page);
  const total = await readTotal(platform, 'ada');
  const other = await openAnotherTab(page);
  await platform.control('hang', { operation: 'cc_withdrawal' });
  await withdrawToCard(page, 20);
  await press(page, 'Back');
  await withdrawToCard(page, 30);
  await expect(text(page, 'Your $20 may still be on its way. Send another?')).toBeVisible();

  await withdrawToCard(other, 20);
  await expect(other.getByRole('alert')).toHaveText(/^Another tab is at the same step/);
  await press(page, 'Cancel');
  await platform.control('release');
  await expect.poll(() => readTotal(platform, 'ada')).toBe(total - 20);
  await press(other, 'WITHDRAW $20');
  await expect(text(other, WENT_THROUGH)).toBeVisible();
  await press(other, 'No');
  await expect(text(other, /will be transferred to your Everyday Card account/)).toBeVisible();
  expect(await readTotal(platform, 'ada')).toBe(total - 20);
});

test('money goes out to a card, to a new bank and by check, and the statement adds up to it', async ({
  page,
  platform,
}) => {
  test.slow();
  await openWallet(page);
  const total = await readTotal(platform, 'ada');
  const amount = amountField(page);

  await press(page, 'WITHDRAW');
  await method(page, /Everyday Card/).click();
  await amount.fill('287.51');
  await press(page, 'WITHDRAW $287.51');
  await expect(page.getByRole('alert')).toHaveText('You may not withdraw more than your balance');
  await amount.fill('20.25');
  await press(page, 'WITHDRAW $20.25');
  await expect(text(page, /will be transferred to your Everyday Card account/)).toBeVisible();
  await press(page, 'DONE');
  await expect(text(page, 'TOTAL')).toBeVisible();
  expect(await readTotal(platform, 'ada')).toBe(total - 20.25);

  await press(page, 'WITHDRAW');
  await amount.fill('30');
  await press(page, /^New Bank Account/);
  await onPaymentPage(page, 'PAY');
  await expect(text(page, /Your withdrawal of \$30 is being processed/)).toBeVisible();
  await press(page, 'DONE');

  await press(page, 'WITHDRAW', 'ACH transfer or paper check');
  await amount.fill('50');
  await method(page, /MAIL A CHECK/i).click();
  await method(page, /Other/).click();
  await press(page, 'NEXT');
  for (const [label, value] of [
    ['address 1', '12 Maple Street'],
    ['city', 'Denver'],
    ['state', 'CO'],
    ['zip', '80202'],
  ]) {
    await page.getByRole('textbox', { name: label }).fill(value);
  }
  await press(page, 'CONFIRM WITHDRAWAL', 'GOT IT!', 'Back');
  expect(await readTotal(platform, 'ada')).toBe(total - 100.25);
  await expect(text(page, 'Withdrawal - Paper Check')).toBeVisible();

  await press(
    page,
    'STATEMENTS',
    /^START DATE/,
    'Previous year',
    'CONFIRM',
    /^END DATE/,
    'CONFIRM',
  );
  await press(page, 'NEXT');
  await page.getByRole('textbox', { name: 'Verification code' }).fill('1234');
  await expect(text(page, 'Statement Generated')).toBeVisible();
  const { world, urls } = await platform.start();
  const [id] = [...world.statements.keys()].slice(-1);
  await page.goto(`${urls.api}/statements/${id}`);
  const sums = await readStatement(page);
  expect(sums.at(-1)).toBe(total - 100.25);
  expect(sums.slice(0, -1).reduce((sum, each) => sum + each, 0)).toBeCloseTo(total - 100.25);
});
