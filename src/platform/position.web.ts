import { type DevicePosition, LONGEST_FIX, readCoordinates } from './position_types';
import { pretended } from './pretend';

export type { DevicePosition };

export async function getDevicePosition(): Promise<DevicePosition> {
  const answer = pretended('position');
  if (answer === 'unavailable') throw new Error('Position unavailable');
  if (answer) return answer;
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(readCoordinates(coords)),
      ({ message }) => reject(new Error(message)),
      { enableHighAccuracy: true, timeout: LONGEST_FIX },
    ),
  );
}
