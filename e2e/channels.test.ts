/*
 * Walks through the channels of the feed: finding, joining, marking, leaving and editing them. The
 * first two tests need one browser. The third has an admin and an ordinary member in the same
 * channel, and the member's open page must take over the new name.
 */
import { ADA, BEN, button, expect, openFeed, press, signIn, test } from './fixtures';

test('a channel is found, joined, marked and left', async ({ page }) => {
  await signIn(page, BEN);
  await openFeed(page, BEN);
  await press(page, 'Manage preferences');
  await page.getByText('Manage Channels').click();
  await page.getByRole('radio', { name: 'MLB' }).click();
  await press(page, 'Join Baseball');
  // The button keeps its name after joining, so only its pressed state tells that it worked.
  await expect(button(page, 'Join Baseball')).toHaveAttribute('aria-pressed', 'true');
  await press(page, 'Search channels');
  await page.getByPlaceholder('Search Channels').fill('LONG GAMES');
  // The pattern is tied to the start of the name, which leaves out 'Join Baseball'. Of several
  // matches the last is taken.
  await button(page, /^Baseball/)
    .last()
    .click();
  await press(page, 'Channel menu');
  await page.getByText('Favorite', { exact: true }).click();
  await expect(page.getByRole('img', { name: 'Favorite' })).toBeVisible();
  await press(page, 'Channel menu');
  await page.getByText('Leave channel').click();
  await expect(button(page, 'JOIN Baseball')).toBeVisible();
});

test('a private channel is left only after a question, and then closes', async ({ page }) => {
  await signIn(page, BEN);
  await openFeed(page, BEN);
  // A locator looks again at each use, so the same one can find the channel now and prove it gone
  // at the end.
  const channel = button(page, 'The back room').first();
  await channel.click();
  // Cancel comes first. The second round can open the channel's menu only if the channel was not
  // left.
  for (const answer of ['Cancel', 'Leave']) {
    await press(page, 'Channel menu');
    await page.getByText('Leave channel').click();
    await press(page, answer);
  }
  await expect(button(page, 'Manage preferences')).toBeVisible();
  await expect(channel).toHaveCount(0);
});

test('what an admin changes about a channel shows in another browser', async ({
  page: ada,
  openAs,
}) => {
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await openFeed(ada);
  await openFeed(ben, BEN);
  for (const page of [ada, ben]) await button(page, 'Trade talk').first().click();
  await press(ben, 'Channel menu');
  // Seeing one entry first proves that the menu is open. Otherwise the missing 'Edit channel'
  // could pass before anything was drawn.
  await expect(ben.getByText('Leave channel')).toBeVisible();
  await expect(ben.getByText('Edit channel')).toHaveCount(0);
  await press(ada, 'Channel menu');
  await ada.getByText('Edit channel').click();
  await ada.getByRole('textbox', { name: 'Name' }).fill('Trading post');
  await press(ada, 'Save');
  await expect(ben.getByRole('heading', { name: 'Trading post' })).toBeVisible();
});
