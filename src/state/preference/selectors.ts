import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { isLiteBuild } from '@/platform/device_info';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming/self_exclusion';
import type { UserPreferences } from './types';

/** The user's preference of that name: for one thing by its id, else for the whole account. */
export function getUserPreferencesItem(
  state: Pick<RootState, 'auth' | 'localData'>,
  name: string,
  typeId = state.auth.user?.user_id,
): UserPreferences | undefined {
  return state.localData.preferencesMap[`${typeId}_${name}`];
}

/** Whether the paid picks are hidden: in the lite app, by self-exclusion or by the user's choice. */
export function isDisableDfs(state: Pick<RootState, 'auth' | 'localData'>): boolean {
  const isPicksTabOff = (getUserPreferencesItem(state, 'show_picks_tab')?.value ?? 'on') !== 'on';
  return isLiteBuild() || getIsSelfExclusionActive(state) || isPicksTabOff;
}

/** Whoever may not play, such as a child, isn't led there by an invitation either. */
export const isInvitedToPicks = (
  state: Pick<RootState, 'auth' | 'localData' | 'branch'>,
): boolean => state.branch.isPicksInvite && !isDisableDfs(state);

/** Whether the user may be offered paid picks. */
export const isAllowDfs = (state: Pick<RootState, 'auth' | 'localData'>): boolean =>
  !isDisableDfsMarketing(state) && !isDisableDfs(state);

export function isDisableDfsMarketing(state: Pick<RootState, 'auth' | 'localData'>): boolean {
  const isSwitchedOff = (getUserPreferencesItem(state, 'dfs_marketing_pn')?.value || 'on') !== 'on';
  return getIsSelfExclusionActive(state) || isSwitchedOff;
}

/** The switches for mail and for what chats show; those never set are missing. */
export const getUserPreferences = createSelector(
  (state: Pick<RootState, 'localData'>) => state.localData.preferences,
  (preferences) => {
    const isOn = (name: string) => {
      const preference = preferences.findLast((candidate) => candidate.name === name);
      return preference && preference.value === 'on';
    };
    return {
      allow_email: isOn('allow_email') ?? true,
      show_link_previews: isOn('show_link_previews'),
      show_images: isOn('show_images'),
    };
  },
);
