/*
 * Declares the dm part of the root state and the payloads of its actions; it holds only types, so
 * nothing of it runs. Both are merged into the store's own interfaces. Where a completed payload
 * marks its dm or dmMember as optional, handlers must cope with an answer that has none. The
 * failures of member requests carry the ids that were asked for, so a handler can tell which
 * conversations they concern.
 */
import type { Failure } from '@/core/api';
import type { Comment } from '@/state/comment';
import type { FriendRequest } from '@/state/request';
import type { Dm, DmMember, DmMemberSettings, DmState, DmType } from './types';

/**
 * Both kinds are there whenever requests are given at all; a kind without any has an empty list.
 */
type DmRequests = Record<'dm_single' | 'dm_group', { inbounds: readonly FriendRequest[] }>;

declare module '@/core/store/types' {
  interface RootState {
    dm: DmState;
  }
  interface ActionPayloads {
    'dm/GET_MY_DMS_COMPLETED': {
      dms: readonly Dm[];
      requests?: DmRequests;
      isRefresh: boolean;
      isFetchUnreadOnly: boolean;
    };
    'dm/GET_DM_BY_MEMBERS': { memberIds: readonly string[] };
    'dm/GET_DM_BY_MEMBERS_COMPLETED': { dm?: Dm };
    'dm/CREATE_DM': { dmType: DmType; memberIds: readonly string[] };
    'dm/CREATE_DM_COMPLETED': { dm?: Dm };
    'dm/DM_JOINED_RECEIVED': { dm: Dm };
    'dm/NEW_MESSAGE_RECEIVED_IN_DM_CHANNEL': { message: Comment; isSelfMessage: boolean };
    'dm/CLEAR_UNREAD_DMS': object;
    'dm/CLEAR_UNREAD_DMS_COMPLETED': object;
    'dm/CHANGE_DM_TITLE_COMPLETED': { dm: Dm };
    'dm/HIDE_DM_COMPLETED': { dm: Dm };
    'dm/DM_UPDATED_RECEIVED': { dm: Dm };
    'dm/LEAVE_DM': { dmId: string };
    'dm/LEAVE_DM_COMPLETED': { dm: Pick<Dm, 'dm_id'> };

    'dm/GET_DM_MEMBERS': { dmId: string };
    'dm/GET_DM_MEMBERS_COMPLETED': { dmId: string; members: readonly DmMember[] };
    'dm/GET_DM_MEMBERS_ERRORS': Failure & { dmId: string };
    'dm/GET_MULTIPLE_DM_MEMBERS': { dmIds: readonly string[] };
    'dm/GET_MULTIPLE_DM_MEMBERS_COMPLETED': {
      dmIds: readonly string[];
      /**
       * Takes the shape of the members field in the state, so the lists are already sorted by
       * conversation, whereas the answer for a single one is a plain list beside its dmId.
       */
      members: DmState['members'];
    };
    'dm/GET_MULTIPLE_DM_MEMBERS_ERRORS': Failure & { dmIds: readonly string[] };
    'dm/ADD_MEMBER_TO_DM': { dmId: string; memberIds: readonly string[] };
    'dm/ADD_MEMBER_TO_DM_COMPLETED': { dm?: Dm };
    'dm/GET_DM_SETTINGS': { dmId: string };
    'dm/GET_DM_SETTINGS_COMPLETED': { dmMember?: DmMemberSettings };
    'dm/UPDATE_DM_PREFERENCE': { dmId: string; allowPn: boolean; mentionPn: boolean };
    'dm/UPDATE_DM_PREFERENCE_COMPLETED': { dmMember?: DmMemberSettings };
  }
}
