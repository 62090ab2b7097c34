import { storeAction } from '@/core/store';
import type { NavigationTarget } from './types';

export * from './badge';
export * from './notification_types';
export * from './registration';
export type * from './types';
export * from './unread_leagues';

export const resetNotification = () => storeAction({ type: 'notification/RESET_NOTIFICATION' });

export const setRedirectToData = (data: NavigationTarget) =>
  storeAction({ type: 'notification/SET_REDIRECT_TO_DATA', data });

export const resetRedirectToData = () =>
  storeAction({ type: 'notification/RESET_REDIRECT_TO_DATA' });
