// The shop's list of all mascots, scrolled to and fro while they all move, on a machine a quarter as fast.
import { countFeltFrames, FELT_FRAME, openContext, signIn, slowDown } from './pages.mjs';

const DURATION = 8000;
/** Long enough for the whole list to pass, and its pictures to arrive: those frames are not meant. */
const FIRST_PASS = 3000;
const POINTS_A_FRAME = 20;

/** Runs in the page: scrolls the list in sight to its end and back until the time is over. */
async function scrollOn([milliseconds, step]) {
  const lists = [...document.querySelectorAll('div')].filter(
    (element) => element.scrollHeight > element.clientHeight + 100 && element.clientHeight > 300,
  );
  const list = lists.at(-1);
  const end = performance.now() + milliseconds;
  let direction = step;
  while (performance.now() < end) {
    await new Promise(requestAnimationFrame);
    const before = list.scrollTop;
    list.scrollTop += direction;
    if (list.scrollTop === before) direction = -direction;
  }
}

async function drawPanelUp(page) {
  const title = page.getByRole('heading', { name: 'Random Mascot' }).first();
  await title.hover();
  const { x, y } = await title.boundingBox();
  await page.mouse.down();
  await page.mouse.move(x + 10, y - 400, { steps: 20 });
  await page.mouse.up();
}

export async function measure(stage) {
  const page = await signIn(await openContext(stage), stage.address);
  await page.evaluate(`openScreen('MascotShopScreen', { defaultTo: 'mascot_rotation' })`);
  await page.getByText('Refresh Mascots').waitFor();

  const felt = [];
  const scroll = async (place) => {
    // What passes under a pointer costs a hover each.
    await page.mouse.move(-1, -1);
    await page.evaluate(scrollOn, [FIRST_PASS, POINTS_A_FRAME]);
    const endSlowness = await slowDown(page);
    const [{ count, longest }] = await Promise.all([
      countFeltFrames(page, DURATION),
      page.evaluate(scrollOn, [DURATION, POINTS_A_FRAME]),
    ]);
    await endSlowness();
    felt.push({
      name: `The longest frame while ${place} scrolls, to one that is felt`,
      ratio: longest / FELT_FRAME,
      aim: 1,
      detail: `${longest} ms, ${count} felt`,
    });
  };
  await scroll("today's lineup");
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await page.getByText('Random mascot').click();
  await drawPanelUp(page);
  await page.getByRole('button', { name: 'Lower the panel' }).waitFor();
  await page.waitForTimeout(1500);
  await scroll('the list of all mascots');
  return felt;
}
