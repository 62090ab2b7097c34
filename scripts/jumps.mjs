// What moves under a finger: content that was on show, and is pushed aside by what comes later.

/** Runs in the page before its own scripts, and keeps what the browser reports. */
function watch() {
  /** Half of what a finger aims at. Less moves nothing from under it. */
  const LEAST = 22;
  const jumps = new Map();

  // When the frame began that first found a node, or its present text, on show.
  const seen = new WeakMap();
  new MutationObserver((changes) => {
    const frame = { start: Number.POSITIVE_INFINITY };
    for (const { target, type, addedNodes } of changes) {
      for (const node of type === 'characterData' ? [target] : addedNodes) seen.set(node, frame);
    }
    requestAnimationFrame(() =>
      requestAnimationFrame((start) => {
        frame.start = start;
      }),
    );
  }).observe(document, { subtree: true, childList: true, characterData: true });

  function wasOnShow(text, time) {
    for (let node = text.firstChild ?? text; node; node = node.parentNode) {
      if (seen.get(node)?.start > time) return false;
    }
    return text.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  }

  /** Whether a press at its middle would reach it. */
  function isOnTop(text) {
    const { x, y, width, height } = text.getBoundingClientRect();
    const hit = document.elementFromPoint(x + width / 2, y + height / 2);
    return !!hit && (hit.contains(text) || text.contains(hit));
  }

  function note({ node, previousRect: from, currentRect: to }, time) {
    const element = node instanceof Element ? node : node?.parentElement;
    // What comes into sight or leaves it has no place there to compare.
    if (!element || !from.height || !to.height || Math.abs(to.y - from.y) < LEAST) return;
    const texts = element.matches('[dir=auto]')
      ? [element]
      : element.querySelectorAll('[dir=auto]');
    const moved = [...texts].find((text) => text.textContent.trim() && wasOnShow(text, time));
    if (!moved || !isOnTop(moved)) return;
    const way = Math.round(to.y - from.y);
    if (!jumps.has(way))
      jumps.set(way, `"${moved.textContent.trim().slice(0, 60)}" jumps by ${way}`);
  }

  new PerformanceObserver((list) => {
    for (const { hadRecentInput, sources, startTime } of list.getEntries()) {
      if (!hadRecentInput) for (const source of sources) note(source, startTime);
    }
  }).observe({ type: 'layout-shift' });

  globalThis.takeJumps = () => {
    const found = [...jumps.values()];
    jumps.clear();
    return found;
  };
}

/** @param {import('@playwright/test').Page} page before it is opened */
export const watchJumps = (page) => page.addInitScript(watch);

/**
 * What has moved since the last time without a press, a line each.
 * @param {import('@playwright/test').Page} page
 * @returns {Promise<string[]>}
 */
export const takeJumps = (page) => page.evaluate(() => globalThis.takeJumps());
