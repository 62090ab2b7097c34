// Opens screens and sheets by name in a browser, for the tour and for pictures. Its other half,
// which runs inside the app, is src/app/tour.
import { takeJumps, watchJumps } from './jumps.mjs';
import { fillSignIn, people } from './sign_in.mjs';

/** @typedef {import('../src/app/tour').Stop} Stop */

/** How long a page may load, on however busy a machine, and how long it may go on moving after that. */
const LOADING_LIMIT = 60_000;
const MOVING_LIMIT = 10_000;
const GLANCE = 50;

/** Runs in the page: what lies in front, and how it is doing. */
function glance([screenNames, isModal]) {
  const shown = (selector, within = document) =>
    [...within.querySelectorAll(selector)].filter(
      (element) => element.checkVisibility() && !element.closest('[inert]'),
    );
  const dialog = shown('[aria-modal]').at(-1);
  const findScreen = (name) => shown(`[data-testid="route:${name}"]`).at(-1);
  const screenName = screenNames.find(findScreen);
  const front = isModal ? dialog : ((screenName && findScreen(screenName)) ?? dialog);
  if (!front) return { trouble: 'it is not shown' };
  const has = (selector) => shown(selector, front).length > 0;
  // The kit gallery shows waiting views on purpose.
  const mayWait = has('[data-testid=whole-page]');
  const troubles = {
    'it crashed': has('[data-testid=crash-screen]'),
    'it does not stop loading':
      !mayWait && has('[role=progressbar]:not([aria-valuenow]), [aria-busy=true]'),
    'it is blank': !front.textContent.trim() && !has('img, svg, canvas, video, iframe'),
  };
  return {
    trouble: Object.keys(troubles).find((text) => troubles[text]),
    screenName,
    // It changes while a sheet slides in or a list fills.
    look: `${front.getBoundingClientRect().top} ${front.querySelectorAll('*').length}`,
  };
}

/**
 * What the demo user has played, alone and in squads, whom she has brought, and her League of Legends
 * leagues. It costs time that other journeys save.
 */
export async function furnish(platform) {
  await platform.control('entries', { step: 'play' });
  await platform.control('squads');
  await platform.control('referrals', { count: 6 });
  await platform.control('lol');
}

/** Takes one page from stop to stop. */
export class Guide {
  /** @type {import('@playwright/test').Page | undefined} */
  #page;
  #navigator;
  #requests = new Set();
  #errors = [];
  /** What the last stop has moved while it came, a line each. */
  jumps = [];

  /**
   * @param {import('@playwright/test').Browser} browser
   * @param {{ address: string, viewport: { width: number, height: number }, person?: string, calmTime?: number, textSize?: number, language?: string, hasNotch?: boolean, isRepeatable?: boolean }} setting
   *   `calmTime`: for so many milliseconds nothing may change before a stop counts as there;
   *   `textSize`: what the device asks for, in percent, and the user has let the app follow;
   *   `language`: that of the texts, such as "ko";
   *   `hasNotch`: as on an iPhone, whose status bar and home bar cover the window's edges;
   *   `isRepeatable`: chance falls alike at every start.
   */
  constructor(
    browser,
    {
      address,
      viewport,
      person = 'ada',
      calmTime = 200,
      textSize = 100,
      language = 'en',
      hasNotch = false,
      isRepeatable = false,
    },
  ) {
    this.browser = browser;
    this.hasNotch = hasNotch;
    this.isRepeatable = isRepeatable;
    this.address = address;
    this.viewport = viewport;
    this.calmTime = calmTime;
    this.textSize = textSize;
    this.language = language;
    this.person = people[person];
  }

