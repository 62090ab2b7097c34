import { createReducer } from '@/core/store';
import type { ById } from '@/utils/records';

export interface PresenceState {
  presenceUserIds: ById<object>;
}

declare module '@/core/store/types' {
  interface RootState {
    presence: PresenceState;
  }
  interface ActionPayloads {
    'presence/UPDATE_PRESENCE': object;
  }
}

export const initialState: PresenceState = { presenceUserIds: {} };

/** The presence topics are joined so that others see the user; who else is there is not kept. */
export const reducer = createReducer(initialState, {});
