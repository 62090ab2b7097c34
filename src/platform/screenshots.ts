import { requireOptionalNativeModule } from 'expo';

interface ScreenCaptureEvents {
  addListener: (event: 'onScreenshot', listener: () => void) => { remove: () => void };
}

// Part of builds that include screen capture. Browsers never tell a page of a screenshot.
const screenCapture = requireOptionalNativeModule<ScreenCaptureEvents>('ExpoScreenCapture');

/** Calls the listener after each screenshot that the user takes, until unsubscribed. */
export function subscribeToScreenshots(listener: () => void): () => void {
  const subscription = screenCapture?.addListener('onScreenshot', listener);
  return () => subscription?.remove();
}
