/*
 * Builds a bare page and puts a block 93 pixels high into it late, at the foot or at the top, then
 * reads which jumps were noted. Each reading is compared with the whole list.
 */
import { expect, test } from '@playwright/test';
import { takeJumps, watchJumps } from '../scripts/jumps.mjs';

test('the tour sees what is pushed aside by what comes later, unless a press has called it', async ({
  page,
}) => {
  await watchJumps(page);
  await page.goto('about:blank');
  const add = (id: string) =>
    page.evaluate(async (place) => {
      const frame = () => new Promise(requestAnimationFrame);
      const late = document.createElement('div');
      late.style.height = '93px';
      late.innerHTML = '<div dir="auto">A promotion</div>';
      document.getElementById(place)?.prepend(late);
      // The browser reports a frame after it has drawn it.
      for (let frames = 0; frames < 3; frames += 1) await frame();
    }, id);
  await page.setContent(`
    <div id="top"></div>
    <div dir="auto">$100</div>
    <div id="foot"><button>More</button></div>`);
  await page.evaluate(() => new Promise((next) => requestAnimationFrame(next)));
  // The $100 stands above this place and keeps its spot, so the list stays empty.
  await add('foot');
  expect(await takeJumps(page)).toEqual([]);
  await add('top');
  expect(await takeJumps(page)).toEqual([expect.stringMatching(/ jumps by 93$/)]);
  await page.getByRole('button').click();
  // The same push as before, but straight after a click, and now it isn't reported.
  await add('top');
  expect(await takeJumps(page)).toEqual([]);
});
