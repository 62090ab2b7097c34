import { createReducer, type GetState, type Operation, type StateModule } from '@/core/store';
import { getDeviceUniqueId } from '@/platform/device_info';
import { askForLineups } from '@/state/ask_for_lineups';
import { bootstrapActionTypes as types } from './action_types';
import {
  loadMyLeagues,
  loadStartUpData,
  readStartUpCache,
  type StartUpData,
  writeStartUpCache,
} from './start_up_data';

export { bootstrapActionTypes } from './action_types';
export { keepLineupOnDevice } from './keep_lineup';

export type { StartUpData } from './start_up_data';

export interface BootstrapState {
  /** The start-up load runs, and nothing of it can be shown yet. */
  loading: boolean;
  /** The start-up load has delivered data, from the device or from the server. */
  initialized: boolean;
  /** The last completed load came back without a user. */
  error: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    bootstrap: BootstrapState;
  }
}

/** Tells the session which device it is on. */
export function initializeDeviceInfo(): Operation {
  return async (dispatch) =>
    dispatch({
      type: types.INITIALIZE_DEVICE_INFO,
      deviceUniqueId: await getDeviceUniqueId(),
    });
}

/** Whose session it is, and whether it still is: storage and server may answer after its end. */
function watchSession(getState: GetState) {
  const readUserId = () => getState().auth.user?.user_id ?? '';
  const userId = readUserId();
  return { userId, isOver: () => readUserId() !== userId };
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
  return async (dispatch, getState) => {
    const session = watchSession(getState);
    dispatch({ type: isRefresh ? types.REFRESH_APP : types.INITIALIZE_APP });
    const answer = askForLineups(getState, loadStartUpData);

    const copy = onCached && (await readStartUpCache(session.userId));
    if (copy && !session.isOver()) {
      const cached = { ...copy, user: getState().auth.user };
      dispatch({ type: types.INITIALIZE_APP_CACHE, ...cached });
      onCached(cached);
    }

    const { data, errors } = await answer;
    if (!data || session.isOver()) {
      return dispatch({
        type: isRefresh ? types.REFRESH_APP_ERROR : types.INITIALIZE_APP_ERROR,
        errors,
      });
    }
    const type = isRefresh ? types.REFRESH_APP_COMPLETED : types.INITIALIZE_APP_COMPLETED;
    const action = dispatch({ type, ...data });
    onLoaded?.(data);
    if (data.user && !data.user.deleted) await writeStartUpCache(session.userId, data);
    return action;
  };
}

/** Brings the leagues, and the device's copy of them, in line with the server. */
export function syncMyLeaguesCache(): Operation {
  return async (dispatch, getState) => {
    const session = watchSession(getState);
    const { data: leagues, errors } = await askForLineups(getState, loadMyLeagues);
    if (!leagues) {
      return dispatch({ type: types.SYNC_MY_LEAGUES_ERROR, errors: errors ?? [] });
    }
    const action = dispatch({ type: types.SYNC_MY_LEAGUES_COMPLETED, leagues });
    const copy = await readStartUpCache(session.userId);
    if (!session.isOver()) await writeStartUpCache(session.userId, { ...copy, leagues });
    return action;
  };
}

const initialState: BootstrapState = { loading: true, initialized: false, error: false };

export const bootstrapModule: StateModule<BootstrapState> = {
  actions: { initializeApp, initializeDeviceInfo, syncMyLeaguesCache },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.INITIALIZE_APP]: () => ({ loading: true, initialized: false }),
    [types.INITIALIZE_APP_CACHE]: ({ loading }) =>
      loading ? { loading: false, initialized: true } : undefined,
    [types.INITIALIZE_APP_COMPLETED]: (_, { user }) => ({
      loading: false,
      initialized: true,
      error: !user,
    }),
  }),
  selectors: {},
};
