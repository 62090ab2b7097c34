// 3,000 player rows scrolled from end to end, against the same list with one plain text a row.
import { median, openContext, serveYardstick } from './pages.mjs';

const TIMES = 3;
const POINTS_A_FRAME = 400;

/** The mean time between two frames while the list runs through. */
async function scrollThrough(context, address) {
  const page = await context.newPage();
  await page.goto(address);
  await page.getByText('Vale 3').first().waitFor();
  const frameTime = await page.evaluate(async (step) => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    const list = [...document.querySelectorAll('[data-testid="rows"] *')].find(
      (element) => element.scrollHeight > 10 * element.clientHeight && element.clientHeight > 0,
    );
    const start = await nextFrame();
    let frames = 0;
    let now = start;
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
      list.scrollTop += step;
      now = await nextFrame();
      frames += 1;
    }
    return (now - start) / frames;
  }, POINTS_A_FRAME);
  await page.close();
  return frameTime;
}

export async function measure(stage) {
  const rowsAddress = await serveYardstick(stage, 'rows');
  const context = await openContext(stage);
  const ratios = [];
  for (let round = 0; round < TIMES; round++) {
    const players = await scrollThrough(context, rowsAddress);
    ratios.push(players / (await scrollThrough(context, `${rowsAddress}?plain`)));
  }
  return [{ name: 'Frame time of the player list', ratio: median(ratios), aim: 2 }];
}
