import type { Page } from '@playwright/test';
import { ADA, expect, openTeam, signIn, test } from './fixtures';

const setLanguage = (page: Page, tag: string) => page.evaluate(`setLanguage('${tag}')`);

test('open screens follow a change of language, and stay where they are', async ({ page }) => {
  await signIn(page, ADA);
  await openTeam(page);
  await expect(page.getByText(/^Starters$/i)).toBeVisible();

  await setLanguage(page, 'es');
  await expect(page.getByText(/^Titulares$/i)).toBeVisible();
  await expect(page.getByRole('button', { name: /^Mover a Wendell Whitlock/ })).toBeVisible();

  await page.getByRole('button', { name: /^Mover a Wendell Whitlock/ }).click();
  await expect(page.getByText(/^Mueve /)).toBeVisible();
  await setLanguage(page, 'pt');
  await expect(page.getByText(/^Mova /)).toBeVisible();
});
