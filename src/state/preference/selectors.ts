import type { RootState } from '@/core/store';
import { isLiteBuild } from '@/platform/device_info';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming/self_exclusion';
import type { UserPreference } from './types';

/** The user's account-wide preference of that name. */
export function getUserPreferencesItem(
  state: Pick<RootState, 'auth' | 'localData'>,
  name: string,
): UserPreference | undefined {
  return state.localData.preferencesMap[`${state.auth.user?.user_id}_${name}`];
}

/** Whether the paid picks are hidden: in the lite app, by self-exclusion or by the user's choice. */
export function isDisableDfs(state: Pick<RootState, 'auth' | 'localData'>): boolean {
  const isPicksTabOff = (getUserPreferencesItem(state, 'show_picks_tab')?.value ?? 'on') !== 'on';
  return isLiteBuild() || getIsSelfExclusionActive(state) || isPicksTabOff;
}
