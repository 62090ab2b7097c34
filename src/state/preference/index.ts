export { isFeatureEnabled } from './feature_flags';
export { getUserPreferencesItem, isDisableDfs } from './selectors';
export type * from './types';
