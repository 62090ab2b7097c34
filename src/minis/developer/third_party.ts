import { useAppSelector } from '@/core/store';
import { getUserPreferencesItem } from '@/state/preference';

/** The preferences of those who build a mini of their own. */
export const THIRD_PARTY = {
  DEV_MODE: 'enable_third_party_dev_mode',
  TEAM: 'third_party_dev_team',
} as const;

/** Whether the user has turned on what he needs for that. */
export const useThirdPartyDevModeEnabled = (): boolean =>
  useAppSelector((state) => getUserPreferencesItem(state, THIRD_PARTY.DEV_MODE)?.value === 'on');

/** The id of the team that he builds it with. */
export const useThirdPartyDevTeam = (): string | undefined =>
  useAppSelector((state) => getUserPreferencesItem(state, THIRD_PARTY.TEAM)?.value);
