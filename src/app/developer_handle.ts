import { Platform } from 'react-native';
import { setLanguage } from '@/core/localisation';
import { navigateFromOutside } from '@/navigation';
import { openOwnLink } from '@/platform/links';
import { pretend } from '@/platform/pretend';

/**
 * Lets shots and journeys open any screen, in any language, of a browser app on a local sandbox.
 * The bundler drops the branch, and with it the tour and its samples, from all other builds.
 */
export function offerDeveloperHandle(): void {
  if (Platform.OS === 'web' && process.env.EXPO_PUBLIC_ENVIRONMENT === 'localhost') {
    const loadTour = async () => (await import('./tour')).tour;
    Object.assign(globalThis, {
      loadTour,
      openLink: openOwnLink,
      openScreen: navigateFromOutside,
      pretend,
      setLanguage,
    });
  }
}
