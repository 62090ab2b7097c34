export { localNotifications, pushMessaging } from './services';
export type * from './types';
