import { BackHandler } from 'react-native';

/** What the back button moves: the app's navigation. */
export interface Backable {
  canGoBack(): boolean;
  /** How often one can go back from here, or more. */
  countStepsBack(): number;
  goBack(): void;
}

/** Lets the back button move the app. From the first screen it leaves it, as the system does. */
export function followBackButton(app: Backable): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    const canGoBack = app.canGoBack();
    if (canGoBack) app.goBack();
    return canGoBack;
  });
  return () => subscription.remove();
}

export function keepBackButton(): void {}

/** Until it is released, the back button calls the handler and moves nothing. */
export function interceptBackButton(handler: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  });
  return () => subscription.remove();
}

/** A phone's system tells of this key as of its back button. */
export const interceptEscapeKey = (_handler: () => void) => (): void => {};
