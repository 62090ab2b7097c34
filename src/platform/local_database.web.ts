import { keyValueStorage } from './storage';

const PREFIX = 'local_database:';

export const localDatabase = {
  getLocal: (key: string): Promise<string | null> => keyValueStorage.getItem(PREFIX + key),
  setLocal: (key: string, text: string): Promise<void> =>
    keyValueStorage.setItem(PREFIX + key, text),
};
