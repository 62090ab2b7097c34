import type { Page } from '@playwright/test';
import {
  ADA,
  button,
  expect,
  findPlace,
  leagueCard,
  openTeam,
  raiseKeyboard,
  signIn,
  test,
} from './fixtures';

const SIZES = [
  { width: 412, height: 915 },
  { width: 360, height: 640 },
  { width: 1194, height: 834 },
];

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

for (const viewport of SIZES) {
  test.describe(`at ${viewport.width} × ${viewport.height}`, () => {
    test.use({ viewport, hasTouch: true });
    test.beforeEach(({ page }) => signIn(page, ADA));

    test('finger, keys and the back button each lead out of a league', async ({ page }) => {
      const waysOut = [
        () => tab(page, 'Fantasy').tap(),
        () => tab(page, 'Fantasy').press('Space'),
        () => button(page, 'Back').tap(),
        () => page.goBack(),
      ];
      for (const leave of waysOut) {
        await leagueCard(page).tap();
        await expect(tab(page, 'TEAM')).toBeVisible();
        await leave();
        await expect(tab(page, 'TEAM')).toBeHidden();
      }
    });

    test('finger, keys and the back button each close the drawer', async ({ page }) => {
      const waysOut = [
        () => page.touchscreen.tap(viewport.width - 10, 300),
        () => page.keyboard.press('Escape'),
        () => page.goBack(),
      ];
      const tabsBehind = page.locator('[inert] [role=tab][aria-label=Fantasy]');
      for (const close of waysOut) {
        await button(page, 'Profile').tap();
        await expect(tabsBehind).toHaveCount(1);
        await close();
        await expect(tabsBehind).toHaveCount(0);
      }
    });

    test('the second of two taps leaves the sheet that has opened alone, and a later one closes it', async ({
      page,
    }) => {
      await openTeam(page);
      const slot = button(page, /^Move /).first();
      await findPlace(slot);
      const { x, y } = (await slot.boundingBox())!;
      const tap = () => page.touchscreen.tap(x + 10, y + 10);
      await tap();
      await tap();
      const sheet = page.getByRole('dialog', { name: 'Move player' });
      await findPlace(sheet);
      await tap();
      await expect(sheet).toBeHidden();
    });

    test('a reload and a turn keep the place', async ({ page }) => {
      await leagueCard(page).tap();
      await tab(page, 'TEAM').waitFor();
      await page.reload();
      await tab(page, 'TEAM').tap();
      const firstPlayer = button(page, /^Move /).first();
      await firstPlayer.hover();
      await page.mouse.wheel(0, 400);
      await expect(firstPlayer).not.toBeInViewport();
      await page.setViewportSize({ width: viewport.height, height: viewport.width });
      await findPlace(tab(page, 'TEAM'));
      await expect(tab(page, 'TEAM')).toHaveAttribute('aria-selected', 'true');
      await expect(firstPlayer).not.toBeInViewport();

      await page.goBack();
      await expect(tab(page, 'TEAM')).toBeHidden();
      await page.reload();
      await expect(leagueCard(page)).toBeInViewport();
      await expect(tab(page, 'TEAM')).toBeHidden();
    });
  });
}

test('the bottom bar gives way to scrolling, and comes back for the keyboard and another page', async ({
  page,
}) => {
  await page.setViewportSize(SIZES[1]);
  await signIn(page, ADA);
  const fantasy = tab(page, 'Fantasy');
  await page.mouse.move(180, 300);
  const waysBack = [
    () => page.mouse.wheel(0, -400),
    async () => {
      // A list that still runs down would send it away again.
      await findPlace(leagueCard(page));
      await fantasy.focus();
    },
    async () => {
      await leagueCard(page, 'The Long Haul').click();
      // Until its players are there, nothing can be scrolled.
      await page.getByText('Bench').waitFor();
    },
    () => page.goBack(),
  ];
  for (const bringBack of waysBack) {
    await page.mouse.wheel(0, 120);
    await expect(fantasy).not.toBeInViewport();
    await bringBack();
    await expect(fantasy).toBeInViewport({ ratio: 1 });
  }
});

test('a page stands in a column on a tablet, outlasts a turn, and closes at a press beside it', async ({
  page,
}) => {
  await page.setViewportSize(SIZES[2]);
  await signIn(page, ADA);
  await page.evaluate(`openScreen('DmCreateModalScreen')`);
  const column = page.getByTestId('route:DmCreateModalScreen');
  await column.getByRole('textbox').last().fill('Hello');
  await expect.poll(() => column.boundingBox()).toMatchObject({ x: 317, width: 560 });
  await page.setViewportSize({ width: 834, height: 1194 });
  await expect.poll(() => column.boundingBox()).toMatchObject({ x: 0, width: 834 });
  await expect(column.getByRole('textbox').last()).toHaveValue('Hello');

  await page.setViewportSize(SIZES[2]);
  await expect.poll(() => column.boundingBox()).toMatchObject({ x: 317, width: 560 });
  await expect(column.getByRole('textbox').last()).toHaveValue('Hello');
  await raiseKeyboard(page);
  await page.mouse.click(100, 400);
  await button(page, 'Discard').click();
  await expect(column).toHaveCount(0);
  await expect(leagueCard(page)).toBeVisible();
});
