import type { Page } from '@playwright/test';
import { version } from '../package.json';
import { ADA, expect, leagueCard, pretend, signIn, test } from './fixtures';

const update = (label: string, isMandatory = false) => ({
  label,
  appVersion: version,
  isMandatory,
});
const demand = (label: string) => ({
  codepush: { android: { [version.replaceAll('.', '_')]: label } },
});

/** Has the page note whether it shows a download: a whole one takes less than a second. */
async function watchDownload(page: Page) {
  await page.addInitScript(() => {
    const look = () => {
      const bar = document.querySelector('[aria-label="Downloading an update"]');
      if (bar) sessionStorage.setItem('download', 'seen');
    };
    new MutationObserver(look).observe(document, { childList: true, subtree: true });
  });
  return () => page.evaluate(() => sessionStorage.getItem('download'));
}

const download = (page: Page) => page.getByRole('progressbar', { name: 'Downloading an update' });

const readInstalled = (page: Page) =>
  page.evaluate(() => JSON.parse(sessionStorage.getItem('pretended') ?? '{}').installedUpdates);

/** Resolves once the app names that update in a request. */
const runs = (page: Page, label: string) =>
  page.waitForRequest((request) => request.headers()['x-build'] === `${version}.${label}`);

test('a build that is too old leads to the store and nowhere else', async ({ page, platform }) => {
  await signIn(page, ADA);
  await platform.control('app_info', { min_versions: { android: '999.0' } });
  await page.context().route('https://play.google.com/**', (route) => route.fulfill({ body: '' }));
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Please Update Tavolen' })).toBeVisible();
  await expect(leagueCard(page)).toBeHidden();
  const opened = page.context().waitForEvent('page');
  await page.getByRole('button', { name: 'UPDATE APP' }).click();
  await expect(await opened).toHaveURL(/details\?id=com.tavolen.app/);
});

test('a required update is downloaded and runs at once', async ({ page, platform }) => {
  await signIn(page, ADA);
  await platform.control('app_info', demand('v3'));
  await pretend(page, { updateService: { offers: update('v3') } });
  const updated = runs(page, 'v3');
  const readDownload = await watchDownload(page);
  await page.reload();
  await updated;
  await expect(leagueCard(page)).toBeVisible();
  expect(await readDownload()).toBe('seen');
});

test('a download that stalls can be skipped', async ({ page, platform }) => {
  await signIn(page, ADA);
  await platform.control('app_info', demand('v3'));
  await pretend(page, { updateService: { offers: update('v3'), download: 'stalls' } });
  await page.reload();
  await expect(download(page)).toHaveAttribute('aria-valuenow', '50');
  const skip = page.getByRole('button', { name: 'Taking too long? Skip' });
  await expect(skip).toBeHidden();
  await skip.click();
  await expect(leagueCard(page)).toBeVisible();
});

test('after a crash a repair is fetched before anything shows', async ({ page }) => {
  await signIn(page, ADA);
  await page.evaluate(() => localStorage.setItem('caughtError', 'true'));
  await pretend(page, { updateService: { offers: update('v1') } });
  const updated = runs(page, 'v1');
  const readDownload = await watchDownload(page);
  await page.reload();
  await updated;
  await expect(leagueCard(page)).toBeVisible();
  expect(await readDownload()).toBe('seen');
});

test('any other update arrives unseen, and waits', async ({ page }) => {
  await pretend(page, { updateService: { offers: update('v1') } });
  await signIn(page, ADA);
  await expect.poll(() => readInstalled(page)).toEqual({ pending: update('v1') });
  await expect(leagueCard(page)).toBeVisible();
});

test('a server that never answers does not keep the app from starting', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  await platform.control('hang', { times: 1000 });
  await page.reload();
  await expect(leagueCard(page)).toBeVisible();
});
