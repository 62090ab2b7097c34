import {
  createReducer,
  domainActionTypes,
  type Operation,
  type RootState,
  type StateModule,
} from '@/core/store';

export interface AudioState {
  /** Sound is on until somebody turns it off. */
  enabled?: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    audio: AudioState;
  }
}

export const audioActionTypes = domainActionTypes('audio', [
  'AUDIO_ENABLE',
  'PLAY_DRAFTED',
  'PLAY_COUNTDOWN',
  'PLAY_MY_TURN',
  'PLAY_DRAFT_COMPLETE',
  'PLAY_WOW',
  'PLAY_WTF',
  'PLAY_DRAFT_BEGIN',
  'PLAY_TIMER_COUNTDOWN',
  'STOP_PLAY_TIMER_COUNTDOWN',
  'PLAY_TIMES_UP',
  'PLAY_JOIN_VOICE_CHANNEL',
  'PLAY_LEAVE_VOICE_CHANNEL',
]);
const types = audioActionTypes;

export function mute(muted: boolean): Operation {
  return async (dispatch) => dispatch({ type: types.AUDIO_ENABLE, enabled: !muted });
}

export const getIsAudioEnabled = (state: Pick<RootState, 'audio'>): boolean =>
  state.audio.enabled ?? true;

const initialState: AudioState = {};

export const audioModule: StateModule<AudioState> = {
  actions: { mute },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.AUDIO_ENABLE]: (_, { enabled }) => ({ enabled }),
  }),
  selectors: { getIsAudioEnabled },
};
