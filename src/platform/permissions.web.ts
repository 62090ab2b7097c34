import { findAddressBook } from './contacts.web';
import type { Permission, PermissionStatus } from './permission_types';
import { getDevicePosition, UNKNOWN_POSITION } from './position.web';
import { pretended } from './pretend';

export type * from './permission_types';

const NEWEST_ANDROID = 36;

/** A browser asks the user when a page first uses the thing. */
const ASKED_BY_USE: Partial<Record<Permission, { name: PermissionName; use(): Promise<unknown> }>> =
  {
    LOCATION: { name: 'geolocation', use: getDevicePosition },
    RECORD_AUDIO: {
      name: 'microphone',
      async use() {
        const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
        for (const track of stream.getTracks()) track.stop();
      },
    },
  };

const STATUSES = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  const answer = pretended('permissions')?.[permission];
  if (answer) return answer;
  if (permission === 'READ_CONTACTS') return findAddressBook() ? 'granted' : 'unavailable';
  const name = ASKED_BY_USE[permission]?.name;
  // Pictures come through the browser's file chooser, the camera's too.
  if (!name) return 'granted';
  try {
    const { state } = await navigator.permissions.query({ name });
    if (permission === 'LOCATION' && state === 'denied' && UNKNOWN_POSITION) return 'granted';
    return STATUSES[state];
  } catch {
    return 'unavailable';
  }
}

export async function requestPermission(permission: Permission): Promise<PermissionStatus> {
  const answer = pretended('permissions')?.[permission];
  const asked = ASKED_BY_USE[permission];
  if (answer || !asked) return checkPermission(permission);
  try {
    await asked.use();
    return 'granted';
  } catch (error) {
    const isMissing = error instanceof Error && error.name === 'NotFoundError';
    return isMissing ? 'unavailable' : checkPermission(permission);
  }
}

export const getAndroidVersion = (): number | undefined =>
  pretended('androidVersion') ?? NEWEST_ANDROID;

/** No page may open the browser's settings. */
export const openAppSettings = async (): Promise<boolean> => false;
