import { BackHandler } from 'react-native';

/** What the back button moves: the app's navigation. */
export interface Backable {
  canGoBack(): boolean;
  goBack(): void;
}

/** Phones hand their back button to the navigators themselves. */
export function followBackButton(_app: Backable): () => void {
  return () => undefined;
}

export function keepBackButton(_app: Backable): void {}

/** Until it is released, the back button calls the handler and moves nothing. */
export function interceptBackButton(handler: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  });
  return () => subscription.remove();
}
