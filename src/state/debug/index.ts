import config from '@/core/config';
import {
  createReducer,
  domainActionTypes,
  type Operation,
  type StateModule,
  type StoreAction,
} from '@/core/store';
import { withEntry } from '@/utils/records';
import { writeSwitch } from './update_switches';

export {
  isCodepushEnabled,
  isFastlaneFirebaseBuild,
  isForceUpdateEnabled,
  isUsingStagingCodepushEnvironment,
} from './update_switches';

export interface DebugState {
  /** The start-up shows the device's copy before the server answers. */
  bootAppWithCache: boolean;
  /** Features that are on here, whatever the server says. */
  overrideFeatureFlag: Record<string, boolean>;
  useCodePushStagingEnvironment: boolean;
  enableCodepush: boolean;
  enableForceUpdate: boolean;
  unlockedDeveloperMenu: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    debug: DebugState;
  }
}

export const debugActionTypes = domainActionTypes('debug', [
  'SET_BOOT_APP_WITH_CACHE_FLAG',
  'ENABLE_FEATURE_FLAG',
  'ENABLE_CODE_PUSH_STAGING_ENVIRONMENT',
  'ENABLE_CODE_PUSH',
  'ENABLE_FORCE_UPDATE',
  'UNLOCKED_DEVELOPER_MENU',
]);
const types = debugActionTypes;

/** Dispatches only after the write, so that the store never shows what is not kept. */
const switchAndTell =
  (name: Parameters<typeof writeSwitch>[0], toAction: (isOn: boolean) => StoreAction) =>
  (isOn: boolean): Operation =>
  async (dispatch) => {
    await writeSwitch(name, isOn);
    return dispatch(toAction(isOn));
  };

export const enableCodePushStagingEnvironment = switchAndTell(
  'useCodePushStagingEnvironment',
  (enableStaging) => ({ type: types.ENABLE_CODE_PUSH_STAGING_ENVIRONMENT, enableStaging }),
);

export const enableCodepush = switchAndTell('codepushEnabled', (enabled) => ({
  type: types.ENABLE_CODE_PUSH,
  enabled,
}));

export const enableForceUpdate = switchAndTell('forceUpdateEnabled', (enabled) => ({
  type: types.ENABLE_FORCE_UPDATE,
  enabled,
}));

export const enableFeatureFlag = (featureName: string, flag: boolean) => ({
  type: types.ENABLE_FEATURE_FLAG,
  featureName,
  flag,
});

export const setBootAppWithCache = (flag: boolean) => ({
  type: types.SET_BOOT_APP_WITH_CACHE_FLAG,
  flag,
});

export const unlockDeveloperMenu = (unlocked: boolean) => ({
  type: types.UNLOCKED_DEVELOPER_MENU,
  unlocked,
});

const { devSettings } = config;

const initialState: DebugState = {
  bootAppWithCache: true,
  overrideFeatureFlag: devSettings.overrideFeatureFlag,
  useCodePushStagingEnvironment: devSettings.defaultUseCodePushStagingEnvironment,
  enableCodepush: devSettings.defaultEnableCodepush,
  enableForceUpdate: devSettings.defaultEnableForceUpdate,
  unlockedDeveloperMenu: false,
};

export const debugModule: StateModule<DebugState> = {
  actions: {
    enableCodePushStagingEnvironment,
    enableCodepush,
    enableForceUpdate,
    enableFeatureFlag,
    setBootAppWithCache,
    unlockDeveloperMenu,
  },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.SET_BOOT_APP_WITH_CACHE_FLAG]: (_, { flag }) => ({ bootAppWithCache: flag }),
    [types.ENABLE_FEATURE_FLAG]: ({ overrideFeatureFlag }, { featureName, flag }) => ({
      overrideFeatureFlag: withEntry(overrideFeatureFlag, featureName, flag),
    }),
    [types.ENABLE_CODE_PUSH_STAGING_ENVIRONMENT]: (_, { enableStaging }) => ({
      useCodePushStagingEnvironment: enableStaging,
    }),
    [types.ENABLE_CODE_PUSH]: (_, { enabled }) => ({ enableCodepush: enabled }),
    [types.ENABLE_FORCE_UPDATE]: (_, { enabled }) => ({ enableForceUpdate: enabled }),
    [types.UNLOCKED_DEVELOPER_MENU]: (_, { unlocked }) => ({ unlockedDeveloperMenu: unlocked }),
  }),
  selectors: {},
};
