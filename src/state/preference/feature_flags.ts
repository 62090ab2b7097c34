import { appStore, type RootState } from '@/core/store';
import { getAppVersion } from '@/platform/device_info';
import { compareVersionNumbers } from '@/utils/versions';

/** Listed with a version, a feature is on in the versions after it, in whichever list it stands. */
const isNewerThan = (version: string) => compareVersionNumbers(version, getAppVersion()) === -1;

/** `isFlipped` makes a feature that the server does not list count as off. */
export function isFeatureEnabled(
  feature: string,
  isFlipped = false,
  state: Pick<RootState, 'debug' | 'preference'> = appStore.getState(),
): boolean {
  if (state.debug.overrideFeatureFlag[feature]) return true;
  const { disable_feature, enable_feature } = state.preference.appInfo ?? {};
  const disabled = disable_feature?.[feature];
  if (disabled !== undefined) {
    return typeof disabled === 'string' ? isNewerThan(disabled) : !disabled;
  }
  const enabled = enable_feature?.[feature] ?? !isFlipped;
  return typeof enabled === 'string' ? isNewerThan(enabled) : enabled;
}

/** Users fall into two groups for the bank withdrawal, each with a flag of its own. */
export function getObvWithdrawFeatureFlag(state: Pick<RootState, 'auth'>) {
  // The rounding of a long id is part of the rule: it must draw the groups as other clients do.
  const remainder = Number(state.auth.user?.user_id ?? 0) % 10;
  return remainder > 4 ? 'obv_bank_withdraw' : 'obv_bank_withdraw2';
}
