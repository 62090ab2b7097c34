import { type Change, createReducer } from '@/core/store';
import { bootstrapActionTypes } from '@/state/bootstrap/action_types';
import { errorActionTypes } from '@/state/error/action_types';
import { legalActionTypes } from '@/state/legal/action_types';
import { authActionTypes as types } from './action_types';
import type { AuthSession, PasswordForm, User, UserWithToken } from './types';

export const initialState: AuthSession = {};

const EMPTY_PASSWORD_FORM: PasswordForm = {
  updating: false,
  errors: [],
  confirmation_messages: [],
};

const beginSession: Change<AuthSession> = (_, { token, user }) => ({ token, user });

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
const takeUser: Change<AuthSession> = (state, action) => {
  const { token, ...fields }: Partial<UserWithToken> = action.user ?? {};
  const changed = changeUser(state, fields);
  return changed && token ? { ...changed, token } : changed;
};

const changePasswordForm =
  (change: (errors: string[]) => Partial<PasswordForm>): Change<AuthSession> =>
  ({ user_settings_password: form = EMPTY_PASSWORD_FORM }, { errors }) => ({
    user_settings_password: { ...form, ...change(errors) },
  });

const withoutNulls = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

export const reducer = createReducer(initialState, {
  [types.LOGIN_COMPLETED]: beginSession,
  [types.SIGN_UP_COMPLETED]: beginSession,
  [types.LOGOUT_COMPLETED]: endSession,
  [errorActionTypes.API_ERROR_401]: endSession,
  // An answer that comes after the sign-out must not bring the session back.
  [errorActionTypes.API_ERROR_401_REFRESH]: (state, { error }) =>
    state.token ? { token: error.data.token } : undefined,

  [bootstrapActionTypes.INITIALIZE_DEVICE_INFO]: (_, { deviceUniqueId }) => ({
    device: { deviceUniqueId },
  }),
  [bootstrapActionTypes.INITIALIZE_APP_COMPLETED]: takeUser,
  [bootstrapActionTypes.REFRESH_APP_COMPLETED]: takeUser,

  [types.UPDATE_USER_AVATAR_COMPLETED]: takeUser,
  [types.VERIFY_CONTACT_INFO_UPDATE_COMPLETED]: takeUser,
  [types.ACCOUNT_VERIFIED_RECEIVED]: takeUser,
  [types.UPDATE_USER_DISPLAY_NAME_COMPLETED]: (state, { displayName }) =>
    changeUser(state, { display_name: displayName }),
  [types.UPDATE_USER_SUMMONER_NAME_COMPLETED]: (state, { summonerName, summonerRegion }) =>
    changeUser(state, { summoner_name: summonerName, summoner_region: summonerRegion }),
  [types.ACCOUNT_NOTIFICATION_UPDATE_RECEIVED]: (state, { notification }) =>
    changeUser(state, { notifications: { ...state.user?.notifications, ...notification } }),
  [types.ON_COOKIES_UPDATED_RECEIVED]: (state, { totalAmount }) =>
    changeUser(state, { cookies: totalAmount }),
  // Events bring only the flags that changed; null takes a flag away.
  [types.ON_USER_METADATA_UPDATED]: (state, { metadata }) =>
    changeUser(state, { metadata: withoutNulls({ ...state.user?.metadata, ...metadata }) }),
  [types.OPT_IN_ASYNC_SPORT]: (state, { sports }) => changeUser(state, { async_bundles: sports }),
  [types.OPT_OUT_ASYNC_SPORT]: (state, { sports }) => changeUser(state, { async_bundles: sports }),
  'sync_local/ON_DATA_UPDATED_RECEIVED': (state, { dataUpdated }) =>
    changeUser(state, { data_updated: { ...state.user?.data_updated, ...dataUpdated } }),
  'sync_local/SYNC_LOCAL_DATA_FROM_SERVER_COMPLETE': (state, { token }) =>
    state.token && token ? { token } : undefined,
  [legalActionTypes.ACCEPT_DOCUMENT_SUCCESS]: (state, { document, acceptedAt }) =>
    changeUser(state, { data_updated: { ...state.user?.data_updated, [document]: acceptedAt } }),

  [types.SET_USER_AGE_RANGE]: (_, { userAgeRange }) => ({ userAgeRange }),
  [types.UPDATE_PASSWORD_INIT]: () => ({ user_settings_password: EMPTY_PASSWORD_FORM }),
  [types.UPDATE_PASSWORD]: changePasswordForm(() => ({ updating: true })),
  [types.UPDATE_PASSWORD_COMPLETED]: changePasswordForm(() => ({ updating: false, errors: [] })),
  [types.UPDATE_PASSWORD_ERROR]: changePasswordForm((errors) => ({ updating: false, errors })),
});
