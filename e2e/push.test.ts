/*
 * Sends pushes through the sandbox and checks how the page shows, counts, groups and opens them.
 * Each push test begins with signInWithPush, which proves that pushes arrive, empties the tray and
 * returns a sender with defaults about ada's league. Counts in the tray therefore start from
 * nothing. The last test needs no push: it opens notices from a gallery and dismisses them by
 * mouse and keyboard.
 */
import type { Page } from '@playwright/test';
import type { PushNotification } from '../src/platform/push/types';
import { findViolations } from './accessibility';
import {
  ADA,
  expect,
  LEAGUE,
  leagueCard,
  press,
  pretend,
  setInFront,
  signIn,
  test,
} from './fixtures';
import type { Platform } from './platform';

/**
 * Looks only within groups, so a button elsewhere on the page with the same text is not taken for
 * a notification.
 */
const notification = (page: Page, text: string) =>
  page.getByRole('group').getByRole('button', { name: text });
const bell = (page: Page) => page.getByRole('button', { name: /^Notification tray/ });
const leagueTitle = (page: Page) => page.getByRole('heading', { name: LEAGUE });

/** Signs ada in on a device that permits push, and gives a way to push to it about her league. */
async function signInWithPush(page: Page, platform: Platform) {
  // No touchdown may join what is counted here.
  await platform.control('play', { speed: 0 });
  // Permission is in place before the sign-in, so that the app finds it granted when ada comes in.
  await pretend(page, { pushPermission: 'authorized' });
  await signIn(page, ADA);
  const send = (push: object) => platform.control<PushNotification>('push', push);
  // The token has to reach the sandbox, and the page has to listen. The last one comes after all others.
  let sent = 0;
  // Each round has a new number, so a late greeting cannot pass for the current one. The short
  // timeout replaces the minute of the configuration, so that a push sent too early is soon
  // followed by another.
  await expect(async () => {
    sent += 1;
    await send({ title: `Hello ${sent}` });
    await expect(notification(page, `Hello ${sent}`)).toBeVisible({ timeout: 3000 });
  }).toPass();
  await bell(page).click();
  await page.getByRole('button', { name: 'Clear all' }).click();

  // What a test passes overrides the defaults. A league of undefined removes the field altogether,
  // since JSON leaves such fields out.
  return (push: object) => send({ type: 'league', title: 'ben', league: LEAGUE, ...push });
}

test('pushes show in front, gather by league, and open it', async ({ page, platform }) => {
  const push = await signInWithPush(page, platform);
  await push({ body: 'Good luck' });
  await expect(notification(page, 'Good luck')).toBeVisible();
  await push({ body: 'You will need it' });
  await push({ body: 'Quietly', silent: true });
  await push({ body: 'For somebody else', target_user_id: '1' });
  await push({ body: 'Lunch?', type: 'dm', league: undefined, data: { dm_id: '5' } });

  // Five were sent: the silent one and the one for another user do not count, which leaves two of
  // the league and one direct message.
  await expect(bell(page)).toHaveAccessibleName('Notification tray, 3');
  await bell(page).click();
  await expect(page.getByRole('group', { name: `Tavolen · ${LEAGUE} · 2` })).toContainText('luck');
  await expect(page.getByRole('group', { name: 'Tavolen · DM' })).toContainText('Lunch?');
  expect(await findViolations(page)).toEqual([]);

  await notification(page, 'Good luck').click();
  await expect(leagueTitle(page)).toBeVisible();
  // Opening a notification takes it out of the tray, so 3 becomes 2.
  await expect(bell(page)).toHaveAccessibleName('Notification tray, 2');
});

test('a push in the background sets the badge, and opens its league', async ({
  page,
  platform,
}) => {
  const push = await signInWithPush(page, platform);
  await setInFront(page, false);
  await push({ body: 'While you were away', badge_count: 7 });
  await expect(page).toHaveTitle('(7) Tavolen');
  await setInFront(page, true);
  await notification(page, 'While you were away').click();
  await expect(leagueTitle(page)).toBeVisible();
});

