import type { RootState } from '@/core/store';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';

export const getSelfExclusion = (state: Pick<RootState, 'auth'>) =>
  state.auth.user?.metadata?.self_exclusion;

/** Whether the user keeps out of paid contests at the moment. */
export function getIsSelfExclusionActive(state: Pick<RootState, 'auth'>): boolean {
  const exclusion = getSelfExclusion(state);
  if (!exclusion) return false;
  return !exclusion.expiration || Duration.seconds(exclusion.expiration) > getServerTime();
}
