/*
 * Derives the user's region from the slice and compares it with the regions that the app info
 * lists for the paid games. There are two sources, the device's position and the public address,
 * and the exported checks differ in which of them they consult. While the app info has not been
 * loaded the lists are empty, so no region counts as valid.
 */
import { createSelector } from 'reselect';
import { DFS_LIMITED_STATES } from '@/constants/dfs_states';
import type { RootState } from '@/core/store';

export interface Region {
  state: string | null;
  country: string | null;
}

/** Country → its regions. */
type RegionLists = Partial<Record<string, string[]>>;

/**
 * Shared constants rather than new objects on each call: createSelector compares its inputs by
 * reference and would otherwise compute anew every time.
 */
const NO_REGIONS: RegionLists = {};
const NOWHERE: Region = { state: null, country: null };

export const getDfsRegionsMap = (state: RootState): RegionLists =>
  state.preference.appInfo?.dfs_regions ?? NO_REGIONS;

/**
 * State and country are both required. A position with only one of them gives undefined, which
 * lets getCachedUserLocation turn to the public address.
 */
const getDeviceRegion = createSelector(
  (state: RootState) => state.location.location,
  (location): Region | undefined =>
    location?.state && location.country
      ? { state: location.state, country: location.country }
      : undefined,
);

const getProxiedRegion = createSelector(
  (state: RootState) => state.location.proxiedLocation,
  (location): Region => {
    if (!location) return NOWHERE;
    // "NJ_US" gives state NJ and country US; a text without an underscore gives a state and a null
    // country, which offersPicks then turns down.
    const [state, country = null] = location.split('_');
    return { state, country };
  },
);

/** The device's region, or else that of its public address. */
export const getCachedUserLocation = (state: RootState): Region =>
  getDeviceRegion(state) ?? getProxiedRegion(state);

export const isCachedUserLocationLimitedForDfs = (state: RootState) =>
  DFS_LIMITED_STATES.includes(getCachedUserLocation(state).state);

/**
 * Builds one check for each source of the region. A country that is not in the lists ends the
 * optional chain in undefined, which Boolean turns into false.
 */
const offersPicks =
  (getRegion: (state: RootState) => Region | undefined) =>
  (state: RootState): boolean => {
    const { state: region, country } = getRegion(state) ?? NOWHERE;
    return Boolean(region && country && getDfsRegionsMap(state)[country]?.includes(region));
  };

export const isCachedUserLocationValidForDfs = offersPicks(getCachedUserLocation);
export const isUserLocationValidForDfs = offersPicks(getDeviceRegion);
export const isUserProxyLocationValidForDfs = offersPicks(getProxiedRegion);

/** Country → region → true, wherever one of the two paid games is offered. */
export const getDfsOrDailyDraftCountryRegionMap = createSelector(
  getDfsRegionsMap,
  (state: RootState): RegionLists => state.preference.appInfo?.daily_draft_regions ?? NO_REGIONS,
  (...games) => {
    const union: Record<string, Record<string, true>> = {};
    // A country listed for both games comes up twice and must add to its entry, not replace it: US
    // with NJ for one game and US with NY for the other give US: { NJ: true, NY: true }.
    for (const [country, regions = []] of games.flatMap((lists) => Object.entries(lists))) {
      union[country] ??= {};
      for (const region of regions) union[country][region] = true;
    }
    return union;
  },
);

/** Whether the public address lies in one of these states of the US. */
export function isUserInRegionState(state: RootState, regions: readonly string[]): boolean {
  const { state: region, country } = getProxiedRegion(state);
  return country === 'US' && regions.includes(region ?? '');
}
