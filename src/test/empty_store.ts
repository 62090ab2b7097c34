import { appStore, registry } from '@/core/store';

/** The store as at the very first start: signing out leaves what belongs to the device. */
export function emptyStore() {
  appStore.replaceReducer(() => ({}) as never);
  registry.registerAll({});
}
