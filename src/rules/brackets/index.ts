export * from './college';
export * from './league_of_legends';
export * from './results';
export * from './sides';
export type * from './types';
