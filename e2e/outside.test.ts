/*
 * Feeds the app links, events and failures it did not ask for, and checks what it shows and sends.
 * Links come in at the start through the page's address, as an install link held by the sandbox,
 * or while the app runs. The last test gathers console text and tokens from before the sign-in,
 * then breaks one thing after another on the same page, and at its end searches all that was
 * gathered for secrets.
 */
import type { Page } from '@playwright/test';
import {
  ADA,
  expect,
  fillSignIn,
  leagueCard,
  openLink,
  signIn,
  test,
  watchTokens,
} from './fixtures';

/**
 * Two calls with the same screen give the same link, which the second start in the first test
 * relies on; another id makes it a different one. The plus sign is written as %2B because a bare
 * one in a query is read as a space.
 */
const campaign = (screen: string, id = 1) =>
  `https://links.tavolen.example/c?type=conversion_deep_link&deep_link_screen=${screen}&~id=${id}&%2Bclick_timestamp=2`;

/**
 * The link has its own "?" and "&", so without the encoding its parameters would be split off into
 * the page's address.
 */
const startWith = (page: Page, link: string) => page.goto(`/?link=${encodeURIComponent(link)}`);

const panel = (page: Page) => page.getByRole('heading', { name: 'Notifications' });

test('a link opened while signed out is followed after signing in, once, and not to any screen', async ({
  page,
  platform,
}) => {
  await startWith(page, campaign('NotificationsModal'));
  await fillSignIn(page, ADA);
  await expect(panel(page)).toBeVisible();

  // The very same link, now with a session: the list of leagues has to show and not the panel, as
  // the link was already followed.
  await startWith(page, campaign('NotificationsModal'));
  await expect(leagueCard(page)).toBeVisible();
  await openLink(page, campaign('AccountDeleteScreen', 2));
  // By the time that its analytics leave, the app would long have followed the link.
  await openLink(page, 'vevoreruza://last');
  await expect.poll(async () => JSON.stringify(await platform.control('sent'))).toContain('"last"');
  await expect(panel(page)).toBeHidden();
  await expect(page.getByTestId('route:AccountDeleteScreen')).toHaveCount(0);
});

test('the link that the app was installed from is followed too', async ({ page, platform }) => {
  await platform.control('install_link', { link: campaign('NotificationsModal') });
  await page.goto('/');
  await fillSignIn(page, ADA);
  await expect(panel(page)).toBeVisible();
});

test('broken links, events and servers leave the app standing, and no secret anywhere', async ({
  page,
  platform,
}) => {
  const tokens = watchTokens(page);
  const written: string[] = [];
  page.on('console', (message) => written.push(message.text()));
  await signIn(page, ADA);

  const links = [
    '',
    '%',
    'javascript:alert(1)',
    'https://',
    'vevoreruza://',
    'vevoreruza://%?=&&=',
    'vevoreruza://constructor',
    'vevoreruza://nowhere/entry?line1=%E0',
  ];
  for (const link of links) {
    await openLink(page, link);
  }

  const { world } = await platform.start();
  const [ada] = world.people.values();
  const [leagueId] = world.leagues.keys();
  const readReports = async () =>
    JSON.stringify(await platform.control('sent', { service: 'crashes' }));
  // One round publishes 6 payloads to 4 user events and 3 league events, so 42 in all, and rounds
  // are repeated until a crash report has arrived.
  await expect(async () => {
    const records = [{}, { league_id: 7, roster_id: {} }, { league_id: '7', settings: null }];
    for (const payload of [null, 'text', [7], ...records] as never[]) {
      for (const event of ['league_joined', 'league_left', 'user_updated', 'cookies_updated']) {
        world.publish(`user:${ada.user_id}`, event, payload);
      }
      for (const event of ['league_updated', 'roster_updated', 'matchup_leg_updated']) {
        world.publish(`league:${leagueId}`, event, payload);
      }
    }
    expect(await readReports()).toContain('exception');
  }).toPass();
  // Once this shows, all that came before it has been drawn.
  world.publish(`league:${leagueId}`, 'league_updated', {
    league_id: leagueId,
    name: 'Still here',
  });
  await expect(leagueCard(page, 'Still here')).toBeVisible();

  await platform.control('refuse', { status: 500, times: 1000 });
  await page.reload();
  await expect(leagueCard(page)).toBeVisible();
  // This has to be read before the stop, because control() calls start() and would bring the
  // sandbox up again.
  const sent = JSON.stringify(await platform.control('sent'));

  // The page itself comes from the web server of the configuration, so it still loads while the
  // sandbox is down.
  await platform.stop();
  await page.reload();
  await expect(page.getByText('NO INTERNET')).toBeVisible();
  await expect(leagueCard(page)).toBeVisible();

  // With no token gathered, the loop below would look for the password alone and pass.
  expect(tokens.size).toBe(1);
  for (const secret of [...tokens, ADA.password]) expect(sent + written).not.toContain(secret);
});
