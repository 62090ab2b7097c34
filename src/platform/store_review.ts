import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Brings up the store's review dialog where there is one. The store never says what came of it. */
export async function requestStoreReview(): Promise<void> {
  try {
    if (await isAvailableAsync()) await requestReview();
  } catch {
    // The user has asked for nothing that could be missed.
  }
}
