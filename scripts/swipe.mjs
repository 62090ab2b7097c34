const STEPS = 20;

/** Draws a finger sideways across a page, from one distance to its left edge to another. */
export async function swipe(page, fromX, toX, y = 500) {
  const session = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: fromX, y });
  for (let step = 1; step <= STEPS; step++) {
    await touch('touchMove', { x: fromX + ((toX - fromX) * step) / STEPS, y });
  }
  await touch('touchEnd');
  await session.detach();
}
