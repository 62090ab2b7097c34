/*
 * Adds the payloads of the auth actions to the store's ActionPayloads, so that creators and
 * reducers are checked against the same shapes. Nothing here exists at run time. A key is the type
 * of an action and its value the fields beside that type, with object standing for none. Where an
 * error entry joins Failure with other fields, a failed attempt still tells what was tried.
 */
import type { Failure } from '@/core/api';
import type { AuthSession, NotificationCounters, User, UserMetadata, UserWithToken } from './types';

/**
 * Shared by login and sign-up. The user is required because the reducer puts it in place of the
 * held one instead of merging; a null or missing token is stored as undefined.
 */
interface NewSession {
  token?: string | null;
  user: User;
}

/**
 * Common to both ways of finding an account. Each field can be missing, so readers need a
 * fallback.
 */
interface FoundAccount {
  userId?: string;
  displayName?: string;
  avatar?: string | null;
  realName?: string | null;
}

/**
 * Used for the start, the success and the failure of one change, so that name and region stay
 * together throughout.
 */
interface Summoner {
  summonerName: string;
  summonerRegion: string;
}

/**
 * Merges with the interface of that module. The imports above matter: without an import or export
 * this would declare the module instead of extending it.
 */
declare module '@/core/store/types' {
  interface ActionPayloads {
    /** A sign-in that was remembered for a developer's environment. */
    DEV_AUTH_SET: { data: AuthSession };
    'auth/LOGIN': object;
    'auth/LOGIN_COMPLETED': NewSession;
    'auth/LOGIN_CONTEXT': object;
    'auth/LOGIN_CONTEXT_COMPLETED': FoundAccount & {
      /**
       * These three flags tell what the account has, without revealing it; for ben the account
       * tests expect a password and a phone.
       */
      hasPassword?: boolean;
      hasEmail?: boolean;
      hasPhone?: boolean;
      summonerName?: string | null;
      summonerRegion?: string | null;
      /**
       * Only masked contacts are declared, so a full address or number is not to be expected from
       * this action.
       */
      maskedEmail?: string | null;
      maskedPhone?: string | null;
      /**
       * Keeps the spelling of the user's record, unlike the fields around it.
       */
      async_bundles?: string[] | null;
    };
    'auth/LOOK_UP_USERNAME_COMPLETED': FoundAccount;
    'auth/SIGN_UP': { username: string; email_or_phone?: string; avatar_url?: string };
    'auth/SIGN_UP_COMPLETED': NewSession;
    'auth/LOGOUT': object;
    'auth/LOGOUT_COMPLETED': object;
    'auth/REQUEST_VERIFICATION': object;
    'auth/REQUEST_VERIFICATION_COMPLETED': object;
    'auth/REQUEST_VERIFICATION_CODE': { emailOrPhone: string };
    'auth/REQUEST_VERIFICATION_CODE_COMPLETED': { success?: { value?: string } };
    'auth/VERIFY_VERIFICATION_CODE': object;
    'auth/VERIFY_VERIFICATION_CODE_COMPLETED': { success?: unknown };
    'auth/VERIFY_CONTACT_INFO_UPDATE_COMPLETED': { user?: Partial<UserWithToken> };
    'auth/UPDATE_PASSWORD_INIT': object;
    'auth/UPDATE_PASSWORD': object;
    'auth/UPDATE_PASSWORD_COMPLETED': object;
    'auth/UPDATE_PASSWORD_ERROR': Failure;
    'auth/REQUEST_PASSWORD_RESET': { emailOrPhone: string };
    'auth/REQUEST_PASSWORD_RESET_COMPLETED': { emailOrPhone: string };
    'auth/REQUEST_PASSWORD_RESET_ERROR': Failure & { emailOrPhone: string };
    'auth/RESET_PASSWORD': object;
    'auth/RESET_PASSWORD_COMPLETED': object;
    'auth/RESET_PASSWORD_WITH_CODE_COMPLETED': { success?: unknown };
    'auth/UPDATE_USER_AVATAR': { avatarUrl: string };
    'auth/UPDATE_USER_AVATAR_COMPLETED': { user?: Partial<UserWithToken> };
    'auth/UPDATE_USER_SUMMONER_NAME': Summoner;
    'auth/UPDATE_USER_SUMMONER_NAME_COMPLETED': Summoner;
    'auth/UPDATE_USER_SUMMONER_NAME_ERROR': Failure & Summoner;
    'auth/UPDATE_USER_DISPLAY_NAME': { displayName: string };
    'auth/UPDATE_USER_DISPLAY_NAME_COMPLETED': { displayName: string };
    'auth/UPDATE_USER_DISPLAY_NAME_ERROR': Failure & { displayName: string };
    'auth/DELETE_ACCOUNT_COMPLETED': object;
    'auth/OPT_IN_ASYNC_SPORT': { sports: string[] };
    'auth/OPT_OUT_ASYNC_SPORT': { sports: string[] };
    'auth/TAG_BRAZE_USER': { isSuccess?: boolean };
    'auth/TAG_BRAZE_USER_ERROR': Failure;
    'auth/GET_ACCOUNT_COMPLETED': { user: User };
    'auth/USER_UPDATED_RECEIVED': { user: Partial<User> };
    'auth/ACCOUNT_VERIFIED_RECEIVED': { user?: Partial<UserWithToken> };
    'auth/ACCOUNT_NOTIFICATION_UPDATE_RECEIVED': { notification: NotificationCounters };
    'auth/ON_COOKIES_UPDATED_RECEIVED': { totalAmount: number };
    'auth/ON_USER_METADATA_UPDATED': { metadata: UserMetadata };
    'auth/GET_USER_NOTIFICATIONS': { userNotifications: NotificationCounters };
    'auth/SET_USER_AGE_RANGE': { userAgeRange: string };
    'auth/SET_USER_BIRTHDATE': { birthdate: string };
  }
}
