/*
 * Follows a session from sign-in to its end: a wrong password, a lost connection, signing out, a
 * renewed token and a session ended by the server. The tests steer the sandbox platform while the
 * page is open, then look both at the screen and at what the device has stored. Tokens are
 * gathered by a watcher that has to be in place before the sign-in, or the first one would be
 * missed.
 */
import {
  ADA,
  BEN,
  expect,
  fillSignIn,
  LEAGUE,
  leagueCard,
  openTeam,
  readStorage,
  reloadTeam,
  signIn,
  test,
  watchTokens,
} from './fixtures';

test('a wrong password says so and keeps what was typed', async ({ page }) => {
  await page.goto('/');
  await fillSignIn(page, { ...ADA, password: 'fumble' });
  await expect(page.getByText('That password is not right')).toBeVisible();
  // The refused password has to stay in its field, so that a typing mistake can be mended. The
  // name is not filled in again below, which shows that it was kept as well.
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
  // Before the reload the lineup could come from memory. After it, with the platform still
  // stopped, it can only come from what the device has kept.
  await reloadTeam(page);
  await expect(starter).toBeVisible();

  await platform.start();
  // Nothing is reloaded or pressed between the start and this line, so the app has to notice the
  // platform's return by itself. The swap that follows then shows that changes work again.
  await expect(page.getByText('NO INTERNET')).toBeHidden();
  await page.getByRole('button', { name: 'Move Jalen Vale, BN' }).click();
  await page.getByRole('button', { name: /^QB W. Whitlock/ }).click();
  await expect(page.getByRole('button', { name: 'Move Jalen Vale, QB' })).toBeVisible();
});

test('signing out leaves nothing of the account behind', async ({ page, platform }) => {
  const { world } = await platform.start();
  // The first person in the world is ada; a Map hands out its values in the order they were added.
  const [ada] = world.people.values();
  const tokens = watchTokens(page);
  await signIn(page, ADA);
  await openTeam(page);
  await expect(page.getByText('Wendell Whitlock')).toBeVisible();

  // While she is signed in, the token is on the device, but nowhere readable.
  expect(tokens.size).toBe(1);
  const kept = await readStorage(page);
  expect(kept).toContain(ada.user_id);
  // The user id in the line above proves that the storage was really read. Without it, this check
  // would also pass on an empty dump.
  for (const token of tokens) expect(kept).not.toContain(token);
  // A second tab of the same context shares its storage, so it opens signed in. It is there to
  // show that signing out in one tab empties the other too.
  const otherPage = await page.context().newPage();
  await otherPage.goto('/');
  await expect(otherPage.getByText('W. Whitlock')).toBeVisible();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  // The first press asks for a confirmation whose button has the same name. Playwright refuses a
  // click that matches two elements, so last() picks the later one in the document.
  await page.getByRole('button', { name: 'Log out' }).last().click();
  for (const open of [page, otherPage]) {
    await expect(open.getByRole('button', { name: 'Get started' })).toBeVisible();
  }
  // Not her players' names: the list of all players is public, and stays on the device.
  const traces = [ada.user_id, ada.display_name, ada.email ?? '', LEAGUE, 'Gravy Train Express'];
  // Polled, because the sign-in screen may show before the storage has been cleared. The list of
  // traces still found has to shrink to nothing, and a failure names those that remain.
  await expect
    .poll(async () => {
      const left = await readStorage(page);
      // Whole words: three letters may well stand in the device's random id.
      return traces.filter((trace) => new RegExp(`\\b${trace}\\b`).test(left));
    })
    .toEqual([]);

  await fillSignIn(page, BEN);
  // Ben signs in on one tab only, and both have to show his team. A tab that still held ada's
  // league would fail here.
  for (const open of [page, otherPage]) {
    await expect(leagueCard(open)).toHaveAccessibleName(/PPR [\d-]+ Second Helpings/);
  }
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.getByText('ben', { exact: true })).toBeVisible();
});

test('a session goes on with the token that the server renews it with', async ({
  page,
  platform,
}) => {
  const tokens = watchTokens(page);
  await signIn(page, ADA);
  await platform.control('renew_sessions', { name: ADA.name });
  // The wait is set up before the reload, since an answer that came earlier would be missed. It
  // picks out the request by a word in its body and takes only a successful answer.
  const loaded = page.waitForResponse(
    (answer) => answer.ok() && !!answer.request().postData()?.includes('initialize_app'),
  );
  await page.reload();
  await loaded;
  // One token from the sign-in and one from the renewal. If the server had not renewed it, the
  // size would still be 1.
  expect(tokens.size).toBe(2);

  await openTeam(page);
  await page.getByRole('button', { name: 'Move Jalen Vale, BN' }).click();
  const saved = page.waitForResponse(
    (answer) => !!answer.request().postData()?.includes('starters'),
  );
  await page.getByRole('button', { name: /^QB W. Whitlock/ }).click();
  // Saving the lineup comes after the renewal, so a 200 here means that the session is still
  // accepted for a change and not just for the first load.
  expect((await saved).status()).toBe(200);
});

test('a session that the server ends leads to the sign-in, with nothing left', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  await platform.control('end_sessions', { name: ADA.name });
  await page.reload();
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await expect(page.getByText('Your session has ended. Please log in again.')).toBeVisible();
  // The message can show before the storage is empty, so this is polled as well.
  await expect.poll(() => readStorage(page)).not.toContain(LEAGUE);
  await fillSignIn(page, ADA);
  await expect(leagueCard(page)).toBeVisible();
});
