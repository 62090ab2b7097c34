/*
 * Builds the store operations that list, find, create, rename, hide and leave conversations. Each
 * one pairs a request with the action that carries its answer and the action for its failure, and
 * the dm reducer turns the answers into state. The operations that change something on the server
 * also name `listDms()` as their `reload`. Creating is the one with a choice: a conversation of
 * two goes through `sendingOnce`, a group through `makeOnce`, which can look the group up by its
 * members.
 */
import { sendingOnce, sendQuery } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { type Made, makeOnce } from '@/state/make_once';
import { inboundRequestsField } from '@/state/request/requests';
import * as requests from './requests';
import type { Dm, DmType } from './types';

interface ListOptions {
  refresh?: boolean;
  /** Only the unread ones, for the caller alone: the stored list stays as it is. */
  unread?: boolean;
  limit?: number;
  /** Also who asks the user into a conversation. */
  includeRequests?: boolean;
}

export function listDms({ refresh, unread = false, limit, includeRequests }: ListOptions = {}) {
  const invitations = {
    single: inboundRequestsField('dm_single'),
    group: inboundRequestsField('dm_group'),
  };
  // The cast keeps `single` and `group` in the type even when they were not asked for, which is
  // why the answer is read with `?? []` below.
  const fields = {
    dms: requests.myDmsField(unread, limit),
    ...((includeRequests ? invitations : {}) as typeof invitations),
  };
  return serverOperation({
    request: () => sendQuery('my_dms', fields),
    // `requests` stays undefined unless it was asked for, so that a plain list is not taken to say
    // that nobody has invited the user.
    completed: (found) => ({
      type: 'dm/GET_MY_DMS_COMPLETED',
      dms: found?.dms ?? [],
      requests: includeRequests
        ? {
            dm_single: { inbounds: found?.single ?? [] },
            dm_group: { inbounds: found?.group ?? [] },
          }
        : undefined,
      isRefresh: !!refresh,
      isFetchUnreadOnly: unread,
    }),
    failed: { type: 'dm/GET_MY_DMS_ERRORS' },
  });
}

/** The conversation of the user with exactly those others, if there is one. */
export const getDmByMembers = (memberIds: readonly string[]) =>
  serverOperation({
    start: { type: 'dm/GET_DM_BY_MEMBERS', memberIds },
    request: () => requests.dmByMembersRequest({ members: memberIds }),
    completed: (dm) => ({ type: 'dm/GET_DM_BY_MEMBERS_COMPLETED', dm }),
    failed: { type: 'dm/GET_DM_BY_MEMBERS_ERRORS' },
  });

const sendDm = (dmType: DmType, memberIds: readonly string[], clientContext?: string) =>
  serverOperation({
    start: { type: 'dm/CREATE_DM', dmType, memberIds },
    request: () =>
      requests.createDmRequest({
        dm_type: dmType,
        members: memberIds,
        client_context: clientContext || undefined,
      }),
    completed: (dm) => ({ type: 'dm/CREATE_DM_COMPLETED', dm }),
    failed: { type: 'dm/CREATE_DM_ERRORS' },
    reload: listDms(),
  });

/** The signed-in user is not among `memberIds`. */
export const createDm =
  (
    dmType: DmType,
    memberIds: readonly string[],
    clientContext?: string,
  ): Operation<Promise<Made<{ dm: Dm }>>> =>
  (dispatch) => {
    const send = sendDm(dmType, memberIds, clientContext);
    // The server keeps one conversation for two people, and makes every group anew.
    if (dmType === 'single') return sendingOnce(() => dispatch(send));
    // Belongs to this one call. It is undefined before a lookup and can be null after one that
    // found no group; `list` gives an empty array for both.
    let held: Dm | null | undefined;
    return dispatch(
      makeOnce({
        name: `group with ${memberIds}`,
        question: 'Your group may still be on its way. Start another?',
        makes: 'dm',
        id: 'dm_id',
        list: () => (held ? [held] : []),
        // The found group has to be in `held` before this returns, because `list` reads it from
        // there and not from the answer.
        async reload() {
          const found = await dispatch(getDmByMembers(memberIds));
          held = found.dm;
          return found;
        },
        make: () => dispatch(send),
      }),
    );
  };

export const changeDmTitle = (dmId: string, title: string) =>
  serverOperation({
    request: () => requests.changeTitleRequest({ dm_id: dmId, title }),
    // An empty answer gives no action. The reducer reads `dm.dm_id` without a check and would
    // throw on null.
    completed: (dm) => dm && { type: 'dm/CHANGE_DM_TITLE_COMPLETED', dm },
    failed: { type: 'dm/CHANGE_DM_TITLE_ERRORS' },
    reload: listDms(),
  });

/** It shows again with its next message. */
export const hideDm = (dmId: string) =>
  serverOperation({
    request: () => requests.hideDmRequest({ dm_id: dmId }),
    completed: (dm) => dm && { type: 'dm/HIDE_DM_COMPLETED', dm },
    failed: { type: 'dm/HIDE_DM_ERRORS' },
    reload: listDms(),
  });

export const leaveDm = (dmId: string) =>
  serverOperation({
    start: { type: 'dm/LEAVE_DM', dmId },
    request: () => requests.leaveDmRequest({ dm_id: dmId }),
    completed: (dm) => dm && { type: 'dm/LEAVE_DM_COMPLETED', dm },
    failed: { type: 'dm/LEAVE_DM_ERRORS' },
    reload: listDms(),
  });

export const clearUnreadDms = () =>
  serverOperation({
    start: { type: 'dm/CLEAR_UNREAD_DMS' },
    request: () => requests.clearUnreadDmsRequest(),
    // The answer itself is not passed on: the reducer works out the new read marks from the
    // conversations it holds.
    completed: () => ({ type: 'dm/CLEAR_UNREAD_DMS_COMPLETED' }),
    failed: { type: 'dm/CLEAR_UNREAD_DMS_ERRORS' },
    reload: listDms(),
  });
