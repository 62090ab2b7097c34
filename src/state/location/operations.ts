/*
 * Finds the user's location, judges whether it still counts, and records the region of the public
 * address. getLocation answers from the slice while the last check is recent enough, and otherwise
 * goes through findLocation to the device and the services. The reducer stores what comes back,
 * and isValidLocation later judges that stored location without asking the device again.
 */
import { DFS_STATES } from '@/constants/dfs_states';
import { type Answered, NETWORK_ERROR } from '@/core/api';
import {
  type ActionOf,
  type GetState,
  type Operation,
  type Outcome,
  serverOperation,
  storeAction,
} from '@/core/store';
import { isTavolenEmployee } from '@/state/auth';
import { watchSession } from '@/state/session';
import { isRecent } from '@/utils/is_recent';
import { locate } from './locate';
import type { LocationEligibility, LocationStatus, UserLocation } from './reducer';

const STAFF_REGION = { state: 'CA', country: 'US' };

/**
 * Staff and holders of the override get the fixed region without the device being asked. The flag
 * is read again after the wait, as it may have been switched on meanwhile; then the found
 * coordinates stay and only state and country are replaced.
 */
async function findLocation(getState: GetState): Promise<Answered<UserLocation>> {
  const isOverridden = () => getState().debug.overrideFeatureFlag.squad_location_override;
  if (isOverridden() || isTavolenEmployee(getState())) {
    return { data: { latitude: null, longitude: null, postalCode: null, ...STAFF_REGION } };
  }
  // The watch must start before the wait. Should the session end during it, the position is
  // dropped as a network error, so it cannot land in the slice of whoever signs in next.
  const session = watchSession(getState);
  const found = await locate(session.userId);
  if (session.isOver()) return { errors: [NETWORK_ERROR] };
  return found.data && isOverridden() ? { data: { ...found.data, ...STAFF_REGION } } : found;
}

/**
 * Where the device is, unless it lies about it. Rejects when the device has no position, or no
 * service answers. An answer from the slice does not count as a new check.
 */
export const getLocation =
  ({
    validCachedLocationInterval = 0,
  } = {}): Operation<Promise<Outcome<'location/GET_LOCATION_COMPLETED'>>> =>
  async (dispatch, getState) => {
    const type = 'location/GET_LOCATION_COMPLETED';
    const { location, lastLocationCheck } = getState().location;
    const checkedAt = lastLocationCheck ?? 0;
    if (location && isRecent(checkedAt, validCachedLocationInterval)) {
      // Passes on the old time of check with the mark by which the reducer knows to leave the
      // slice alone.
      return dispatch({ type, ...location, checkedAt, isFromCache: true });
    }
    return dispatch(
      serverOperation({
        request: () => findLocation(getState),
        // The age counts from when the answer arrives, not from when the device was asked.
        completed: (found) => found && { type, ...found, checkedAt: Date.now() },
        failed: { type: 'location/GET_LOCATION_ERROR' },
      }),
    );
  };

interface Validity {
  type: string;
  /** For so many milliseconds after a check its region counts. */
  validDuration?: number;
}

/**
 * The order of the tests matters: a missing region gives "check" before the duration is looked at,
 * and a duration of 0 gives "pending" whatever the age. With 60,000 ms, CO checked 40 seconds ago
 * is "valid" and after 80 seconds "invalid", while a fresh WA is "pending".
 */
function judge(held: LocationEligibility, { type, validDuration = 0 }: Validity): LocationStatus {
  const region = held.location?.state;
  if (type !== 'dfs') return 'invalid';
  if (!region) return 'check';
  if (validDuration <= 0) return 'pending';
  if (!isRecent(held.lastLocationCheck ?? 0, validDuration)) return 'invalid';
  return DFS_STATES[region] ? 'valid' : 'pending';
}

export const isValidLocation =
  (validity: Validity): Operation<Promise<ActionOf<'location/IS_VALID_LOCATION'>>> =>
  async (dispatch, getState) =>
    dispatch({ type: 'location/IS_VALID_LOCATION', status: judge(getState().location, validity) });

export const setProxiedLocation = (location: string) =>
  storeAction({ type: 'location/SET_PROXIED_LOCATION', location });
