import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { Guide } from '../scripts/tour.mjs';
import { findViolations } from './accessibility';
import { expect, test } from './fixtures';

const SUFFIX = '.samples.tsx';
const TIME_FOR_A_PAGE = 60_000;
/** So high that nothing is scrolled away: only what shows has its contrast checked. */
const viewport = { width: 360, height: 6000 };

const pages = ['src/ui', 'src/minis']
  .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }))
  .filter((path) => path.endsWith(SUFFIX))
  .map((path) => basename(path, SUFFIX));

/** What opens the pop-overs and sheets of a page. */
const openers: Record<string, string[]> = {
  dialogs: ['Menu'],
  hints: ['Pop-over', 'Box'],
  menus: ['More', 'Third Floor Rivals'],
  pickers: ['12 teams', 'Range', 'Radio'],
  settings: ['Budget $ 25'],
};

test.use({ trace: 'off' });

// The tour meets a view of the kit only once a screen uses it, and only in the state it is in there.
test('every view of the kit can be read and used in all its states', async ({
  browser,
  baseURL,
}) => {
  test.setTimeout(TIME_FOR_A_PAGE * pages.length);
  const guide = new Guide(browser, { address: baseURL!, viewport });
  const gallery = (await guide.listStops()).find(({ name }) => name === 'KitGallery')!;

  const failures: string[] = [];
  for (const page of pages) {
    const problems = [
      ...(await guide.visit(gallery, { page })),
      ...(await findViolations(guide.page)),
    ];
    for (const name of openers[page] ?? []) {
      await guide.page.getByRole('button', { name, exact: true }).click();
      await guide.settle(true);
      problems.push(...(await findViolations(guide.page)));
      await guide.page.keyboard.press('Escape');
      await expect(guide.page.getByRole('dialog')).toHaveCount(0);
    }
    failures.push(...problems.map((problem) => `${page}: ${problem}`));
  }
  await guide.close();
  expect(failures).toEqual([]);
});
