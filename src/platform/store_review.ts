import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Platform } from 'react-native';

/** The feature flag that allows asking on this kind of device. */
export const STORE_REVIEW_FEATURE =
  Platform.OS === 'ios' ? 'in_app_review_ios' : 'in_app_review_android';

/** Brings up the store's review dialog, and tells whether there is one. What came of it, nobody says. */
export async function requestStoreReview(): Promise<boolean> {
  const isAvailable = await isAvailableAsync().catch(() => false);
  // The user has asked for nothing that could be missed.
  if (isAvailable) await requestReview().catch(() => undefined);
  return isAvailable;
}
