const stop = (event: Event) => event.stopPropagation();

/** By a finger, the click comes later, and hits what has come under it meanwhile. */
const prevent = (event: Event) => event.cancelable && event.preventDefault();

/**
 * The press that is under way has had its effect. What is dragged by the mouse moves along with it,
 * so the browser would take the drag for a click.
 */
export function swallowClick(): void {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('click', stop, options);
  window.addEventListener('touchend', prevent, options);
  // On a busy device a drag can be over before this runs: the next press is not its own.
  window.addEventListener('pointerdown', () => listening.abort(), options);
  for (const end of ['pointerup', 'pointercancel']) {
    window.addEventListener(end, () => setTimeout(() => listening.abort()), options);
  }
}
