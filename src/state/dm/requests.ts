/*
 * Defines the queries and mutations for conversations: the types of their arguments, and the
 * fields they ask for. The `...Request` values are sent on their own, while the `...Field`
 * functions give parts that `sendQuery` can join into one query.
 */
import { field, mutation, query } from '@/core/api';
import type { Dm, DmMember, DmMemberSettings, DmType } from './types';

/**
 * Shared by the requests that answer with a whole `Dm`. The reducer replaces records whole, so a
 * field taken out here would also vanish from conversations already in the store. The compiler
 * does not compare this string with the type.
 */
const DM_FIELDS =
  'dm_id dm_type hidden_at last_author_avatar last_author_display_name last_author_real_name last_author_id last_message_attachment last_message_id last_message_text last_message_text_map last_message_time last_pinned_message_id last_read_id member_can_invite recent_users title';
const MEMBER_FIELDS = 'user_id avatar display_name is_owner';
const SETTINGS_FIELDS = `${MEMBER_FIELDS} dm_id real_name is_bot allow_pn mention_pn`;

/**
 * The server's argument types; `DmArgs` is the same for TypeScript, and the two have to change
 * together.
 */
const DM = { dm_id: 'String!' } as const;
interface DmArgs {
  dm_id: string;
}

const MEMBERS = { members: '[String!]!' } as const;
interface MemberArgs {
  members: readonly string[];
}

export const myDmsField = (unread: boolean, limit: number | undefined) =>
  field<Dm[]>('my_dms', { unread: ['Boolean', unread], limit: ['Int', limit] }, DM_FIELDS);

export const dmField = (dmId: string) => field<Dm>('dm', { dm_id: ['String!', dmId] }, DM_FIELDS);

export const dmByMembersRequest = query<MemberArgs, Dm>('get_dm_by_members', MEMBERS, DM_FIELDS);

/**
 * Marked because each call for a group makes a new one, so sending it twice would leave two;
 * `createDm` wraps it accordingly.
 */
export const createDmRequest = mutation<
  MemberArgs & { dm_type: DmType; client_context?: string },
  Dm
>('create_dm', { dm_type: 'String!', ...MEMBERS, client_context: 'String' }, DM_FIELDS, {
  needsMakeOnce: true,
});

export const changeTitleRequest = mutation<DmArgs & { title: string }, Dm>(
  'update_dm_title',
  { ...DM, title: 'String!' },
  DM_FIELDS,
);

export const hideDmRequest = mutation<DmArgs, Dm>('hide_dm', DM, DM_FIELDS);

/**
 * Asks for the id alone, which is all the reducer needs to take the conversation off the list.
 */
export const leaveDmRequest = mutation<DmArgs, DmArgs>('leave_dm', DM, 'dm_id');

export const clearUnreadDmsRequest = mutation<Record<string, never>, boolean>(
  'clear_unread_dms',
  {},
);

export const dmMembersRequest = query<DmArgs, DmMember[]>('dm_members', DM, MEMBER_FIELDS);

/**
 * Adds `real_name`, which the request for a single conversation's members leaves out.
 */
export const dmMembersField = (dmId: string) =>
  field<DmMember[]>('dm_members', { dm_id: ['String!', dmId] }, `${MEMBER_FIELDS} real_name`);

export const inviteToDmRequest = mutation<DmArgs & MemberArgs, Dm>(
  'invite_to_dm',
  { ...DM, ...MEMBERS },
  DM_FIELDS,
);

export const dmSettingsRequest = query<DmArgs, DmMemberSettings>(
  'get_dm_settings',
  DM,
  SETTINGS_FIELDS,
);

export const updateDmMemberRequest = mutation<
  DmArgs & { allow_pn: boolean; mention_pn: boolean },
  DmMemberSettings
>('update_dm_member', { ...DM, allow_pn: 'Boolean!', mention_pn: 'Boolean!' }, SETTINGS_FIELDS);
