// A chat on screen: opened from the device's copy, scrolled through 5,000 messages, and typed in.
import { require as requireTypeScript } from 'tsx/cjs/api';
import {
  EMPTY_SCREEN,
  FELT_FRAME,
  median,
  meterWork,
  openContext,
  signIn,
  slowDown,
  timeOpening,
} from './pages.mjs';

const COUNT = 5000;
const ROUNDS = 5;
/** A brisk fling: ten windows a second. */
const POINTS_A_FRAME = 150;
const LIST = '[data-testid=chat_messages]';
/** The last message has none, so the row that the list begins with does not count alone. */
const AUTHOR = `${LIST} [aria-label$=" profile"]`;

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

/** The medians of the chat's opening, its whole work and the empty screen's opening, on a slowed processor. */
async function timeOpenings(page, chat) {
  const readWork = await meterWork(page);
  const openAndLeave = async (opening) => {
    const before = await readWork();
    const [time] = await timeOpening(page, opening);
    await page.waitForTimeout(1500);
    const work = ((await readWork()) - before) * 1000;
    await page.goBack();
    await page.locator(opening.selectors[0]).first().waitFor({ state: 'detached' });
    await page.waitForTimeout(500);
    return [time, work];
  };
  const openBoth = async () => [
    ...(await openAndLeave(chat)),
    ...(await openAndLeave(EMPTY_SCREEN)),
  ];

  // Both have their code, and the chat its copy, before anything counts. The feed beneath shows a
  // hint, which nobody can open a chat over.
  await openBoth();
  await page.getByRole('button', { name: 'Close' }).last().click();
  const speedUp = await slowDown(page);
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await openBoth());
  await speedUp();
  return [0, 1, 2].map((at) => median(rounds.map((times) => times[at])));
}

/**
 * Runs in the page: scrolls until the text is drawn. Gives the length of each frame, and how often
 * the row in the middle went another distance than the scrolling.
 */
async function scroll([selector, step, text]) {
  const area = document.querySelector(selector);
  const list = [...area.querySelectorAll('div')].find(
    (element) => element.scrollHeight > element.clientHeight + 1000,
  );
  const frames = [];
  let jumps = 0;
  let last = await new Promise(requestAnimationFrame);
  while (!area.textContent.includes(text)) {
    const row = document.elementFromPoint(200, 400).closest('[style*=translateY]');
    const place = row?.getBoundingClientRect().top + list.scrollTop;
    list.scrollTop += step;
    const expected = place - list.scrollTop;
    const now = await new Promise(requestAnimationFrame);
    if (!row || Math.abs(row.getBoundingClientRect().top - expected) > 2) jumps++;
    frames.push(now - last);
    last = now;
  }
  return { frames, jumps };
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
  const chat = { screen: ['ChatScreen', { chatType: 'dm', parentId }], selectors: [AUTHOR] };
  const [opening, work, empty] = await timeOpenings(page, chat);

  await timeOpening(page, chat);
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

  const describeFrames = (name, { frames, jumps }) => ({
    name: `Longest frame ${name}, to one that is felt`,
    ratio: Math.max(...frames) / FELT_FRAME,
    aim: 1,
    detail: `${frames.filter((one) => one > FELT_FRAME + 1).length} of ${frames.length} are felt, ${jumps} jump or are blank`,
  });
  return [
    {
      name: 'A cached chat opens on its messages',
      value: opening,
      unit: 'ms',
      aim: 100,
      detail: `an empty screen: ${Math.round(empty)} ms`,
    },
    { name: 'All work of its opening', value: work, unit: 'ms', aim: 500 },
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
