/*
 * Lists the bootstrap action names without their prefix; operations dispatch them in full, as in
 * 'bootstrap/REFRESH_APP'.
 */
import { domainActionTypes } from '@/core/store';

export const bootstrapActionTypes = domainActionTypes('bootstrap', [
  'INITIALIZE_APP',
  'INITIALIZE_APP_CACHE',
  'INITIALIZE_APP_COMPLETED',
  'INITIALIZE_APP_ERROR',
  'INITIALIZE_DEVICE_INFO',
  'REFRESH_APP',
  'REFRESH_APP_COMPLETED',
  'REFRESH_APP_ERROR',
  'SYNC_MY_LEAGUES_COMPLETED',
  'SYNC_MY_LEAGUES_ERROR',
]);
