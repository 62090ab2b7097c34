/*
 * Finds a region in two steps: one request gives coordinates for the network, a second turns them
 * into a place. Without coordinates the second is not sent.
 */
import config from '@/core/config';
import {
  type Coordinates,
  getGeocodeUrl,
  getGeolocateUrl,
  type PlaceRegion,
  parseGooglePlacesGeoResponse,
} from './geocoding';
import { readAnonymously } from './get';
import { AnonymousRequestClient } from './request_clients';

async function locateAddress(): Promise<Coordinates | undefined> {
  const answer = await AnonymousRequestClient.post(getGeolocateUrl(), { considerIp: true });
  const { lat: latitude, lng: longitude } = answer?.data?.location ?? {};
  // Compared with undefined because 0 is a valid coordinate.
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
}

/** Where the device's network is, roughly; nothing without a key, or when no service can tell. */
export async function locateByNetwork(): Promise<PlaceRegion | undefined> {
  if (!config.googlePlaces.key) return undefined;
  try {
    const place = await locateAddress();
    if (!place) return undefined;
    const { data } = await readAnonymously<object>(getGeocodeUrl(place));
    // An answer without data gives an empty region, not undefined.
    return parseGooglePlacesGeoResponse(data ?? {});
  } catch {
    return undefined;
  }
}
