/*
 * Keeps the developer settings in the store, starting from the config's defaults. Each action
 * replaces one field, and the update switches here follow what `index.ts` has written or read.
 * Changing a field here does not change the stored switch.
 */
import config from '@/core/config';
import { createReducer } from '@/core/store';
import { withEntry } from '@/utils/records';

export interface DebugState {
  /** The start-up shows the device's copy before the server answers. */
  bootAppWithCache: boolean;
  /** Features that are on here, whatever the server says. */
  overrideFeatureFlag: Record<string, boolean>;
  /**
   * The store's copy of a switch; `enableCodePushStagingEnvironment` writes the kept one before
   * this changes.
   */
  useCodePushStagingEnvironment: boolean;
  enableCodepush: boolean;
  enableForceUpdate: boolean;
  unlockedDeveloperMenu: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    debug: DebugState;
  }
  // Ties each action type to its payload, which types both the dispatched actions and the handlers
  // below.
  interface ActionPayloads {
    'debug/SET_BOOT_APP_WITH_CACHE_FLAG': { flag: boolean };
    'debug/ENABLE_FEATURE_FLAG': { featureName: string; flag: boolean };
    'debug/ENABLE_CODE_PUSH_STAGING_ENVIRONMENT': { enableStaging: boolean };
    'debug/ENABLE_CODE_PUSH': { enabled: boolean };
    'debug/ENABLE_FORCE_UPDATE': { enabled: boolean };
    'debug/UNLOCKED_DEVELOPER_MENU': { unlocked: boolean };
  }
}

const { devSettings } = config;

/**
 * Computed once, when the module loads. A later change of environment does not reach these values,
 * so `mirrorUpdateSwitches` has to bring two of the switches up to date.
 */
export const initialState: DebugState = {
  bootAppWithCache: true,
  overrideFeatureFlag: devSettings.overrideFeatureFlag,
  useCodePushStagingEnvironment: devSettings.defaultUseCodePushStagingEnvironment,
  enableCodepush: devSettings.defaultEnableCodepush,
  enableForceUpdate: devSettings.defaultEnableForceUpdate,
  unlockedDeveloperMenu: false,
};

/**
 * Handlers return just the field they change. A feature switched off is handed to `withEntry` as
 * false, and the other overrides are passed along with it.
 */
export const reducer = createReducer(initialState, {
  'debug/SET_BOOT_APP_WITH_CACHE_FLAG': (_, { flag }) => ({ bootAppWithCache: flag }),
  'debug/ENABLE_FEATURE_FLAG': ({ overrideFeatureFlag }, { featureName, flag }) => ({
    overrideFeatureFlag: withEntry(overrideFeatureFlag, featureName, flag),
  }),
  'debug/ENABLE_CODE_PUSH_STAGING_ENVIRONMENT': (_, { enableStaging }) => ({
    useCodePushStagingEnvironment: enableStaging,
  }),
  'debug/ENABLE_CODE_PUSH': (_, { enabled }) => ({ enableCodepush: enabled }),
  'debug/ENABLE_FORCE_UPDATE': (_, { enabled }) => ({ enableForceUpdate: enabled }),
  'debug/UNLOCKED_DEVELOPER_MENU': (_, { unlocked }) => ({ unlockedDeveloperMenu: unlocked }),
});
