export * from './depth_chart';
export * from './filters';
export * from './search';
export * from './seasons';
export * from './texts';
