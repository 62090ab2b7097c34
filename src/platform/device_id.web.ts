/*
 * Gives a random id, made once and kept in `keyValueStorage`.
 */
import { keptRandomText } from './kept_random_text';
import { DEVICE_ID, keyValueStorage } from './storage';

export const getDeviceUniqueId = keptRandomText(DEVICE_ID, keyValueStorage);
