import { buildSettings } from '@/core/config';
import type { DevicePosition } from '@/platform/position';
import { buildQueryText } from './addresses';
import type { PlaceRegion } from './geocoding';
import { AnonymousRequestClient } from './request_clients';

export interface VerifiedRegion extends PlaceRegion {
  /** The request came through a proxy. */
  proxy?: boolean;
}

/** What the verification service makes of a position; nothing if there is none, or it fails. */
export async function verifyPosition(
  position: DevicePosition,
  userId: string,
): Promise<VerifiedRegion | undefined> {
  const { url, key } = buildSettings.locationVerification;
  if (!url) return undefined;
  try {
    const address = `${url}${buildQueryText({ key })}`;
    return (await AnonymousRequestClient.post(address, { userId, position }))?.data?.region;
  } catch {
    return undefined;
  }
}
