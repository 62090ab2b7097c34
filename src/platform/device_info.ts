import { Platform } from 'react-native';

export { getAppVersion, getBundleId } from './app_identity';
export { getDeviceUniqueId } from './device_id';

/** The browser build is the phone product and goes by the name of its first platform. */
export function getPlatformName(): 'android' | 'ios' {
  return Platform.OS === 'ios' ? 'ios' : 'android';
}
