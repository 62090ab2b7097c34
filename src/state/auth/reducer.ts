/*
 * Holds the session: token, user, device and the state of the password form. A case returns just
 * the fields that change, or undefined to leave everything as it is. Login, sign-up and
 * DEV_AUTH_SET can begin a session; the other cases change a user or renew a token only if one is
 * already held. Answers and events that arrive after a sign-out therefore find nothing to change.
 */
import { type Change, createReducer } from '@/core/store';
import type { AuthSession, PasswordForm, User, UserWithToken } from './types';

export const initialState: AuthSession = {};

/**
 * Shared by all resets of the form, so it must never be changed in place; changePasswordForm
 * copies it.
 */
const EMPTY_PASSWORD_FORM: PasswordForm = {
  updating: false,
  errors: [],
  confirmation_messages: [],
};

/**
 * Replaces the user whole, so that no field of an earlier account shows through.
 */
const beginSession: Change<AuthSession, 'auth/LOGIN_COMPLETED'> = (_, { token, user }) => ({
  token: token ?? undefined,
  user,
});

/** The device stays known when its user goes. */
const endSession: Change<AuthSession> = () => ({
  token: undefined,
  user: undefined,
  userAgeRange: undefined,
  user_settings_password: undefined,
});

/** Lays fields over the signed-in user; without one there is nothing to change. */
const changeUser = ({ user }: AuthSession, fields?: Partial<User>) =>
  user && fields ? { user: { ...user, ...fields } } : undefined;

/** A record that the server sent: a token in it renews the session and is kept nowhere else. */
const takeUser: Change<AuthSession, 'auth/ACCOUNT_VERIFIED_RECEIVED'> = (state, action) => {
  // The token is split off before the merge, or it would end up inside the user as well. An action
  // without a user merges nothing.
  const { token, ...fields }: Partial<UserWithToken> = action.user ?? {};
  const changed = changeUser(state, fields);
  // With nobody signed in, changed is undefined and the token is dropped with it. Otherwise a
  // record with avatar a and token new renews both, while cookies keep their 5.
  return changed && token ? { ...changed, token } : changed;
};

/**
 * Starts from the empty form if none is held. Lists are replaced and not joined, so new errors
 * push out the old.
 */
const changePasswordForm = (
  { user_settings_password: form = EMPTY_PASSWORD_FORM }: AuthSession,
  fields: Partial<PasswordForm>,
) => ({ user_settings_password: { ...form, ...fields } });

/**
 * Removes null alone; false and 0 stay. Flags are merged first: betting_tier b and dps true,
 * changed by dps null and braze 2, leave betting_tier b and braze 2.
 */
const withoutNulls = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

/**
 * changeUser replaces top-level fields whole. Cases that bring a part of notifications, metadata
 * or data_updated must therefore spread the held record first, while the async sports bring their
 * full list and need no merge.
 */
export const reducer = createReducer(initialState, {
  'auth/LOGIN_COMPLETED': beginSession,
  'auth/SIGN_UP_COMPLETED': beginSession,
  // Picks three fields by name, so a remembered device or password form does not replace the
  // current one.
  DEV_AUTH_SET: (_, { data: { token, user, userAgeRange } }) => ({ token, user, userAgeRange }),
  'error/API_ERROR_401': endSession,
  // An answer that comes after the sign-out must not bring the session back.
  'error/API_ERROR_401_REFRESH': (state, { error }) =>
    state.token ? { token: error.data.token } : undefined,

  'bootstrap/INITIALIZE_DEVICE_INFO': (_, { deviceUniqueId }) => ({
    device: { deviceUniqueId },
  }),
  'bootstrap/INITIALIZE_APP_COMPLETED': takeUser,
  'bootstrap/REFRESH_APP_COMPLETED': takeUser,

  'auth/UPDATE_USER_AVATAR_COMPLETED': takeUser,
  'auth/VERIFY_CONTACT_INFO_UPDATE_COMPLETED': takeUser,
  'auth/ACCOUNT_VERIFIED_RECEIVED': takeUser,
  'auth/USER_UPDATED_RECEIVED': takeUser,
  'auth/GET_ACCOUNT_COMPLETED': takeUser,
  'auth/UPDATE_USER_DISPLAY_NAME_COMPLETED': (state, { displayName }) =>
    changeUser(state, { display_name: displayName }),
  'auth/UPDATE_USER_SUMMONER_NAME_COMPLETED': (state, { summonerName, summonerRegion }) =>
    changeUser(state, { summoner_name: summonerName, summoner_region: summonerRegion }),
  'auth/ACCOUNT_NOTIFICATION_UPDATE_RECEIVED': (state, { notification }) =>
    changeUser(state, { notifications: { ...state.user?.notifications, ...notification } }),
  'auth/ON_COOKIES_UPDATED_RECEIVED': (state, { totalAmount }) =>
    changeUser(state, { cookies: totalAmount }),
  // Events bring only the flags that changed; null takes a flag away.
  'auth/ON_USER_METADATA_UPDATED': (state, { metadata }) =>
    changeUser(state, { metadata: withoutNulls({ ...state.user?.metadata, ...metadata }) }),
  'auth/OPT_IN_ASYNC_SPORT': (state, { sports }) => changeUser(state, { async_bundles: sports }),
  'auth/OPT_OUT_ASYNC_SPORT': (state, { sports }) => changeUser(state, { async_bundles: sports }),
  'sync_local/ON_DATA_UPDATED_RECEIVED': (state, { dataUpdated }) =>
    changeUser(state, { data_updated: { ...state.user?.data_updated, ...dataUpdated } }),
  'sync_local/SYNC_LOCAL_DATA_FROM_SERVER_COMPLETE': (state, { token }) =>
    state.token && token ? { token } : undefined,
  // Paid picks must go at once, also while the socket is down.
  'responsible_gaming/UPDATE_USER_EXCLUSION_SUCCESS': (state, { exclusion }) =>
    exclusion
      ? changeUser(state, { metadata: { ...state.user?.metadata, self_exclusion: exclusion } })
      : undefined,
  'legal_agreements/ACCEPT_DOCUMENT_SUCCESS': (state, { document, acceptedAt }) =>
    changeUser(state, { data_updated: { ...state.user?.data_updated, [document]: acceptedAt } }),

  'auth/SET_USER_AGE_RANGE': (_, { userAgeRange }) => ({ userAgeRange }),
  'auth/UPDATE_PASSWORD_INIT': () => ({ user_settings_password: EMPTY_PASSWORD_FORM }),
  'auth/UPDATE_PASSWORD': (state) => changePasswordForm(state, { updating: true }),
  'auth/UPDATE_PASSWORD_COMPLETED': (state) =>
    changePasswordForm(state, { updating: false, errors: [] }),
  'auth/UPDATE_PASSWORD_ERROR': (state, { errors }) =>
    changePasswordForm(state, { updating: false, errors }),
});
