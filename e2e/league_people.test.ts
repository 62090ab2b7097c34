/*
 * Lets ada run a league while ben watches from a page of his own. What she does to him has to show
 * on his screen without a reload: his card vanishes, an invitation arrives, his team goes and
 * comes back. Both sign in side by side, as neither depends on the other until the first change.
 */
import type { Page } from '@playwright/test';
import {
  ADA,
  BEN,
  button,
  dismissDraftNotice,
  expect,
  leagueCard,
  press,
  signIn,
  tab,
  test,
} from './fixtures';

async function openSettings(page: Page, league: string) {
  await leagueCard(page, league).click();
  await press(page, 'League settings');
}

test('a member is sent away, asked back as a co-owner, and accepts', async ({
  page: ada,
  openAs,
}) => {
  const league = 'Back Porch Bowl';
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await dismissDraftNotice(ada);
  await dismissDraftNotice(ben);
  // The card has to be seen first. Otherwise its absence later on could just mean that ben's
  // leagues hadn't loaded yet.
  await expect(leagueCard(ben, league)).toBeVisible();
  await openSettings(ada, league);
  await button(ada, /^Members/).click();
  await press(ada, 'Remove Members from League', 'REMOVE: ben', 'Confirm');
  await expect(button(ada, 'REMOVE: ben')).toHaveCount(0);
  await expect(leagueCard(ben, league)).toHaveCount(0);

  await press(ada, 'Back', 'Back');
  await button(ada, /^Co-owners/).click();
  await ada.getByLabel('Search usernames').fill('ben');
  await press(ada, 'Send Request: ben', 'Confirm');
  await expect(button(ada, 'Cancel: ben')).toBeVisible();

  await button(ben, /^Notifications/).click();
  await button(ben, `Accept ${league}`).first().click();
  await expect(button(ada, 'Remove: ben')).toBeVisible();
  // The open request must give way to the co-owner: a row with both buttons would mean that the
  // acceptance was only half taken in.
  await expect(button(ada, 'Cancel: ben')).toHaveCount(0);
  await press(ben, 'Close');
  await expect(leagueCard(ben, league)).toContainText(/\d of 12 teams joined/);
  await leagueCard(ben, league).click();
  await expect(ben.getByText(/You are the co-owner for ada/)).toBeVisible();
});

test('a member loses a team and gets one, and new divisions show in the standings', async ({
  page: ada,
  openAs,
}) => {
  const league = 'Finders Keepers';
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await leagueCard(ben, league).click();
  await tab(ben, 'TEAM').click();
  await openSettings(ada, league);
  await button(ada, /^Members/).click();
  await press(ada, 'Assign Members to Rosters');
  await button(ada, /^ben/).click();
  await press(ada, 'Unassign From Roster');
  // One locator serves both checks, as it searches the page anew each time: the message must come
  // when the team is taken and go when Team 8 is given.
  const noTeam = ben.getByText('Error loading team or no team assigned yet');
  await expect(noTeam).toBeVisible();
  await button(ada, /^Team 8/).click();
  await press(ada, 'ben');
  await expect(noTeam).toHaveCount(0);

  await press(ada, 'Back', 'Back');
  await button(ada, /^Divisions/).click();
  await button(ada, /^2 Divisions/).click();
  await ada.getByRole('radio', { name: '4' }).click();
  await press(ada, 'SAVE');
  // Going from 2 divisions to 4 is proved by the last one, whose heading could not be there
  // before.
  await tab(ben, 'LEAGUE').click();
  await expect(ben.getByRole('heading', { name: 'Division 4' })).toBeVisible();
});
