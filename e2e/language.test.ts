/*
 * Changes the language or the time zone under screens that are already open and expects their
 * texts to follow without a reload. The language comes from three sides: a call inside the page,
 * the device's own list, and a preference saved on the server, which wins over the device.
 */
import type { Page } from '@playwright/test';
import { ADA, expect, openTeam, setInFront, signIn, test } from './fixtures';

/**
 * The string runs as source inside the page, where the function has to be a global. The tag is
 * pasted in as it is, so it must not hold a quote.
 */
const setLanguage = (page: Page, tag: string) => page.evaluate(`setLanguage('${tag}')`);
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

test('open screens follow a change of language, and stay where they are', async ({ page }) => {
  await signIn(page, ADA);
  await openTeam(page);
  await expect(heading(page, 'Starters')).toBeVisible();

  await setLanguage(page, 'es');
  await expect(heading(page, 'Titulares')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'es');
  // The system's letters that stand in for missing ones go by it.
  await expect(heading(page, 'Titulares')).toHaveCSS('font-weight', '600');
  await expect(page.getByRole('button', { name: /^Mover a Wendell Whitlock/ })).toBeVisible();

  // A move is begun and left unfinished, so that the change to Portuguese has to turn its hint
  // from "Mueve" to "Mova" without ending it.
  await page.getByRole('button', { name: /^Mover a Wendell Whitlock/ }).click();
  await expect(page.getByText(/^Mueve /)).toBeVisible();
  await setLanguage(page, 'pt');
  await expect(page.getByText(/^Mova /)).toBeVisible();
});

test('the texts follow the device’s language, unless the user has chosen English', async ({
  page,
  platform,
}) => {
  const speak = (tag: string) =>
    page.evaluate((language) => {
      // An own property on the navigator hides the built-in one, which can't be assigned to. Being
      // configurable, it can be defined again.
      Object.defineProperty(navigator, 'languages', { value: [language], configurable: true });
      window.dispatchEvent(new Event('languagechange'));
    }, tag);
  // Set up before signing in, so that the first request with a token isn't missed; it is awaited
  // only where the token is needed.
  const signedIn = page.waitForRequest((request) => !!request.headers().authorization);
  await signIn(page, ADA);
  await openTeam(page);
  await speak('es-MX');
  await expect(heading(page, 'Titulares')).toBeVisible();

  // As from the user's other phone.
  const { urls, world } = await platform.start();
  const userId = [...world.people.keys()][0];
  const query = `mutation { update_preferences(names: ["use_system_language"], values: ["off"], type_id: "${userId}") }`;
  const headers = { authorization: (await signedIn).headers().authorization };
  await fetch(`${urls.api}/graphql`, { method: 'POST', headers, body: JSON.stringify({ query }) });
  await expect(heading(page, 'Starters')).toBeVisible();
});

test('times of day follow a flight into another zone', async ({ context, page }) => {
  await signIn(page, ADA);
  await openTeam(page);
  const kickOff = page.getByText(/\d:\d\d [AP]M/).first();
  const before = (await kickOff.textContent()) ?? '';

  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setTimezoneOverride', { timezoneId: 'Asia/Tokyo' });
  await setInFront(page, false);
  await setInFront(page, true);
  // A time must be there first. The check after it would also pass on an empty text.
  await expect(kickOff).toHaveText(/\d:\d\d [AP]M/);
  await expect(kickOff).not.toHaveText(before);
});
