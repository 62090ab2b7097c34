export * from './action_helpers';
export { debounceAnimationFrame } from './animation_frame';
export * from './cached_requests';
export { type ConnectOptions, connect, connectOptions } from './connect';
export { type Change, createReducer } from './create_reducer';
export * from './defaults';
export { domainActionTypes } from './domain_action_types';
export * from './hooks';
export { logLastStoreAction } from './middleware';
export { buildFailedAction, serverOperation } from './operation';
export { PersistGate } from './persist_gate';
export { getIsRehydrated, persistReducer } from './persist_reducer';
export { registry } from './registry';
export { resetOnLogout } from './reset_on_logout';
export * from './selector_statistics';
export {
  allSelectors,
  registerEncryptedReducers,
  registerReducer,
  registerSelectors,
  registerStateModules,
} from './state_modules';
export { type AppStore, appStore, getStoreState, stopPersistanceAndPurge } from './store';
export { getReducerPersistanceFromState } from './timestamp';
export type * from './types';
