export { restartApp, restartIfUpdatePending } from './restart';
export { updateService } from './service';
export { syncUpdates } from './sync';
export type * from './types';
