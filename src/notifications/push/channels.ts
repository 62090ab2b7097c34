/*
 * Names the channels and creates them on the device, all with high importance and vibration but
 * each with its own sound.
 */
import { localNotifications } from '@/platform/push';

/** Android's notification channels; their ids are also the names that users see. */
export const CHANNEL_IDS = {
  DEFAULT: 'Default',
  BREAKING_NEWS: 'Breaking News',
  MINIS: 'Minis',
} as const;

const CHANNELS = [
  { id: CHANNEL_IDS.DEFAULT, description: 'Default channel', sound: 'alert' },
  { id: CHANNEL_IDS.BREAKING_NEWS, description: 'Breaking news channel', sound: 'push' },
  { id: CHANNEL_IDS.MINIS, description: 'Minis channel', sound: 'push' },
];

export async function createChannels(): Promise<void> {
  // One after another: if one fails, the later ones are not created and the promise rejects.
  for (const channel of CHANNELS) {
    await localNotifications.createChannel({
      ...channel,
      name: channel.id,
      importance: 'high',
      vibration: true,
      lights: false,
    });
  }
}
