/*
 * Wraps choices of display in store actions, which the reducer beside it writes into the
 * localPreference slice. Nothing is checked or sent here: what the caller passes is what the slice
 * gets.
 */
import { storeAction } from '@/core/store';
import type { FieldsByPosition } from '@/rules/stats';
import type { PlayerViewMode } from './reducer';

export type { PlayerViewMode } from './reducer';

export const setLocalPreference = (namespace: string, key: string, value: unknown) =>
  storeAction({ type: 'local_preference/SET_LOCAL_PREFERENCE', namespace, key, value });

/**
 * The sport becomes part of the key in the slice: left out, the value lands in
 * nfl_scoringSettings, while "nba" would give nba_scoringSettings.
 */
export const setScoringSettings = (value: unknown, sport = 'nfl') =>
  storeAction({ type: 'local_preference/SET_SCORING_SETTINGS', value, sport });

export const setRankingSettings = (value: unknown, sport = 'nfl') =>
  storeAction({ type: 'local_preference/SET_RANKING_SETTINGS', value, sport });

export const setPlayerViewModeToggle = (id: string, value: PlayerViewMode) =>
  storeAction({ type: 'local_preference/SET_PLAYER_VIEW_MODE_TOGGLE', id, value });

export const setPlayerGridStatFields = (id: string, fieldsByPosition: FieldsByPosition) =>
  storeAction({ type: 'local_preference/SET_PLAYER_GRID_STAT_FIELDS', id, fieldsByPosition });

/**
 * The stage is stored as given, so passing a lower one moves the tour back.
 */
export const updateMascotFtue = (stage: number) =>
  storeAction({ type: 'local_preference/UPDATE_MASCOT_FTUE', stage });

export const setLastPlayByPlayViewed = (leagueId: string, playTime: number) =>
  storeAction({ type: 'local_preference/SET_LAST_PLAY_BY_PLAY_VIEWED', leagueId, playTime });
