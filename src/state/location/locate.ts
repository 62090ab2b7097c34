import { Platform } from 'react-native';
import {
  type Answered,
  getGeocodeUrl,
  NETWORK_ERROR,
  parseGooglePlacesGeoResponse,
  readAnonymously,
  verifyPosition,
} from '@/core/api';
import { type DevicePosition, getDevicePosition } from '@/platform/position';
import type { UserLocation } from './reducer';

const VAGUEST_ACCURACY = 2000;

/** iOS does not mark a position that is made up; such tools give themselves away by these values. */
function isSpoofed({ mocked, horizontalAccuracy, verticalAccuracy, speed }: DevicePosition) {
  if (mocked || Platform.OS !== 'ios') return Boolean(mocked);
  const looksSimulated =
    horizontalAccuracy === 5 && (verticalAccuracy ?? 0) <= -1 && (speed ?? 0) <= 0;
  return looksSimulated || (horizontalAccuracy ?? 0) > VAGUEST_ACCURACY;
}

/** An answer that names no region, a refusal too, gives none. */
async function geocode(position: DevicePosition) {
  const { data, errors } = await readAnonymously<object>(getGeocodeUrl(position));
  if (errors?.includes(NETWORK_ERROR)) throw new Error(NETWORK_ERROR);
  return parseGooglePlacesGeoResponse(data ?? {});
}

/** Asks the device, then the verification service, and when that fails the plain geocoder. */
export async function locate(userId: string): Promise<Answered<UserLocation>> {
  const position = await getDevicePosition();
  const verified = await verifyPosition(position, userId);
  if (isSpoofed(position)) return { errors: ['Location spoofing identified'] };
  if (verified?.proxy) return { errors: ['Proxy fraud identified'] };
  const { state, country, postalCode } = verified ?? (await geocode(position));
  const { latitude, longitude } = position;
  return { data: { latitude, longitude, state, country, postalCode } };
}