  get page() {
    if (!this.#page) throw new Error('No stop has been visited yet.');
    return this.#page;
  }

  /** @returns {Promise<Stop[]>} Those of one navigator follow each other. */
  async listStops() {
    if (!this.#page) await this.#start();
    const stops = await this.#call('listStops');
    return stops.toSorted((a, b) => a.navigator.localeCompare(b.navigator));
  }

  /**
   * Opens a stop and waits until it is there.
   * @param {Stop} stop
   * @param {Record<string, string>} [params] in place of those of its sample
   * @returns {Promise<string[]>} what is wrong with it
   */
  async visit(stop, params = {}) {
    this.jumps = [];
    try {
      await this.#enter(stop);
      await takeJumps(this.page);
      const before = await this.#call('getScreenName');
      await this.#call('open', stop, params);
      const isModal = stop.kind !== 'screen';
      const { trouble, screenName } = await this.settle(isModal, stop.name);
      const hasStayed =
        !isModal &&
        ![before, screenName].includes(stop.name) &&
        before === (await this.#call('getScreenName'));
      if (trouble || hasStayed) this.#errors.unshift(trouble ?? 'it did not open');
      this.jumps = await takeJumps(this.page);
    } catch (error) {
      this.#errors.unshift(String(error));
    }
    const problems = this.takeErrors();
    // What has failed may have left anything behind.
    if (problems.length > 0) this.#navigator = 'broken';
    return problems;
  }

  /** What the page has thrown or written as an error since the last time. */
  takeErrors() {
    return [...new Set(this.#errors.splice(0))];
  }

  /**
   * Waits until nothing is loading or moving any more, or until that has taken too long.
   * @param {boolean} [isModal]
   * @param {string} [wanted] On a tablet, it may come up beside the screen that the app calls the present one.
   */
  async settle(isModal = false, wanted = undefined) {
    const start = Date.now();
    let last = {};
    const isOver = () => Date.now() - start > (last.trouble ? LOADING_LIMIT : MOVING_LIMIT);
    for (let calm = 0; calm < this.calmTime && !isOver(); ) {
      await this.page.waitForTimeout(GLANCE);
      const now = await this.#glance(isModal, wanted);
      const isFinal = !now.trouble || now.trouble === 'it crashed';
      calm = isFinal && now.look === last.look && this.#requests.size === 0 ? calm + GLANCE : 0;
      last = now;
    }
    return last;
  }

  async close() {
    await this.#page?.close();
  }

  async #glance(isModal, wanted) {
    return this.page.evaluate(glance, [[wanted, await this.#call('getScreenName')], isModal]);
  }

  #call(method, ...values) {
    return this.page.evaluate(
      async ([name, given]) => (await globalThis.loadTour())[name](...given),
      [method, values],
    );
  }

  /** A new browser in which nobody has signed in. */
  async #start() {
    await this.close();
    const page = await this.browser.newPage({ viewport: this.viewport });
    this.#page = page;
    page.setDefaultTimeout(LOADING_LIMIT);
    await watchJumps(page);
    this.#navigator = undefined;
    this.#requests.clear();
    const pictures = new Set();
    page.on('request', (asked) => asked.resourceType() === 'image' && pictures.add(asked.url()));
    page.on('pageerror', (error) => this.#errors.push(`it threw: ${error.message}`));
    page.on('console', (message) => {
      const { url } = message.location();
      // The sandbox lacks some pictures on purpose, and the app draws its own in their place.
      if (message.type() !== 'error' || pictures.has(url)) return;
      this.#errors.push(`console: ${message.text().split('\n')[0]} (${url})`);
    });
    // Sounds and videos may load for as long as they play.
    page.on('request', (asked) => asked.resourceType() === 'media' || this.#requests.add(asked));
    page.on('requestfinished', (asked) => this.#requests.delete(asked));
    page.on('requestfailed', (asked) => this.#requests.delete(asked));
    if (this.textSize !== 100) {
      await page.addInitScript((size) => {
        const apply = () => document.documentElement?.style.setProperty('font-size', size);
        apply();
        document.addEventListener('readystatechange', apply, { once: true });
      }, `${this.textSize}%`);
    }
    if (this.hasNotch) {
      const devtools = await page.context().newCDPSession(page);
      const { width, height } = this.viewport;
      const isTablet = Math.min(width, height) >= 600;
      const upright = isTablet ? { top: 24, bottom: 20 } : { top: 59, bottom: 34 };
      // A phone that lies lengthwise has its camera at a side.
      const isTurned = width > height && !isTablet;
      const insets = isTurned ? { left: 59, right: 59, bottom: 21 } : upright;
      await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets });
    }
    if (this.isRepeatable) {
      await page.addInitScript(() => {
        const LIMIT = 2 ** 31 - 1;
        let last = 1;
        Math.random = () => {
          last = (last * 16807) % LIMIT;
          return last / LIMIT;
        };
      });
    }
    await page.goto(this.address);
    await page.getByRole('button').first().waitFor();
  }

  async #enter({ navigator, isSignedIn }) {
    if (this.#navigator === navigator) {
      await this.#call('enter', navigator);
      if (await this.#isUncovered()) return;
    }
    if (!this.#page || this.#navigator) await this.#start();
    if (isSignedIn) {
      await fillSignIn(this.page, this.person);
      await this.page.getByRole('tablist').first().waitFor();
      if (this.textSize !== 100) await this.#call('followTextSize');
    }
    // The way in is found by its English words.
    await this.page.evaluate((tag) => globalThis.setLanguage(tag), this.language);
    this.#navigator = navigator;
    await this.#call('enter', navigator);
    await this.settle();
  }

  /** Whether the last stop has left: a question that it asked may still stand in the way. */
  #isUncovered() {
    const dialog = this.page.locator('[aria-modal]').first();
    return dialog.waitFor({ state: 'hidden', timeout: 2000 }).then(
      () => true,
      () => false,
    );
  }
}
