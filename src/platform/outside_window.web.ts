import { Linking } from 'react-native';
import type { Opening } from './outside_window';

export type { Opening };

export async function openWindow(address: string): Promise<Opening> {
  if (!address.toLowerCase().startsWith('http')) {
    await Linking.openURL(address);
    return 'opened';
  }
  // Asked for without an opener, a browser doesn't tell whether there is a window.
  const opened = window.open(address, '_blank');
  if (!opened) return 'blocked';
  opened.opener = null;
  return 'opened';
}
