/*
 * Walks through the intro and the ways into an account: signing up by e-mail or phone, signing in
 * by code, setting a new password, and each of the captcha's demands. The small helpers press
 * buttons and fill fields by their accessible names, and the sandbox platform is told when to
 * demand a captcha, hold an upload or refuse a request. A mistyped code is refused only at the
 * last step of a flow, so several tests enter a wrong one early and check that the way back to it
 * keeps what was typed in between.
 */
import type { Page } from '@playwright/test';
import {
  ADA,
  expect,
  fillSignIn,
  LONG_PRESS,
  leagueCard,
  pretend,
  readStorage,
  solveCaptcha,
  test,
} from './fixtures';
import type { Platform } from './platform';

const CODE = '1234';
const PASSWORD = 'hailmary77';
const WRONG_CODE = 'That code is not right. Please try again.';

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const enterCode = (page: Page, code: string) => field(page, 'Verification code').fill(code);
/**
 * There must be exactly one alert, and its whole text has to match; Playwright fails on two.
 */
const expectError = (page: Page, text: string) => expect(page.getByRole('alert')).toHaveText(text);

/**
 * Fills a field and leaves the step by its button. Most steps go on by Next, so only the others
 * name theirs.
 */
async function answer(page: Page, name: string, text: string, button = 'Next') {
  await field(page, name).fill(text);
  await press(page, button);
}

async function start(page: Page, ...buttons: string[]) {
  await page.goto('/');
  // One after another, since each button may only appear on the screen that the one before it
  // opened.
  for (const name of buttons) await press(page, name);
}

/** Waits until the new account has taken over from the steps that made it. */
async function findNewcomer(page: Page, platform: Platform, name: string) {
  await expect(page.getByTestId('route:LoginScreenStack')).toHaveCount(0);
  const { world } = await platform.start();
  // Yields undefined if nobody has that name, which the callers' toMatchObject then reports as a
  // failure.
  return [...world.people.values()].find(({ display_name }) => display_name === name);
}

test('the intro turns by itself until somebody turns it', async ({ page }) => {
  // Before the page loads, so that the intro's timers are made on the fake clock and move only as
  // the test says.
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Welcome to Tavolen' })).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByRole('heading', { name: 'Play fantasy sports' })).toBeInViewport({
    ratio: 1,
  });

  // A drag to the left in two parts: the first 50 pixels take hold of the slides, and the title in
  // front is read while they are held. The rest of the way, from 300 to 50, turns them.
  await page.mouse.move(350, 300);
  await page.mouse.down();
  await page.mouse.move(300, 300, { steps: 4 });
  // The one in front, which depends on how long that took.
  const title = page.getByTestId('intro-slides').getByRole('heading');
  const held = (await title.textContent())!;
  await page.mouse.move(60, 300, { steps: 8 });
  // Lets time pass in the middle of the drag, so that the last short move is a slow one and the
  // slide turns by distance, not by a flick.
  await page.clock.runFor(300);
  await page.mouse.move(50, 300);
  await page.mouse.up();
  await expect(title).not.toHaveText(held);
  const turned = (await title.textContent())!;
  // More than twice the five seconds that turned the first slide, so a timer still running would
  // have moved it by now.
  await page.clock.fastForward(11_000);
  await page.clock.runFor(1000);
  // Whoever waited for it would see it come round again.
  expect(await title.textContent()).toBe(turned);

  await page.getByTestId('intro-tile').click(LONG_PRESS);
  await expect(page.getByRole('button', { name: 'Check updates' })).toBeVisible();
});

