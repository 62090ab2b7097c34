/*
 * Adds the user slice to the store's state and types the payloads of its actions through
 * declaration merging, so that operations and reducer are checked against the same shapes. A
 * request typically has a start entry, often without data, and a `_COMPLETED` entry that holds the
 * answer. Of the error types, those for blocking and unblocking are listed, because they carry
 * more than the failure.
 */
import type { Failure } from '@/core/api';
import type {
  Block,
  BlockedUser,
  ChannelBan,
  ChannelMember,
  DismissalMap,
  FoundUser,
  UserState,
} from './types';

/**
 * One page of a channel's members or bans; `asPage` works out both flags from the request and the
 * number of users.
 */
interface Page<Entry> {
  users: Entry[];
  /** It follows an earlier page. */
  isPagination: boolean;
  /** Another page may follow. */
  hasMorePagination: boolean;
}

/**
 * Both starts, of a ban and of its removal, carry this pair before the server has answered.
 */
interface BanTarget {
  userId: string;
  channelId: string;
}

/**
 * `channelId` is the one the caller asked with, added beside the server's answer.
 */
interface BanAnswer {
  user: ChannelBan;
  channelId: string;
}

/** Says what to go back to. */
type BlockFailure = Failure & { userId: string; wasBlocked: boolean };

declare module '@/core/store/types' {
  interface RootState {
    user: UserState;
  }
  interface ActionPayloads {
    'user/QUERY_USERS': object;
    'user/QUERY_USERS_COMPLETED': { users: FoundUser[] };
    'user/SEARCH_USER_LEAGUES_COMPLETED': { leagues: string[] };
    'user/SEARCH_USER_LEAGUES_AND_DMS_COMPLETED': { leagues: string[]; dms: string[] };

    'user/LIST_USERS_IN_CHANNEL': object;
    'user/LIST_USERS_IN_CHANNEL_COMPLETED': Page<ChannelMember>;
    'user/QUERY_USERS_IN_CHANNEL': object;
    'user/QUERY_USERS_IN_CHANNEL_COMPLETED': { users: ChannelMember[] };
    'user/LIST_BANS_IN_CHANNEL': object;
    'user/LIST_BANS_IN_CHANNEL_COMPLETED': Page<ChannelBan>;
    'user/QUERY_BANS_IN_CHANNEL': object;
    'user/QUERY_BANS_IN_CHANNEL_COMPLETED': { users: ChannelBan[] };
    'user/BAN_USER_IN_CHANNEL': BanTarget;
    'user/BAN_USER_IN_CHANNEL_COMPLETED': BanAnswer;
    'user/UNBAN_USER_IN_CHANNEL': BanTarget;
    'user/UNBAN_USER_IN_CHANNEL_COMPLETED': BanAnswer;

    'user/BLOCK_USER': { userId: string };
    'user/BLOCK_USER_COMPLETED': { user: BlockedUser };
    'user/BLOCK_USER_ERROR': BlockFailure;
    'user/UNBLOCK_USER': { userId: string };
    'user/UNBLOCK_USER_COMPLETED': {
      /**
       * Narrower than the answer to a block, as the reducer needs just the id to drop the entry.
       */
      user: Pick<BlockedUser, 'blocked_user_id' | 'blocked_avatar'>;
    };
    'user/UNBLOCK_USER_ERROR': BlockFailure;
    'user/REPORT_USER_COMPLETED': { userId: string };
    'user/LIST_BLOCKED_USERS': object;
    'user/LIST_BLOCKED_USERS_COMPLETED': { users: BlockedUser[] };
    'user/LIST_BLOCKERS': object;
    'user/LIST_BLOCKERS_COMPLETED': { blockers: Block[] };

    'user/QUERY_DISMISSALS': object;
    'user/QUERY_DISMISSALS_COMPLETED': { dismissalMap: DismissalMap };
    'user/UPDATE_DISMISSALS': object;
    'user/UPDATE_DISMISSALS_COMPLETED': { dismissalMap: DismissalMap };
    'user/REMOVE_DISMISSALS': object;
    'user/REMOVE_DISMISSALS_COMPLETED': { dismissalMap: DismissalMap };
  }
}
