/** Counter name → how many; shown as badges and dots. */
export type NotificationCounters = Record<string, number>;

/** A limit that a user sets for paid contests; times are in seconds. */
export interface PlayLimit {
  amount?: number;
  created?: number;
  /** Missing for one without end. */
  expiration?: number | null;
  frequency?: string;
}

/** Flags that the server keeps on an account. */
export interface UserMetadata {
  /** For accounts that were not made on this device: whether their first steps lie ahead or behind. */
  onboarding?: 'due' | 'done';
  braze?: string;
  dps?: boolean;
  betting_tier?: string;
  support_debug?: boolean | string;
  self_exclusion?: PlayLimit | null;
  [flag: string]: unknown;
}

/** A person on the platform. Other people's records have fewer fields. */
export interface User {
  user_id: string;
  display_name?: string;
  real_name?: string | null;
  avatar?: string | null;
  email?: string | null;
  phone?: string | null;
  created?: number;
  cookies?: number;
  /** Where a pending verification was sent. */
  verification?: string | null;
  notifications?: NotificationCounters | null;
  /** Part of the account's data → when the server last changed it, in milliseconds. */
  data_updated?: Record<string, number> | null;
  summoner_name?: string | null;
  summoner_region?: string | null;
  /** Downloadable sports that the user opted into, such as "daily_drafts:nfl". */
  async_bundles?: string[] | null;
  metadata?: UserMetadata | null;
  deleted?: boolean | null;
}

/** A user record as some answers bring it: with the session's token. */
export type UserWithToken = User & { token?: string | null };

export interface PasswordForm {
  updating: boolean;
  errors: string[];
  confirmation_messages: string[];
}

/** Who is signed in on this device. Kept encrypted; the token is nowhere else. */
export interface AuthSession {
  token?: string;
  user?: User;
  device?: { deviceUniqueId: string };
  userAgeRange?: string;
  user_settings_password?: PasswordForm;
}

declare module '@/core/store/types' {
  interface RootState {
    auth: AuthSession;
  }
}
