export { DataInitializer } from './data_initializer';
