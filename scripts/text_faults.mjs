// What an eye would find late: texts that are cut, words that break and texts that lie on each other.

/** Runs in the page. */
function search() {
  const MARGIN = 1;
  /** Nobody could write an address or a code of this length on one line. */
  const LONGEST_WORD = 24;
  const faults = new Set();
  const quote = (element) => `"${element.textContent.trim().slice(0, 60)}"`;

  const range = document.createRange();
  const boxesOf = (node, start, end) => {
    if (start === undefined) range.selectNodeContents(node);
    else {
      range.setStart(node, start);
      range.setEnd(node, end);
    }
    return [...range.getClientRects()].filter(({ width }) => width > 0);
  };
  const isWritten = (element) =>
    element.textContent.trim() &&
    !element.parentElement.closest('[dir=auto]') &&
    !element.closest('[inert], [aria-hidden=true]') &&
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  function isCut(element, { overflowX, fontSize, textWrapMode }, box) {
    if (overflowX === 'visible') return false;
    const hidden = element.scrollHeight - element.clientHeight;
    if (hidden > Number.parseFloat(fontSize) / 2) return true;
    // Spaces hang out at the end of each of several lines.
    if (textWrapMode !== 'nowrap') return element.scrollWidth > element.clientWidth;
    range.selectNodeContents(element);
    return range.getBoundingClientRect().width - box.width > 0.5;
  }

  /** The first word that stands on two lines. */
  function findBrokenWord(element) {
    const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data } = texts.currentNode;
      for (const { 0: word, index } of data.matchAll(/[\p{L}\p{N}_'’.,$]+/gu)) {
        if (word.length > LONGEST_WORD) continue;
        const tops = boxesOf(texts.currentNode, index, index + word.length).map(({ top }) => top);
        if (Math.max(...tops) - Math.min(...tops) > 4) return word;
      }
    }
    return undefined;
  }

  const lines = [];
  for (const element of document.querySelectorAll('[dir=auto]')) {
    if (!isWritten(element)) continue;
    const style = getComputedStyle(element);
    const box = element.getBoundingClientRect();
    if (box.width === 0) continue;
    if (!element.dataset.mayEnd && isCut(element, style, box))
      faults.add(`${quote(element)} is cut`);
    const boxes = boxesOf(element);
    if (boxes.length > 1 && style.textWrapMode !== 'nowrap') {
      const word = findBrokenWord(element);
      if (word) faults.add(`"${word}" breaks in ${quote(element)}`);
    }
    const clip = style.overflowX === 'visible' ? undefined : box;
    for (const { left, right, top, bottom } of boxes) {
      // Letters are lower than their line.
      const rim = (bottom - top) / 4;
      lines.push({
        element,
        left: Math.max(left, clip?.left ?? left) + MARGIN,
        right: Math.min(right, clip?.right ?? right) - MARGIN,
        top: Math.max(top + rim, clip?.top ?? top),
        bottom: Math.min(bottom - rim, clip?.bottom ?? bottom),
      });
    }
  }

  const isOpaque = (element) => {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    const alpha = /^rgba\(.*, ([\d.]+)\)$/.exec(backgroundColor)?.[1] ?? 1;
    return Number(alpha) > 0.5 || backgroundImage !== 'none' || element.tagName === 'IMG';
  };
  /** Whether both can be seen there: a header covers what is scrolled beneath it. */
  function showsBoth(a, b, x, y) {
    const stack = document.elementsFromPoint(x, y);
    const depths = [a, b].map((text) => stack.findIndex((element) => text.contains(element)));
    if (depths.includes(-1)) return false;
    return !stack.slice(Math.min(...depths), Math.max(...depths)).some(isOpaque);
  }
  lines.sort((a, b) => a.top - b.top);
  for (const [position, a] of lines.entries()) {
    for (let next = position + 1; lines[next]?.top < a.bottom; next += 1) {
      const b = lines[next];
      const [left, right] = [Math.max(a.left, b.left), Math.min(a.right, b.right)];
      const bottom = Math.min(a.bottom, b.bottom);
      if (a.element === b.element || right - left < MARGIN || bottom - b.top < MARGIN) continue;
      if (showsBoth(a.element, b.element, (left + right) / 2, (b.top + bottom) / 2))
        faults.add(`${quote(a.element)} and ${quote(b.element)} overlap`);
    }
  }
  return [...faults];
}

/**
 * What can't be read on the page as it is now, a line each. A name that may end in "…" says so in the
 * code (`mayEnd` of a text).
 * @param {import('@playwright/test').Page} page
 * @returns {Promise<string[]>}
 */
export const findTextFaults = (page) => page.evaluate(search);
