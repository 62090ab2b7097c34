import { preloadSounds } from '@/core/sounds';
import { useTimeout } from '@/ui/hooks';

/** The first screen comes before the sounds. */
const DELAY = 2500;

export function SoundAssetManager() {
  useTimeout(() => preloadSounds(), DELAY);
  return null;
}
