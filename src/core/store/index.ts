export * from './action_helpers';
export { debounceAnimationFrame } from './animation_frame';
export { getStoreCacheData, NON_MATCHING_ETAG } from './cached_requests';
export { type Change, type Changes, createReducer } from './create_reducer';
export { defaultWithEmptyArray, defaultWithEmptyObject, defaultWithEmptyString } from './defaults';
export { type Effects, registerEffects } from './effects';
export { decryptValue, encryptValue } from './encryption';
export * from './hooks';
export {
  awaitAnswer,
  forgetLiveChanges,
  keepingLiveChanges,
  noted,
  noteLiveChange,
} from './live_changes';
export { logLastStoreAction } from './middleware';
export { buildFailedAction, serverOperation } from './operation';
export { PersistGate, restoreState } from './persist_gate';
export { persistReducer } from './persist_reducer';
export { registerReducers } from './register';
export { registry } from './registry';
export { RestingStore } from './resting_store';
export * from './selector_statistics';
export { getStorageKey } from './storage_key';
export {
  type AppStore,
  appStore,
  getIsRehydrated,
  getStoreState,
  stopPersistanceAndPurge,
} from './store';
export { getReducerPersistanceFromState } from './timestamp';
export type * from './types';
