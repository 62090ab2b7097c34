import { isRunningInExpoGo } from 'expo';
import { applicationId, nativeApplicationVersion } from 'expo-application';

/** Expo Go would name itself. In it the build tells what it was made as, like in a browser. */
const isGuest = isRunningInExpoGo();

/** The installed version. */
export const getAppVersion = (): string =>
  (isGuest ? process.env.EXPO_PUBLIC_APP_VERSION : nativeApplicationVersion) ?? '';

export const getBundleId = (): string =>
  (isGuest ? process.env.EXPO_PUBLIC_BUNDLE_ID : applicationId) ?? '';
