import { logException } from '@/core/crash';
import { ChunkedStorage } from './chunked_storage';

/** All that the end of a session removes from the device has keys that begin so. */
export const ACCOUNT_PREFIX = 'account:';

/**
 * Local copies of the signed-in person's data. All of them go through here, so that the end of a
 * session can remove them together.
 */
export const accountCache = {
  /** A copy that can't be read counts as none: the server has the original. */
  getItem(key: string): Promise<string | null> {
    return ChunkedStorage.getItem(ACCOUNT_PREFIX + key).catch((error) => {
      logException(error);
      return null;
    });
  },

  /** A copy that finds no room is done without, and so is the older one: half of it may be gone. */
  async setItem(key: string, text: string): Promise<void> {
    try {
      await ChunkedStorage.setItem(ACCOUNT_PREFIX + key, text);
    } catch (error) {
      logException(error);
      await ChunkedStorage.removeItem(ACCOUNT_PREFIX + key).catch(logException);
    }
  },

  removeItem(key: string): Promise<void> {
    return ChunkedStorage.removeItem(ACCOUNT_PREFIX + key);
  },

  /** Removes all copies, or those whose keys begin so. */
  clear(beginning = ''): Promise<void> {
    return ChunkedStorage.removeAll(ACCOUNT_PREFIX + beginning);
  },
};
