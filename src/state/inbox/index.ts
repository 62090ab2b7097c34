export * from './operations';
export * from './selectors';
export * from './socket_events';
export * from './types';
