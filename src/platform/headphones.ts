import { DeviceEventEmitter } from 'react-native';

/**
 * Tells when Android has lost the headphones and would go on aloud; the event is our own, from
 * `scripts/android_headphones.js`. iOS pauses by itself.
 */
export function onHeadphonesRemoved(listener: () => void): () => void {
  const subscription = DeviceEventEmitter.addListener('headphonesRemoved', listener);
  return () => subscription.remove();
}
