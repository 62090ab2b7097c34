import type { Page } from '@playwright/test';
import type { World } from '../sandbox/domain';
import { BEN, button, DENVER, expect, openLink, press, pretend, signIn, test } from './fixtures';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).last();

/** ben, as one who has never shown who he is. */
async function openWizard(page: Page, world: World) {
  const ben = [...world.people.values()].find(({ display_name }) => display_name === 'ben')!;
  world.identities.delete(ben.user_id);
  await signIn(page, BEN);
  await pretend(page, {
    permissions: { LOCATION: 'granted' },
    position: DENVER,
    documentPhoto: 'photo',
  });
  await openLink(page, 'vevoreruza://wallet/deposit');
  await button(page, /Complete your identity verification/).click();
  return ben.user_id;
}

async function answerAll(page: Page) {
  await press(page, 'NEXT', 'CHECK LOCATION');
  const agree = button(page, 'AGREE AND CONTINUE');
  await agree.or(heading(page, "What's your legal name?")).last().waitFor();
  if (await agree.isVisible()) await press(page, 'SCROLL TO BOTTOM ', 'AGREE AND CONTINUE');

  await heading(page, "What's your legal name?").waitFor();
  await field(page, 'first name').fill('Ben');
  await field(page, 'last name').fill('Okafor');
  await press(page, 'NEXT');
  await page.getByLabel('Month').pressSequentially('04171991');
  await press(page, 'NEXT');

  await heading(page, "What's your address?").waitFor();
  await page.getByRole('switch', { name: 'Disable Autocomplete' }).click();
  await field(page, 'address line 1').fill('7 Elm Road');
  await field(page, 'city').fill('Denver');
  await field(page, 'state').fill('Colorado');
  await field(page, 'zip code').fill('80202');
  await press(page, 'NEXT');
  await page.getByLabel('social security number, part 1').pressSequentially('123456789');
  await press(page, 'NEXT', 'CONFIRM');
  await expect(page.getByText('XXX-XX-6789')).toBeVisible();
}

test('whoever is new to the wallet shows who he is, and may deposit', async ({
  page,
  platform,
}) => {
  test.slow();
  const { world } = await platform.start();
  const userId = await openWizard(page, world);
  await answerAll(page);
  await press(page, 'VERIFY', 'DONE');
  await expect(page.getByText('PAY WITH')).toBeVisible();
  await expect(button(page, /Complete your identity verification/)).toBeHidden();
  expect(world.identities.get(userId)).toMatchObject({ region: 'CO', date_of_birth: '1991-04-17' });
});

test('whoever can not be recognised is asked for a document, and then led to support', async ({
  page,
  platform,
}) => {
  test.slow();
  const { world } = await platform.start();
  world.identityOutcomes.set(await openWizard(page, world), 'refused');
  await answerAll(page);
  await press(page, 'VERIFY', 'NEXT', 'Scan Document');
  await page.getByText('UPLOAD COMPLETE ✓').waitFor();
  await press(page, 'NEXT', 'VERIFY', 'REQUEST MANUAL VERIFICATION');
  await expect(page.frameLocator('iframe').last().getByText('Talk to us')).toBeVisible();
});

test('limits and an exclusion are set in the profile, and show at once', async ({ page }) => {
  test.slow();
  await signIn(page, BEN);
  await press(page, 'Profile', 'Account', 'Responsible Gaming');
  await button(page, /^LIMITS ON PLAY/).click();
  await page.getByRole('switch', { name: 'Entry block' }).click();
  await page.getByRole('textbox', { name: 'Entry block' }).fill('12');
  await press(page, 'SAVE', 'Continue');
  await expect(page.getByText(/^until \d\d\/\d\d\/\d\d$/)).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Entry block' })).toBeDisabled();
});
