export { DataInitializer } from './data_initializer';
export type { LoadName } from './loads';
