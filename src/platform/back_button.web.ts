import type { Backable } from './back_button';

export type { Backable };

interface Interceptor {
  handler: () => void;
  /** The back button moves the app all the same. */
  isForKey?: boolean;
}

// What was opened last is what the user wants to leave first.
const interceptors: Interceptor[] = [];

const listForButton = () => interceptors.filter(({ isForKey }) => !isForKey);

/** The page's address never changes, so that each step back takes an entry of our own in the history. */
const readPlace = (): number => window.history.state?.place ?? 0;

const following = {
  app: undefined as Backable | undefined,
  place: readPlace(),
  /** That of the last entry, to which the forward button leads. */
  last: readPlace(),
  isPressed: false,
};

/**
 * A browser's back button passes over what a page added without a press since its last use. So there
 * is an entry for each step before it is needed, and without a press no more than the next one's. A
 * step that was not taken, as a question came in between, gets its own entry back: a new one would be
 * passed over, and the page left.
 */
function provideEntries(): void {
  const steps = listForButton().length + (following.app?.countStepsBack() ?? 0);
  const kept = Math.min(steps, following.last);
  if (!following.isPressed && following.place < kept) {
    window.history.go(kept - following.place);
    following.place = kept;
  }
  const wanted = following.isPressed ? steps : Math.min(steps, 1);
  while (following.place < wanted) {
    following.place += 1;
    following.last = following.place;
    window.history.pushState({ place: following.place }, '');
  }
}

/** Lets the browser's back button move the app, and leave the page only from the first screen. */
export function followBackButton(app: Backable): () => void {
  const onMove = () => {
    const isForward = readPlace() >= following.place;
    following.place = readPlace();
    if (isForward) return;
    following.isPressed = false;
    const interceptor = listForButton().at(-1);
    if (interceptor) {
      interceptor.handler();
      // By then, what it has closed is gone.
      setTimeout(provideEntries);
    } else if (app.canGoBack()) app.goBack();
    // What was closed by other means has left its entries.
    else window.history.go(-following.place || -1);
  };
  const onPress = () => {
    following.isPressed = true;
    provideEntries();
  };
  // Who else listens to this key would close what lies below as well.
  const onRelease = (event: KeyboardEvent) => {
    if (event.key === 'Escape') event.stopPropagation();
  };
  following.app = app;
  window.addEventListener('popstate', onMove);
  window.addEventListener('pointerup', onPress, true);
  window.addEventListener('keydown', onPress, true);
  window.addEventListener('keyup', onRelease, true);
  return () => {
    following.app = undefined;
    window.removeEventListener('popstate', onMove);
    window.removeEventListener('pointerup', onPress, true);
    window.removeEventListener('keydown', onPress, true);
    window.removeEventListener('keyup', onRelease, true);
  };
}

/** To be called after each change of screen. */
export const keepBackButton = provideEntries;

function intercept(interceptor: Interceptor): () => void {
  const onKey = ({ key, isComposing }: KeyboardEvent) => {
    if (key !== 'Escape' || isComposing) return;
    if (interceptors.at(-1) === interceptor) interceptor.handler();
  };
  interceptors.push(interceptor);
  provideEntries();
  // On its way down: text fields let no key rise.
  document.addEventListener('keydown', onKey, true);
  return () => {
    interceptors.splice(interceptors.indexOf(interceptor), 1);
    document.removeEventListener('keydown', onKey, true);
  };
}

/** The Escape key does what the back button does. */
export const interceptBackButton = (handler: () => void) => intercept({ handler });

/** For what this key closes as a whole, while the back button leads a step back in it. */
export const interceptEscapeKey = (handler: () => void) => intercept({ handler, isForKey: true });
