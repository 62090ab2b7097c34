// From opening the address to the league list, against the same toolkit showing one text.
import { appAddress, leagueCards, median, openBrowser, signIn, textAddress } from './pages.mjs';

const TIMES = 7;

/** Opens an address as if for the first time; gives milliseconds and compressed bytes of code. */
async function open(context, address, findReady) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  // Otherwise later rounds could take scripts from the cache, and their bytes would be missing
  // from the count.
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  // The event that brings the size doesn't name the type, so script ids are noted at the response
  // and looked up when loading ends.
  const scripts = new Set();
  let code = 0;
  session.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) code += encodedDataLength;
  });
  const start = performance.now();
  // Resolves as soon as the navigation is committed, so that the wait below, not the load event,
  // ends the time.
  await page.goto(address, { waitUntil: 'commit' });
  await findReady(page).first().waitFor();
  const time = performance.now() - start;
  await page.close();
  return { time, code };
}

export async function measureStartUp() {
  const { browser, context } = await openBrowser();
  await (await signIn(context)).close();
  const app = [];
  const text = [];
  for (let round = 0; round < TIMES; round++) {
    app.push(await open(context, appAddress, leagueCards));
    text.push(await open(context, textAddress, (page) => page.getByText('Ready')));
  }
  await browser.close();
  // Each app start is divided by the text start of its own round before the median is taken: 900
  // ms against 300 counts as 3.
  const ratio = (key) => median(app.map((one, round) => one[key] / text[round][key]));
  return [
    { name: 'Start-up to the league list', ratio: ratio('time'), aim: 2 },
    { name: 'Code before the first screen', ratio: ratio('code'), aim: 1.6 },
  ];
}
