import { addScreenshotListener } from 'expo-screen-capture';

/**
 * Calls the listener after each screenshot that the user takes, until unsubscribed. Android tells
 * from version 14 on; before that it would take the right to read all of the user's pictures.
 */
export function subscribeToScreenshots(listener: () => void): () => void {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
