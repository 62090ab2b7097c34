export * from './league_list';
export * from './league_rules';
export * from './matchups';
export * from './members';
export * from './pools';
export * from './rosters';
export * from './transactions';
export * from './trending';
