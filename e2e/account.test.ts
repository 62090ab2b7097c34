/*
 * Drives a person's own account in the browser: friendships, sign-in details, deletion,
 * biometrics, invitations and the avatar. Each test signs in for itself and walks through the
 * screens by the names of their buttons. Tests about friendship hold a second person's page open
 * beside the first, and check there what was done here. Refusals mostly come before the success in
 * one flow, so the form must survive them.
 */
import type { Page } from '@playwright/test';
import {
  ADA,
  BEN,
  button,
  expect,
  fillSignIn,
  LONG_PRESS,
  leagueCard,
  press,
  pretend,
  signIn,
  test,
} from './fixtures';

/**
 * The code that is accepted here for both the e-mail address and the biometrics; '0000' stands for
 * a wrong one.
 */
const CODE = '1234';

/**
 * The name must match in full, since 'password' would otherwise also find fields such as 'Enter
 * old password'.
 */
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

const expectText = (page: Page, text: string) => expect(page.getByText(text)).toBeVisible();

/** Opens, on one page, the profile of whoever is signed in on another. */
async function openProfile(page: Page, other: Page) {
  // The id comes from the other page's storage, so that person must have signed in before.
  const userId = await other.evaluate(`localStorage.getItem('user_id')`);
  await page.evaluate(`openScreen('UserProfileScreen', ${JSON.stringify({ userId })})`);
}

test('two people part and become friends, and each sees what the other does at once', async ({
  page: ada,
  openAs,
}) => {
  await signIn(ada, ADA);
  const ben = await openAs(BEN);
  await openProfile(ada, ben);
  await openProfile(ben, ada);
  // The two start out as friends, which the first Unfriend needs.
  await expect(button(ben, 'FRIEND')).toBeVisible();

  await press(ada, 'FRIEND', 'Unfriend');
  // Ben has an ADD button only once Ada's parting has reached his open page, so the press itself
  // checks the news. The same goes for Ada's ADD after he withdraws his request.
  await press(ben, 'ADD');
  await expect(button(ada, 'ACCEPT')).toBeVisible();
  await press(ben, 'SENT', 'Withdraw Friend Request');
  await press(ada, 'ADD');
  await expect(button(ada, 'SENT')).toBeVisible();
  await press(ben, 'ACCEPT');
  await expect(button(ada, 'FRIEND')).toBeVisible();
  await expect(button(ben, 'FRIEND')).toBeVisible();

  // Nobody writes in this test, so the message seen here is from before the two parted.
  await press(ada, 'MESSAGE');
  await expectText(ada, 'Loser brings dessert on Sunday');
});

test('whoever asked sees at once how the panel of requests answers', async ({
  page: ada,
  openAs,
}) => {
  await signIn(ada, ADA);
  const ben = await openAs(BEN);
  await openProfile(ben, ada);
  await press(ben, 'FRIEND', 'Unfriend', 'ADD');
  // The button's name includes the number of waiting requests, so this step also checks that Ben's
  // makes six.
  await press(ada, 'Notifications, 6 waiting', 'Decline ben');
  // He can ask again only after the refusal has changed his button back from SENT.
  await press(ben, 'ADD');
  await press(ada, 'Accept ben');
  await expect(button(ben, 'FRIEND')).toBeVisible();
});

test('a new username, password and e-mail address hold at the next sign-in', async ({ page }) => {
  await signIn(page, ADA);
  await press(page, 'Profile', 'Account', 'Account & Settings', 'Username EDIT');
  // One name breaks the rule about characters and the other belongs to somebody. Both leave the
  // field open for the next try.
  for (const [name, complaint] of [
    ['a b', 'Only letters and numbers, between 3 to 20 chars'],
    ['ben', 'That username is taken.'],
  ]) {
    await field(page, 'Enter desired username').fill(name);
    await press(page, 'SAVE');
    await expectText(page, complaint);
  }
  await field(page, 'Enter desired username').fill('marlow');
  await press(page, 'SAVE');
  await expect(page.getByRole('heading', { name: 'marlow' })).toBeVisible();

  const password = 'fieldgoal3';
  await press(page, 'Password EDIT');
  // Each row breaks one thing less than the form could complain of. The first is both too short
  // and unlike its repetition, and the complaint about the criteria wins. The third has a fine new
  // password but a wrong old one, and only the last row is saved.
  for (const [old, typed, again, answer] of [
    [ADA.password, 'short', 'other', 'Password does not meet criteria'],
    [ADA.password, password, 'other', 'Passwords do not match'],
    ['forgotten', password, password, 'That password is not right'],
    [ADA.password, password, password, 'Your password has been saved'],
  ]) {
    // All three fields are filled anew in each round, so no row depends on what the form kept from
    // the last.
    await field(page, 'Enter old password').fill(old);
    await field(page, 'Enter new password').fill(typed);
    await field(page, 'Confirm new password').fill(again);
    await press(page, 'SAVE');
    await expectText(page, answer);
  }

  const email = 'marlow@example.org';
  await press(page, 'Email EDIT');
  // The first address already has an account, and the second goes on to the code.
  for (const address of ['ben@example.com', email]) {
    await field(page, 'email').fill(address);
    // The button waits for the checkbox, which must be ticked again for the second address. The
    // box is inside an iframe, where a plain page locator does not look.
    await expect(button(page, 'Next')).toBeDisabled();
    await page.getByTestId('lr-hide').frameLocator('iframe').getByRole('checkbox').check();
    await press(page, 'Next');
    if (address !== email) await expectText(page, 'There is already an account');
  }
  await field(page, 'verification code').fill('0000');
  await expectText(page, 'That code is not right');
  // Nothing is pressed after the code: filling in its last digit is enough to have it checked.
  await field(page, 'verification code').fill(CODE);
  await expectText(page, `Your account has been linked to ${email}!`);

  await expect(button(page, 'Email EDIT')).toBeVisible();
  await press(page, 'Back', 'Log Out');
  // Signing in with the new address and the new password shows that the server kept both, not just
  // this session.
  await fillSignIn(page, { name: email, password });
  await expect(leagueCard(page)).toBeVisible();
});

