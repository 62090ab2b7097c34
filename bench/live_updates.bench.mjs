// A Sunday's burst on an open matchup, against a page that hears the same events and drops them.
import { join } from 'node:path';
import { ports, root } from '../scripts/machine.mjs';
import {
  countFeltFrames,
  leagueCards,
  median,
  meterWork,
  openContext,
  signIn,
  slowDown,
} from './pages.mjs';

const TIMES = 3;
const BURST = { games: 16, players: 300, events: 1000, seconds: 10 };

/** Joins every topic that the app's page has joined, and does nothing with what it hears. */
async function openDroppingPage(context, appAddress, topics, token) {
  const page = await context.newPage();
  await page.goto(`${appAddress}/metadata.json`);
  await page.addScriptTag({
    path: join(root, 'node_modules', 'phoenix', 'priv', 'static', 'phoenix.min.js'),
  });
  await page.evaluate(
    async ([address, joined, authToken]) => {
      const socket = new globalThis.Phoenix.Socket(address, { authToken });
      socket.connect();
      const join = (topic) =>
        new Promise((resolve) => socket.channel(topic).join().receive('ok', resolve));
      await Promise.all(joined.map(join));
    },
    [`ws://localhost:${ports.socket}/socket`, topics, token],
  );
  return page;
}

/** What the app's own socket joins, and the token with which it asks. */
function watchSocket(page) {
  const watched = { topics: new Set(), token: undefined };
  page.on('websocket', (socket) => {
    if (!socket.url().includes(`:${ports.socket}/`)) return;
    socket.on('framesent', ({ payload }) => {
      const [, , topic, event] = JSON.parse(payload);
      if (event === 'phx_join') watched.topics.add(topic);
    });
  });
  page.on('request', (request) => {
    watched.token ??= request.headers().authorization;
  });
  return watched;
}

/** The seconds of work that a burst gives a page. Nothing of ours runs in it meanwhile. */
async function measureWork({ platform }, page, readWork) {
  await page.bringToFront();
  const before = await readWork();
  await platform.control('burst', BURST);
  await page.waitForTimeout(BURST.seconds * 1000);
  return (await readWork()) - before;
}

/** How many of a burst's frames are felt. */
async function feelBurst({ platform }, page) {
  await page.bringToFront();
  await platform.control('burst', BURST);
  return countFeltFrames(page, BURST.seconds * 1000);
}

export async function measure(stage) {
  const context = await openContext(stage);
  const page = await signIn(context, stage.address);
  const watched = watchSocket(page);
  await page.reload();
  await leagueCards(page).first().click();
  await page.getByText('Bench').first().waitFor();
  await page.waitForTimeout(2000);
  const dropping = await openDroppingPage(
    context,
    stage.address,
    [...watched.topics],
    watched.token,
  );

  await Promise.all([page, dropping].map((one) => slowDown(one)));
  const readApp = await meterWork(page);
  const readDropping = await meterWork(dropping);

  // Apart from the work: watching the frames costs both pages the same, and would flatter the ratio.
  const frames = [];
  for (let round = 0; round < TIMES; round++) frames.push(await feelBurst(stage, page));
  const ratios = [];
  for (let round = 0; round < TIMES; round++) {
    const work = await measureWork(stage, page, readApp);
    ratios.push(work / (await measureWork(stage, dropping, readDropping)));
  }
  return [
    { name: 'Live updates on an open matchup', ratio: median(ratios), aim: 4 },
    {
      name: `Of a burst's ${BURST.seconds * 60} frames, felt`,
      value: median(frames.map(({ count }) => count)),
      unit: 'frames',
      aim: 3,
      detail: `the longest ${frames.map(({ longest }) => longest).join(', ')} ms; all games kick off in the first burst`,
    },
  ];
}
