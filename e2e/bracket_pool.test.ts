/*
 * Watches a bracket pool before and during its tournament by moving the server's clock a week at a
 * time. One browser keeps the table open through both moves and is never reloaded, so each change
 * must reach it by itself.
 */
import { ADA, BEN, button, expect, leagueCard, press, signIn, tab, test } from './fixtures';

const POOL = 'Office Pool';
/**
 * Each use moves the clock on by seven days from where it stands.
 */
const WEEK = { days: 7 };

test('a pool opens its brackets with the first game, and its table moves in every browser', async ({
  page,
  openAs,
  platform,
}) => {
  await signIn(page, ADA);
  const mate = await openAs(BEN);
  for (const one of [page, mate]) await leagueCard(one, POOL).click();
  await expect(mate.getByText('Brackets open on March 12th')).toBeVisible();
  await button(mate, /^Open this bracket/)
    .first()
    .click();
  await expect(
    mate.getByText('Bracket can only be viewed after the tournament begins'),
  ).toBeVisible();
  await press(mate, 'OK');

  await platform.control('clock', WEEK);
  await expect(mate.getByText('Brackets open on March 12th')).toHaveCount(0);
  const readMost = async () => {
    // Cuts off 'MAX ' and keeps the highest number in the table, so 'MAX 192' gives 192.
    const texts = await mate.getByText(/^MAX \d+$/).allTextContents();
    return Math.max(...texts.map((text) => Number(text.slice(4))));
  };
  await expect(mate.getByText(/^MAX \d+$/).first()).toBeVisible();
  // It falls as soon as the results are in.
  await expect.poll(readMost).toBeLessThan(192);
  // Kept as the mark for the second week, whose results must lower the best possible score again.
  const afterFirstRound = await readMost();

  await platform.control('clock', WEEK);
  await expect.poll(readMost).toBeLessThan(afterFirstRound);
  await expect(mate.getByText('T1', { exact: true }).first()).toBeVisible();

  await button(mate, /^Open this bracket/)
    .first()
    .click();
  // Either sign will do, whichever kind of bracket comes first in the table.
  await expect(mate.getByRole('heading', { name: /^@/ }).or(button(mate, 'Share'))).toBeVisible();
  await press(mate, 'Close');
  await tab(page, 'GLOBAL').click();
  await expect(page.getByText('Global Top 25')).toBeVisible();
});
