import { Platform } from 'react-native';
import { getBundleId } from './app_identity';

export { getAppVersion, getBundleId } from './app_identity';
export { getDeviceUniqueId } from './device_id';

/** The browser build is the phone product and goes by the name of its first platform. */
export function getPlatformName(): 'android' | 'ios' {
  return Platform.OS === 'ios' ? 'ios' : 'android';
}

/** The lite flavour of the app has no paid contests. */
export const isLiteBuild = (): boolean => getBundleId().includes('lite');
