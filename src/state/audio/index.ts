/*
 * Stores the sound setting inverted, as enabled, and reads a missing one as on.
 */
import type { Operation, RootState } from '@/core/store';

export function mute(muted: boolean): Operation {
  return async (dispatch) => dispatch({ type: 'audio/AUDIO_ENABLE', enabled: !muted });
}

export const getIsAudioEnabled = (state: Pick<RootState, 'audio'>): boolean =>
  state.audio.enabled ?? true;
