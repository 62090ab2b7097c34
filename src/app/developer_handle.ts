import config from '@/core/config';
import { setLanguage } from '@/core/localisation';
import { navigateFromOutside } from '@/navigation';

/** Lets shots and journeys open any screen, in any language, of an app on a local sandbox. */
export function offerDeveloperHandle(): void {
  if (config.app.environment === 'localhost') {
    Object.assign(globalThis, { openScreen: navigateFromOutside, setLanguage });
  }
}
