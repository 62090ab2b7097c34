import { expect, type Locator } from '@playwright/test';

/** The middle of what is to be dragged, once it stands still, and the places that it passes. */
async function findWay(start: Locator, across: number, down: number) {
  // Nothing is scrolled for it: a hand begins where it sees something.
  await expect(start).toBeInViewport();
  await (await start.elementHandle())!.waitForElementState('stable');
  const box = (await start.boundingBox())!;
  return Array.from({ length: 21 }, (_, step) => ({
    x: box.x + box.width / 2 + (across * step) / 20,
    y: box.y + box.height / 2 + (down * step) / 20,
  }));
}

export async function dragByMouse(start: Locator, across: number, down: number) {
  const { mouse } = start.page();
  const way = await findWay(start, across, down);
  await mouse.move(way[0].x, way[0].y);
  await mouse.down();
  for (const { x, y } of way) await mouse.move(x, y);
  await mouse.up();
}

export async function dragByFinger(start: Locator, down: number) {
  const screen = await start.page().context().newCDPSession(start.page());
  for (const [step, point] of (await findWay(start, 0, down)).entries()) {
    const type = step ? 'touchMove' : 'touchStart';
    await screen.send('Input.dispatchTouchEvent', { type, touchPoints: [point] });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
