import { getPublicIpV4, type Location, toReasons } from '@/core/api';
import type { Operation } from '@/core/store';
import {
  getDfsOrDailyDraftCountryRegionMap,
  getLocation,
  requestPermission,
} from '@/state/location';
import { myUserProfile } from '@/state/wallet';
import { showIneligibleStateDepositWarning } from '../location/ineligible_state_warning';
import { DEPOSIT_LIMITS, ENTRY_LIMITS, type LimitGate, passLimits } from './limit_gates';

interface Road {
  limits?: readonly LimitGate[];
  /** Money comes in only from people who are known, and from where it may be played with. */
  isForVerified?: boolean;
  isForOpenRegions?: boolean;
  /** The screen itself asks for a missing permission. */
  isSilent?: boolean;
}

const DEPOSIT: Road = { limits: DEPOSIT_LIMITS, isForVerified: true, isForOpenRegions: true };

const ROADS = {
  deposit: { ...DEPOSIT, isSilent: true },
  /** With a card, an account or a service that isn't saved yet. */
  firstDeposit: DEPOSIT,
  withdrawal: {},
  entry: { limits: ENTRY_LIMITS },
} satisfies Record<string, Road>;

export type PaymentRoad = keyof typeof ROADS;

export interface Cleared {
  location: Location;
  clientIp?: string;
  error?: undefined;
  gate?: undefined;
}

export interface Stopped {
  location?: undefined;
  clientIp?: undefined;
  /** To show. Without one, the user has said no, or has been told already. */
  error?: string;
  /** Which gate it was, where callers tell them apart. */
  gate?: 'permission' | 'position' | 'location';
}

const findPlace = (): Operation<Promise<Cleared | Stopped>> => async (dispatch) => {
  const [clientIp, found] = await Promise.all([
    getPublicIpV4(),
    dispatch(getLocation()).catch((failure: Error) => failure),
  ]);
  if (found instanceof Error) return { error: toReasons([found.message])[0], gate: 'position' };
  const { state, country, latitude, longitude, errors } = found;
  if (errors || !state || !country) return { error: toReasons(errors ?? [])[0], gate: 'location' };
  const location = { region: state, country, latitude, longitude };
  return { location, clientIp: clientIp ?? undefined };
};

/**
 * All that stands before money moves, in this order and for every way of paying: the user's own
 * limits, his identity, the permission to locate him, where he is, and whether that is open to it.
 *
 *     const { location, clientIp, error } = await dispatch(preparePayment('deposit', amount));
 *     if (!location) return stop(error);
 */
export const preparePayment =
  (name: PaymentRoad, amount: number): Operation<Promise<Cleared | Stopped>> =>
  async (dispatch, getState) => {
    const road: Road = ROADS[name];
    const { isPassed, error } = await dispatch(passLimits(road.limits ?? [], amount));
    if (!isPassed) return { error };

    if (road.isForVerified) {
      const isKnown = () => getState().wallet.hasFetchedUserProfile;
      const { errors } = isKnown() ? {} : await dispatch(myUserProfile());
      if (!isKnown()) return { error: toReasons(errors ?? [])[0] };
      if (!getState().wallet.userIsKYCDepositVerified) return {};
    }

    const { permission } = await dispatch(requestPermission({ isSkipAnalytics: name === 'entry' }));
    if (permission !== 'GRANTED') {
      // Once it is refused for good, the press would do nothing.
      const isSilent = road.isSilent && permission !== 'DENIED';
      const text = isSilent ? undefined : 'Please grant location permission to proceed';
      return { error: text, gate: 'permission' };
    }

    const place = await dispatch(findPlace());
    if (!place.location || !road.isForOpenRegions) return place;
    const { country, region } = place.location;
    const regions = getDfsOrDailyDraftCountryRegionMap(getState());
    if (regions[country]?.[region]) return place;
    await showIneligibleStateDepositWarning(country, regions);
    return {};
  };
