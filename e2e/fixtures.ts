import {
  test as base,
  type ConsoleMessage,
  expect,
  type Locator,
  type Page,
} from '@playwright/test';
import { fillSignIn, people } from '../scripts/sign_in.mjs';
import type { DeviceAnswers } from '../src/platform/pretend';
import { Platform } from './platform';

export const { ada: ADA, ben: BEN } = people;

/** Both play in it, and against each other this week. */
export const LEAGUE = 'Sunday Supper Club';

/** Where money may be paid in and played with. */
export const DENVER = { latitude: 39.7, longitude: -105 };

type Person = typeof ADA;

interface Fixtures {
  /** This journey's sandbox, freshly seeded. */
  platform: Platform;
  /** Fails the journey when the app was asked for a screen that it could not open. */
  onConsole(message: ConsoleMessage): void;
  /** Signs somebody in to the same sandbox in a browser of their own. */
  openAs(person: Person): Promise<Page>;
}

export const test = base.extend<Fixtures, { runningPlatform: Platform }>({
  runningPlatform: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the fixtures from the pattern
    async ({}, use) => {
      const platform = new Platform();
      await platform.start();
      await use(platform);
      await platform.stop();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    ({ launchOptions, runningPlatform }, use) =>
      use({
        ...launchOptions,
        args: runningPlatform.browserArguments,
        // A user's browser blocks them, too.
        ignoreDefaultArgs: ['--disable-popup-blocking'],
      }),
    { scope: 'worker' },
  ],
  platform: [
    async ({ runningPlatform }, use) => {
      await runningPlatform.reset({ draftPace: 0, marketPace: 0 });
      await use(runningPlatform);
    },
    { auto: true },
  ],
  onConsole: [
    async ({ context }, use) => {
      const unhandled: string[] = [];
      const listen = (message: ConsoleMessage) => {
        if (message.text().startsWith('[Navigation]')) unhandled.push(message.text());
      };
      context.on('console', listen);
      await use(listen);
      expect(unhandled).toEqual([]);
    },
    { auto: true },
  ],
  openAs: async ({ browser, onConsole }, use, testInfo) => {
    // Two browsers share the time of one.
    testInfo.slow();
    const opened: Page[] = [];
    await use(async (person) => {
      const page = await browser.newPage();
      opened.push(page.on('console', onConsole));
      await signIn(page, person);
      return page;
    });
    await Promise.all(opened.map((page) => page.close()));
  },
});

export { expect, fillSignIn };

/** By its whole name, or by a pattern. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Presses these buttons, one after the other. */
export async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

/** By a hasty thumb: `dblclick` waits between the two for as long as a busy page takes for the first. */
export async function pressTwice(view: Locator) {
  await view.hover();
  const { mouse } = view.page();
  const second = { clickCount: 2 };
  await Promise.all([mouse.down(), mouse.up(), mouse.down(second), mouse.up(second)]);
}

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** For `click`. The app counts half a second, but a busy page may hear of the release before it is over. */
export const LONG_PRESS = { delay: 2000 };

/** Where it is once everything has come to rest. */
export async function findPlace(view: Locator) {
  let last: unknown;
  await expect(async () => {
    const before = last;
    last = await view.boundingBox();
    expect(last).toEqual(before);
  }).toPass({ intervals: [500] });
  return last;
}

/** As if the user went to another app, or came back. */
export const setInFront = (page: Page, isInFront: boolean) =>
  page.evaluate(
    (value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    },
    isInFront ? 'visible' : 'hidden',
  );

/** Hands a link to the running app, as the system would. */
export const openLink = (page: Page, link: string) =>
  page.evaluate(`openLink(${JSON.stringify(link)})`);

export const leagueCard = (page: Page, name = LEAGUE) =>
  page.getByRole('button', { name: new RegExp(`^${name}`) });

/** Closes these hints as they come: they lie over what they explain. */
export const closeHints = (page: Page, titles: RegExp) =>
  page.addLocatorHandler(page.getByRole('dialog', { name: titles }), async (hint) => {
    // It leaves by itself when a sheet opens above it, so there is no waiting for its cross.
    const crosses = hint.getByRole('button', { name: 'Close' });
    await crosses.evaluateAll((all) => (all.at(-1) as HTMLElement | undefined)?.click());
  });

const PICKS_HINTS =
  /^(More or Less\?|Different Multipliers|Do Your Research|Potential Payout|View My Contests)$/;

