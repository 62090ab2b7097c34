import type { Failure } from '@/core/api';
import type { UserPreferences } from '@/state/preference';
import type { ById } from '@/utils/records';

/** A channel that somebody is banned from, and until when. */
export interface OwnBan {
  channel_id: string;
  expires: number;
}

/** The parts of the account that the server stamps when they change; any may be missing. */
export interface LocalDataParts {
  /** User id → the same id. */
  blockedUsers?: ById<string>;
  blockers?: ById<string>;
  preferences?: UserPreferences[];
  bans?: OwnBan[];
  token?: string;
}

/** The user's own lists, of which the device keeps a copy. */
export interface LocalDataState {
  /** Whom the user has blocked: user id → the same id, or false once unblocked. */
  blockedUserIds: ById<string | false>;
  /** Who blocks the user. */
  blockerIds: ById<string>;
  preferences: UserPreferences[];
  /** The type id, "_" and the name → the preference. */
  preferencesMap: ById<UserPreferences>;
  /** Channel id → when the ban ends. */
  myBannedChannelIds: ById<number>;
}

declare module '@/core/store/types' {
  interface RootState {
    localData: LocalDataState;
  }
  interface ActionPayloads {
    'sync_local/LOCAL_UP_TO_DATE': Omit<LocalDataParts, 'token'>;
    'sync_local/SYNC_LOCAL_DATA_FROM_SERVER_COMPLETE': LocalDataParts;
    'sync_local/SYNC_LOCAL_DATA_FROM_SERVER_ERRORS': Failure;
    'sync_local/ON_DATA_UPDATED_RECEIVED': { dataUpdated: Record<string, number> };
  }
}
