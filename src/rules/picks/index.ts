export * from './correlation';
export * from './entries';
export * from './line_groups';
export * from './orders';
export * from './pricing';
export * from './slip';
export * from './sports';
export type * from './types';
export * from './wager_types';
