export { restartApp, restartIfUpdatePending } from './restart';
export { updateService } from './service';
export { type InstallMode, syncUpdates } from './sync';
export type * from './types';
