import type { Page } from '@playwright/test';
import {
  ADA,
  BEN,
  expect,
  fillSignIn,
  LEAGUE,
  leagueCard,
  openTeam,
  reloadTeam,
  signIn,
  test,
} from './fixtures';

/** Everything that the browser keeps for the app, as one text. */
const readStorage = (page: Page) =>
  page.evaluate(async () => {
    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name } of await indexedDB.databases()) {
      const database = await new Promise<IDBDatabase>((resolve, reject) => {
        const request = indexedDB.open(name ?? '');
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
      for (const store of database.objectStoreNames) {
        const records = database.transaction(store).objectStore(store).getAll();
        kept.push(
          await new Promise((resolve) => {
            records.onsuccess = () => resolve(records.result);
          }),
        );
      }
      database.close();
    }
    return JSON.stringify(kept);
  });

test('a wrong password says so and keeps what was typed', async ({ page }) => {
  await page.goto('/');
  await fillSignIn(page, { ...ADA, password: 'fumble' });
  await expect(page.getByText('That password is not right')).toBeVisible();
  await expect(page.getByLabel('Password', { exact: true })).toHaveValue('fumble');
  await page.getByLabel('Password', { exact: true }).fill(ADA.password);
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(leagueCard(page)).toBeVisible();
});

test('without the platform the app says so, loses nothing, and goes on by itself', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  await openTeam(page);
  const starter = page.getByRole('button', { name: 'Move Wendell Whitlock, QB' });
  await expect(starter).toBeVisible();

  await platform.stop();
  await expect(page.getByText('NO INTERNET')).toBeVisible();
  await expect(starter).toBeVisible();
  await reloadTeam(page);
  await expect(starter).toBeVisible();

  await platform.start();
  await expect(page.getByText('NO INTERNET')).toBeHidden();
  await page.getByRole('button', { name: 'Move Jalen Vale, BN' }).click();
  await page.getByRole('button', { name: /^QB W. Whitlock/ }).click();
  await expect(page.getByRole('button', { name: 'Move Jalen Vale, QB' })).toBeVisible();
});

test('signing out leaves nothing of the account behind', async ({ page, platform }) => {
  const { world } = await platform.start();
  const [ada] = world.people.values();
  const tokens = new Set<string>();
  page.on('request', (request) => tokens.add(request.headers().authorization ?? ''));
  await signIn(page, ADA);
  await openTeam(page);
  await expect(page.getByText('Wendell Whitlock')).toBeVisible();

  // While she is signed in, the token is on the device, but nowhere readable.
  tokens.delete('');
  expect(tokens.size).toBe(1);
  const kept = await readStorage(page);
  expect(kept).toContain(ada.user_id);
  for (const token of tokens) expect(kept).not.toContain(token);
  const otherPage = await page.context().newPage();
  await otherPage.goto('/');
  await expect(otherPage.getByText('W. Whitlock')).toBeVisible();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Log out' }).last().click();
  for (const open of [page, otherPage]) {
    await expect(open.getByRole('textbox', { name: 'Email or username' })).toBeVisible();
  }
  const traces = [ada.user_id, ada.display_name, ada.email ?? '', LEAGUE, 'Whitlock'];
  await expect
    .poll(async () => {
      const left = await readStorage(page);
      // Whole words: three letters may well stand in the device's random id.
      return traces.filter((trace) => new RegExp(`\\b${trace}\\b`).test(left));
    })
    .toEqual([]);

  await fillSignIn(page, BEN);
  await expect(leagueCard(page)).toHaveAccessibleName(/PPR Second Helpings/);
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.getByText('ben', { exact: true })).toBeVisible();
});
