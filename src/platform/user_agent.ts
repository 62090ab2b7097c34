import { Platform } from 'react-native';
import { getAppVersion, getBundleId } from './app_identity';

/** The app and the system under it, in the form in which browsers name themselves. */
export const getUserAgent = (): string =>
  `${getBundleId()}/${getAppVersion()} (${Platform.OS} ${Platform.Version})`;
