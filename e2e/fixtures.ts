import { test as base, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox';
import { fillSignIn, people } from '../scripts/sign_in.mjs';

export const { ada: ADA, ben: BEN } = people;

/** Both play in it, and against each other this week. */
export const LEAGUE = 'Sunday Supper Club';

/** The platform that a journey talks to; it can be stopped, and started again. */
export class Platform {
  private running?: Sandbox;

  async start() {
    this.running ??= await startSandbox({ quiet: true });
    return this.running;
  }

  async stop() {
    await this.running?.stop();
    this.running = undefined;
  }

  async control(command: string, body: object = {}) {
    const { urls } = await this.start();
    const response = await fetch(`${urls.api}/control/${command}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${command}: ${await response.text()}`);
  }
}

export const test = base.extend<{ platform: Platform }, { runningPlatform: Platform }>({
  runningPlatform: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the fixtures from the pattern
    async ({}, use) => {
      const platform = new Platform();
      await use(platform);
      await platform.stop();
    },
    { scope: 'worker' },
  ],
  platform: async ({ runningPlatform }, use) => {
    await runningPlatform.start();
    await runningPlatform.control('reset');
    await use(runningPlatform);
  },
});

export { expect } from '@playwright/test';
export { fillSignIn };

export const leagueCard = (page: Page, name = LEAGUE) =>
  page.getByRole('button', { name: new RegExp(`^${name}`) });

export async function signIn(page: Page, person: typeof ADA) {
  await page.goto('/');
  await fillSignIn(page, person);
  await leagueCard(page).waitFor();
}

export async function openTeam(page: Page, league = LEAGUE) {
  await leagueCard(page, league).click();
  await page.getByRole('tab', { name: 'TEAM' }).click();
}
