import { watchStart } from '../bench/watch_start.mjs';
import { ADA, expect, LEAGUE, signIn, test } from './fixtures';

/** The aim of `npm run bench -- start_up`: 1.7 times the 590 of an app that shows one text. */
const MOST_MODULES = 1003;

test('what the league list does not show is not evaluated before it', async ({ page }) => {
  await signIn(page, ADA);
  await page.addInitScript(watchStart, LEAGUE);
  // A slow answer lets work that waits for an idle moment come first; a later start does without it.
  await expect(async () => {
    await page.reload();
    expect(await page.evaluate('started.then((start) => start.modules)')).toBeLessThan(
      MOST_MODULES,
    );
  }).toPass({ timeout: 30_000 });
});
