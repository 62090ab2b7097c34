/*
 * Checks that a league's tabs follow a swipe and the keyboard, and that a web page shown inside
 * the app can't reach the app's storage. The second test makes up its own page by answering a
 * request in the browser, so no outside server is needed.
 */
import { swipe } from '../scripts/swipe.mjs';
import { ADA, expect, leagueCard, signIn, test } from './fixtures';

test('a league’s tabs are swiped, and pressed by key', async ({ page }) => {
  // Matches a tab only while it is selected, so seeing it means that the league has moved there.
  const tab = (name: string) => page.getByRole('tab', { name, selected: true });
  await signIn(page, ADA);
  await leagueCard(page).click();
  await page.getByText('W. Whitlock').hover();

  await swipe(page, 340, 40);
  await expect(tab('TEAM')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Move Wendell Whitlock, QB' })).toBeInViewport();

  await swipe(page, 40, 340);
  await expect(tab('MATCH')).toBeVisible();

  await page.getByRole('tab', { name: 'LEAGUE' }).press('Space');
  await expect(tab('LEAGUE')).toBeVisible();
  // The buttons that move players belong to a team's lineup. A count of zero shows that the
  // neighbouring tabs are gone from the accessible page and not just out of sight.
  await expect(page.getByRole('button', { name: /^Move / })).toHaveCount(0);
});

test('a web page can’t read the app, even from the app’s own address', async ({ page }) => {
  await signIn(page, ADA);
  // Built on the app's own origin, where a plain frame could read the parent's storage. Only the
  // way the app embeds the page can keep it out.
  const url = new URL('/outside', page.url()).href;
  const prying = `try { parent.localStorage; document.write('read') } catch { document.write('kept out') }`;
  await page.route(url, (route) =>
    route.fulfill({ contentType: 'text/html', body: `<body><script>${prying}</script>` }),
  );
  await page.evaluate(`openScreen('WebviewScreen', { url: '${url}' })`);
  await expect(page.getByTitle('External Page').contentFrame().getByText('kept out')).toBeVisible();
});
