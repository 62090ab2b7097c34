/*
 * Tests chats between browsers and against the server's own state. Where two people must see each
 * other act, both have pages open; where many messages are needed, reachChat posts them directly
 * on the server, as if others had written. Much of it is about place: the list must stay at its
 * line, or land on the right one, while messages arrive, screens open over it or the app is away.
 * The rest covers drafts, failed sends, pinned messages and voice notes.
 */
import type { Locator, Page } from '@playwright/test';
import { findChatParent } from '../sandbox/chat/kinds';
import { postMessage } from '../sandbox/chat/post';
import { chatOf } from '../sandbox/chat/state';
import {
  ADA,
  BEN,
  button,
  expect,
  findPlace,
  LEAGUE,
  leagueCard,
  press,
  pressTwice,
  setInFront,
  signIn,
  test,
} from './fixtures';
import type { Platform } from './platform';

const composer = (page: Page) => page.getByRole('textbox', { name: 'Start chatting' });
const list = (page: Page) => page.getByTestId('chat_messages');
const message = (page: Page, text: string) => list(page).getByText(text, { exact: true });
/**
 * Reactions and the options of a poll are both checkboxes, named by their label and, for
 * reactions, their count.
 */
const box = (page: Page, name: string) => list(page).getByRole('checkbox', { name, exact: true });

/** A press on what still moves is repeated with a scroll of its own, and the list then stays there. */
async function pressAtRest(view: Locator, options?: Parameters<Locator['click']>[0]) {
  await findPlace(view);
  await view.click(options);
}

async function say(page: Page, text: string) {
  await composer(page).fill(text);
  await composer(page).press('Enter');
}

async function openLeagueChat(page: Page) {
  await leagueCard(page).click();
  await button(page, 'Chat').click();
}

async function openConversation(page: Page) {
  await button(page, 'Profile').click();
  await button(page, /lemon tart/).click();
}

/** The league's chat as the server holds it. */
async function reachChat(platform: Platform) {
  const { world } = await platform.start();
  const [id] = [...world.leagues].find(([, { league }]) => league.name === LEAGUE)!;
  // Relies on the order in which the server's people were added: Ada, Ben and Carla come first.
  const [ada, ben, carla] = world.people.values();
  const post = (author: typeof ben, text: string) =>
    postMessage(world, findChatParent(world, id)!, { author, text });
  return {
    // This `id` is a message's and hides the league's id from above.
    findMention: (id: string) => world.mentions.get(ada.user_id)?.get(id),
    id,
    // A function, so that a poll reads the messages anew at each try.
    messages: () => chatOf(world, id).messages,
    postAsBen: (text: string) => post(ben, text),
    postAsCarla: (text: string) => post(carla, text),
  };
}

