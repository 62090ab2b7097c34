export * from './basketball';
export * from './champions';
export * from './players';
export * from './recent_games';
export * from './season_averages';
export * from './week_lines';
