const stop = (event: Event) => event.stopPropagation();

/** What is dragged by the mouse moves along with it, so the browser takes the drag for a click. */
export function swallowClick(): void {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('click', stop, options);
  for (const end of ['pointerup', 'pointercancel']) {
    window.addEventListener(end, () => setTimeout(() => listening.abort()), options);
  }
}
