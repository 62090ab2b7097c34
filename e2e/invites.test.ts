/*
 * Plays invitations through with several pages at once, against one sandbox world that the tests
 * also change directly. A test that invites ben first takes him out of the league, since its
 * counts run from 5 to 6 members and he must be the one who is added. Ada's page stays open
 * without a reload, so a count that changes there has reached her by itself. The other tests look
 * at what a link leaves behind: across a sign-in in the same browser context, and while a topic is
 * half written.
 */
import type { Page } from '@playwright/test';
import { removeMember } from '../sandbox/leagues/member_mutations';
import {
  ADA,
  BEN,
  button,
  expect,
  leagueCard,
  openFeed,
  openLink,
  press,
  setInFront,
  signIn,
  test,
} from './fixtures';
import type { Platform } from './platform';

const OWN_LEAGUE = 'Back Porch Bowl';
const startAt = (link: string) => `/?link=${encodeURIComponent(link)}`;

/** Ben leaves ada's league, so that he can be invited. */
async function partTheirWays(platform: Platform) {
  const { world } = await platform.start();
  // Picks the second person by position, not by name. The order in which people were put into the
  // world therefore matters: someone added ahead of ben would be removed in his place.
  const [, ben] = world.people.values();
  const state = [...world.leagues.values()].find(({ league }) => league.name === OWN_LEAGUE)!;
  removeMember(world, state, ben.user_id);
}

/** With the card in sight, whose link it gives. */
async function openCard(page: Page): Promise<string> {
  await leagueCard(page, OWN_LEAGUE).click();
  // A locator only looks for its element when it is used, so this one may be made before the card
  // has finished opening.
  const link = button(page, /^Copy http/);
  await expect(page.getByText('5 / 12')).toBeVisible();
  // The label reads "Copy " followed by the address, so cutting that prefix leaves the bare link.
  return (await link.getAttribute('aria-label'))!.replace('Copy ', '');
}

/**
 * The count may stand on a page more than once, and an expectation on several matches would fail;
 * hence the last one.
 */
const expectJoined = (page: Page) => expect(page.getByText('6 / 12').last()).toBeVisible();

test('a link lets somebody in, signed in or not, and the card counts along', async ({
  page: ada,
  browser,
  openAs,
  platform,
}) => {
  await partTheirWays(platform);
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  const link = await openCard(ada);
  await ben.goto(startAt(link));
  await press(ben, 'JOIN LEAGUE', 'SKIP');
  await expectJoined(ben);
  await expectJoined(ada);

  // Ben goes back out so that the same link can be used a second time. Waiting for 5 on ada's page
  // is needed: the 6 from the first round could still be showing there, and the last check would
  // then pass without anybody having joined.
  await partTheirWays(platform);
  await expect(ada.getByText('5 / 12')).toBeVisible();
  // A page made straight from the browser gets a context of its own, so it shares no session with
  // ada or ben.
  const stranger = await browser.newPage();
  await stranger.goto(startAt(link));
  await press(stranger, 'Login', 'Email or username');
  await stranger.getByRole('textbox').fill(BEN.name);
  await stranger.keyboard.press('Enter');
  await stranger.getByRole('textbox', { name: 'Password' }).fill(BEN.password);
  await stranger.keyboard.press('Enter');
  await press(stranger, 'SKIP');
  await expectJoined(stranger);
  await expectJoined(ada);
  await stranger.close();
});

test('what a link brings stays when somebody signs in on another page', async ({
  page,
  context,
}) => {
  // Pages of one context share cookies and storage, which is how the sign-in on a fourth page
  // below can reach these three.
  const [picks, creation] = [await context.newPage(), await context.newPage()];
  await page.goto(startAt('http://localhost:4000/i/lakeside'));
  await expect(button(page, 'JOIN LEAGUE')).toBeVisible();
  await picks.goto(startAt('https://links.tavolen.example/i?type=picks_invite'));
  await expect(button(picks, 'PLAY NOW')).toBeVisible();
  await creation.goto(startAt('vevoreruza://fantasy/nfl'));
  await creation.getByRole('button').first().waitFor();

  await signIn(await context.newPage(), ADA);
  // Loaded anew, the pages no longer offer to sign in.
  await expect(button(page, 'Login')).toBeHidden();
  await expect(button(page, 'JOIN LEAGUE')).toBeVisible();
  await expect(button(picks, 'Login')).toBeHidden();
  await expect(button(picks, 'PLAY NOW')).toBeVisible();
  await expect(creation.getByTestId('route:CreateFootballLeagueScreen')).toBeVisible();
});

test('somebody found by name is asked, shows as invited, and joins with a yes', async ({
  page: ada,
  openAs,
  platform,
}) => {
  await partTheirWays(platform);
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await openCard(ada);
  await press(ada, 'INVITE', 'Search');
  await ada.getByPlaceholder('Search...').fill('ben');
  await press(ada, 'INVITE ben', 'Cancel', 'Back');
  await expect(button(ada, 'Withdraw the invitation of ben')).toBeVisible();

  await button(ben, /^Notifications/).click();
  await button(ben, `Accept ${OWN_LEAGUE}`).first().click();
  await expectJoined(ada);
  await expect(button(ada, 'Withdraw the invitation of ben')).toBeHidden();
});

test('an invitation and new terms wait for a half-written topic, and come once it is posted', async ({
  page,
  platform,
}) => {
  // The clock is replaced before the app loads, so that timers the app sets from then on obey the
  // fast-forward below.
  await page.clock.install();
  await signIn(page, ADA);
  await openFeed(page);
  await button(page, 'Football').first().click();
  await press(page, 'New topic', 'NEXT');
  const field = page.getByRole('textbox', { name: 'Topic' });
  await field.fill('Half a thought');

  await openLink(page, 'http://localhost:4000/i/lakeside');
  await expect(page.getByText(/^The invitation opens once/)).toBeVisible();
  await platform.control('app_info', { min_legal_agreement_time: { general_terms: Date.now() } });
  // Listening starts before the page is brought to the front, or a quick answer could be missed. A
  // request without a body gives null, which the pattern reads as the word "null" and passes over.
  const informed = page.waitForResponse((answer) => /app_info/.test(answer.request().postData()!));
  await setInFront(page, false);
  await setInFront(page, true);
  await informed;
  await expect(field).toHaveValue('Half a thought');

  // Whoever has left it on its way is led back to what was refused.
  for (const fault of ['hang', 'refuse'])
    await platform.control(fault, { operation: 'create_topic', message: 'Not now.' });
  await press(page, 'POST', 'Back');
  await expect(field).toBeHidden();
  // Five seconds, given as minutes and seconds, go by on the page's clock and not in real time.
  await page.clock.fastForward('00:05');
  await platform.control('release', {});
  await press(page, 'Keep writing');
  await expect(field).toHaveValue('Half a thought');
  await press(page, 'POST', 'No, Thanks');
  await expect(page.getByText(/^General Terms of Use/)).toBeVisible();
});
