// One more message in a chat of 10,000 against one in a chat of 100: store, cache and database.
import { median, meterWork, openContext, serveYardstick } from './pages.mjs';

const TIMES = 21;
const MESSAGES = 25;
const [SHORT, LONG] = [100, 10_000];

export async function measure(stage) {
  const page = await (await openContext(stage)).newPage();
  await page.goto(await serveYardstick(stage, 'chat_cache'));
  await page.waitForFunction(() => globalThis.chatCache);
  const readWork = await meterWork(page);
  const call = (...words) =>
    page.evaluate(([name, ...args]) => globalThis.chatCache[name](...args), words);

  async function costOfOne(parentId) {
    const before = await readWork();
    await call('receive', parentId, MESSAGES);
    return ((await readWork()) - before) / MESSAGES;
  }

  await call('fill', '1', LONG);
  const rounds = [];
  for (let round = 0; round < TIMES; round++) {
    // A short chat of its own each time, so that it stays short.
    const shortId = `${round + 2}`;
    await call('fill', shortId, SHORT);
    rounds.push({ short: await costOfOne(shortId), long: await costOfOne('1') });
  }
  const stored = await call('countStored', '1');
  if (stored !== LONG + TIMES * MESSAGES) throw new Error(`The database holds ${stored} messages.`);

  const ratio = median(rounds.map(({ short, long }) => long / short));
  const detail = `${(median(rounds.map(({ long }) => long)) * 1000).toFixed(2)} ms`;
  return [{ name: 'One more message in a chat of 10,000', ratio, aim: 1.5, detail }];
}
