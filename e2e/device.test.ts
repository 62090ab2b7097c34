/*
 * Checks the app where it meets things outside itself: reporting services, permissions, the
 * support chat, sounds and address completion. Four of the tests sign in and then work with a
 * sample page of KitGallery. What the services received is read back through platform.control, and
 * polled where it may arrive later than the action that caused it.
 */
import type { Page } from '@playwright/test';
import type { ServiceCall } from '../sandbox/outside_services/recorder';
import { ADA, expect, press, pretend, signIn, test } from './fixtures';

/**
 * The call travels as text and runs in the browser, so a name with a single quote in it would
 * break it.
 */
const openSamples = (page: Page, name: string) =>
  page.evaluate(`openScreen('KitGallery', { page: '${name}' })`);

test('the outside services hear of a sign-in and of a crash, and of no secret', async ({
  page,
  platform,
}) => {
  const sent = (service?: string) => platform.control<ServiceCall[]>('sent', { service });
  // Returns a function and not a promise, so that expect.poll can ask afresh on each try.
  const events = (service: string) => async () => (await sent(service)).map(({ event }) => event);
  // The wait has to begin before the sign-in, or the request that carries the token could already
  // be over.
  const graphql = page.waitForRequest((request) => !!request.headers().authorization);
  await signIn(page, ADA);
  // Thrown from a timer, the error is uncaught in the page. Thrown directly, it would only reject
  // this evaluate call.
  await page.evaluate(`setTimeout(() => { throw new Error('Broken on purpose') })`);

  await expect.poll(events('amplitude')).toContain('login_complete');
  for (const service of ['amplitude', 'firebase', 'singular', 'braze']) {
    await expect.poll(events(service)).toContain('$set_user_id');
  }
  await expect.poll(events('crashes')).toContain('event');
  // Read after the crash has arrived, so that the search for password and token covers its report
  // too.
  const all = JSON.stringify(await sent());
  expect(all).not.toContain(ADA.password);
  expect(all).not.toContain((await graphql).headers().authorization);
});

test('a blocked permission is explained, and answered however that is closed', async ({ page }) => {
  await pretend(page, { permissions: { CAMERA: 'blocked' } });
  await signIn(page, ADA);
  await openSamples(page, 'device');
  await press(page, 'ASK FOR THE CAMERA');
  await expect(page.getByRole('button', { name: 'SETTINGS' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('{"CAMERA":"blocked"}')).toBeVisible();

  await pretend(page, { permissions: { CAMERA: 'granted' } });
  await press(page, 'ASK FOR THE CAMERA');
  await expect(page.getByText('{"CAMERA":"granted"}')).toBeVisible();
});

test('a message for support arrives with the place where it was written', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  await openSamples(page, 'device');
  await press(page, 'WRITE TO SUPPORT');
  const conversation = page.frameLocator('iframe[title=Support]');
  await conversation.getByLabel('Message').fill('Where is <my> league?');
  await conversation.getByRole('button', { name: 'Send' }).click();
  await expect(conversation.getByText('Where is <my> league?')).toBeVisible();
  await expect
    .poll(() => platform.control('sent', { service: 'intercom' }))
    .toContainEqual(
      expect.objectContaining({ properties: expect.objectContaining({ source: 'KitGallery' }) }),
    );
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('every sound loads, and one plays to its end', async ({ page }) => {
  // Init scripts run before the page's own, so sounds the app makes with Audio are collected from
  // the start.
  await page.addInitScript(`
    globalThis.sounds = [];
    globalThis.Audio = class extends Audio { constructor(source) { super(source); sounds.push(this); } };`);
  await signIn(page, ADA);
  // The length comes first because every() is true for an empty list. A readyState of 4 means
  // enough data to play through.
  await page.waitForFunction('sounds.length && sounds.every((sound) => sound.readyState === 4)');
  await openSamples(page, 'device');
  await press(page, 'PLAY A SOUND');
  await page.waitForFunction('sounds.some((sound) => sound.ended)');
});

test('an address is completed from its first letters', async ({ page }) => {
  await signIn(page, ADA);
  await openSamples(page, 'address');
  await page.getByLabel('Home address').fill('1200 5th');
  await press(page, '1200 5th Ave, New York, NY, USA');
  await expect(page.getByText('1200 5th Ave · New York · NY · 10011 · US')).toBeVisible();
  // The suggestion ends in USA and the completed address in US, so this finds only a suggestion
  // that stayed open.
  await expect(page.getByRole('button', { name: /USA$/ })).toHaveCount(0);
});