export async function signIn(page: Page, person: Person) {
  await closeHints(page, PICKS_HINTS);
  await page.goto('/');
  await fillSignIn(page, person);
  await leagueCard(page).waitFor();
}

/**
 * Waits for a hint that opens a moment after its page, and would take a press that it comes into. A
 * count lets it stand; whatever is done next closes it.
 */
const awaitHint = (page: Page, titles: RegExp) =>
  expect.poll(() => page.getByRole('dialog', { name: titles }).count()).toBe(1);

const FEED_HINTS = /^Explore All Channels$/;

/** On the first visit a hint covers it, unless somebody is in as many channels as ben. */
export async function openFeed(page: Page, person = ADA) {
  await closeHints(page, FEED_HINTS);
  await tab(page, 'Feed').click();
  if (person !== BEN) await awaitHint(page, FEED_HINTS);
}

/** Newcomers to the picks are told first how they work, and then asked where they are. */
export async function passPicksIntroduction(
  page: Page,
  answer: 'Close' | 'CHECK LOCATION' = 'Close',
) {
  const tutorial = page.getByTestId('route:PicksTutorialScreen');
  await tutorial.getByRole('button', { name: 'LETS GO!' }).click();
  await page.getByText("Let's check your location!").waitFor();
  await button(page, answer).last().click();
}

/** The board, for somebody who has never been there. */
export async function openPicksBoard(page: Page) {
  await tab(page, 'VUZER').click();
  await passPicksIntroduction(page);
  await awaitHint(page, PICKS_HINTS);
}

/** Before a draft a notice may slide over the header. */
export const dismissDraftNotice = (page: Page) =>
  page.addLocatorHandler(button(page, /DON.T SHOW AGAIN/), async (notice) => {
    // It leaves by itself with its page, so there is no waiting for it to stand still.
    await notice.evaluateAll((all) => (all.at(-1) as HTMLElement | undefined)?.click());
  });

const teamTab = (page: Page) => tab(page, 'TEAM');

export async function openTeam(page: Page, league = LEAGUE) {
  await leagueCard(page, league).click();
  await teamTab(page).click();
}

/** A new start brings back the league that was open, on its first tab. */
export async function reloadTeam(page: Page) {
  await page.reload();
  await teamTab(page).click();
}

/** A phone's or tablet's browser counts off the window what its keyboard covers, but keeps the page's size. */
export const raiseKeyboard = (page: Page, height = 450) =>
  page.evaluate((covered) => {
    const inSight = { configurable: true, value: window.innerHeight - covered };
    Object.defineProperty(window.visualViewport, 'height', inSight);
    window.visualViewport?.dispatchEvent(new Event('resize'));
  }, height);

/** Sets what the device answers, for the app that runs in the page and for its next starts. */
export async function pretend(page: Page, answers: Partial<DeviceAnswers>) {
  await page.addInitScript((given) => {
    // It also runs in the page's frames, which may have no storage.
    if (window !== window.top) return;
    const kept = JSON.parse(sessionStorage.getItem('pretended') ?? '{}');
    sessionStorage.setItem('pretended', JSON.stringify({ ...kept, ...given }));
  }, answers);
  await page.evaluate(`globalThis.pretend?.(${JSON.stringify(answers)})`);
}

/** Everything that the browser keeps for the app, as one text. */
export const readStorage = (page: Page) =>
  page.evaluate(async () => {
    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name } of await indexedDB.databases()) {
      const database = await new Promise<IDBDatabase>((resolve, reject) => {
        const request = indexedDB.open(name ?? '');
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
      for (const store of database.objectStoreNames) {
        const records = database.transaction(store).objectStore(store).getAll();
        kept.push(
          await new Promise((resolve) => {
            records.onsuccess = () => resolve(records.result);
          }),
        );
      }
      database.close();
    }
    return JSON.stringify(kept);
  });

/** Gathers every token that the page sends from now on. */
export function watchTokens(page: Page): Set<string> {
  const tokens = new Set<string>();
  page.on('request', (request) => {
    const { authorization } = request.headers();
    if (authorization) tokens.add(authorization);
  });
  return tokens;
}

export async function solveCaptcha(page: Page) {
  const frame = page.getByRole('dialog').last().locator('iframe');
  const checkbox = frame.contentFrame().getByRole('checkbox');
  await checkbox.waitFor();
  // From inside the frame, nobody sees that the sheet still slides; this waits until it rests.
  await frame.hover();
  await checkbox.click();
}
