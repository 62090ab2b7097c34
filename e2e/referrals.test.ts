/*
 * Follows Ben from ada's referral link through his first deposit, and checks that both get their
 * bonus. The amounts are read from the sandbox's ledger, and ada's page is opened only afterwards
 * to see the reward shown there.
 */
import { balancesOf } from '../sandbox/wallet/ledger';
import {
  ADA,
  BEN,
  button,
  DENVER,
  expect,
  openLink,
  openPicksBoard,
  press,
  pretend,
  signIn,
  test,
} from './fixtures';

test('a friend’s link leads to a first deposit that pays both, and shows among the referrals', async ({
  page: ben,
  openAs,
  platform,
}) => {
  await platform.control('referrals', { to: 'ada', count: 4 });
  const { world } = await platform.start();
  const readToPlayThrough = (name: string) => {
    const person = [...world.people.values()].find(({ display_name }) => display_name === name)!;
    // The ledger is in cents, so 20000 is read as 200.
    return balancesOf(world, person.user_id).bonus / 100;
  };
  // Read after the four earlier referrals are set up and before Ben deposits, so that the
  // difference holds only what he brings her: two amounts of 25, the second for being the fifth.
  const before = readToPlayThrough('ada');

  await signIn(ben, BEN);
  await pretend(ben, { permissions: { LOCATION: 'granted' }, position: DENVER });
  await openLink(ben, 'https://tavolen.example/promo/RF-ADA');
  await openPicksBoard(ben);
  await button(ben, /RF-ADA$/).click();
  await press(ben, /^New Debit or Credit Card/);
  const pay = ben.frameLocator('iframe[title="Payment"]').getByRole('button', { name: 'PAY' });
  await pay.waitFor();
  await expect(ben.getByText('Connecting...')).toBeHidden();
  await pay.click();
  await expect(ben.getByText('$200.00 credited to your wallet')).toBeVisible();
  // His deposit as well as its match. To her he is the fifth.
  expect([readToPlayThrough('ben'), readToPlayThrough('ada') - before]).toEqual([200, 25 + 25]);

  const ada = await openAs(ADA);
  await openPicksBoard(ada);
  await ada.getByRole('radio', { name: /\$25 for each friend/ }).click();
  await expect(ada.getByText('Congrats! You got $25 bonus credit.')).toBeVisible();
  await press(ada, 'INVITE FRIENDS');
  await expect(ada.getByText('Invite friends', { exact: true })).toBeVisible();
});
