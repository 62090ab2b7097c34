/*
 * Follows a slip of two picks from a link to a placed, shared, copied or cancelled entry, and
 * checks the board and slip on a turned phone. openPicks chooses the lines from the sandbox's own
 * market, so what the page shows can be compared with them. Balances are read straight from the
 * ledger and not from the page. The helpers build on each other: place expects the slip that
 * openPicks, or a copied entry, has left open.
 */
import type { Page } from '@playwright/test';
import { linesOf } from '../sandbox/picks/market';
import { balancesOf } from '../sandbox/wallet/ledger';
import {
  ADA,
  BEN,
  button,
  expect,
  LEAGUE,
  leagueCard,
  openLink,
  openPicksBoard,
  passPicksIntroduction,
  press,
  pretend,
  raiseKeyboard,
  signIn,
  tab,
  test,
} from './fixtures';
import type { Platform } from './platform';

const LOCATED = {
  permissions: { LOCATION: 'granted' },
  position: { latitude: 32.7, longitude: -117.2 },
} as const;

/** Opens a link to two lines of two teams, and gives them. */
async function openPicks(page: Page, platform: Platform) {
  // The position is set before the link is opened, because the introduction that follows checks
  // the location.
  await pretend(page, LOCATED);
  const { world } = await platform.start();
  // The last games to begin, or one might do so on the way.
  const [first, ...others] = linesOf(world, 'nba')
    .filter(({ status }) => status === 'active')
    .toReversed();
  const teamOf = ({ options }: typeof first) => options[0].subject?.team;
  const second = others.find((group) => teamOf(group) !== teamOf(first))!;
  // The first group becomes "line1=<sport>__<subject_id>__<wager_type>__over" and the second
  // line2, so their order in the link is the order returned.
  const picks = [first, second].map(
    ({ sport, subject_id, wager_type }, index) =>
      `line${index + 1}=${sport}__${subject_id}__${wager_type}__over`,
  );
  await openLink(page, `tavolen://picks/entry?${picks.join('&')}`);
  await passPicksIntroduction(page, 'CHECK LOCATION');
  await expect(page.getByText('2 picks', { exact: true })).toBeVisible();
  return [first, second];
}

/**
 * Expects an open slip and enough money for $1. The handler stays with the page from then on, and
 * Playwright runs it whenever the button is in the way of a later step, so it needs no place in
 * the sequence.
 */
async function place(page: Page) {
  // A line may have moved on the way.
  await page.addLocatorHandler(button(page, /^accept new line/i), (accept) => accept.click());
  await press(page, /^place \$1 entry/i);
  await expect(page.getByRole('dialog', { name: 'Contest Entered!' })).toBeFocused();
}

/**
 * Gives a function instead of a number, so that each call reads the balance of that moment, in
 * cents. It holds on to this world, so the sandbox must not be stopped in between.
 */
async function watchMoney(platform: Platform, name: string) {
  const { world } = await platform.start();
  const { user_id: id } = [...world.people.values()].find((one) => one.display_name === name)!;
  return () => balancesOf(world, id).total;
}

test('the picks of a link reach the slip, and are paid for once though the answer is lost', async ({
  page,
  platform,
}) => {
  test.slow();
  await signIn(page, ADA);
  const readTotal = await watchMoney(platform, 'ada');
  await openPicks(page, platform);
  const total = readTotal();
  // Set just before placing, so that it is this entry's request that is hit.
  await platform.control('lose', { operation: 'create_parlay' });
  await place(page);
  // The entry costs $1, which is 100 cents; if a second attempt were paid for too, 200 would be
  // missing.
  expect(readTotal()).toBe(total - 100);
});

test('a phone that is turned keeps the slip open, and shows what it pays', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  await openPicks(page, platform);
  await page.setViewportSize({ width: 640, height: 360 });
  await expect(page.getByText('2 picks', { exact: true })).toBeInViewport();
  // Beneath the slip the players are in sight, too.
  await expect(page.getByTestId('picks-players').getByText('MORE').first()).toBeInViewport();
  const payout = page.getByText('Potential Payout');
  await payout.scrollIntoViewIfNeeded();
  await expect(payout).toBeInViewport({ ratio: 1 });
});