// A league's chat and a conversation must behave alike, so one test runs over both and only the
// way in differs.
for (const [place, open] of [
  ['a league’s chat', openLeagueChat],
  ['a conversation', openConversation],
] as const) {
  test(`two people type, send, reply, react, mention, vote and read in ${place}`, async ({
    page: ada,
    openAs,
  }) => {
    const [ben] = await Promise.all([openAs(BEN), signIn(ada, ADA)]);
    await Promise.all([open(ada), open(ben)]);
    // Both lists must be there before anybody types, or the first events could come before the
    // other page is ready.
    await Promise.all([list(ada).waitFor(), list(ben).waitFor()]);
    await expect(ada.getByRole('group', { name: 'New message' })).toBeFocused();

    // Typed key by key, as a person would, so that the other side has time to see the typing
    // notice.
    await composer(ada).pressSequentially('Kickoff');
    await expect(ben.getByText('ada is typing...')).toBeVisible();
    // Breaks the line without sending. The text is still found as 'Kickoff at noon', since
    // Playwright treats a line break as a space.
    await composer(ada).press('Shift+Enter');
    await composer(ada).pressSequentially('at noon');
    await composer(ada).press('Enter');
    await expect(composer(ada)).toHaveValue('');
    await expect(message(ben, 'Kickoff at noon')).toBeInViewport();
    await expect(ben.getByText('ada is typing...')).toBeHidden();
    // The sender's own copy and the one from the server must become a single message.
    await expect(message(ada, 'Kickoff at noon')).toHaveCount(1);
    await expect(list(ada).getByRole('img', { name: 'Read by ben', exact: true })).toBeInViewport();

    await composer(ben).fill('see you');
    await pressAtRest(message(ben, 'Kickoff at noon'));
    await ben.getByRole('dialog').getByText('Reply').click();
    await expect(button(ben, 'Cancel reply')).toBeVisible();
    // Typed without choosing a field, which works only if the composer has the focus and its
    // cursor is at the end.
    await ben.keyboard.type(' there');
    await button(ben, 'Send').click();
    await expect(message(ada, '@ada see you there')).toBeInViewport();
    // Once as the message itself and once as the quote in Ben's reply.
    await expect(list(ada).getByText('Kickoff at noon')).toHaveCount(2);

    await pressAtRest(message(ada, '@ada see you there'), { position: { x: 90, y: 10 } });
    await button(ada, 'smart').click();
    // Ben joins Ada's reaction by pressing it, and the count in its name goes from 1 to 2.
    await pressAtRest(box(ben, 'smart 1'));
    await expect(box(ada, 'smart 2')).toBeInViewport();

    await composer(ada).pressSequentially('Your turn @b');
    await ada.getByTestId('mentions').getByRole('button', { name: 'ben' }).click();
    await composer(ada).press('Enter');
    await expect(message(ben, 'Your turn @ben').getByRole('link')).toBeInViewport();

    await button(ada, 'Attach').click();
    await button(ada, /poll/i).click();
    await ada.getByPlaceholder('Ask something').fill('Grill or oven?');
    await ada.getByPlaceholder('Option 1').fill('Grill');
    await ada.getByPlaceholder('Option 2').fill('Oven');
    await button(ada, 'Create').click();
    // The question's parent holds the options and the votes too, so the check below asks for the
    // whole poll to be in view.
    const poll = (page: Page) => message(page, 'Grill or oven?').locator('..');
    await expect(poll(ben)).toBeInViewport({ ratio: 1 });
    await pressAtRest(box(ben, 'Oven'));
    await expect(poll(ada).getByRole('button', { name: /1 vote/ })).toBeInViewport();

    await button(ada, 'Attach').click();
    const chooser = ada.waitForEvent('filechooser');
    await button(ada, 'Upload Media').click();
    // A picture of the page itself serves as the image to upload.
    const buffer = await ada.screenshot();
    await (await chooser).setFiles({ name: 'view.png', mimeType: 'image/png', buffer });
    await expect(list(ben).locator('img[src*="/uploads/"]')).toBeInViewport();
  });
}