test('signing up by e-mail loses nothing at a refused code, and tells no secret', async ({
  page,
  platform,
}) => {
  // Gathers the address of each request and navigation from the very start, because a secret could
  // slip into a URL at any step. They are searched at the end.
  const addresses: string[] = [];
  page.on('request', (request) => addresses.push(request.url()));
  page.on('framenavigated', (frame) => addresses.push(frame.url()));
  await start(page, 'Get started', 'Or sign up with email');
  await answer(page, 'Email', 'ada@example.com');
  await expectError(page, 'There is already an account with that email');
  await answer(page, 'Email', 'nora@example.com');
  await field(page, 'Password').fill('hailmary');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await answer(page, 'Password', PASSWORD);
  // A wrong code, which is taken here without complaint. It is refused only once a free username
  // has been sent.
  await enterCode(page, '9753');

  // Holds the upload until it is released below, so that the state in between can be seen: it can
  // be cancelled, and Next stays disabled even with a username filled in.
  await platform.control('hang', { operation: '/upload' });
  // The wait has to start before the press, or the event could be over by then. It is awaited only
  // after the press that causes it.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Add a photo');
  await (await chooser).setFiles('src/assets/stadium/stadium_day2.jpg');
  await expect(page.getByRole('button', { name: 'Cancel upload' })).toBeVisible();
  await field(page, 'Username').fill('nora');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await platform.control('release');
  const photo = page.getByRole('button', { name: 'Change photo' }).locator('img');
  // The size of the image itself and not of its box: the photo ends up as a square of 400 by 400.
  await expect(photo).toHaveJSProperty('naturalWidth', 400);
  await expect(photo).toHaveJSProperty('naturalHeight', 400);
  await answer(page, 'Username', 'ben');
  await expectError(page, 'That username is taken.');
  await answer(page, 'Username', 'nora');
  await expectError(page, WRONG_CODE);
  await press(page, 'Enter the code again');
  // The way back shows the refused code, so that one digit can be corrected. After the right one
  // the username is still there too.
  await expect(field(page, 'Verification code')).toHaveValue('9753');
  await enterCode(page, CODE);
  await expect(field(page, 'Username')).toHaveValue('nora');
  await press(page, 'Next');

  expect(await findNewcomer(page, platform, 'nora')).toMatchObject({
    email: 'nora@example.com',
    avatar: expect.stringContaining('/uploads/'),
  });
  const readSent = async () => JSON.stringify(await platform.control('sent'));
  // The last event of the sign-up may be sent a moment after the account exists. Waiting for it
  // makes sure that the search below covers it.
  await expect.poll(readSent).toContain('registration_complete');
  const history = await page.evaluate(() => JSON.stringify(window.history.state));
  const told = [await readSent(), await readStorage(page), history, ...addresses].join(' ');
  // The password may appear nowhere. The codes are short, so they count only right after a quote
  // or an equals sign and as whole numbers: "1234" and =1234 are found, but not the end of
  // 1700001234.
  expect(told).not.toMatch(new RegExp(`${PASSWORD}|["=](${CODE}|9753)\\b`));
});

test('signing up by phone under a captcha leads back to a refused code', async ({
  page,
  platform,
}) => {
  await platform.control('captcha', { demand: 'checkbox' });
  await start(page, 'Get started');
  await answer(page, 'Phone number', '555-call');
  await expectError(page, 'Use only digits');
  await answer(page, 'Phone number', '2025550177');
  await solveCaptcha(page);
  await expect(page.getByText('Enter the code we sent to +1 2025550177')).toBeVisible();
  await enterCode(page, '0000');

  // Has the page act as if the camera were blocked, so that asking for a photo leads to an
  // explanation. The flow goes on with an avatar instead.
  await pretend(page, { permissions: { CAMERA: 'blocked' } });
  await press(page, 'Add a photo');
  await expect(page.getByRole('dialog')).toContainText('Allow access to your camera');
  await page.keyboard.press('Escape');
  await press(page, 'Or choose an avatar');
  await page.getByRole('radio', { name: 'Avatar 3' }).click();
  await press(page, 'Next');
  await answer(page, 'Username', 'otto');
  // The captcha was already solved once for sending the code. Creating the account asks for it
  // again, and so does the second try below.
  await solveCaptcha(page);
  await expect(field(page, 'Verification code')).toHaveValue('0000');
  await expectError(page, WRONG_CODE);

  await enterCode(page, CODE);
  await expect(field(page, 'Username')).toHaveValue('otto');
  await press(page, 'Next');
  await solveCaptcha(page);
  expect(await findNewcomer(page, platform, 'otto')).toMatchObject({
    phone: '+12025550177',
    avatar: expect.stringMatching(/^face0+2$/),
  });
});

/**
 * Each way to a code: the buttons to press, the field to fill, what is typed, and where the app
 * says the code went. An account found by its username shows only a masked address. The const
 * keeps the entries as tuples, so that taking them apart below keeps their types.
 */
const CODE_ROADS = {
  'by phone': [['Log in', 'Phone number'], 'Phone number', '2025550102', '+12025550102'],
  'from the sign-up, with a known number': [
    ['Get started'],
    'Phone number',
    '2025550102',
    '+12025550102',
  ],
  'without a password': [
    ['Log in', 'Email or username'],
    'Email or username',
    'carlawinslow',
    'c***@example.com',
  ],
} as const;

