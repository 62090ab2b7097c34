/*
 * Signs the user out, and changes, reloads or deletes the account. Most functions hand
 * serverOperation a request with the actions for its outcome, and the auth reducer lays the
 * results over the held user. Changes to the profile also name reloadAccount, which brings in what
 * the server holds when an answer leaves that open. Sign-out and the async sports are written by
 * hand: one has an order to keep, the other needs the held list after a refusal.
 */
import { type Answered, sendQuery } from '@/core/api';
import { type ActionResult, type Operation, serverOperation } from '@/core/store';
import { syncPushToken } from '@/state/notification';
import { endSession } from '@/state/session';
import { Duration } from '@/utils/duration';
import { withinTime } from '@/utils/within_time';
import {
  addAsyncBundlesRequest,
  deleteAsyncBundlesRequest,
  deleteUserRequest,
  ownAccountField,
  tagBrazeUserRequest,
  updateAvatarRequest,
  updateDisplayNameRequest,
  updateSummonerNameRequest,
  verifyContactUpdateRequest,
} from './requests';

/** Without a network the sign-out goes on after this. */
const LONGEST_WITHDRAWAL = Duration.seconds(3);

/** The device's push token is withdrawn first: afterwards nobody may speak for the account. */
export function logout(): Operation {
  return async (dispatch, getState) => {
    // Read before anything is dispatched, so that the push token and the device belong to the
    // session that is ending.
    const { auth, notification } = getState();
    if (notification.fbToken) {
      const device = { token: notification.fbToken, deviceId: auth.device?.deviceUniqueId };
      // Has to start while the session still stands, because the request speaks for the account.
      const withdrawal = dispatch(syncPushToken({ hasPermission: false, ...device }));
      // The limit bounds the wait and nothing more; no step here cancels a withdrawal that takes
      // longer.
      await withinTime(withdrawal, LONGEST_WITHDRAWAL);
    }
    dispatch({ type: 'auth/LOGOUT' });
    return endSession(dispatch);
  };
}

export const reloadAccount = () =>
  serverOperation({
    request: () => sendQuery('me', { user: ownAccountField() }),
    // An answer without a user gives no action, so the completed action is never built without
    // one.
    completed: (answer) =>
      answer?.user && { type: 'auth/GET_ACCOUNT_COMPLETED', user: answer.user },
    failed: { type: 'auth/GET_ACCOUNT_ERROR' },
  });

export const updateUserAvatar = (avatarUrl: string) =>
  serverOperation({
    start: { type: 'auth/UPDATE_USER_AVATAR', avatarUrl },
    request: () => updateAvatarRequest({ avatar_url: avatarUrl }),
    // The reducer merges this record into the held user and takes a token in it as the session's.
    completed: (user) => ({ type: 'auth/UPDATE_USER_AVATAR_COMPLETED', user }),
    failed: { type: 'auth/UPDATE_USER_AVATAR_ERROR' },
    reload: reloadAccount(),
  });

export const updateUserSummonerName = (summonerName: string, summonerRegion: string) =>
  serverOperation({
    start: { type: 'auth/UPDATE_USER_SUMMONER_NAME', summonerName, summonerRegion },
    request: () =>
      updateSummonerNameRequest({ summoner_name: summonerName, region: summonerRegion }),
    // The answer is not used: the store takes the name and region that were sent.
    completed: () => ({
      type: 'auth/UPDATE_USER_SUMMONER_NAME_COMPLETED',
      summonerName,
      summonerRegion,
    }),
    failed: { type: 'auth/UPDATE_USER_SUMMONER_NAME_ERROR', summonerName, summonerRegion },
    reload: reloadAccount(),
  });

/**
 * On success the store takes the name as it was typed. After a lost answer the reload decides: the
 * account tests end with the old name if the server made no change, and with the new one if it
 * did.
 */
export const updateUserDisplayName = (displayName: string) =>
  serverOperation({
    start: { type: 'auth/UPDATE_USER_DISPLAY_NAME', displayName },
    request: () => updateDisplayNameRequest({ display_name: displayName }),
    completed: () => ({ type: 'auth/UPDATE_USER_DISPLAY_NAME_COMPLETED', displayName }),
    failed: { type: 'auth/UPDATE_USER_DISPLAY_NAME_ERROR', displayName },
    reload: reloadAccount(),
  });

export const verifyContactInfoUpdate = (code: string) =>
  serverOperation({
    request: () => verifyContactUpdateRequest({ code }),
    completed: (user) => ({ type: 'auth/VERIFY_CONTACT_INFO_UPDATE_COMPLETED', user }),
    failed: { type: 'auth/VERIFY_CONTACT_INFO_UPDATE_ERROR' },
    reload: reloadAccount(),
  });

/**
 * The name may be an email address, a phone number or a username. The auth reducer has no case for
 * the completed action, so the account test dispatches logout afterwards.
 */
export const deleteUserAccount = (name: string, password?: string) =>
  serverOperation({
    request: () => deleteUserRequest({ email_or_phone_or_username: name, password }),
    completed: () => ({ type: 'auth/DELETE_ACCOUNT_COMPLETED' }),
    failed: { type: 'auth/DELETE_ACCOUNT_ERROR' },
  });

/**
 * There is no start action: TAG_BRAZE_USER carries the result and therefore follows the answer.
 */
export const tagBrazeUser = (tagType: string) =>
  serverOperation({
    request: () => tagBrazeUserRequest({ type: tagType }),
    completed: (isSuccess) => ({ type: 'auth/TAG_BRAZE_USER', isSuccess }),
    failed: { type: 'auth/TAG_BRAZE_USER_ERROR' },
  });

/**
 * Adding and deleting share this shape, which lets one function build both operations.
 */
type BundlesRequest = (args: { bundle_names: string[] }) => Promise<Answered<string[]>>;

/** The action carries the user's list after the change; a refusal leaves the held one. */
const changeAsyncSport =
  (type: 'auth/OPT_IN_ASYNC_SPORT' | 'auth/OPT_OUT_ASYNC_SPORT', request: BundlesRequest) =>
  (bundle: string, sport: string): Operation =>
  async (dispatch, getState) => {
    // The server knows a bundle and its sport as one name: daily_drafts and nfl become
    // daily_drafts:nfl.
    const { data, errors } = await request({ bundle_names: [`${bundle}:${sport}`] });
    // The errors decide which list is taken, and a missing list becomes an empty one.
    const sports = (errors ? getState().auth.user?.async_bundles : data) ?? [];
    // Dispatched after a refusal too, so the type tells what was tried and not that it succeeded.
    return dispatch({ type, sports });
  };

const addAsyncSport = changeAsyncSport('auth/OPT_IN_ASYNC_SPORT', addAsyncBundlesRequest);

export const optOutAsyncSport = changeAsyncSport(
  'auth/OPT_OUT_ASYNC_SPORT',
  deleteAsyncBundlesRequest,
);

export function optInAsyncSport(
  bundle: string,
  sport?: string,
): Operation<Promise<ActionResult | undefined>> {
  // Without a sport no request is sent, and the caller gets undefined instead of an action.
  return async (dispatch) =>
    typeof sport === 'string' ? dispatch(addAsyncSport(bundle, sport)) : undefined;
}
