/*
 * Defines the account requests as GraphQL queries and mutations: signing in and up, verifying a
 * contact, changing passwords, editing the profile and deleting the account. Each request pairs a
 * TypeScript argument type with a map of GraphQL variable types, and the two have to be changed
 * together. The shared field lists decide what a user record brings back, so a name added to the
 * basic list reaches the start-up load, sign-in, sign-up and the profile edits alike.
 */
import { field, mutation, query } from '@/core/api';
import type { User, UserWithToken } from './types';

/**
 * Names are separated by spaces, and the lists below append to this one. `${PROFILE} token` ends
 * in "async_bundles token"; without the space the two would merge into one field name.
 */
const PROFILE =
  'avatar created display_name summoner_name summoner_region real_name email notifications phone user_id verification async_bundles';

/** The signed-in user's own record: the profile, and what only its owner sees. */
const ACCOUNT = `${PROFILE} cookies data_updated`;

/**
 * Answers with this selection lack cookies, data_updated, metadata and deleted, although
 * UserWithToken allows them.
 */
const PROFILE_AND_TOKEN = `${PROFILE} token`;

/**
 * The start-up load reads `deleted`: when the answer has errors and no leagues, it accepts the
 * data only for a deleted account.
 */
export const ownAccountField = () => field<User>('me', {}, `${ACCOUNT} metadata deleted`);

export interface LoginContext {
  has_password?: boolean;
  has_email?: boolean;
  has_phone?: boolean;
  user_id?: string;
  display_name?: string;
  summoner_name?: string;
  summoner_region?: string;
  avatar?: string;
  real_name?: string;
  masked_email?: string;
  masked_phone?: string;
  async_bundles?: string[];
}

interface ContactArgs {
  email_or_phone: string;
  captcha?: string;
}
/**
 * `as const` keeps the literal types, such as 'String!', instead of widening them to string. The
 * "!" marks a variable that GraphQL requires, so captcha may be left out.
 */
const CONTACT = { email_or_phone: 'String!', captcha: 'String' } as const;

interface SignUpArgs extends Partial<ContactArgs> {
  display_name: string;
  avatar_url?: string;
  code?: string;
  password?: string;
}

/**
 * The password variable also carries a one-time code. GraphQL lets it be null, but the TypeScript
 * argument demands a string.
 */
export const loginRequest = query<
  { email_or_phone_or_username: string; password: string; captcha?: string },
  UserWithToken
>(
  'login',
  { email_or_phone_or_username: 'String!', password: 'String', captcha: 'String' },
  `${ACCOUNT} metadata token`,
  { name: 'login_query' },
);

export const loginContextRequest = query<{ email_or_phone_or_username: string }, LoginContext>(
  'login_context_by_email_or_phone_or_username',
  { email_or_phone_or_username: 'String!' },
);

export const signUpRequest = mutation<SignUpArgs, UserWithToken>(
  'user',
  {
    display_name: 'String!',
    avatar_url: 'String',
    email_or_phone: 'String',
    code: 'String',
    password: 'String',
    captcha: 'String',
  },
  PROFILE_AND_TOKEN,
  { name: 'create_user' },
);

export const requestVerificationRequest = mutation<ContactArgs, unknown>(
  'request_verification',
  CONTACT,
);

export const createVerificationCodeRequest = mutation<ContactArgs, { value?: string }>(
  'create_verification_code',
  CONTACT,
);

export const verifyVerificationCodeRequest = mutation<
  { email_or_phone: string; code: string },
  unknown
>('verify_verification_code', { email_or_phone: 'String!', code: 'String!' });

/**
 * Takes the code without the contact it belongs to, and brings back the user record with a token.
 */
export const verifyContactUpdateRequest = mutation<{ code: string }, UserWithToken>(
  'verify_contact_update',
  { code: 'String!' },
  PROFILE_AND_TOKEN,
);

export const changePasswordRequest = mutation<{ password: string; old_password?: string }, unknown>(
  'change_password',
  { password: 'String!', old_password: 'String' },
);

export const requestPasswordResetRequest = mutation<ContactArgs, unknown>(
  'request_password_reset',
  CONTACT,
);

export const resetPasswordRequest = mutation<{ code: string; password: string }, unknown>(
  'reset_password',
  { code: 'String!', password: 'String!' },
);

/**
 * Unlike resetPasswordRequest, this needs the contact beside the code.
 */
export const resetPasswordWithCodeRequest = mutation<
  { email_or_phone: string; password: string; code: string },
  unknown
>('reset_password_with_code', {
  email_or_phone: 'String!',
  password: 'String!',
  code: 'String!',
});

export const updateAvatarRequest = mutation<{ avatar_url: string }, UserWithToken>(
  'update_user_avatar_url',
  { avatar_url: 'String!' },
  PROFILE_AND_TOKEN,
  { name: 'updateUserAvatar' },
);

export const updateSummonerNameRequest = mutation<
  { summoner_name: string; region: string },
  UserWithToken
>('update_user_summoner_name', { summoner_name: 'String!', region: 'String!' }, PROFILE_AND_TOKEN, {
  name: 'updateUserSummonerName',
});

export const updateDisplayNameRequest = mutation<{ display_name: string }, UserWithToken>(
  'update_user_display_name',
  { display_name: 'String!' },
  PROFILE_AND_TOKEN,
  { name: 'updateUserDisplayName' },
);

/**
 * Selects user_id alone, hence the Pick: no other field of the user can be read from the answer.
 */
export const deleteUserRequest = mutation<
  { email_or_phone_or_username: string; password?: string },
  Pick<User, 'user_id'>
>('delete_user', { email_or_phone_or_username: 'String!', password: 'String' }, 'user_id');

export const addAsyncBundlesRequest = mutation<{ bundle_names: string[] }, string[]>(
  'add_async_bundles',
  { bundle_names: '[String]' },
);

export const deleteAsyncBundlesRequest = mutation<{ bundle_names: string[] }, string[]>(
  'delete_async_bundles',
  { bundle_names: '[String]' },
);

export const tagBrazeUserRequest = mutation<{ type: string }, boolean>('tag_braze_user', {
  type: 'String!',
});
