/*
 * Fetches and changes who is in a conversation and what the signed-in user wants to be told of it.
 * The two fetches of members fill different parts of the state: `getDmMembers` ends in
 * `membersMap`, `getMultipleDmMembers` in `members`, so one does not stand in for the other.
 */
import { sendQuery } from '@/core/api';
import { serverOperation } from '@/core/store';
import * as requests from './requests';

export const getDmMembers = (dmId: string) =>
  serverOperation({
    start: { type: 'dm/GET_DM_MEMBERS', dmId },
    request: () => requests.dmMembersRequest({ dm_id: dmId }),
    completed: (members = []) => ({ type: 'dm/GET_DM_MEMBERS_COMPLETED', dmId, members }),
    failed: { type: 'dm/GET_DM_MEMBERS_ERRORS', dmId },
  });

export const getMultipleDmMembers = (dmIds: readonly string[]) =>
  serverOperation({
    start: { type: 'dm/GET_MULTIPLE_DM_MEMBERS', dmIds },
    // One query with one `dm_members` field for each conversation, keyed by its id, so that the
    // answer can be read back by the same ids.
    request: () =>
      sendQuery(
        'dm_members',
        Object.fromEntries(dmIds.map((id) => [id, requests.dmMembersField(id)])),
      ),
    // Each id asked for gets an entry. For ['7', '9'] and an answer with '7' alone, '9' becomes an
    // empty list.
    completed: (found) => ({
      type: 'dm/GET_MULTIPLE_DM_MEMBERS_COMPLETED',
      dmIds,
      members: Object.fromEntries(dmIds.map((id) => [id, found?.[id] ?? []])),
    }),
    failed: { type: 'dm/GET_MULTIPLE_DM_MEMBERS_ERRORS', dmIds },
  });

export const addMember = (dmId: string, memberIds: readonly string[]) =>
  serverOperation({
    start: { type: 'dm/ADD_MEMBER_TO_DM', dmId, memberIds },
    request: () => requests.inviteToDmRequest({ dm_id: dmId, members: memberIds }),
    completed: (dm) => ({ type: 'dm/ADD_MEMBER_TO_DM_COMPLETED', dm }),
    failed: { type: 'dm/ADD_MEMBER_TO_DM_ERRORS' },
    reload: getDmMembers(dmId),
  });

export const getDmSettings = (dmId: string) =>
  serverOperation({
    start: { type: 'dm/GET_DM_SETTINGS', dmId },
    request: () => requests.dmSettingsRequest({ dm_id: dmId }),
    completed: (dmMember) => ({ type: 'dm/GET_DM_SETTINGS_COMPLETED', dmMember }),
    failed: { type: 'dm/GET_DM_SETTINGS_ERRORS' },
  });

export const updateDmPreference = (dmId: string, allowPn: boolean, mentionPn: boolean) =>
  serverOperation({
    start: { type: 'dm/UPDATE_DM_PREFERENCE', dmId, allowPn, mentionPn },
    // Both switches are required by the mutation, so a caller who changes one has to pass the
    // present value of the other.
    request: () =>
      requests.updateDmMemberRequest({ dm_id: dmId, allow_pn: allowPn, mention_pn: mentionPn }),
    completed: (dmMember) => ({ type: 'dm/UPDATE_DM_PREFERENCE_COMPLETED', dmMember }),
    failed: { type: 'dm/UPDATE_DM_PREFERENCE_ERRORS' },
  });
