/*
 * Has ada pick and ben ban in the same league, each looking for the other's choice on their own
 * page. The world's clock is then moved past the start of a match, after which a new ban must be
 * turned down.
 */
import type { Page } from '@playwright/test';
import { ADA, BEN, button, expect, leagueCard, signIn, test } from './fixtures';

const RIFT = 'Back Porch Rift';

/** Takes the first champion that isn't chosen yet, and gives its name. */
async function chooseAnother(page: Page) {
  const sheet = page.getByRole('dialog');
  // This stands for whichever unchosen champion is first at the moment. Once clicked, that is
  // another one, so the name has to be read before.
  const champion = sheet.getByRole('radio', { checked: false }).first();
  const name = (await champion.innerText()).trim();
  await champion.click();
  return name;
}

test('two managers pick and ban against each other, until a match has begun', async ({
  page,
  openAs,
  platform,
}) => {
  await platform.control('lol');
  await signIn(page, ADA);
  await leagueCard(page, RIFT).click();
  const rival = await openAs(BEN);
  await leagueCard(rival, RIFT).click();

  await button(page, 'Pick: none').first().click();
  const picked = await chooseAnother(page);
  await expect(page.getByRole('heading', { name: `Pick ${picked}` })).toBeVisible();
  await expect(rival.getByLabel(`Pick: ${picked}`).first()).toBeVisible();

  await button(rival, /^Ban: /)
    .first()
    .click();
  const banned = await chooseAnother(rival);
  await expect(rival.getByRole('heading', { name: `Ban ${banned}` })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByLabel(`Ban: ${banned}`).first()).toBeVisible();

  // The sheet is still open when the player's first match begins.
  await platform.control('clock', { minutes: 12 * 60 });
  await chooseAnother(rival);
  await expect(rival.getByText(/first match has begun/)).toBeVisible();
  // The heading still names the earlier ban, so the late choice hasn't replaced it.
  await expect(rival.getByRole('heading', { name: `Ban ${banned}` })).toBeVisible();
});
