import { keptRandomText } from './kept_random_text';
import { keyValueStorage } from './storage';

export const getDeviceUniqueId = keptRandomText('device_id', keyValueStorage);
