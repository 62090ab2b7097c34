import { AppState, Linking } from 'react-native';
import { occupyForPress } from '@/utils/occupations';
import { noteFollowedLink, wasLinkFollowed } from './last_launch';

let isFollowed = false;

/** The link that the app was started with. */
export async function getInitialLink(): Promise<string | undefined> {
  isFollowed = wasLinkFollowed();
  AppState.addEventListener('change', (state) => {
    isFollowed ||= state === 'background';
  });
  return (!isFollowed && (await Linking.getInitialURL())) || undefined;
}

/** Before the app starts afresh: both systems would hand it the same link again. */
export function dropFollowedLink(): void {
  if (isFollowed) noteFollowedLink();
}

/** Only a browser's page is started afresh amid an invitation. */
export function keepInitialLink(): void {}

/** Tells of links that reach the app while it runs. */
export function subscribeToLinks(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    occupyForPress();
    listener(url);
  });
  return () => subscription.remove();
}

/** Has a link of the app's own scheme reach it, as if somebody had pressed it elsewhere. */
export const openOwnLink = (link: string): void =>
  void Linking.openURL(link).catch(() => undefined);
