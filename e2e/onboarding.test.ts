import type { Page } from '@playwright/test';
import { people } from '../scripts/sign_in.mjs';
import { button, expect, fillSignIn, leagueCard, openLink, pretend, test } from './fixtures';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const tabs = (page: Page) => page.getByRole('tablist').first();

async function arrive(page: Page, person: typeof people.cyrus) {
  await page.goto('/');
  await fillSignIn(page, person);
}

async function confirmAge(page: Page, range: string) {
  await page.getByRole('radio', { name: range }).click();
  await expect(button(page, 'CONFIRM')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'CONFIRM').click();
}

async function typeBirthdate(page: Page, digits: string) {
  for (const part of ['Year', 'Day', 'Month']) await page.getByLabel(part).fill('');
  await page.getByLabel('Month').pressSequentially(digits);
}

test('an interrupted onboarding starts again, and leads through the tour into the app', async ({
  page,
}) => {
  await pretend(page, { pushAnswer: 'denied' });
  await arrive(page, people.cyrus);
  await page.getByRole('link', { name: 'Privacy Policy' }).click();
  await expect(
    page.frameLocator('iframe[title="Privacy Policy"]').getByText('What we keep'),
  ).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  await confirmAge(page, '25 to 35');
  await button(page, 'SKIP').waitFor();

  await page.reload();
  await confirmAge(page, '25 to 35');
  await page.getByRole('button', { name: /notifications/i }).click();
  await heading(page, 'FANTASY').waitFor();

  // A tour that was never left comes again.
  await page.reload();
  await heading(page, 'FANTASY').waitFor();
  await page.getByRole('radio').last().click();
  await button(page, 'DONE').click();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(tabs(page)).toBeVisible();
});

async function signUp(page: Page, from = '/', firstButton = 'Get started') {
  const press = (name: string) => page.getByRole('button', { name }).click();
  await page.goto(from);
  await press(firstButton);
  await press('Or sign up with email');
  const answers = {
    Email: 'nora@example.com',
    Password: 'hailmary77',
    'Verification code': '1234',
    Username: 'nora',
  };
  for (const [name, text] of Object.entries(answers)) {
    await page.getByRole('textbox', { name }).fill(text);
    // The code's last digit sends it.
    if (name !== 'Verification code') await press('Next');
  }
}

test('somebody under 18 who signs up gives a birthdate, and is kept from paid picks', async ({
  page,
  platform,
}) => {
  await signUp(page);
  await confirmAge(page, 'Under 18');
  await typeBirthdate(page, '13012012');
  await expect(page.getByRole('alert')).toHaveText('Invalid birthdate');
  await expect(button(page, 'NEXT')).toBeDisabled();

  await typeBirthdate(page, `0231${new Date().getFullYear() - 15}`);
  await platform.control('refuse', { operation: 'update_preferences', message: 'Not now.' });
  await expect(button(page, 'NEXT')).toBeEnabled();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Not now.');
  const saved = page.waitForRequest((request) => !!request.postData()?.includes('show_picks_tab'));
  await button(page, 'NEXT').click();
  expect((await saved).postDataJSON().variables.values).toEqual(['off']);
  await button(page, 'SKIP').click();
  await heading(page, 'FANTASY').waitFor();
  await page.goBack();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(tabs(page)).toBeVisible();
});

test('new terms stand before the app until the server has taken them all', async ({
  page,
  platform,
}) => {
  await arrive(page, people.delia);
  await heading(page, 'Update to Our Terms').waitFor();
  await button(page, 'Read the Privacy Policy').click();
  await pretend(page, { outsideLinks: 'refused' });
  await page.frameLocator('iframe[title="Privacy Policy"]').getByRole('link').click();
  await page.getByText('Could not open link').waitFor();
  await button(page, 'Cancel').click();
  // The back button closes a document, and does nothing on the list.
  await button(page, 'Cancel').waitFor({ state: 'hidden' });
  await page.goBack();
  await button(page, 'Back').waitFor({ state: 'hidden' });
  await page.goBack();
  await expect(page.getByRole('checkbox', { name: 'Privacy Policy' })).toBeChecked();

  await button(page, 'I AGREE').click();
  await page.getByRole('checkbox', { name: 'General Terms of Use' }).click();
  await expect(button(page, 'CONFIRM')).toBeHidden();
  await button(page, 'I AGREE').click();

  await platform.control('refuse', { operation: 'accept_legal_agreement', message: 'Not now.' });
  await button(page, 'CONFIRM').click();
  await page.getByText('Not now.').waitFor();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await button(page, 'CONFIRM').click();
  await expect(tabs(page)).toBeVisible();
});

test('whoever will not accept new terms can log out', async ({ page }) => {
  await arrive(page, people.delia);
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Get started' }).waitFor();
});

test('a sign-up whose answer is lost is not told that its own name is taken', async ({
  page,
  platform,
}) => {
  await platform.control('lose', { operation: 'create_user' });
  await signUp(page);
  await page.getByRole('alert').waitFor();
  await button(page, 'Next').click();
  await expect(page.getByRole('alert')).toContainText('your account was created');
  await button(page, 'Log in').click();
  await page.getByRole('button', { name: 'Email or username' }).waitFor();
});

