/*
 * Drives the league and team settings in a real browser and checks that a saved change is still
 * there when looked for again. The first two tests sign in a second person whose page stays open
 * on the league, so a change must reach a page that nobody reloads. The third edits the sandbox
 * world before anybody signs in, so that the app first loads a league that has yet to draft.
 */
import type { Page } from '@playwright/test';
import {
  ADA,
  BEN,
  button,
  dismissDraftNotice,
  expect,
  leagueCard,
  openTeam,
  press,
  signIn,
  tab,
  test,
} from './fixtures';

const KEEPERS = 'Finders Keepers';
/**
 * In milliseconds: 24 * 60 * 60,000 is 86,400,000, the unit that world.now() is added to below.
 */
const DAY = 24 * 60 * 60_000;

async function openTool(page: Page, name: RegExp) {
  await tab(page, 'COMMISH').click();
  await button(page, name).click();
}

test('new opponents show in the league to everybody, and new seeds stay', async ({
  page,
  openAs,
}) => {
  await signIn(page, ADA);
  const mate = await openAs(BEN);
  await leagueCard(mate).click();
  await expect(button(mate, /Gravy Train Express/)).toBeVisible();

  await leagueCard(page).click();
  await press(page, 'League settings');
  await openTool(page, /^Edit schedule/);
  await press(page, 'ben');
  await button(page, /The Burnt Biscuits/).click();
  await press(page, 'SAVE');
  await expect(button(mate, /Butter Fingers/)).toBeVisible();

  await openTool(page, /^Playoff seeding/);
  await button(page, /^1st Seed/).click();
  await button(page, /Gravy Train Express/).click();
  await press(page, 'UPDATE');
  // The tool is opened anew, so the seed is read from what was saved and not from a choice still
  // held by the form.
  await openTool(page, /^Playoff seeding/);
  await expect(button(page, /^1st Seed/)).toContainText('ada');
  await press(page, 'Back', 'Close');
  await expect(button(page, /The Burnt Biscuits/)).toBeVisible();
});

test('a team is renamed from its own card', async ({ page, openAs }) => {
  await signIn(page, ADA);
  const mate = await openAs(BEN);
  await leagueCard(mate).click();
  await openTeam(page);
  await button(page, /^Gravy Train Express/).click();
  await button(page, /^My team/).click();
  await page.getByLabel('Team name').fill('Slow Train');
  await press(page, 'SAVE');
  await expect(page.getByText('Saved!')).toBeVisible();
  await press(page, 'Close');
  await expect(button(page, /^Slow Train/)).toBeVisible();
  await expect(button(mate, /Slow Train/)).toBeVisible();
});

test('the keeper deadline on a team’s card leads to its keepers', async ({ page, platform }) => {
  const { world } = await platform.start();
  const { league } = [...world.leagues.values()].find((one) => one.league.name === KEEPERS)!;
  league.status = 'pre_draft';
  league.settings.last_scored_leg = 0;
  league.metadata.keeper_deadline = '1';
  // The league names its draft, and both have to say pre_draft. The objects are changed in place,
  // which works only because it comes before the sign-in that loads them.
  const { draft } = world.drafts.get(league.draft_id!)!;
  Object.assign(draft, { status: 'pre_draft', start_time: world.now() + 7 * DAY });
  await signIn(page, ADA);
  await dismissDraftNotice(page);
  await openTeam(page, KEEPERS);
  await button(page, /^Keeper deadline/).click();
  // Clears one box that was checked; after saving, the card is opened again and has to show 1/2.
  await page.getByRole('checkbox', { checked: true }).first().click();
  await press(page, 'SAVE');
  await button(page, /^Keeper deadline/).click();
  await expect(page.getByText('1/2')).toBeVisible();
});
