import { ADA, button, expect, LEAGUE, press, signIn, test } from './fixtures';
import { dragByMouse } from './gestures';

test('a mascot is bought, unveiled and cheers for its team; the shop tells what there is', async ({
  page,
  platform,
}) => {
  const { world } = await platform.start();
  const [leagueId] = [...world.leagues].find(([, { league }]) => league.name === LEAGUE)!;
  await signIn(page, ADA);
  const params = JSON.stringify({ leagueId, defaultTo: 'mascot_rotation' });
  await page.evaluate(`openScreen('MascotShopScreen', ${params})`);

  await page.getByText('Random mascot').click();
  await platform.control('hang', { operation: 'purchase_item_with_cookies' });
  await press(page, /^RANDOM MASCOT/, 'Yep');
  // Over another page it would be in the way.
  await page.evaluate(`openScreen('KitGallery', { page: 'tabs' })`);
  await page.getByText('All about POOL').waitFor();
  await platform.control('release');
  await expect(page.getByText('You have a new mascot!')).toBeVisible();
  await expect(page.getByText('NEW MASCOT')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('NEW MASCOT')).toBeVisible();
  await press(page, 'Cheer for my team');
  await expect(page.getByText('Random Mascot')).toBeHidden();

  // What was bought is the one that cheers there now.
  await page.evaluate(`openScreen('MascotShopScreen', ${params})`);
  await expect(page.getByLabel('70 cookies')).toBeVisible();
  await press(page, 'My mascots');
  await expect(page.getByText('Cheers for you')).toHaveCount(1);
  await expect(button(page, 'CHEER Tavolen Bot')).toBeVisible();

  await press(page, 'Shop');
  await page.getByText('Random mascot').click();
  await dragByMouse(page.getByRole('heading', { name: 'Random Mascot' }), 0, -400);
  await page
    .getByRole('button', { name: /Bristle the Badger/ })
    .last()
    .click();
  await page.getByRole('radio', { name: 'Nervous' }).click();
  await expect(page.getByRole('radio', { name: 'Calm' })).toBeChecked();
});
