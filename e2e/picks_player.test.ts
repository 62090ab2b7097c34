import type { Locator, Page } from '@playwright/test';
import {
  ADA,
  button,
  expect,
  openTeam,
  passPicksIntroduction,
  press,
  signIn,
  tab,
  test,
} from './fixtures';

/** What the picks expect of a player: "62% 228.5 PASS YDS", in a matchup without the share. */
const LINE = /^(\d+%)?\s*\d+(\.5)? [A-Z][A-Z +]+$/;

async function play(page: Page, line: Locator) {
  await line.click();
  await page.getByRole('checkbox', { name: 'OVER' }).click();
  await press(page, 'PLAY THIS LINE');
}

/** The slip holds this one line. */
async function leaveSlip(page: Page) {
  const slip = page.getByRole('dialog', { name: '1 pick', exact: true });
  await slip.getByRole('button', { name: 'Close' }).click();
  await expect(slip).toBeHidden();
}

/** A hint that opens in the middle of the press takes it away, and then it is pressed again. */
async function leavePicks(page: Page) {
  const fantasy = tab(page, 'Fantasy');
  await expect(async () => {
    if ((await fantasy.getAttribute('aria-selected')) !== 'true') await fantasy.click();
    await expect(fantasy).toHaveAttribute('aria-selected', 'true', { timeout: 20_000 });
  }).toPass();
}

test('a line beside a player goes to the slip, and asks before it takes the place of another', async ({
  page,
}) => {
  test.slow();
  await signIn(page, ADA);
  await openTeam(page);
  await play(page, button(page, LINE).first());
  await passPicksIntroduction(page);
  await leaveSlip(page);

  await leavePicks(page);
  await page.getByRole('button', { name: /^Wendell Whitlock/ }).click();
  await play(page, button(page, /pick (more|less)$/));
  await press(page, 'Overwrite');
  await leaveSlip(page);

  await leavePicks(page);
  await tab(page, 'MATCH').click();
  await play(page, button(page, LINE).first());
  await press(page, 'Overwrite');
  await leaveSlip(page);
});