for (const [road, [buttons, name, typed, target]] of Object.entries(CODE_ROADS)) {
  test(`a code signs in ${road}`, async ({ page }) => {
    await start(page, ...buttons);
    await answer(page, name, typed);
    await expect(page.getByText(`Enter the code we sent to ${target}`)).toBeVisible();
    await enterCode(page, '4321');
    await expectError(page, WRONG_CODE);
    await press(page, 'Resend the code');
    // The countdown shows that a new code was really sent. The right code is entered only after
    // that, so asking again must not lock the step.
    await expect(page.getByText('You can ask for a new code in')).toBeVisible();
    await enterCode(page, CODE);
    await expect(leagueCard(page)).toBeVisible();
  });
}

test('a forgotten password is set anew, past a closed captcha and a refused code', async ({
  page,
  platform,
}) => {
  await start(page, 'Log in', 'Email or username');
  await answer(page, 'Email or username', ADA.name);
  await press(page, 'Forgot your password?');
  // Demanded only from here on, so the steps before need no captcha, while sending the code,
  // sending it again and logging in each do.
  await platform.control('captcha', { demand: 'checkbox' });
  await answer(page, 'Email or phone number', 'ada@example.com', 'Send code');
  await expect(page.getByText("Please verify that you're not a robot")).toBeVisible();
  // Closing the captcha counts as not solving it. The step has to say so and stay usable, and the
  // same button then brings the captcha back.
  await page.keyboard.press('Escape');
  await expectError(page, 'Please solve the captcha to go on.');
  await press(page, 'Send code');
  await solveCaptcha(page);

  await press(page, 'Resend the code');
  await solveCaptcha(page);
  await expect(page.getByText('You can ask for a new code in')).toBeVisible();
  await enterCode(page, '0000');
  // The wrong code is refused together with the new password, which leads back to the code. The
  // password typed here has to survive that.
  await answer(page, 'New password', PASSWORD);
  await expect(field(page, 'Verification code')).toHaveValue('0000');
  await expectError(page, WRONG_CODE);
  await enterCode(page, CODE);
  await expect(field(page, 'New password')).toHaveValue(PASSWORD);
  await press(page, 'Next');
  await press(page, 'BACK TO LOGIN');

  // Nothing is typed before this press: the username from the start is still in its field.
  await press(page, 'Next');
  await answer(page, 'Password', PASSWORD, 'Log in');
  await solveCaptcha(page);
  await expect(leagueCard(page)).toBeVisible();
});

test('the unseen captcha is enough for a server that trusts its score', async ({
  page,
  platform,
}) => {
  await platform.control('captcha', { demand: 'score' });
  await page.goto('/');
  await fillSignIn(page, { ...ADA, password: 'fumble' });
  // The first try may be quicker than the first token.
  await expect(async () => {
    if (await leagueCard(page).isVisible()) return;
    if (await page.getByRole('dialog').isVisible()) await page.keyboard.press('Escape');
    await field(page, 'Password').fill(ADA.password, { timeout: 1000 });
    await page.getByRole('button', { name: 'Log in' }).click({ timeout: 1000 });
    await expect(leagueCard(page)).toBeVisible({ timeout: 5000 });
  }).toPass();
});

test('a captcha that cannot be fetched says why, also on a busy device', async ({
  page,
  platform,
}) => {
  // What React puts off until after the first frame comes later than the captcha's word.
  await page.addInitScript(() => {
    // The original is kept and called 250 ms late. React's scheduler passes its work on through a
    // MessageChannel, so this holds it back as a busy device would. An init script runs before the
    // page's own, in time for the scheduler to pick up the changed method.
    const post = MessagePort.prototype.postMessage;
    MessagePort.prototype.postMessage = function postLate(message: unknown) {
      setTimeout(() => post.call(this, message), 250);
    };
  });
  await platform.control('captcha', { demand: 'checkbox' });
  // Refused 99 times and not once, so that the script also fails if the app tries again.
  await platform.control('refuse', { operation: '/recaptcha/api.js', times: 99 });
  await page.goto('/');
  await fillSignIn(page, ADA);
  await expect(page.getByText('Captcha failed. Please try disabling your VPN')).toBeVisible();
});
