/*
 * Reads or requests the device's permission for location and dispatches the result, which the
 * reducer turns into hasPermission. Both ways go through the same translation of the device's
 * answers.
 */
import { AnalyticsTracker } from '@/core/analytics';
import type { ActionOf, Operation } from '@/core/store';
import * as device from '@/platform/permissions';
import type { LocationPermission } from './reducer';

const PERMISSIONS: Record<device.PermissionStatus, LocationPermission> = {
  granted: 'GRANTED',
  blocked: 'DENIED',
  denied: 'UNKNOWN',
  unavailable: 'UNKNOWN',
};

/**
 * A question that fails counts as unavailable and so as UNKNOWN, which means callers get an action
 * rather than a rejection.
 */
const ask = async (question: typeof device.checkPermission) =>
  PERMISSIONS[await question('LOCATION').catch(() => 'unavailable' as const)];

/** How it stands, without asking the user. */
export const checkPermission =
  (): Operation<Promise<ActionOf<'location/CHECK_PERMISSION'>>> => async (dispatch) =>
    dispatch({ type: 'location/CHECK_PERMISSION', permission: await ask(device.checkPermission) });

export const requestPermission =
  ({ isSkipAnalytics = false } = {}): Operation<Promise<ActionOf<'location/REQUEST_PERMISSION'>>> =>
  async (dispatch) => {
    // The outcome is tracked even if it is UNKNOWN, unless the caller opts out.
    const permission = await ask(device.requestPermission);
    if (!isSkipAnalytics) AnalyticsTracker.trackLocationPermission(permission);
    return dispatch({ type: 'location/REQUEST_PERMISSION', permission });
  };
