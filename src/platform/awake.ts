import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** The screen stays on, however long nobody touches it, until the function that it gives is called. */
export function keepAwake(reason: string): () => void {
  // A browser may refuse it; phones never do while the app is in front.
  const ignore = () => undefined;
  const begun = activateKeepAwakeAsync(reason);
  begun.catch(ignore);
  return () => void begun.then(() => deactivateKeepAwake(reason)).catch(ignore);
}
