// The pages that are measured, and how a browser's work on them is read.
import { join } from 'node:path';
import { root } from '../scripts/machine.mjs';
import { fillSignIn, people } from '../scripts/sign_in.mjs';
import { exportWeb } from '../scripts/web_build.mjs';

/** Builds one of the apps of `yardsticks/index.ts`; gives its address. */
export async function serveYardstick(stage, name) {
  const folder = join(root, 'dist', 'yardsticks', name);
  const cwd = join(root, 'bench', 'yardsticks');
  await exportWeb(folder, { cwd, env: { EXPO_PUBLIC_YARDSTICK: name } });
  return stage.serve(folder);
}

export const openContext = ({ browser }) =>
  browser.newContext({ viewport: { width: 412, height: 915 } });

export async function signIn(context, address) {
  const page = await context.newPage();
  await page.goto(address);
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

/** A frame of more milliseconds than this is felt as a jolt. */
export const FELT_FRAME = 50;

/** How many of a page's frames are felt within a time, and how long the longest is. */
export const countFeltFrames = (page, milliseconds) =>
  page.evaluate(
    async ([duration, felt]) => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      const start = await nextFrame();
      let [last, count, longest] = [start, 0, 0];
      while (last - start < duration) {
        const now = await nextFrame();
        // A frame that is measured at 50 may have taken a little less.
        if (now - last > felt + 1) count++;
        longest = Math.max(longest, now - last);
        last = now;
      }
      return { count, longest: Math.round(longest) };
    },
    [milliseconds, FELT_FRAME],
  );

/** Runs in the page, and notes its longest frame from then on. */
export function watchFrames() {
  const frames = { longest: 0, last: undefined };
  const note = (now) => {
    frames.longest = Math.max(frames.longest, now - (frames.last ?? now));
    frames.last = now;
    requestAnimationFrame(note);
  };
  requestAnimationFrame(note);
  return frames;
}

/** About what a phone is to a developer's machine. Gives the function that ends it. */
export async function slowDown(page, rate = 4) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
  return () => session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
}

/** Only a header: without a video, the player's screen stays empty. */
export const EMPTY_SCREEN = {
  screen: ['VideoScreen', { title: 'Empty' }],
  selectors: ['[data-testid="route:VideoScreen"] [role=button]'],
};

/** Presses a `button` or opens a `screen`; gives the milliseconds until each selector is painted. */
export const timeOpening = (page, opening) =>
  page.evaluate(({ button, screen, selectors }) => {
    const start = performance.now();
    const timePaint = (selector) =>
      new Promise((painted) => {
        const observer = new MutationObserver(() => {
          if (!document.querySelector(selector)) return;
          observer.disconnect();
          // A timer would stand behind whatever the app goes on with once the frame is out.
          const note = () => painted(performance.now() - start);
          requestAnimationFrame(() => scheduler.postTask(note, { priority: 'user-blocking' }));
        });
        observer.observe(document, { childList: true, subtree: true });
      });
    const times = Promise.all(selectors.map(timePaint));
    if (button) button.click();
    else globalThis.openScreen(...screen);
    return times;
  }, opening);
