// The pages that are measured, and how a browser's work on them is read.
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { fail, findBrowser, packageProgram, ports, root, run } from '../scripts/machine.mjs';
import { fillSignIn, people } from '../scripts/sign_in.mjs';
import { buildWeb, localSettings, webFolder } from '../scripts/web_build.mjs';
import { serveWeb } from '../scripts/web_server.mjs';

export const appAddress = `http://localhost:${ports.app}`;
export const textAddress = 'http://localhost:8091';
export const rowsAddress = 'http://localhost:8092';

async function buildYardstick(name) {
  const folder = join(root, 'dist', 'yardsticks', name);
  const { code, output } = await run(
    packageProgram('expo'),
    ['export', '--platform', 'web', '--output-dir', folder],
    {
      shown: false,
      cwd: join(root, 'bench', 'yardsticks'),
      env: { ...localSettings, EXPO_PUBLIC_YARDSTICK: name, CI: '1' },
    },
  );
  if (code !== 0) fail(`The yardstick "${name}" could not be built.\n${output.trim()}`);
  return folder;
}

export async function servePages() {
  await buildWeb();
  const text = await buildYardstick('text');
  const rows = await buildYardstick('rows');
  return Promise.all([serveWeb(webFolder, ports.app), serveWeb(text, 8091), serveWeb(rows, 8092)]);
}

/** A browser of its own, so that one measurement leaves nothing behind for the next. */
export async function openBrowser() {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
  return { browser, context };
}

export async function signIn(context) {
  const page = await context.newPage();
  await page.goto(appAddress);
  await fillSignIn(page, people.ada);
  await leagueCards(page).first().waitFor();
  return page;
}

export const leagueCards = (page) => page.getByRole('button', { name: /Team/ });

/** Gives a function that tells for how many seconds the page's main thread has been busy. */
export async function meterWork(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value;
  };
}

export const median = (numbers) =>
  [...numbers].sort((a, b) => a - b)[Math.floor((numbers.length - 1) / 2)];
