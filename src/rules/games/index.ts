export * from './basketball_week';
export * from './forecast';
export * from './game_data';
export * from './game_order';
export * from './game_time';
export * from './period_labels';
export * from './play_tags';
export * from './sides';