const INVITING_LEAGUE = 'Lakeside Lineups';
const codeLink = (code: string) =>
  `vevoreruza://open?type=deep_link_league_invite_code&code=${code}`;
const webLink = (query: string) => `https://links.tavolen.example/i?${query}`;
const startAt = (link: string) => `/?link=${encodeURIComponent(link)}`;

async function expectInLeague(page: Page) {
  await expect(button(page, 'Back')).toBeVisible();
  await expect(page.getByText(INVITING_LEAGUE).filter({ visible: true }).last()).toBeVisible();
}

async function skipWelcome(page: Page) {
  await page.getByRole('dialog').getByText(INVITING_LEAGUE).first().waitFor();
  await button(page, 'SKIP').click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await expectInLeague(page);
}

test('an invited stranger signs up, and ends in the league', async ({ page }) => {
  await signUp(page, startAt(webLink('type=league_invite&code=lakeside')), 'JOIN LEAGUE');
  await confirmAge(page, '25 to 35');
  await button(page, 'SKIP').click();
  await heading(page, 'FANTASY').waitFor();
  await button(page, 'Close').click();
  await skipWelcome(page);
});

test('an invitation that leads nowhere says so at once, and leaves the way to sign in free', async ({
  page,
}) => {
  await page.goto(startAt('http://localhost:4000/i/unheard-of'));
  await expect(page.getByRole('alert')).toContainText('does not exist');
  await page.goto(startAt(codeLink('last-summer')));
  await expect(page.getByRole('alert')).toContainText('no longer valid');
  await button(page, 'BACK TO APP').click();
  await page.getByTestId('btn-login').click();
  await page.getByRole('button', { name: 'Email or username' }).click();
  await page.getByRole('textbox').fill(people.ada.name);
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'Password' }).fill(people.ada.password.slice(0, -1));
  await page.keyboard.press('Enter');
  // A refusal leaves the keyboard in the field.
  await page.getByRole('alert').waitFor();
  await page.keyboard.type(people.ada.password.slice(-1));
  await page.keyboard.press('Enter');
  await expect(tabs(page)).toBeVisible();
});

test('somebody signed in declines an invitation, takes it up, and is known as a member', async ({
  page,
}) => {
  await arrive(page, people.ada);
  await tabs(page).waitFor();
  let loads = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('initialize_app')) loads++;
  });
  await openLink(page, codeLink('lakeside'));
  await heading(page, INVITING_LEAGUE).waitFor();
  await button(page, 'No, Thanks').click();
  await tabs(page).waitFor();

  for (const name of ['JOIN LEAGUE', 'ALREADY JOINED!']) {
    await openLink(page, codeLink('lakeside'));
    await button(page, name).click();
    await skipWelcome(page);
  }
  // The session went on under the invitations, and has heard of the league.
  await button(page, 'Back').click();
  await expect(leagueCard(page, INVITING_LEAGUE)).toBeVisible();
  expect(loads).toBe(0);
});

test('a document runs no script of its own, and must be seen to its end', async ({ page }) => {
  const hostile = `<script>document.body.append('It ran')</script>
    <img src="x" onerror="document.body.append('It ran')">
    <meta http-equiv="refresh" content="0;url=about:blank">`;
  await page.route('**/legal/articles/*', async (route) => {
    const json = { title: 'Terms', body: `${hostile}${'<p>A clause.</p>'.repeat(80)}` };
    await route.fulfill({ json, headers: { 'Access-Control-Allow-Origin': '*' } });
  });
  await arrive(page, people.ada);
  await tabs(page).waitFor();
  await page.evaluate(`openScreen('TermsDetailScreen', {
    document: 'general_terms', hasAgreeButton: true, requireScroll: true,
    onAccept: () => { document.title = 'Accepted'; },
  })`);
  const text = page.frameLocator('iframe[title="General Terms of Use"]').locator('body');
  await expect(text).toContainText('A clause.');
  await expect(button(page, 'AGREE AND CONTINUE')).toBeDisabled();
  await button(page, 'SCROLL TO BOTTOM').click();
  await button(page, 'AGREE AND CONTINUE').click();
  await expect(page).toHaveTitle('Accepted');
  await expect(text).toContainText('A clause.');
  await expect(text).not.toContainText('It ran', { useInnerText: true });
});

test('the terms above the tabs close when confirmed, and a video at its end', async ({ page }) => {
  await arrive(page, people.ada);
  await tabs(page).waitFor();
  await page.evaluate(`openScreen('TermsAndConditionsModal', { isOnboarding: true })`);
  await heading(page, 'Terms of Service').waitFor();
  await button(page, 'CONFIRM').click();
  await expect(heading(page, 'Terms of Service')).toBeHidden();

  await page.evaluate(`loadTour().then((tour) =>
    tour.open(tour.listStops().find(({ name }) => name === 'learn_video')))`);
  await page.locator('video').evaluate((video) => Object.assign(video, { playbackRate: 8 }));
  await expect(page.locator('video')).toHaveCount(0);
});
