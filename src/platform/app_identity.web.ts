/** Nothing is installed in a browser: the build tells what it was made as. */
export const getAppVersion = (): string => process.env.EXPO_PUBLIC_APP_VERSION ?? '';

export const getBundleId = (): string => process.env.EXPO_PUBLIC_BUNDLE_ID ?? '';
