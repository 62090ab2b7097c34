import type { Page } from '@playwright/test';
import { teamOf } from '../sandbox/fixtures/world';
import { benchOf } from '../sandbox/leagues/seeds/transactions';
import { playerName } from '../sandbox/leagues/state';
import { ADA, BEN, button, expect, LEAGUE, leagueCard, signIn, test } from './fixtures';

async function showAvailable(page: Page) {
  await leagueCard(page).click();
  await page.getByRole('tab', { name: 'PLAYERS' }).click();
  await page.getByRole('tab', { name: 'Available' }).click();
}

/** In the open add sheet. */
async function confirmWithDrop(page: Page, benchPlace: number) {
  await page.getByRole('checkbox', { name: /^BN/ }).nth(benchPlace).click();
  await button(page, 'NEXT').click();
  await expect(button(page, 'CONFIRM')).not.toHaveAttribute('aria-busy', 'true');
  await button(page, 'CONFIRM').click();
}

test('a player is dropped for a free agent, two bid for him, and the higher bid wins', async ({
  page: ada,
  openAs,
  platform,
}) => {
  const { world } = await platform.start();
  const state = [...world.leagues.values()].find(({ league }) => league.name === LEAGUE)!;
  const [first] = world.people.values();
  const dropped = playerName(world, benchOf(teamOf(state, first))[0]);
  const claimButton = (page: Page) => button(page, new RegExp(`^W \\(\\w+\\) ${dropped}`));
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await Promise.all([ada, ben].map(showAvailable));

  const add = (await button(ben, /^ADD /).first().getAttribute('aria-label'))!;
  await button(ada, add).click();
  await ada.setViewportSize({ width: 640, height: 360 });
  await button(ada, 'NEXT').click();
  await expect(ada.getByText('You must drop 1 player first')).toBeInViewport({ ratio: 1 });
  await confirmWithDrop(ada, 0);
  await expect(ada.getByText(/has joined your team!$/)).toBeVisible();
  await expect(button(ben, add)).toBeHidden();

  async function bid(page: Page, amount: string) {
    await claimButton(page).click();
    await page.getByLabel('BID AMOUNT').fill(amount);
    await confirmWithDrop(page, 1);
    await expect(page.getByText(`${dropped} has been added to your waivers`)).toBeVisible();
  }
  await Promise.all([bid(ada, '21'), bid(ben, '33.50')]);

  await platform.control('waivers', { league_id: state.league.league_id });
  await expect(claimButton(ada)).toBeHidden();
  await ben.getByRole('tab', { name: 'TEAM' }).click();
  await expect(button(ben, new RegExp(`^Move ${dropped}`))).toBeVisible();

  await button(ada, 'Chat').click();
  await button(ada, /^\$33/).click();
  await expect(ada.getByRole('dialog', { name: 'Waiver claims' })).toContainText(
    /ben\$33.*ada\$21/,
  );
});
