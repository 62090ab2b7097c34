// A chat on screen: opened from the device's copy, scrolled through 5,000 messages, and typed in.
import { require as requireTypeScript } from 'tsx/cjs/api';
import { FELT_FRAME, median, openContext, signIn } from './pages.mjs';

const COUNT = 5000;
const ROUNDS = 9;
/** A brisk fling: ten windows a second. */
const POINTS_A_FRAME = 150;
const LIST = '[data-testid=chat_messages]';
/** The plainest that the app has: a header and one field. */
const EMPTY_SCREEN = ['AccountSettingsUsernameScreen', {}, 'Change Username'];

/** Fills a conversation with copies of a league's messages, cards and all; gives its id. */
async function fillConversation({ platform }, page) {
  const { chatOf } = requireTypeScript('../sandbox/chat/state.ts', import.meta.url);
  const { world } = await platform.start();
  const mixed = [...world.leagues.keys()].flatMap((id) => chatOf(world, id).messages.slice(-20));
  await page.getByRole('button', { name: 'Profile', exact: true }).click();
  await page.getByRole('button', { name: /lemon tart/ }).waitFor();
  await page.keyboard.press('Escape');
  const [parentId, { messages }] = [...world.chats].find(([, chat]) =>
    chat.messages.at(-1)?.text?.includes('lemon tart'),
  );
  const copy = (message, more) => ({
    ...message,
    ...{ message_id: world.nextId(), parent_id: parentId, parent_type: 'dm', client_id: '' },
    ...more,
  });
  const talk = messages.splice(0);
  const plain = (text) => copy(talk[0], { text, text_map: null, attachment: null });
  messages.push(plain('The first word'));
  for (let index = 3; index < COUNT; index++) messages.push(copy(mixed[index % mixed.length]));
  // The very last also shows in the list of conversations.
  messages.push(plain('The last word'), plain('Or not'));
  return parentId;
}

/** Runs in the page: opens a screen; gives the milliseconds until a text is drawn. */
async function timeOpening([name, params, text]) {
  const start = performance.now();
  globalThis.openScreen(name, params);
  const find = () => document.evaluate(`//*[text()="${text}"]`, document).iterateNext();
  while (!find()?.checkVisibility({ opacityProperty: true })) {
    await new Promise(requestAnimationFrame);
  }
  return performance.now() - start;
}

async function timeOpenings(page, screens) {
  const times = screens.map(() => []);
  for (let round = 0; round < ROUNDS; round++) {
    for (const [place, screen] of screens.entries()) {
      times[place].push(await page.evaluate(timeOpening, screen));
      await page.waitForTimeout(500);
      await page.goBack();
      await page.getByText(screen[2], { exact: true }).waitFor({ state: 'detached' });
    }
  }
  return times.map(median);
}

/** Runs in the page: scrolls until the text is drawn; gives the length of each frame. */
async function scroll([selector, step, text]) {
  const area = document.querySelector(selector);
  const list = [...area.querySelectorAll('div')].find(
    (element) => element.scrollHeight > element.clientHeight + 1000,
  );
  const frames = [];
  let last = await new Promise(requestAnimationFrame);
  while (!area.textContent.includes(text)) {
    list.scrollTop += step;
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    last = now;
  }
  return frames;
}

async function meterHeap(page) {
  const session = await page.context().newCDPSession(page);
  return async () => {
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
  };
}

/** Runs in the page before the app: counts the rows that React draws, by its developers' hook. */
function countDrawnRows() {
  const HAS_DONE_WORK = 1;
  const count = (fiber) => {
    const isDrawn = fiber.memoizedProps?.comment && fiber.flags & HAS_DONE_WORK;
    let sum = isDrawn ? 1 : 0;
    // Below a view that was passed over, the flags are those of an earlier drawing.
    if (fiber.child === fiber.alternate?.child) return sum;
    for (let child = fiber.child; child; child = child.sibling) sum += count(child);
    return sum;
  };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_id, root) {
      if (globalThis.drawnRows !== undefined) globalThis.drawnRows += count(root.current);
    },
  };
}

async function countRedrawn(page, act) {
  await page.evaluate('globalThis.drawnRows = 0');
  await act();
  await page.waitForTimeout(500);
  return page.evaluate('[drawnRows, (drawnRows = undefined)][0]');
}

export async function measure(stage) {
  const context = await openContext(stage);
  await context.addInitScript(countDrawnRows);
  const page = await signIn(context, stage.address);
  const parentId = await fillConversation(stage, page);
  const chat = ['ChatScreen', { chatType: 'dm', parentId }, 'The last word'];
  const [opening, empty] = await timeOpenings(page, [chat, EMPTY_SCREEN]);

  await page.evaluate(timeOpening, chat);
  await page.waitForTimeout(1000);
  const composer = page.getByRole('textbox', { name: 'Start chatting' });
  const typed = await countRedrawn(page, () => composer.pressSequentially('Well, @ben'));
  const sent = await countRedrawn(page, () => composer.press('Enter'));
  if (sent === 0) throw new Error('The count of drawn rows does not work.');

  // On the way up the pages are fetched; the way down shows what the distance alone costs.
  const readHeap = await meterHeap(page);
  const up = await page.evaluate(scroll, [LIST, -POINTS_A_FRAME, 'The first word']);
  const heapAtTop = await readHeap();
  const down = await page.evaluate(scroll, [LIST, POINTS_A_FRAME, 'The last word']);
  const heap = await readHeap();

  const describeFrames = (name, frames) => ({
    name: `Longest frame ${name}, to one that is felt`,
    ratio: Math.max(...frames) / FELT_FRAME,
    aim: 1,
    detail: `${frames.filter((one) => one > FELT_FRAME + 1).length} of ${frames.length} are felt`,
  });
  return [
    {
      name: 'Opening a cached chat, to an empty screen',
      ratio: opening / empty,
      aim: 2,
      detail: `${opening.toFixed(0)} ms against ${empty.toFixed(0)} ms`,
    },
    describeFrames('up through 5,000 messages as their pages come', up),
    describeFrames('down through them again', down),
    {
      name: 'The heap after that way down, to before it',
      ratio: heap / heapAtTop,
      aim: 1.1,
      detail: `${heap.toFixed(1)} MB against ${heapAtTop.toFixed(1)} MB`,
    },
    {
      name: 'Views of messages drawn by ten key presses, to those by sending',
      ratio: typed / sent,
      detail: `${typed} against ${sent}; aim: none`,
    },
  ];
}
