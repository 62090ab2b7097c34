import type { Page } from '@playwright/test';
import { ADA, expect, leagueCard, signIn, tab, test } from './fixtures';

/** The weeks named in the tab that is in front; the others lie beside it. */
const readWeeks = (page: Page) =>
  page.getByText(/^WEEK \d+$/).evaluateAll((all) =>
    all.flatMap((one) => {
      const { left } = one.getBoundingClientRect();
      return left >= 0 && left < innerWidth ? (one.textContent ?? '') : [];
    }),
  );

test('a new week turns before one’s eyes, on every tab', async ({ page, platform }) => {
  await signIn(page, ADA);
  await leagueCard(page).click();
  await tab(page, 'TEAM').click();
  await expect.poll(() => readWeeks(page)).toHaveLength(1);
  const [week] = await readWeeks(page);
  const next = week.replace(/\d+/, (number) => `${Number(number) + 1}`);

  await platform.control('clock', { days: 7 });
  for (const name of ['TEAM', 'MATCH', 'LEAGUE']) {
    await tab(page, name).click();
    await expect.poll(() => readWeeks(page)).toContain(next);
  }
});
