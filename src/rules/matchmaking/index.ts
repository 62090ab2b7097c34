export * from './custom_tags';
export * from './games';
export * from './joining';
export * from './league_tags';
export * from './preferences';
export * from './tag_groups';
export * from './tag_labels';
export * from './words';
