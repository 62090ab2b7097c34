/*
 * Gives the device a random id, kept among its secrets.
 */
import { keptRandomText } from './kept_random_text';
import { keyStore } from './key_store';

export const getDeviceUniqueId = keptRandomText('device_id', keyStore);
