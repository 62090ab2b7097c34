import { swallowClick } from './swallow_click';

/** A shorter way is a click of an unsteady hand. */
const LEAST_DRAG = 8;

function findScroller(element: Element | null): Element | undefined {
  if (!element || element.matches('input, textarea')) return undefined;
  if (element.scrollWidth > element.clientWidth) {
    const { overflowX, scrollSnapType } = getComputedStyle(element);
    // Pages would snap back at every step.
    if (['auto', 'scroll'].includes(overflowX) && scrollSnapType === 'none') return element;
  }
  return findScroller(element.parentElement);
}

function follow(scroller: Element, down: PointerEvent): void {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  const start = scroller.scrollLeft;
  let isDragging = false;

  const onMove = ({ clientX, clientY }: PointerEvent) => {
    const [across, along] = [clientX - down.clientX, clientY - down.clientY];
    if (!isDragging) {
      if (Math.hypot(across, along) < LEAST_DRAG) return;
      // Up and down is for the sheet that it may lie in.
      if (Math.abs(along) > Math.abs(across)) return listening.abort();
      isDragging = true;
      swallowClick();
    }
    getSelection()?.removeAllRanges();
    scroller.scrollLeft = start - across;
  };

  window.addEventListener('pointermove', onMove, options);
  window.addEventListener('dragstart', (event) => event.preventDefault(), options);
  for (const end of ['pointerup', 'pointercancel']) {
    window.addEventListener(end, () => listening.abort(), options);
  }
}

/** Most rows show no scroll bar, and most mice have no wheel for sideways: they drag them. */
export function letMouseScrollSideways(): void {
  const onDown = (event: PointerEvent) => {
    const { pointerType, button, target } = event;
    if (pointerType !== 'mouse' || button !== 0 || !(target instanceof Element)) return;
    const scroller = findScroller(target);
    if (!scroller) return;
    const isOnScrollBar = target === scroller && event.offsetY >= scroller.clientHeight;
    const isOnTextToCopy = getComputedStyle(target).userSelect === 'text';
    if (!isOnScrollBar && !isOnTextToCopy) follow(scroller, event);
  };
  window.addEventListener('pointerdown', onDown, true);
}
