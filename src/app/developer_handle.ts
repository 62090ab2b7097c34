import config from '@/core/config';
import { navigateFromOutside } from '@/navigation';

/** Lets `npm run shot` open any screen of an app that talks to a local sandbox. */
export function offerDeveloperHandle(): void {
  if (config.app.environment === 'localhost') {
    Object.assign(globalThis, { openScreen: navigateFromOutside });
  }
}
