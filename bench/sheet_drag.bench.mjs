// A sheet pulled up and down over an open league: its longest frame, against one that is felt.
import { FELT_FRAME, leagueCards, median, openContext, signIn, watchFrames } from './pages.mjs';

const TIMES = 3;

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  await leagueCards(page).first().click();
  await page.getByRole('tab', { name: 'TEAM' }).click();
  const move = page.getByRole('button', { name: /^Move / });
  await move.first().click();
  const heading = page.getByRole('dialog').getByRole('heading');

  const longest = [];
  for (let round = 0; round < TIMES; round++) {
    await heading.hover();
    const { x, y } = await heading.boundingBox();
    // Started after the hover, so that finding the heading doesn't count; the handle refers to the
    // page's own object, which the drag goes on changing.
    const frames = await page.evaluateHandle(watchFrames);
    await page.mouse.down();
    // Down 100 and back, twice; the last 0 returns the pointer before it lets go.
    for (const down of [100, 0, 100, 0]) await page.mouse.move(x, y + down, { steps: 30 });
    await page.mouse.up();
    longest.push(await frames.evaluate((seen) => seen.longest));
  }
  const name = `Longest frame while a sheet is dragged, against ${FELT_FRAME} ms`;
  // With rounds of 40, 75 and 60 ms the median is 60, which gives 1.2 and misses the aim.
  return [{ name, ratio: median(longest) / FELT_FRAME, aim: 1 }];
}
