const ROLES = ['tab', 'radio', 'checkbox', 'switch', 'menuitem', 'option'];

/** In browsers the space bar presses only buttons, though people expect it of these roles too. */
export function letSpacePress(): void {
  document.addEventListener('keydown', (event) => {
    const { key, repeat, target, defaultPrevented } = event;
    if (key !== ' ' || defaultPrevented || !(target instanceof HTMLDivElement)) return;
    if (!ROLES.includes(target.getAttribute('role') ?? '')) return;
    // It would scroll the page.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
