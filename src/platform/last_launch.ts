import { File, Paths } from 'expo-file-system';
import { once } from '@/utils/once';

// A file, because it can be written at once: after a fatal error nothing waits for storage.
const getMark = () => new File(Paths.cache, 'crashed');

export const noteCrash = (): void => getMark().create({ overwrite: true });

/** Whether an error that nobody caught ended the run before this one. */
export const didCrashLastLaunch = once(async () => {
  const mark = getMark();
  if (!mark.exists) return false;
  mark.delete();
  return true;
});
