import type { Backable } from './back_button';

export type { Backable };

// The page's address never changes, so the browser has nothing to go back to within the app. One
// entry of our own in its history, renewed after each use, gives the button something to take.
const isOnOwnEntry = (): boolean => window.history.state?.isOwnEntry === true;

function provideEntry(): void {
  if (!isOnOwnEntry()) window.history.pushState({ isOwnEntry: true }, '');
}

// What was opened last is what the user wants to leave first.
const interceptors: { handler: () => void }[] = [];

/** Lets the browser's back button move the app, and leave the page only from the first screen. */
export function followBackButton(app: Backable): () => void {
  const onBack = () => {
    // Only the forward button arrives there.
    if (isOnOwnEntry()) return;
    const interceptor = interceptors.at(-1);
    if (interceptor) {
      provideEntry();
      interceptor.handler();
    } else if (app.canGoBack()) app.goBack();
    else window.history.back();
  };
  window.addEventListener('popstate', onBack);
  return () => window.removeEventListener('popstate', onBack);
}

/** To be called after each change of screen. */
export function keepBackButton(app: Backable): void {
  if (app.canGoBack()) provideEntry();
}

/** The Escape key does what the back button does. */
export function interceptBackButton(handler: () => void): () => void {
  const interceptor = { handler };
  const onKey = ({ key }: KeyboardEvent) => {
    if (key === 'Escape' && interceptors.at(-1) === interceptor) handler();
  };
  provideEntry();
  interceptors.push(interceptor);
  // On its way down: text fields let no key rise.
  document.addEventListener('keydown', onKey, true);
  return () => {
    interceptors.splice(interceptors.indexOf(interceptor), 1);
    document.removeEventListener('keydown', onKey, true);
  };
}