test('a message written offline survives a restart, as does a half-written one, and is sent once', async ({
  page,
  platform,
  context,
}) => {
  const chat = await reachChat(platform);
  await signIn(page, ADA);
  await openLeagueChat(page);
  await list(page).waitFor();
  await context.setOffline(true);
  await say(page, 'From the tunnel');
  await expect(button(page, 'Resend?')).toBeVisible();

  await composer(page).fill('Half a thought');
  // Sending the app to the background has the draft written to storage, which is then read before
  // the reload.
  await setInFront(page, false);
  const kept = await page.evaluate(() => localStorage.getItem('persist:ui'));
  expect(kept).toContain('Half a thought');
  // The reload needs the network to fetch the page. The failed message still waits to be resent by
  // hand.
  await context.setOffline(false);
  await page.reload();
  await button(page, 'Chat').click();
  await expect(composer(page)).toHaveValue('Half a thought');
  await expect(message(page, 'From the tunnel')).toBeInViewport();
  // The first attempt goes wrong on purpose and the button is pressed twice, yet the server may
  // hold the message only once.
  await platform.control('lose', { operation: 'create_message' });
  await pressTwice(button(page, 'Resend?'));
  await expect
    .poll(() => chat.messages().filter(({ text }) => text === 'From the tunnel'))
    .toHaveLength(1);
  await expect(button(page, 'Resend?')).toBeHidden();
  await expect(message(page, 'From the tunnel')).toHaveCount(1);
  // A second press that missed the vanished button could have opened a message's menu.
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a jump lands on an old message and pages both ways; news don’t move the list', async ({
  page,
  platform,
}) => {
  test.slow();
  const chat = await reachChat(platform);
  const ids = Array.from({ length: 220 }, (_, line) => chat.postAsBen(`Line ${line}`).message_id);
  await signIn(page, ADA);
  const params = JSON.stringify({ leagueId: chat.id, messageId: ids[100] });
  await page.evaluate(`openScreen('LeagueChatScreen', ${params})`);
  // The whole league opens beneath its chat.
  await message(page, 'Line 100').waitFor();
  await expect(message(page, 'Line 100')).toBeInViewport();
  await expect(button(page, 'JUMP TO LATEST')).toBeVisible();
  await expect(message(page, 'Line 99')).toBeInViewport();

  // The chat listens only from its landing on.
  const news = button(page, /^\d+ NEW COMMENT/);
  // A message sent too early would not be announced, so another is posted until the button shows.
  await expect(async () => {
    chat.postAsBen('Rumour');
    await expect(news).toBeVisible({ timeout: 1000 });
  }).toPass();
  // Posted once, unlike 'Rumour', so its text finds exactly one message at the end.
  chat.postAsBen('Breaking');
  await expect(message(page, 'Line 100')).toBeInViewport();

  await list(page).hover();
  // 30 lies among the older messages and 160 among the newer, so both directions have to load
  // pages.
  for (const line of [30, 160]) {
    await expect(async () => {
      // A slow page may have let it pass by.
      const shown = await list(page)
        .getByText(/^Line \d+$/)
        .evaluateAll((all) =>
          all
            .filter((one) => one.getBoundingClientRect().top > 0)
            .map((one) => Number(one.textContent?.slice(5))),
        );
      // Goes up if even the topmost line shown is past the target, and down otherwise. From 100
      // that means up for 30 and down for 160; if 165 is on top, it turns back up. With no line
      // found the minimum is Infinity, which also goes up.
      await page.mouse.wheel(0, Math.min(...shown) > line ? -300 : 300);
      await expect(message(page, `Line ${line}`)).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
  }
  await pressTwice(news);
  await expect(message(page, 'Breaking')).toBeInViewport();
  await expect(page.getByRole('dialog')).toBeHidden();

  // The same button closes the chat here and opens it again below.
  await button(page, 'Chat').click();
  chat.postAsBen('While you were away');
  await expect(page.getByText('@ben • While you were away')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Unread', exact: true })).toBeVisible();
  await button(page, 'Chat').click();
  await expect(page.getByRole('img', { name: 'Unread', exact: true })).toBeHidden();
  await page.goBack();
  await expect(page.getByText('@ben • While you were away')).toBeVisible();
});

test('who comes back after many messages is led to the last one read', async ({
  page,
  platform,
}) => {
  const chat = await reachChat(platform);
  // Three batches follow, each for another way of being away: app in the background, chat closed,
  // page gone.
  const postMany = (name: string) => {
    for (let line = 0; line < 45; line++) chat.postAsBen(`${name} ${line}`);
  };
  await signIn(page, ADA);
  await openLeagueChat(page);
  await list(page).waitFor();
  const { message_id: mentionId } = chat.postAsBen('Before @ada');
  // The mention serves as a probe: once it is no longer unread, the server knows that Ada has read
  // this far.
  await expect.poll(() => chat.findMention(mentionId)).toMatchObject({ unread: false });

  await setInFront(page, false);
  postMany('First');
  await setInFront(page, true);
  await button(page, 'JUMP TO LAST READ').waitFor();

  await button(page, 'Chat').click();
  await expect(button(page, 'JUMP TO LAST READ')).toBeHidden();
  postMany('Second');
  await button(page, 'Chat').click();
  await button(page, 'JUMP TO LAST READ').waitFor();

  // Leaves the app altogether, so the place last read must come back from what was kept.
  await page.goto('about:blank');
  postMany('Third');
  await page.goBack();
  await button(page, 'Chat').click();
  await pressTwice(button(page, 'JUMP TO LAST READ'));
  // Lines count from 0, so this is the last of the second batch, which was read before the page
  // was left.
  await expect(message(page, 'Second 44')).toBeInViewport();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a chat stays at its newest message while rows of all heights come above it', async ({
  page,
  platform,
}) => {
  const chat = await reachChat(platform);
  const story = ' and what came of it'.repeat(50);
  // Every seventh line is about a thousand characters longer, which makes the heights uneven. 90
  // and 99 are not multiples of 7, so their exact texts can be searched for.
  for (let line = 0; line < 100; line++) chat.postAsBen(`Line ${line}${line % 7 ? '' : story}`);
  await signIn(page, ADA);
  await openLeagueChat(page);
  // It only has to be drawn, not seen, as it may stand above the visible part.
  await message(page, 'Line 90').waitFor({ state: 'attached' });
  await findPlace(message(page, 'Line 99'));
  await expect(message(page, 'Line 99')).toBeInViewport();
});

test('a look at a sender leaves the chat at its line, with news and among older messages', async ({
  page,
  platform,
}) => {
  const chat = await reachChat(platform);
  // Senders take turns, so no two neighbouring messages are from one person: even lines are Ben's
  // and odd ones Carla's.
  for (let line = 0; line < 80; line += 2) {
    chat.postAsBen(`Line ${line}`);
    chat.postAsCarla(`Line ${line + 1}`);
  }
  await signIn(page, ADA);
  await openLeagueChat(page);
  const senders = list(page).getByRole('button', { name: 'ben profile', exact: true });
  const comeBackTo = async (text: string) => {
    await expect(message(page, text)).toBeInViewport();
    // Measured before leaving and again after the return; the two must be equal, so even a small
    // shift fails.
    const place = await findPlace(message(page, text));
    // The browser's own click would first scroll to the sender that it has found.
    const boxes = await senders.evaluateAll((all) =>
      all.map((one) => one.getBoundingClientRect().y),
    );
    // Takes a sender well inside the list, between 300 and 500 pixels down, and clicks a little
    // below its upper edge. One of Ben's must stand there.
    await page.mouse.click(30, boxes.find((y) => y > 300 && y < 500)! + 10);
    await expect(page.getByTestId('route:LeagueRosterScreen')).toBeVisible();
    await page.goBack();
    expect(await findPlace(message(page, text))).toEqual(place);
  };

  await comeBackTo('Line 79');
  await list(page).hover();
  await page.mouse.wheel(0, -900);
  // Confirms that the wheel really moved the list before the second place is measured.
  await expect(message(page, 'Line 79')).not.toBeInViewport();
  await comeBackTo('Line 66');
});

test('a pinned message is answered in its chat, where also the one stands that it answers', async ({
  page,
  platform,
}) => {
  const chat = await reachChat(platform);
  const { message_id: messageId } = chat.postAsBen('Who brings the grill?');
  const data = { displayName: 'ben', text: 'Who brings the grill?', messageId };
  // Changes the posted message in place on the server, before Ada signs in, so her page loads it
  // already pinned and as a reply.
  Object.assign(chat.postAsCarla('I do'), { pinned: true, attachment: { type: 'reply', data } });
  // Forty later lines push both messages out of sight, so the last step has to jump to reach them.
  for (let line = 0; line < 40; line += 1) chat.postAsBen(`Line ${line}`);
  await signIn(page, ADA);
  await openLeagueChat(page);
  const openPinned = () => button(page, 'Pinned messages').click();
  // The search is kept to this screen, because the chat has the same texts.
  const pinned = page.getByTestId('route:PinnedCommentsScreen');

  await openPinned();
  await pinned.getByRole('button', { name: 'Reply' }).first().click();
  await expect(composer(page)).toBeFocused();
  await expect(composer(page)).toHaveValue(/^@carla/);
  // Clears this reply, so that the button seen after the next way in belongs to a new one.
  await press(page, 'Cancel reply');

  await openPinned();
  await pinned.getByText('I do', { exact: true }).click();
  await page.getByRole('dialog').getByText('Reply').click();
  await expect(button(page, 'Cancel reply')).toBeVisible();

  await openPinned();
  await pinned.getByText('Who brings the grill?').click();
  // The text stands in the chat twice, as the question and as the quote in Carla's answer.
  await expect(message(page, 'Who brings the grill?').first()).toBeInViewport();
});

test('a voice note outlasts a failed upload, and a refused message can be deleted', async ({
  page,
  platform,
  context,
}) => {
  await context.grantPermissions(['microphone']);
  await signIn(page, ADA);
  await openConversation(page);
  await button(page, 'Record a voice note').click();
  // Waits until at least one second is recorded, so the note is not empty.
  await expect(page.getByRole('timer')).toHaveText(/0:0[1-9]/);
  await platform.control('refuse', { operation: '/upload' });
  await button(page, 'Send').click();
  await expect(page.getByText('Error uploading voice note')).toBeVisible();
  // Nothing is recorded again: the second press must send the note that the failed upload left
  // behind.
  await button(page, 'Send').click();
  await button(page, /^Play voice note/).click();
  await expect(button(page, /^Stop voice note/)).toBeVisible();

  await platform.control('refuse', { operation: 'create_message' });
  await say(page, 'Never mind');
  // The button shows that the send has failed, and only then is the message opened to be deleted.
  await button(page, 'Resend?').waitFor();
  await pressAtRest(message(page, 'Never mind'));
  await button(page, 'Delete').click();
  await expect(message(page, 'Never mind')).toBeHidden();
});
