/*
 * Takes Ben from a link with two lines to a slip that he cannot simply place, for want of money or
 * because of where he is. Both tests begin with openPicks and differ in the position they pretend.
 * The first goes through the payment frame and compares the sandbox's ledger with the entry; the
 * second removes the lines.
 */
import type { Page } from '@playwright/test';
import { linesOf } from '../sandbox/picks/market';
import { balancesOf } from '../sandbox/wallet/ledger';
import { toCents } from '../src/rules/wallet/money';
import {
  BEN,
  DENVER,
  expect,
  openLink,
  passPicksIntroduction,
  press,
  pretend,
  signIn,
  test,
} from './fixtures';
import type { Platform } from './platform';

/**
 * From here the entry can be placed; the same kind of lines at DENVER makes the slip object.
 */
const SAN_DIEGO = { latitude: 32.7, longitude: -117.2 };

/** What is offered to begin with. */
const DEPOSIT = 20;

/** Ben has no money, and has never picked. The link brings him lines of two teams. */
async function openPicks(page: Page, platform: Platform, position: typeof DENVER) {
  await signIn(page, BEN);
  await pretend(page, { permissions: { LOCATION: 'granted' }, position });
  const { world } = await platform.start();
  // The last games to begin, or one might do so on the way.
  const points = linesOf(world, 'nba')
    .filter(({ status, options }) => status === 'active' && options[0].wager_type === 'points')
    .toReversed();
  const teamOf = ({ options }: (typeof points)[0]) => options[0].subject?.team;
  // The groups are in reverse order by now, so this is the nearest one after the first whose team
  // differs.
  const second = points.find((group) => teamOf(group) !== teamOf(points[0]))!;
  // Gives "line1=nba__<subject_id>__points__over" and the same with line2, one for each group.
  const picks = [points[0], second].map(
    ({ subject_id }, index) => `line${index + 1}=nba__${subject_id}__points__over`,
  );
  await openLink(page, `tavolen://picks/entry?${picks.join('&')}`);
  await passPicksIntroduction(page, 'CHECK LOCATION');
}

test('whoever lacks the money is led through a deposit and back to his picks', async ({
  page,
  platform,
}) => {
  test.slow();
  await openPicks(page, platform, SAN_DIEGO);
  await press(page, /^add funds$/i);
  await page.getByText('PAY WITH').last().waitFor();
  // The device's own button leads back to the picks too.
  await page.goBack();
  await press(page, /^add funds$/i, /^New Debit or Credit Card/);
  const pay = page.frameLocator('iframe[title="Payment"]').getByRole('button', { name: 'PAY' });
  await pay.waitFor();
  // The button inside the frame can be there while the page around it is still connecting, so both
  // are waited for.
  await expect(page.getByText('Connecting...')).toBeHidden();
  await pay.click();
  await press(page, 'DONE');
  await expect(page.getByText('2 picks', { exact: true })).toBeVisible();
  await press(page, /^place \$\d+ entry/i);
  await expect(page.getByText('Contest Entered!')).toBeVisible();
  const { world } = await platform.start();
  const [{ user_id: ben, currency_amount: amount }] = world.parlays.values();
  // This holds because Ben starts with nothing: after an entry of $5, the 20 deposited leave 15,
  // which is 1500 cents in the ledger.
  expect(balancesOf(world, ben).total).toBe(toCents(DEPOSIT - amount));
});

test('where single statistics may not be picked, the slip says so and lets them go', async ({
  page,
  platform,
}) => {
  test.slow();
  await openPicks(page, platform, DENVER);
  await expect(page.getByText('Some lines are not offered where you are')).toBeVisible();
  await press(page, /^remove these lines$/i);
  await expect(page.getByText('2 picks', { exact: true })).toBeHidden();
});
