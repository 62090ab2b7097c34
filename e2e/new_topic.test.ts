import type { Page } from '@playwright/test';
import { ADA, BEN, button, expect, openFeed, press, signIn, test } from './fixtures';

async function openFootball(page: Page, person = ADA) {
  await openFeed(page, person);
  await button(page, 'Football').first().click();
  await press(page, 'Sort by latest');
}

test('a refused topic keeps all that it holds, and once posted others see it and join in', async ({
  page: ada,
  openAs,
  platform,
}) => {
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await Promise.all([openFootball(ada), openFootball(ben, BEN)]);

  await press(ada, 'New topic');
  await ada.getByRole('radio', { name: /^Questions/ }).click();
  await press(ada, 'NEXT');
  const words = 'Is he this year’s best bargain?';
  const field = ada.getByRole('textbox', { name: 'Topic' });
  await field.fill(`${words} https://news.example/why-it-rains-on-sundays`);
  await expect(field).toHaveValue(`${words} `);
  await expect(ada.getByText('Why it rains on sundays')).toBeVisible();
  const picture = await ada.screenshot();
  const picking = ada.waitForEvent('filechooser');
  await press(ada, 'Add a picture');
  await (await picking).setFiles({ name: 'seat.png', mimeType: 'image/png', buffer: picture });
  await expect(button(ada, 'Remove picture')).toBeVisible();
  await press(ada, 'Tag players');
  await ada.getByRole('textbox', { name: 'Search for player...' }).fill('stonebraker');
  await ada
    .getByRole('checkbox', { name: /Stonebraker/ })
    .first()
    .click();
  await press(ada, 'Close');

  await platform.control('refuse', {
    operation: 'create_topic',
    message: 'The channel is resting.',
  });
  await press(ada, 'POST');
  await expect(ada.getByRole('alert')).toContainText('The channel is resting.');
  await expect(field).toHaveValue(`${words} `);
  for (const part of ['picture', 'link', /Stonebraker/])
    await expect(button(ada, typeof part === 'string' ? `Remove ${part}` : part)).toBeVisible();

  await press(ada, 'POST');
  await ben.getByText(words).click();
  // Whoever has posted is led to the topic.
  for (const page of [ada, ben])
    await expect(page.getByRole('img', { name: '2 looking on' })).toBeVisible();
  await ben.getByPlaceholder('Start chatting').fill('Easily');
  await press(ben, 'Send');
  await expect(ada.getByText('Easily')).toBeVisible();
});
