import { Linking } from 'react-native';

/** The link that the app was started with. */
export const getInitialLink = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL()) ?? undefined;

/** Only a browser's page is started afresh amid an invitation. */
export function keepInitialLink(): void {}

/** Tells of links that reach the app while it runs. */
export function subscribeToLinks(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Has a link of the app's own scheme reach it, as if somebody had pressed it elsewhere. */
export const openOwnLink = (link: string): void =>
  void Linking.openURL(link).catch(() => undefined);
