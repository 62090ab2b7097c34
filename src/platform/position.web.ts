import { Duration } from '@/utils/duration';
import { withinTime } from '@/utils/within_time';
import { type DevicePosition, LONGEST_FIX, readCoordinates } from './position_types';
import { pretended } from './pretend';

export type { DevicePosition };

/** Whoever keeps his position to himself can play in a demo, too: its sandbox decides where he is. */
export const UNKNOWN_POSITION: DevicePosition | undefined =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'localhost' ? { latitude: 0, longitude: 0 } : undefined;

/** The browser's own time limit begins only when the user has answered whether the page may know. */
const LONGEST_QUESTION = Duration.minutes(1);

export async function getDevicePosition(): Promise<DevicePosition> {
  const answer = pretended('position');
  if (answer === 'unavailable') throw new Error('Position unavailable');
  if (answer) return answer;
  const found = new Promise<DevicePosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(readCoordinates(coords)),
      ({ message }) => (UNKNOWN_POSITION ? resolve(UNKNOWN_POSITION) : reject(new Error(message))),
      { enableHighAccuracy: true, timeout: LONGEST_FIX },
    ),
  );
  const position = (await withinTime(found, LONGEST_QUESTION)) ?? UNKNOWN_POSITION;
  if (!position) throw new Error('Position unavailable');
  return position;
}
