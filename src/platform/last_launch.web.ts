import { pretended } from './pretend';

/** No error ends a page. */
export const noteCrash = (): void => {};

export const didCrashLastLaunch = async (): Promise<boolean> =>
  pretended('crashedLastLaunch') ?? false;
