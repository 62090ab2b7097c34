/*
 * Builds the native_nav action types from one prefix and four names.
 */
import { domainActionTypes } from '@/core/store';

export const nativeNavActionTypes = domainActionTypes('native_nav', [
  'SET_SELECTED_NAV',
  'SET_LAUNCH_NAV',
  'SET_SELECTED_NAV_CALLBACK_SCREEN',
  'RESET_SELECTED_NAV',
]);