test('an account is deleted only with its password, and the session ends', async ({ page }) => {
  await signIn(page, ADA);
  await press(page, 'Profile', 'Account');
  // A long press on Log Out opens the deletion, where a plain click would sign out.
  await button(page, 'Log Out').click(LONG_PRESS);
  const password = field(page, 'password');
  await password.fill('no');
  // Two letters are too few for the button to work, while the four of 'nope' are enough to ask the
  // server.
  await expect(button(page, 'DELETE ACCOUNT')).toBeDisabled();
  await password.fill('nope');
  await press(page, 'DELETE ACCOUNT', 'No');
  // Answering No keeps what was typed; a password that the server refuses is cleared.
  await expect(password).toHaveValue('nope');
  await press(page, 'DELETE ACCOUNT', 'Yes');
  await expectText(page, 'That password is not right');
  await expect(password).toHaveValue('');

  await password.fill(ADA.password);
  await press(page, 'DELETE ACCOUNT', 'Yes');
  await expectText(page, 'Hate to see you go!');
  // Going back must lead to the intro, and not into the screens of the deleted account.
  await page.goBack();
  await expect(page.getByTestId('route:IntroScreen')).toBeVisible();
});

test('biometrics are switched by a passed check, or off by a code', async ({ page }) => {
  await signIn(page, ADA);
  await press(page, 'Profile', 'Settings');
  const biometrics = page.getByRole('switch', { name: 'Enable Biometric Security' });
  // No sensor has been pretended yet, so the first click can only be refused.
  await biometrics.click();
  await expectText(page, 'Biometrics not supported on this device');
  await pretend(page, { biometrics: { sensor: 'fingerprint', outcome: 'success' } });
  await biometrics.click();
  await expect(biometrics).toBeChecked();

  // With a check that fails, the switch cannot be turned off directly, and the way by an e-mailed
  // code remains.
  await pretend(page, { biometrics: { sensor: 'fingerprint', outcome: 'error' } });
  await biometrics.click();
  for (const code of ['0000', CODE]) {
    // Checked at the start of each round, so the second one proves that the wrong code left the
    // protection on.
    await expect(biometrics).toBeChecked();
    await page.getByRole('button', { name: /Email code to remove biometrics/ }).click();
    await page.getByRole('textbox', { name: 'verification code' }).fill(code);
    if (code !== CODE) await expectText(page, 'Unable to verify code');
  }
  await expectText(page, 'Secure wallet transactions');
  await expect(biometrics).not.toBeChecked();
});

test('friends are found in the address book, and the link can be copied', async ({
  page,
  context,
}) => {
  // Without these permissions the page could not read back the link that it copied.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, ADA);
  await press(page, 'Profile', 'Account', 'Invite Friends');
  await page.getByRole('button', { name: /^Copy/ }).click();
  await expectText(page, 'Invite link copied');
  expect(await page.evaluate('navigator.clipboard.readText()')).toMatch(/\/i\/\w+$/);

  await press(page, 'Search');
  // Typed in capitals to show that the search finds 'Sollis' in any case.
  await page.getByPlaceholder('Search...').fill('SOL');
  await expect(page.getByText('Theo Brandt')).toHaveCount(0);
  // Once asked, he is no longer somebody to invite, so the same search comes up empty.
  await press(page, 'ADD Edgar Sollis');
  await expectText(page, 'Nobody to invite by that name');
  await press(page, 'Cancel');
  await expect(page.getByText('SENT', { exact: true })).toHaveCount(2);
  await press(page, 'Edgar Sollis profile');
  await expect(button(page, 'SENT')).toBeVisible();
  await press(page, 'Back');
  await expectText(page, 'Theo Brandt');
});

test('the own profile leads to a comment in its chat', async ({ page }) => {
  await signIn(page, ADA);
  await press(page, 'Profile', 'Account', 'VIEW PROFILE', 'COMMENTS');
  await page.getByRole('button', { name: /Same mug, every week/ }).click();
  // Looks within the chat's screen alone, since the comment is also on the profile that led here.
  await expect(page.getByTestId('route:ChatScreen').getByText(/^Same mug/)).toBeVisible();
});

test('a photo becomes the avatar, also after an upload that was cancelled', async ({
  page,
  platform,
}) => {
  await signIn(page, ADA);
  await press(page, 'Profile', 'Settings', 'Change avatar');
  const upload = async () => {
    // The wait starts before the press, as the chooser could otherwise open before anybody listens
    // for it.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'UPLOAD A PHOTO');
    await (await chooser).setFiles('src/assets/icon.png');
  };
  // The hanging upload keeps the cancel button on the screen long enough to be pressed. The second
  // upload then has to go through.
  await platform.control('hang', { operation: '/upload' });
  await upload();
  await press(page, 'CANCEL UPLOAD');
  await upload();
  await press(page, 'Back');
  await expect(button(page, 'Change avatar').locator('img[src*="/uploads/"]')).toBeAttached();
});
