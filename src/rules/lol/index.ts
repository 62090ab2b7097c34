export * from './default_heroes';
export * from './fast_five';
export * from './points';
export * from './positions';
export * from './seasons';
export * from './series';
export * from './sides';
