import { isMisledTap, MOVING_ROW_ID } from './second_tap';

const stop = (event: Event) => event.stopPropagation();

/**
 * By a finger, the click comes later, and hits what has come under it meanwhile. From the moves the
 * browser would make a scroll of its own, also where it may not scroll, and take the next tap for its end.
 */
const prevent = (event: Event) => event.cancelable && event.preventDefault();

/**
 * The press that is under way has had its effect. What is dragged by the mouse moves along with it,
 * so the browser would take the drag for a click.
 */
export function swallowClick(): void {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('click', stop, options);
  for (const step of ['touchmove', 'touchend']) {
    window.addEventListener(step, prevent, { ...options, passive: false });
  }
  // On a busy device a drag can be over before this runs: the next press is not its own.
  window.addEventListener('pointerdown', () => listening.abort(), options);
  for (const end of ['pointerup', 'pointercancel']) {
    window.addEventListener(end, () => setTimeout(() => listening.abort()), options);
  }
}

const PRESSABLE = 'button, a, [tabindex]';

const findButton = (target: EventTarget | null) =>
  target instanceof Element ? target.closest(PRESSABLE) : null;

/** The second of two clicks, when it would press something else than the first did. */
function isMisled(event: MouseEvent): boolean {
  const { detail, target, clientX: pageX, clientY: pageY, timeStamp: timestamp } = event;
  // One by the keyboard or a screen reader is always meant.
  if (detail === 0) return false;
  const button = findButton(target);
  const words = button && (button.ariaLabel || button.textContent);
  const row = button?.closest(`[id^=${MOVING_ROW_ID}]`);
  // A mouse that has moved in between means another place.
  const isFirst = detail === 1 && (event as PointerEvent).pointerType === 'mouse';
  return isMisledTap({ button, words, row, pageX, pageY, timestamp, isFirst });
}

/**
 * Gestures take hold of whatever the mouse first passes over them, also when its button was pressed
 * elsewhere. The browser would take that for a click on it.
 */
function isPassing(event: MouseEvent, pressed: EventTarget | null): boolean {
  const isByMouse = (event as PointerEvent).pointerType === 'mouse';
  if (!isByMouse || !(pressed instanceof Element) || !pressed.isConnected) return false;
  return !(findButton(event.target) ?? (event.target as Element)).contains(pressed);
}

export function swallowStrayClicks(): void {
  let lastPressed: EventTarget | null = null;
  const onDown = ({ target }: PointerEvent) => {
    lastPressed = target;
  };
  const onClick = (event: MouseEvent) => {
    const pressed = lastPressed;
    // The next click without a press of its own comes from a label or a screen reader.
    lastPressed = null;
    if (isPassing(event, pressed)) return event.stopPropagation();
    if (!isMisled(event)) return;
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('pointerdown', onDown, true);
  window.addEventListener('click', onClick, true);
}

/** Its clicks are heard before any view. */
export const touchRules = {};
