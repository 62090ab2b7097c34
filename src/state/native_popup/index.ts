export * from './actions';
export * from './flag_actions';
export * from './selectors';
export type * from './types';
