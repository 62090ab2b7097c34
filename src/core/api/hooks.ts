import type { HttpAnswer } from './types';

/** What the API client needs to know of the session, and whom it tells of its end. */
export interface ApiHooks {
  getToken(): string | undefined | null;
  getDeviceId(): string | undefined | null;
  /** The answer's body holds a fresh `token`; without one the session has ended. */
  onUnauthorized(answer: HttpAnswer): void;
  onServerError(answer: HttpAnswer): void;
  onForbidden(message: string): void;
  /** A change that is given minutes has been under way for a while. */
  onLongWait(): void;
}

const nothing = () => undefined;

export const apiHooks: ApiHooks = {
  getToken: nothing,
  getDeviceId: nothing,
  onUnauthorized: nothing,
  onServerError: nothing,
  onForbidden: nothing,
  onLongWait: nothing,
};

/** Each state module fills in what it answers for; hooks that are not named stay as they are. */
export function setApiHooks(hooks: Partial<ApiHooks>): void {
  Object.assign(apiHooks, hooks);
}
