export * from './draft_pick_text';
export * from './future_picks';
export * from './league_record';
export * from './own_team';
export * from './projection_maps';
export * from './season';
export * from './topic_return';
