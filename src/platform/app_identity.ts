import { applicationId, nativeApplicationVersion } from 'expo-application';

/** The installed version. */
export const getAppVersion = (): string => nativeApplicationVersion ?? '';

export const getBundleId = (): string => applicationId ?? '';
