import { toReasons } from '@/core/api';
import type { Operation } from '@/core/store';
import { openAppSettings } from '@/platform/permissions';
import { getLocation, requestPermission } from '@/state/location';

export interface Obstacle {
  header: string;
  message: string;
  /** It bars the user from contests, and from nothing else. */
  canProceed?: boolean;
}

const UNAVAILABLE = 'Unavailable in your area';
const VPN_ADVICE = 'Toggle between wifi/cellular data without a VPN and try again.';
const PERMISSION_ADVICE = 'Please enable location permission in your settings and try again.';

/** What keeps the user from paid contests where he is; nothing when they are open to him. */
export const findObstacle =
  (product: string): Operation<Promise<Obstacle | undefined>> =>
  async (dispatch, getState) => {
    const { permission } = await dispatch(requestPermission());
    if (permission === 'DENIED') {
      openAppSettings();
      return { header: 'Location permission denied', message: PERMISSION_ADVICE };
    }
    if (permission !== 'GRANTED') {
      return { header: 'Location permission missing', message: PERMISSION_ADVICE };
    }

    const found = await dispatch(getLocation()).catch((failure: Error) => failure);
    if (found instanceof Error || found.errors) {
      const errors = found instanceof Error ? [found.message] : found.errors;
      return { header: toReasons(errors ?? [])[0], message: VPN_ADVICE };
    }
    const { state = '', country } = found;
    if (country !== 'US') {
      return { header: UNAVAILABLE, message: `${product} is only available in the United States.` };
    }
    if (getState().dfs.dfsRegions.US?.[state]) return undefined;
    return {
      header: UNAVAILABLE,
      message: `Your location, ${state}, is ineligible at this time. You can proceed but will be unable to place contests.`,
      canProceed: true,
    };
  };
