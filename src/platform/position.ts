import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { withinTime } from '@/utils/within_time';
import { type DevicePosition, LONGEST_FIX, readCoordinates } from './position_types';

export type { DevicePosition };

/** One fresh position. Rejects without the permission, and when the device finds none. */
export async function getDevicePosition(): Promise<DevicePosition> {
  const fix = await withinTime(getCurrentPositionAsync({ accuracy: Accuracy.High }), LONGEST_FIX);
  if (!fix) throw new Error('Position unavailable');
  return { ...readCoordinates(fix.coords), mocked: fix.mocked };
}
