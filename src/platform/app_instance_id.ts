import { keptRandomText } from './kept_random_text';
import { keyValueStorage } from './storage';

/** Names this installation for analytics; unlike the device's id, it ends with it. */
export const getAppInstanceId = keptRandomText('app_instance_id', keyValueStorage);
