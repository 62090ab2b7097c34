import { pretended } from './pretend';

/** No error ends a page. */
export const noteCrash = (): void => {};

export const didCrashLastLaunch = async (): Promise<boolean> =>
  pretended('crashedLastLaunch') ?? false;

/** A page that is loaded again has lost its link. */
export const noteFollowedLink = (): void => {};

export const wasLinkFollowed = (): boolean => false;
