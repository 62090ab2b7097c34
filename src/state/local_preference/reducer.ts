/*
 * Holds the display choices of the localPreference slice and applies the actions that change them.
 * Some choices have a field of their own, while a sport's settings and free namespaces are written
 * under keys made up at run time, beside those fields. Maps are extended through withEntry, so
 * that entries under other ids stay as they were.
 */
import { createReducer } from '@/core/store';
import type { FieldsByPosition } from '@/rules/stats';
import { type ById, withEntry } from '@/utils/records';

export type PlayerViewMode = 'list' | 'table';

/** Position → the statistics that its grid shows. */

/** Choices of display that never leave the device. */
export interface LocalPreferenceState {
  /** By "view_" and the kind of list. */
  playerViewModeToggle: ById<PlayerViewMode>;
  /**
   * By the id given with the action. New fields take the place of the whole entry for that id, so
   * a position left out of them is not carried over from the old entry.
   */
  playerGridStatFields: ById<FieldsByPosition>;
  /** The stage reached in the mascots' tour. */
  mascotFtue: number;
  /** League id → time of the last play that the user saw. */
  lastViewedPlayByPlay: ById<number>;
  /** Also a sport's choices for player views, such as `nfl_scoringSettings`. */
  [namespace: string]: unknown;
}

/**
 * Shared by the scoring and ranking actions, whose reducers differ only in the suffix they add to
 * the sport.
 */
interface SportChoice {
  value: unknown;
  sport: string;
}

/**
 * Declaration merging adds the slice and its actions to the store's types, so a new action needs
 * its payload here as well as a handler below.
 */
declare module '@/core/store/types' {
  interface RootState {
    localPreference: LocalPreferenceState;
  }
  interface ActionPayloads {
    'local_preference/SET_LOCAL_PREFERENCE': { namespace: string; key: string; value: unknown };
    'local_preference/SET_SCORING_SETTINGS': SportChoice;
    'local_preference/SET_RANKING_SETTINGS': SportChoice;
    'local_preference/SET_PLAYER_VIEW_MODE_TOGGLE': { id: string; value: PlayerViewMode };
    'local_preference/SET_PLAYER_GRID_STAT_FIELDS': {
      id: string;
      fieldsByPosition: FieldsByPosition;
    };
    'local_preference/UPDATE_MASCOT_FTUE': { stage: number };
    'local_preference/SET_LAST_PLAY_BY_PLAY_VIEWED': { leagueId: string; playTime: number };
  }
}

/**
 * Only the NFL settings start as null. Those of another sport have no key at all until they are
 * first set, so readers must expect undefined too.
 */
export const initialState: LocalPreferenceState = {
  nfl_scoringSettings: null,
  nfl_rankingSettings: null,
  playerViewModeToggle: {},
  playerGridStatFields: {},
  mascotFtue: 0,
  lastViewedPlayByPlay: {},
};

/**
 * Handlers return just the fields they change and count on createReducer to merge them into the
 * slice. A namespace shares the top level with the named fields, so it must not bear the name of
 * one of them. An unknown namespace starts from an empty map: namespace "a", key "b" and value 1
 * give a: { b: 1 }.
 */
export const reducer = createReducer(initialState, {
  'local_preference/SET_LOCAL_PREFERENCE': (state, { namespace, key, value }) => ({
    [namespace]: withEntry((state[namespace] ?? {}) as ById<unknown>, key, value),
  }),
  'local_preference/SET_SCORING_SETTINGS': (_, { sport, value }) => ({
    [`${sport}_scoringSettings`]: value,
  }),
  'local_preference/SET_RANKING_SETTINGS': (_, { sport, value }) => ({
    [`${sport}_rankingSettings`]: value,
  }),
  'local_preference/SET_PLAYER_VIEW_MODE_TOGGLE': (state, { id, value }) => ({
    playerViewModeToggle: withEntry(state.playerViewModeToggle, id, value),
  }),
  'local_preference/SET_PLAYER_GRID_STAT_FIELDS': (state, { id, fieldsByPosition }) => ({
    playerGridStatFields: withEntry(state.playerGridStatFields, id, fieldsByPosition),
  }),
  'local_preference/UPDATE_MASCOT_FTUE': (_, { stage }) => ({ mascotFtue: stage }),
  'local_preference/SET_LAST_PLAY_BY_PLAY_VIEWED': (state, { leagueId, playTime }) => ({
    lastViewedPlayByPlay: withEntry(state.lastViewedPlayByPlay, leagueId, playTime),
  }),
});
