import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { firstScreenFonts, laterFonts } from './font_files';

/**
 * Loads the fonts and says when a first screen can be drawn with them. The weights that only
 * later screens use follow afterwards, so that nobody waits for them.
 */
export function useAppFonts(): boolean {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    // A font that can't be read leaves the system's own in its place.
    loadAsync(firstScreenFonts)
      .catch(() => {})
      .then(() => setIsReady(true))
      .then(() => loadAsync(laterFonts))
      .catch(() => {});
  }, []);

  return isReady;
}
