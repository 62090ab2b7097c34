export * from './lineup_permission';
export * from './player_order';
export * from './roster_split';
export * from './roster_warnings';
export * from './slot_exchange';
