import { File, Paths } from 'expo-file-system';
import { once } from '@/utils/once';

// Files, because they can be written at once: after a fatal error nothing waits for storage.
const getMark = (name: string) => new File(Paths.cache, name);

const leave = (name: string) => getMark(name).create({ overwrite: true });

function take(name: string): boolean {
  const mark = getMark(name);
  if (!mark.exists) return false;
  mark.delete();
  return true;
}

export const noteCrash = (): void => leave('crashed');

/** Whether an error that nobody caught ended the run before this one. */
export const didCrashLastLaunch = once(async () => take('crashed'));

/** For a run that starts afresh by itself: the link that had opened the app has been dealt with. */
export const noteFollowedLink = (): void => leave('followed_link');

/** Whether the run before this one left that note. It is told once. */
export const wasLinkFollowed = (): boolean => take('followed_link');
