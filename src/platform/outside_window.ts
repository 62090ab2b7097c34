import { Linking } from 'react-native';

/** A browser blocks a window that comes too long after the user's press; another press opens it. */
export type Opening = 'opened' | 'blocked' | 'refused';

export async function openWindow(address: string): Promise<Opening> {
  try {
    // Asked first whether it can, Android denies every app that our manifest does not name.
    await Linking.openURL(address);
    return 'opened';
  } catch {
    return 'refused';
  }
}
