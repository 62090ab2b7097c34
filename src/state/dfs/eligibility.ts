import { locateByNetwork } from '@/core/api';
import { type Operation, type RootState, serverOperation } from '@/core/store';
import { keyValueStorage } from '@/platform/storage';
import { isCachedUserLocationValidForDfs, setProxiedLocation } from '@/state/location';
import { locationEligibilityRequest } from './requests';

/** Until the user is known to be where paid picks are offered. */
export const getIsLocationBlocked = (state: RootState): boolean =>
  !isCachedUserLocationValidForDfs(state);

export const updateUserLocationEligibility = (location: { country: string; region: string }) =>
  serverOperation({
    request: () => locationEligibilityRequest({ location }),
    completed: (isUpdated = false) => ({
      type: 'dfs/UPDATE_SQUAD_WAITLIST_ELIGIBILITY_COMPLETED',
      isUpdated,
    }),
    failed: { type: 'dfs/UPDATE_SQUAD_WAITLIST_ELIGIBILITY_ERROR' },
  });

/** The device's entry for the region that the server has taken note of, as "TX_US". */
const NOTED_REGION = 'setSquadEligibility';

/** Finds out once, without asking for permission, where the device's network is. */
export const findProxiedLocation = (): Operation<Promise<void>> => async (dispatch, getState) => {
  const isKnown = () => !!getState().location.proxiedLocation;
  if (isKnown()) return;
  const noted = await keyValueStorage.getItem(NOTED_REGION);
  if (noted) {
    if (!isKnown()) dispatch(setProxiedLocation(noted));
    return;
  }
  const { state, country } = (await locateByNetwork()) ?? {};
  if (!state || !country) return;
  const region = `${state}_${country}`;
  const update = dispatch(updateUserLocationEligibility({ country, region: state }));
  dispatch(setProxiedLocation(region));
  if ((await update).isUpdated) await keyValueStorage.setItem(NOTED_REGION, region);
};
