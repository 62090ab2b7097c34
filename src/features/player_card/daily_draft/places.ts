import type { RootState } from '@/core/store';
import { getUserPreferencesItem, isDisableDfs } from '@/state/preference';

/** What those who are not ranked or drafted are given. */
const NO_PLACE = 999;

export const toPlace = (place?: number) => (place && place < NO_PLACE ? place : undefined);

export const getIsDailyDraftStatsInLeagueVisible = (state: RootState) =>
  !isDisableDfs(state) &&
  getUserPreferencesItem(state, 'hide_daily_draft_stats_in_league')?.value !== 'on';