test('a push that starts the app opens its league', async ({ page, platform }) => {
  const push = await signInWithPush(page, platform);
  // The push is sent first because its answer, the notification itself, is what the app is told it
  // was opened by. The reload then serves as the start.
  await pretend(page, { openedBy: await push({ body: 'Wake up' }) });
  await page.reload();
  await expect(leagueTitle(page)).toBeVisible();
});

test('a draft’s push opens its board, and nothing more comes once the draft is silenced', async ({
  page,
  platform,
}) => {
  const push = await signInWithPush(page, platform);
  const draft = (step: object) => platform.control('draft', { league: 'Back Porch Bowl', ...step });
  await draft({ status: 'drafting' });
  await notification(page, 'The draft has begun.').click();
  await press(page, 'Draft menu', 'Notification settings');
  await page.getByRole('switch', { name: 'Allow Notifications' }).click();
  await expect(page.getByRole('switch', { name: 'Draft Mentions' })).toBeDisabled();
  await page.goBack();
  // The settings' sheet may still be on its way out.
  await page.getByTestId('route:DraftboardScreen').getByRole('button', { name: 'Close' }).click();
  await expect(leagueCard(page)).toBeVisible();

  // That nothing comes cannot be waited for. So the draft moves on first and an ordinary push
  // follows; once that one shows, a tray of 1 means that the draft has added none.
  await draft({ to: 24 });
  await push({ body: 'The last one' });
  await expect(notification(page, 'The last one')).toBeVisible();
  await expect(bell(page)).toHaveAccessibleName('Notification tray, 1');
});

test('a push pressed over the introduction to picks leads to its league, with nothing over it', async ({
  page,
  platform,
}) => {
  const push = await signInWithPush(page, platform);
  await page.evaluate(`openScreen('PicksTutorialScreen')`);
  await expect(page.getByRole('button', { name: 'LETS GO!' })).toBeVisible();
  await push({ body: 'Look here' });
  await notification(page, 'Look here').click();
  // A trial makes Playwright's checks for a click without clicking, and they fail if anything lies
  // over the title.
  await leagueTitle(page).click({ trial: true });
  await expect(page.getByText("Let's check your location!")).toHaveCount(0);
});

test('a malformed push shows its text and goes nowhere', async ({ page, platform }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  const push = await signInWithPush(page, platform);
  // The data is JSON that breaks off, so no league can be read from it, while the title and body
  // are whole.
  await push({ body: 'Half a message', league: undefined, data: '{"league_id":' });
  await notification(page, 'Half a message').click();
  await expect(bell(page)).toBeHidden();

  // The next one is routed after it, and has only the list beneath it.
  await expect(leagueCard(page)).toBeVisible();
  await push({ body: 'A whole one' });
  await notification(page, 'A whole one').click();
  await expect(leagueTitle(page)).toBeVisible();
  // One step back has to reach the list; a screen opened by the malformed push would lie in
  // between.
  await page.goBack();
  await expect(leagueCard(page)).toBeVisible();
  expect(errors).toEqual([]);
});

test('a notice is dragged away or closed by the keyboard, and the next one follows', async ({
  page,
}) => {
  await signIn(page, ADA);
  await page.evaluate(`openScreen('KitGallery', { page: 'notices' })`);
  // Both are asked for at once, so the second has to wait until the first is gone.
  for (const name of ['Playoffs', 'Texts']) await page.getByRole('button', { name }).press('Enter');

  await page.getByText('Playoffs start soon!').hover();
  await page.mouse.down();
  // Moves up past the top edge in three steps, so that the page sees a drag and not a single jump.
  await page.mouse.move(200, -80, { steps: 3 });
  await page.mouse.up();
  await expect(page.getByText("Don't miss your draft!")).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('slide-down')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Playoffs' })).toBeVisible();
});
