import type { Page } from '@playwright/test';
import { findViolations } from './accessibility';
import { ADA, expect, LEAGUE, LONG_PRESS, leagueCard, signIn, tab, test } from './fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const unread = (page: Page) => page.getByRole('img', { name: 'Unread' });

test.beforeEach(({ page }) => signIn(page, ADA));

test('conversations are searched, marked as read and hidden', async ({ page }) => {
  await button(page, 'Profile').click();
  await expect(unread(page)).toHaveCount(1);
  expect(await findViolations(page)).toEqual([]);

  const search = page.getByPlaceholder('Search for username...');
  await search.pressSequentially('zz');
  await expect(page.getByText('No conversations found')).toBeVisible();
  await search.fill('CAR');
  await button(page, /^Unread carla/).click(LONG_PRESS);
  await button(page, 'Mark as read').click();
  await expect(unread(page)).toHaveCount(0);

  await button(page, /^carla/).click(LONG_PRESS);
  await expect(button(page, 'Mark as read')).toBeHidden();
  await button(page, 'Hide').click();
  await expect(button(page, /^carla/)).toBeHidden();
});

test('the panel leads to unread mentions, which are cleared at once', async ({ page }) => {
  await button(page, 'Notifications').click();
  await button(page, 'Unread mentions').click();
  await expect(tab(page, 'Mentions')).toHaveAttribute('aria-selected', 'true');
  await expect(unread(page).first()).toBeVisible();
  expect(await findViolations(page)).toEqual([]);
  await button(page, 'MARK ALL AS READ').click();
  await expect(unread(page)).toHaveCount(0);
  await expect(button(page, 'MARK ALL AS READ')).toBeHidden();
});

test('a tab that could not be loaded says so, and is tried again', async ({ page, platform }) => {
  await platform.control('refuse', { operation: 'mentions' });
  await button(page, 'Profile').click();
  await tab(page, 'Mentions').click();
  await button(page, 'Try again').click();
  await expect(unread(page).first()).toBeVisible();
});

test('who waits is answered from the drawer', async ({ page }) => {
  await button(page, 'Profile').click();
  await button(page, '& 2 more are waiting...').click();
  await expect(button(page, /^Accept/)).toHaveCount(3);
  await expect(button(page, /^Accept/).first()).toHaveAccessibleName('Accept hanatrevelyan');
  await button(page, 'Accept hanatrevelyan').click();
  await button(page, 'Decline gusravenhill').click();
  await expect(button(page, /^Accept/)).toHaveCount(1);
  await page.goBack();
  await expect(button(page, /Friend Request.* is waiting/)).toBeVisible();
  await expect(button(page, /hanatrevelyan/)).toBeVisible();
});

test('an invitation peeks over the tab bar; a refused answer leaves it there', async ({
  page,
  platform,
}) => {
  await button(page, 'Show all requests').click();
  await expect(page.getByRole('heading', { name: 'Leagues' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Leagues' })).toBeHidden();

  await platform.control('refuse', { operation: 'decline_request' });
  await button(page, 'Decline Lakeside Lineups').click();
  await expect(page.getByText('Refused on request.')).toBeVisible();
  await button(page, 'Accept Lakeside Lineups').click();
  await expect(leagueCard(page, 'Lakeside Lineups')).toBeVisible();
  // The next one takes its place.
  await expect(button(page, 'Accept Back Porch Bowl')).toBeVisible();
  await expect(button(page, 'Notifications, 4 waiting')).toBeVisible();
});

test('the bell’s panel is closed by Escape, and dragged away', async ({ page }) => {
  await button(page, 'Notifications, 5 waiting').click();
  const heading = page.getByRole('heading', { name: 'Notifications' });
  await heading.hover();
  await page.keyboard.press('Escape');
  await expect(heading).toBeHidden();

  await button(page, 'Notifications, 5 waiting').click();
  await heading.hover();
  await page.mouse.down();
  await page.mouse.move(100, 900, { steps: 10 });
  await page.mouse.up();
  await expect(heading).toBeHidden();
  await leagueCard(page).click();
  await expect(tab(page, 'TEAM')).toBeVisible();
});

test('rows open their chats, and a page leads back to the drawer', async ({ page }) => {
  await button(page, 'Profile').click();
  await button(page, /^Unread carla/).click();
  await expect(page.getByRole('heading', { name: /^carla/ })).toBeInViewport();
  await page.goBack();

  await tab(page, 'Mentions').click();
  await button(page, `in ${LEAGUE}`).first().click();
  await expect(
    page.getByTestId('route:LeagueChatScreen').getByText('@ada').last(),
  ).toBeInViewport();
});

test('a league’s page leads to other conversations, also after a look at the mentions', async ({
  page,
}) => {
  await button(page, 'Profile').click();
  await button(page, 'Log out').click();
  await expect(page.getByText('Log out of your account?')).toBeVisible();
  // It answers the question alone.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Log out of your account?')).toBeHidden();
  await tab(page, 'Mentions').click();
  await page.keyboard.press('Escape');

  await leagueCard(page, 'Third Floor Rivals').click();
  await button(page, 'Chat').click();
  await button(page, 'Direct messages').click();
  await button(page, /^DM's from other leagues/).click();
  await expect(tab(page, 'Messages')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /^Unread carla/)).toBeInViewport();
});
