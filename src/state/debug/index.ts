/*
 * Makes the operations and actions behind the developer settings. The three update switches are
 * written to the device first and then told to the store, while feature flags, the cached start
 * and the menu lock are plain actions that write nothing here. `mirrorUpdateSwitches` runs the
 * other way, from the effective values into the store.
 */
import type { Operation, StoreAction } from '@/core/store';
import { storeAction } from '@/core/store';
import { isCodepushEnabled, isForceUpdateEnabled, writeSwitch } from './update_switches';

export * from './environments';

export {
  isCodepushEnabled,
  isFastlaneFirebaseBuild,
  isForceUpdateEnabled,
  isUsingStagingCodepushEnvironment,
} from './update_switches';

/** Dispatches only after the write, so that the store never shows what is not kept. */
const switchAndTell =
  (name: Parameters<typeof writeSwitch>[0], toAction: (isOn: boolean) => StoreAction) =>
  (isOn: boolean): Operation =>
  async (dispatch) => {
    // If the write rejects, the operation ends here and the store keeps its old value.
    await writeSwitch(name, isOn);
    return dispatch(toAction(isOn));
  };

export const enableCodePushStagingEnvironment = switchAndTell(
  'useCodePushStagingEnvironment',
  (enableStaging) =>
    storeAction({ type: 'debug/ENABLE_CODE_PUSH_STAGING_ENVIRONMENT', enableStaging }),
);

export const enableCodepush = switchAndTell('codepushEnabled', (enabled) =>
  storeAction({
    type: 'debug/ENABLE_CODE_PUSH',
    enabled,
  }),
);

export const enableForceUpdate = switchAndTell('forceUpdateEnabled', (enabled) =>
  storeAction({
    type: 'debug/ENABLE_FORCE_UPDATE',
    enabled,
  }),
);

/** The store begins with production's defaults; another environment has its own. */
export const mirrorUpdateSwitches = (): Operation => async (dispatch) => {
  // Dispatches the bare action, not `enableCodepush`, which would store an environment's default
  // as if someone had chosen it.
  dispatch({ type: 'debug/ENABLE_CODE_PUSH', enabled: await isCodepushEnabled() });
  return dispatch({ type: 'debug/ENABLE_FORCE_UPDATE', enabled: await isForceUpdateEnabled() });
};

/**
 * Takes effect in the store's overrides only; unlike the update switches, it does not pass through
 * `writeSwitch`.
 */
export const enableFeatureFlag = (featureName: string, flag: boolean) =>
  storeAction({
    type: 'debug/ENABLE_FEATURE_FLAG',
    featureName,
    flag,
  });

export const setBootAppWithCache = (flag: boolean) =>
  storeAction({
    type: 'debug/SET_BOOT_APP_WITH_CACHE_FLAG',
    flag,
  });

export const unlockDeveloperMenu = (unlocked: boolean) =>
  storeAction({
    type: 'debug/UNLOCKED_DEVELOPER_MENU',
    unlocked,
  });
