import * as tracking from 'expo-tracking-transparency';

/** The system asks the user first, once. Nothing when they decline. */
export async function getAdvertisingId(): Promise<string | undefined> {
  const { granted } = await tracking.requestTrackingPermissionsAsync();
  return (granted && tracking.getAdvertisingId()) || undefined;
}