test('the sport that a link asks for comes into sight among the others', async ({ page }) => {
  await signIn(page, ADA);
  await openPicksBoard(page);
  const hockey = page.getByRole('radio', { name: 'NHL', exact: true });
  // Without this the last check would prove nothing, as the radio might have been in full view
  // from the start. With a ratio of 1, even a partly hidden one counts as out of view.
  await expect(hockey).not.toBeInViewport({ ratio: 1 });
  await openLink(page, 'tavolen://picks?sport=nhl');
  await expect(hockey).toBeChecked();
  await expect(hockey).toBeInViewport({ ratio: 1 });
});

test('the head of the board is back when a turned phone with scrolled players stands up', async ({
  page,
}) => {
  await signIn(page, ADA);
  await openPicksBoard(page);
  await page.setViewportSize({ width: 640, height: 360 });
  // The wheel scrolls whatever lies beneath the pointer, so the pointer has to be over the players
  // first.
  await page.getByTestId('picks-players').hover();
  await page.mouse.wheel(0, 120);
  // Makes sure that the head really has gone, or its return below would mean nothing.
  await expect(tab(page, 'VUZER')).not.toBeInViewport();
  await page.setViewportSize({ width: 412, height: 915 });
  await expect(page.getByRole('radio', { name: 'NFL', exact: true })).toBeInViewport({ ratio: 1 });
});

test('an amount of one’s own outlasts the keyboard of a phone’s browser, and a turn', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  await openPicks(page, platform);
  await page.getByRole('radio', { name: 'OTHER', exact: true }).click();
  const amount = page.getByRole('textbox', { name: 'Enter custom amount' });
  await amount.focus();
  await raiseKeyboard(page);
  await amount.fill('7');
  await page.setViewportSize({ width: 640, height: 360 });
  // Checked before saving, so that an amount lost in the turn is noticed here and not only in the
  // saved choice.
  await expect(amount).toHaveValue('7');
  await press(page, /^save$/i);
  await expect(page.getByRole('radio', { name: '$7', exact: true })).toBeChecked();
});

test('an entry is shared, copied by a friend at the lines of now, and taken back', async ({
  page: ada,
  platform,
  openAs,
}) => {
  await signIn(ada, ADA);
  const readTotal = await watchMoney(platform, 'ada');
  // Read before the entry is paid for; after the refund at the end the balance has to be exactly
  // this again.
  const total = readTotal();
  const [first] = await openPicks(ada, platform);
  await place(ada);
  await press(ada, 'SHARE TO GROUP');
  await ada.getByRole('checkbox', { name: LEAGUE }).click();
  await press(ada, 'SHARE NOW');
  await expect(ada.getByText('Successfully shared entry!')).toBeVisible();

  // Kept before the line is moved, so that the sums below start from the old value. A line of 20.5
  // has to show as "Now 22.5" to Ben.
  const before = first.options[0].outcome_value;
  const { subject_id: player, wager_type: wager } = first;
  await platform.control('line', { player, wager, by: 2 });
  // Ben pays for his copy from this.
  await platform.control('money', { to: 'ben', amount: 10 });
  const ben = await openAs(BEN);
  await pretend(ben, LOCATED);
  await leagueCard(ben).click();
  await press(ben, 'Chat');
  await ben.getByText('VIEW DETAILS').waitFor();
  await press(ben, 'VIEW DETAILS');
  await expect(ben.getByText(`Now ${before + 2}`)).toBeVisible();
  await press(ben, 'COPY');
  await passPicksIntroduction(ben, 'CHECK LOCATION');
  const slip = ben.getByRole('dialog', { name: '2 picks' });
  // The copy has to carry the moved value, not the one at which ada placed her entry.
  await expect(slip.getByText(`${before + 2}`, { exact: true }).first()).toBeVisible();
  await place(ben);

  // Her page has stayed open all the while, and now has to show who copied the entry before she
  // cancels it.
  await press(ada, /^My picks/);
  await expect(ada.getByText('ben', { exact: true })).toBeVisible();
  await press(ada, 'VIEW DETAILS', /^FREE CANCELLATION/, 'CONFIRM');
  await expect(ada.getByText('Canceled: Entry has been refunded to your wallet')).toBeVisible();
  expect(readTotal()).toBe(total);
});
