import { watchStart } from '../bench/watch_start.mjs';
import { ADA, expect, LEAGUE, signIn, test } from './fixtures';

/**
 * About 40 above today's count: room for ordinary growth, not for a feature dragged into the start.
 * The aim itself is that of `npm run bench -- start_up`.
 */
const MOST_MODULES = 1165;

const ADVICE = `Too many modules are evaluated before the league list. Look in your change for a new \
import or an \`export *\` on the start's path, and let it wait for its use or for \`whenIdle\` \
(docs/subjects/start.md)`;

test('what the league list does not show is not evaluated before it', async ({ page }) => {
  await signIn(page, ADA);
  await page.addInitScript(watchStart, LEAGUE);
  // A slow answer lets work that waits for an idle moment come first; a later start does without it.
  await expect(async () => {
    await page.reload();
    const modules = await page.evaluate('started.then((start) => start.modules)');
    expect(modules, ADVICE).toBeLessThan(MOST_MODULES);
  }).toPass();
});
