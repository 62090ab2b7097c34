import config from '@/core/config';
import { ChunkedStorage } from '@/core/storage';
import { getAppVersion } from '@/platform/device_info';

/**
 * The switches of the code updates. They are asked for before the store is read back, so the
 * plain entries decide; the store only mirrors them for the developer screen.
 */
const SWITCHES = {
  useCodePushStagingEnvironment: 'defaultUseCodePushStagingEnvironment',
  codepushEnabled: 'defaultEnableCodepush',
  forceUpdateEnabled: 'defaultEnableForceUpdate',
} as const;

type UpdateSwitch = keyof typeof SWITCHES;

async function readSwitch(name: UpdateSwitch): Promise<boolean> {
  const stored = await ChunkedStorage.getItem(name);
  return stored ? stored === 'true' : config.devSettings[SWITCHES[name]];
}

export const writeSwitch = (name: UpdateSwitch, isOn: boolean) =>
  ChunkedStorage.setItem(name, String(isOn));

export const isUsingStagingCodepushEnvironment = () => readSwitch('useCodePushStagingEnvironment');
export const isCodepushEnabled = () => readSwitch('codepushEnabled');
export const isForceUpdateEnabled = () => readSwitch('forceUpdateEnabled');

const LONGEST_RELEASE_VERSION = 8;

/** Builds for test distribution carry a longer version text. */
export const isFastlaneFirebaseBuild = (): boolean =>
  getAppVersion().length > LONGEST_RELEASE_VERSION;
