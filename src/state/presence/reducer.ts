/*
 * Keeps who is present, by user id. The full list has to arrive before diffs make sense, since a
 * diff names only what changed.
 */
import { createReducer } from '@/core/store';
import { mergePresences, type PresenceDiff, type Presences } from './merge';

export interface PresenceState {
  presenceUserIds: Presences;
}

declare module '@/core/store/types' {
  interface RootState {
    presence: PresenceState;
  }
  interface ActionPayloads {
    'presence/SET_PRESENCE': { presences: Presences };
    'presence/UPDATE_PRESENCE': { diff: PresenceDiff };
  }
}

export const initialState: PresenceState = { presenceUserIds: {} };

/**
 * Setting drops everybody who isn't in the new list; updating keeps those whom the diff doesn't
 * mention.
 */
export const reducer = createReducer(initialState, {
  'presence/SET_PRESENCE': (_, { presences }) => ({ presenceUserIds: presences }),
  'presence/UPDATE_PRESENCE': ({ presenceUserIds }, { diff }) => ({
    presenceUserIds: mergePresences(presenceUserIds, diff),
  }),
});
