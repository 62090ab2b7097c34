export * from './custom_tags';
export * from './games';
export * from './joining';
