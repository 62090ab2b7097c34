/*
 * Keeps the last accepted location, when it was checked, the permission and the region of the
 * public address. A completed check replaces location and time together, so the age always belongs
 * to the position held. Failed checks have no handler here, which is why the old location outlives
 * them.
 */
import { type Change, createReducer } from '@/core/store';

export interface UserLocation {
  /** Null in the fixed location of staff. */
  latitude: number | null;
  longitude: number | null;
  /** A region's code, such as "CO". */
  state?: string;
  country?: string;
  postalCode?: string | null;
}

export type LocationPermission = 'GRANTED' | 'DENIED' | 'UNKNOWN';

/**
 * Not held in the slice: judge works it out on request, and the caller reads it from the
 * dispatched action.
 */
export type LocationStatus = 'valid' | 'invalid' | 'pending' | 'check';

export interface LocationEligibility {
  hasPermission: 'yes' | 'no' | 'pending';
  /** The last position that passed the checks. */
  location: UserLocation | null;
  /**
   * In milliseconds as from Date.now(), or null before the first check.
   */
  lastLocationCheck: number | null;
  /** Region and country by the public address, as "NJ_US". */
  proxiedLocation: string | null;
}

declare module '@/core/store/types' {
  interface RootState {
    location: LocationEligibility;
  }
  interface ActionPayloads {
    'location/GET_LOCATION_COMPLETED': UserLocation & { checkedAt: number; isFromCache?: boolean };
    'location/REQUEST_PERMISSION': { permission: LocationPermission };
    'location/CHECK_PERMISSION': { permission: LocationPermission };
    'location/IS_VALID_LOCATION': { status: LocationStatus };
    'location/SET_PROXIED_LOCATION': { location: string };
  }
}

const initialState: LocationEligibility = {
  hasPermission: 'pending',
  location: null,
  lastLocationCheck: null,
  proxiedLocation: null,
};

const HAS_PERMISSION = { GRANTED: 'yes', DENIED: 'no', UNKNOWN: 'pending' } as const;

/**
 * Typed for one of the two permission actions but used for both, which works as long as their
 * payloads stay alike.
 */
const takePermission: Change<LocationEligibility, 'location/CHECK_PERMISSION'> = (_, action) => ({
  hasPermission: HAS_PERMISSION[action.permission],
});

export const reducer = createReducer(initialState, {
  'location/GET_LOCATION_COMPLETED': (_, action) => {
    // Returning undefined leaves the slice as it is. A location read from the slice is already
    // there.
    if (action.isFromCache) return undefined;
    // Picks the fields one by one, so that the action's type and time of check do not end up
    // inside the location.
    const { latitude, longitude, state, country, postalCode, checkedAt } = action;
    return {
      location: { latitude, longitude, state, country, postalCode },
      lastLocationCheck: checkedAt,
    };
  },
  'location/REQUEST_PERMISSION': takePermission,
  'location/CHECK_PERMISSION': takePermission,
  'location/SET_PROXIED_LOCATION': (_, { location }) => ({ proxiedLocation: location }),
});
