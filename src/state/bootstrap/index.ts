import { keepingLiveChanges, type Operation } from '@/core/store';
import { getDeviceUniqueId } from '@/platform/device_info';
import { askForLineups } from '@/state/ask_for_lineups';
import { watchSession } from '@/state/session';
import {
  loadMyLeagues,
  loadStartUpData,
  readStartUpCache,
  type StartUpData,
  writeStartUpCache,
} from './start_up_data';

export { keepLineupOnDevice } from './keep_lineup';
export type { BootstrapState } from './reducer';
export type { StartUpData } from './start_up_data';

/** Tells the session which device it is on. */
export function initializeDeviceInfo(): Operation {
  return async (dispatch) =>
    dispatch({
      type: 'bootstrap/INITIALIZE_DEVICE_INFO',
      deviceUniqueId: await getDeviceUniqueId(),
    });
}

type StartUpCallback = (data: StartUpData) => void;

/**
 * Loads what the signed-in user's first screens need: from the device's copy when `onCached` is
 * given, and from the server. Without an answer it resolves to an error action and calls nobody;
 * it may be run again at any time. A refresh leaves the start-up's progress as it is.
 */
export function initializeApp(
  isRefresh = false,
  _options?: undefined,
  onCached?: StartUpCallback,
  onLoaded?: StartUpCallback,
): Operation {
  return keepingLiveChanges(async (dispatch, getState) => {
    const session = watchSession(getState);
    dispatch({ type: isRefresh ? 'bootstrap/REFRESH_APP' : 'bootstrap/INITIALIZE_APP' });
    const answer = askForLineups(getState, loadStartUpData);

    const copy = onCached && (await readStartUpCache(session.userId));
    if (copy && !session.isOver()) {
      const cached = { ...copy, user: getState().auth.user };
      dispatch({ type: 'bootstrap/INITIALIZE_APP_CACHE', ...cached });
      onCached(cached);
    }

    const { data, errors } = await answer;
    if (!data || session.isOver()) {
      return dispatch({
        type: isRefresh ? 'bootstrap/REFRESH_APP_ERROR' : 'bootstrap/INITIALIZE_APP_ERROR',
        errors,
      });
    }
    const type = isRefresh
      ? 'bootstrap/REFRESH_APP_COMPLETED'
      : 'bootstrap/INITIALIZE_APP_COMPLETED';
    const action = dispatch({ type, ...data });
    onLoaded?.(data);
    if (data.user && !data.user.deleted) await writeStartUpCache(session.userId, data);
    return action;
  });
}

/** Brings the leagues, and the device's copy of them, in line with the server. */
export function syncMyLeaguesCache(): Operation {
  return keepingLiveChanges(async (dispatch, getState) => {
    const session = watchSession(getState);
    const { data: leagues, errors } = await askForLineups(getState, loadMyLeagues);
    if (!leagues) {
      return dispatch({ type: 'bootstrap/SYNC_MY_LEAGUES_ERROR', errors: errors ?? [] });
    }
    const action = dispatch({ type: 'bootstrap/SYNC_MY_LEAGUES_COMPLETED', leagues });
    const copy = await readStartUpCache(session.userId);
    if (!session.isOver()) await writeStartUpCache(session.userId, { ...copy, leagues });
    return action;
  });
}
