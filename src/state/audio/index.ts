import type { Operation, RootState } from '@/core/store';

export type { AudioState } from './reducer';

export function mute(muted: boolean): Operation {
  return async (dispatch) => dispatch({ type: 'audio/AUDIO_ENABLE', enabled: !muted });
}

export const getIsAudioEnabled = (state: Pick<RootState, 'audio'>): boolean =>
  state.audio.enabled ?? true;
