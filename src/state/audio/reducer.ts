/*
 * Holds whether sound is on and adds the audio slice with its actions to the store's types. Of the
 * actions declared here, AUDIO_ENABLE alone changes this state.
 */
import { createReducer } from '@/core/store';

export interface AudioState {
  /** Sound is on until somebody turns it off. */
  enabled?: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    audio: AudioState;
  }
  interface ActionPayloads {
    'audio/AUDIO_ENABLE': { enabled: boolean };
    'audio/PLAY_DRAFTED': object;
    'audio/PLAY_COUNTDOWN': object;
    'audio/PLAY_MY_TURN': object;
    'audio/PLAY_DRAFT_COMPLETE': object;
    'audio/PLAY_WOW': object;
    'audio/PLAY_WTF': object;
    'audio/PLAY_DRAFT_BEGIN': object;
    'audio/PLAY_TIMER_COUNTDOWN': object;
    'audio/STOP_PLAY_TIMER_COUNTDOWN': object;
    'audio/PLAY_TIMES_UP': object;
    'audio/PLAY_JOIN_VOICE_CHANNEL': object;
    'audio/PLAY_LEAVE_VOICE_CHANNEL': object;
  }
}

/**
 * Empty instead of true, so that a setting nobody has touched differs from a chosen one.
 */
export const initialState: AudioState = {};

export const reducer = createReducer(initialState, {
  'audio/AUDIO_ENABLE': (_, { enabled }) => ({ enabled }),
});
