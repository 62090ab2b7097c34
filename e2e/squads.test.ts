/*
 * Takes squads through their life, from founding to disbanding, and checks how their chats,
 * mentions and invitations show on the picks board. The first test does everything through two
 * people's browsers. The others put squads straight into the sandbox's world before ada signs in,
 * and add messages or an invitation with the sandbox's own functions. Squads are found by name
 * both on the screen and in the world.
 */
import type { Page } from '@playwright/test';
import { findChatParent } from '../sandbox/chat/kinds';
import { postMessage } from '../sandbox/chat/post';
import { findSquad, foundSquads, SQUADS } from '../sandbox/leagues/seeds/squads';
import { ask } from '../sandbox/requests/kinds';
import {
  ADA,
  BEN,
  button,
  expect,
  openPicksBoard,
  press,
  raiseKeyboard,
  signIn,
  tab,
  test,
} from './fixtures';

/** Squads play for money, which has terms of its own. */
async function agree(page: Page) {
  await page.getByText(/^Paid-Entry Contests/).click();
  await press(page, 'CONFIRM');
}

test('a squad is founded, joined, renamed, led by somebody else and disbanded', async ({
  page: ada,
  openAs,
}) => {
  // Both sign in at the same time, which saves waiting; neither depends on the other.
  const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
  await openPicksBoard(ada);
  await press(ada, 'Create a squad');
  await ada.getByLabel('Squad name').fill('Late Swappers');
  await ada.keyboard.press('Enter');
  await agree(ada);
  // press takes several names and presses them in turn, so the invitation is sent before the board
  // is shown again.
  await press(ada, 'INVITE ben', 'Back');

  await openPicksBoard(ben);
  await press(ben, 'Chat of Late Swappers', 'JOIN');
  await agree(ben);

  await press(ada, 'Squad settings', 'Late Swappers, rename');
  await ada.getByLabel('Squad name').fill('Early Birds');
  await press(ada, 'SAVE');
  // Ben's page is not reloaded, so he can find the chat by this name only if the new one has
  // reached him.
  await press(ben, 'Chat of Early Birds', 'Squad picks', 'Back');

  await press(ada, 'Squad settings');
  await tab(ada, 'CAPTAIN').click();
  await press(ada, /^New captain/, 'ben', 'Confirm');
  await expect(ada.getByText('@ben is the captain now')).toBeVisible();
  // The tab belongs to the captain alone. Once ben leads the squad it has to go from ada's open
  // settings, and ben finds it in his.
  await expect(tab(ada, 'CAPTAIN')).toHaveCount(0);

  await press(ben, 'Squad settings', 'Squad settings');
  await tab(ben, 'CAPTAIN').click();
  await press(ben, /^Disband squad/);
  await expect(button(ben, 'DISBAND')).toBeDisabled();
  // The squad is called Early Birds: the confirmation does not mind the case, but the button stays
  // disabled until a name is typed.
  await ben.getByLabel('Enter squad name for confirmation').fill('early birds');
  await press(ben, 'DISBAND');
  await expect(button(ben, 'Create a squad')).toBeVisible();
});

test('a mention leads to its message in a squad’s chat, also again after a look at another squad', async ({
  page,
  platform,
}) => {
  const { world } = await platform.start();
  // Before the sign-in, so that the squads are already there when the app first loads the leagues.
  foundSquads(world);
  const chat = findChatParent(world, findSquad(world, SQUADS.own)!.league.league_id)!;
  const [, ben] = world.people.values();
  // The mention comes first and 60 more messages follow, 61 in all. Opening the chat at its end
  // would leave the mention far out of view, so seeing it proves that the link led there.
  for (const text of ['@ada, are you in?', ...Array(60).fill('In!')])
    postMessage(world, chat, { author: ben, text });
  await signIn(page, ADA);
  await openPicksBoard(page);
  // It is drawn only once the board has come to rest.
  await page.getByTestId('chat_panel').waitFor({ state: 'attached' });

  const followMention = async () => {
    await press(page, 'Profile');
    await tab(page, 'Mentions').click();
    await press(page, new RegExp(`in ${SQUADS.own}`));
    const message = page.getByTestId('chat_messages').getByText('@ada, are you in?');
    await expect(message).toBeInViewport();
  };
  await followMention();
  await press(page, SQUADS.other);
  await page.keyboard.press('Escape');
  // The second time the chat has been open before, and another squad has been looked at since. The
  // link has to scroll to the message again and not just show the chat as it was left.
  await followMention();
});

test('a turned phone shows all that answers an invitation, writes to a squad or attaches something', async ({
  page,
  platform,
}) => {
  foundSquads((await platform.start()).world);
  await signIn(page, ADA);
  await openPicksBoard(page);
  // A phone on its side has only 360 pixels of height. The ratio of 1 below asks for the whole
  // button and not just an edge of it.
  await page.setViewportSize({ width: 640, height: 360 });
  await press(page, `Chat of ${SQUADS.inviting}`);
  await expect(button(page, 'JOIN')).toBeInViewport({ ratio: 1 });
  await press(page, SQUADS.own, 'Attach');
  await expect(button(page, 'Create poll')).toBeInViewport({ ratio: 1 });
  await press(page, 'Attach');
  await page.getByText('Reply', { exact: true }).last().click();
  await raiseKeyboard(page, 190);
  await expect(page.getByPlaceholder('Start chatting')).toBeInViewport({ ratio: 1 });
});

test('an invitation that comes over a squad’s picks shows there, and then the new squad’s picks', async ({
  page,
  platform,
}) => {
  const { world } = await platform.start();
  foundSquads(world);
  await signIn(page, ADA);
  await openPicksBoard(page);
  // The invitation that the seeds made is declined first. The JOIN pressed later can then only
  // belong to the one that arrives while the picks of the other squad are open.
  await press(page, `Chat of ${SQUADS.inviting}`, 'Decline');
  await press(page, `Chat of ${SQUADS.own}`, 'Squad picks');
  // The order in the world is ada, then ben, so ben asks and ada is asked.
  const [requestee, requester] = world.people.values();
  const typeId = findSquad(world, SQUADS.inviting)!.league.league_id;
  ask(world, 'league', { requester, requestee, typeId });
  await press(page, 'JOIN');
  // The squad that was just joined has no picks, so this text shows that the panel has moved on
  // from the picks it showed before.
  await expect(page.getByText('No contests yet')).toBeVisible();
});
