import type { Locator, Page } from '@playwright/test';
import { SEEDED } from '../sandbox/channels/seeds';
import { announceTopic } from '../sandbox/topics/events';
import { addTopic } from '../sandbox/topics/state';
import {
  ADA,
  BEN,
  button,
  expect,
  findPlace,
  LONG_PRESS,
  leagueCard,
  openFeed,
  press,
  signIn,
  test,
} from './fixtures';
import type { Platform } from './platform';

const onScreen = (page: Page, name: string) => page.getByTestId(`route:${name}`);

async function openFootball(page: Page, person = ADA): Promise<Locator> {
  await openFeed(page, person);
  await button(page, 'Football').first().click();
  const channel = onScreen(page, 'ChannelScreen');
  await channel.getByRole('button', { name: 'Sort by latest' }).click();
  // Until its topics are there, nothing can be scrolled.
  await channel.getByText(/^Welcome! Argue about players/).waitFor();
  return channel;
}

async function scroll(page: Page, distance: number) {
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, distance);
}

/** How much the list around a row holds. */
const measureList = (row: Locator) =>
  row.evaluate((view) => {
    let list = view.parentElement!;
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
    return list.scrollHeight;
  });

test('a look into a topic leaves the feed where it was', async ({ page }) => {
  await signIn(page, ADA);
  await openFeed(page);
  await press(page, 'Sort by latest');
  const topic = onScreen(page, 'FeedIndexScreen').getByText('What is your one superstition');
  await topic.scrollIntoViewIfNeeded();
  await scroll(page, 150);
  const place = await findPlace(topic);
  await topic.click();
  await expect(page.getByText('Same mug, every week, unwashed during a streak')).toBeVisible();
  await press(page, 'Back');
  expect(await findPlace(topic)).toEqual(place);
});

test('a turn moves a tablet’s feed to the other side as it was', async ({ page }) => {
  await page.setViewportSize({ width: 834, height: 1194 });
  await signIn(page, ADA);
  await openFeed(page);
  await press(page, 'Sort by latest');
  const index = onScreen(page, 'FeedIndexScreen');
  const topic = index.getByText('What is your one superstition');
  await topic.scrollIntoViewIfNeeded();
  await scroll(page, 1000);
  await expect(topic).not.toBeInViewport();
  await findPlace(index);
  await page.setViewportSize({ width: 1194, height: 834 });
  await expect(button(page, 'Sort by trending')).toBeVisible();
  await expect(topic).not.toBeInViewport();
});

test('a search in a tablet’s feed, and what it has found, outlast a turn', async ({ page }) => {
  await page.setViewportSize({ width: 834, height: 1194 });
  await signIn(page, ADA);
  const list = await openFootball(page);
  await list.getByText('on a tear').click(LONG_PRESS);
  await press(page, 'Edit player tags');
  const tagger = onScreen(page, 'TagPlayerScreen');
  const field = tagger.getByRole('textbox');
  await field.fill('stonebraker');
  const found = tagger.getByText(/Stonebraker/);
  await expect(found.first()).toBeVisible();
  for (const [width, height, ownWidth] of [
    [1194, 834, 529],
    [834, 1194, 834],
  ]) {
    await page.setViewportSize({ width, height });
    await expect.poll(async () => (await tagger.boundingBox())?.width).toBe(ownWidth);
    await expect(field).toHaveValue('stonebraker');
    await expect(found.first()).toBeVisible();
  }
});

async function post(platform: Platform, ...titles: string[]) {
  const { world } = await platform.start();
  const channel = world.channels.get(SEEDED.football)!;
  const [, ben] = world.people.values();
  for (const title of titles)
    announceTopic(world, addTopic(world, channel, ben, { title }), 'topic_created');
}

test('whoever is at the top of a channel sees the new topics, and scrolls on from there', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  const list = await openFootball(page);
  for (const title of ['Snow', 'Wind']) {
    await post(platform, title);
    const topic = list.getByText(title, { exact: true });
    await expect(topic).toBeInViewport();
    const findY = async () => {
      await findPlace(topic);
      return (await topic.boundingBox())!.y;
    };
    const y = await findY();
    // As by a finger, without a rest.
    for (let step = 0; step < 12; step++) await scroll(page, 50);
    await expect.poll(findY).toBe(y - 600);
    await scroll(page, -10_000);
    await expect.poll(findY).toBe(y);
  }
});

test('in a wide window a channel hears what is new while the other half is used', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  const list = await openFootball(page);
  await page.setViewportSize({ width: 1440, height: 900 });
  await leagueCard(page).click();
  await post(platform, 'Snow');
  await expect(list.getByText('Snow', { exact: true })).toBeInViewport();
});

test('new topics come in above the reader of a channel, and move nothing', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  const list = await openFootball(page);
  await scroll(page, 1500);
  const topic = list.getByText('Brag or vent: how did it go?').first();
  const place = await findPlace(topic);
  const height = await measureList(topic);

  await post(platform, 'Snow', 'Wind', 'Fog');
  await expect.poll(() => measureList(topic)).toBeGreaterThan(height);
  expect(await findPlace(topic)).toEqual(place);
  await scroll(page, -10_000);
  await expect(list.getByText('Fog', { exact: true })).toBeVisible();
});

test('what a moderator does to a topic shows on other devices, and nobody else can do it', async ({
  page: ada,
  openAs,
}) => {
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  const [adasList, bensList] = await Promise.all([openFootball(ada), openFootball(ben, BEN)]);
  const [title, edited] = ['Best seat I have ever had', 'Best seat in the house'];
  const openMenu = async (list: Locator, text: string) => {
    // A topic that moves away while it is held opens no menu.
    await findPlace(list.getByText(text));
    await list.getByText(text).click(LONG_PRESS);
  };
  await openMenu(bensList, title);
  await expect(button(ben, 'Delete from channel')).toHaveCount(0);

  await openMenu(adasList, title);
  await press(ada, 'Edit topic');
  await ada.getByRole('textbox', { name: 'Topic title' }).fill(edited);
  await press(ada, 'Save');
  await expect(bensList.getByText(edited)).toBeVisible();
  await openMenu(adasList, edited);
  await press(ada, 'Delete from channel');
  for (const list of [adasList, bensList]) await expect(list.getByText(edited)).toHaveCount(0);

  await openMenu(adasList, 'on a tear');
  await press(ada, 'Shadow topic');
  await expect(adasList.getByText('SHADOWED')).toBeVisible();
  await expect(bensList.getByText('on a tear')).toHaveCount(0);
});
