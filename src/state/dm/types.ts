import type { Attachment, Comment } from '@/state/comment';
import type { ById } from '@/utils/records';

export const DM_TYPE = { SINGLE: { name: 'single' }, GROUP: { name: 'group' } } as const;

export type DmType = (typeof DM_TYPE)[keyof typeof DM_TYPE]['name'];

export interface DmUser {
  user_id: string;
  display_name: string;
  avatar: string | null;
  is_bot?: boolean | null;
}

export interface DmMember extends DmUser {
  is_owner: boolean;
  real_name?: string | null;
}

/** The signed-in user's own membership. */
export interface DmMemberSettings extends DmMember {
  dm_id: string;
  /** Push notices for every message, and for mentions. */
  allow_pn: boolean;
  mention_pn: boolean;
}

/** What lists show of a conversation; its messages are in the chat cache. */
export interface Dm {
  dm_id: string;
  dm_type: DmType;
  title: string | null;
  /** An id in the order of the messages': the conversation is hidden until a newer one comes. */
  hidden_at?: string | null;
  member_can_invite?: boolean;
  recent_users?: readonly DmUser[];
  last_author_id?: string | null;
  last_author_display_name?: string | null;
  last_author_real_name?: string | null;
  last_author_avatar?: string | null;
  last_message_id?: string | null;
  last_message_text?: string | null;
  last_message_text_map?: Comment['text_map'];
  last_message_attachment?: Attachment | null;
  last_message_time?: number | null;
  last_pinned_message_id?: string | null;
  last_read_id?: string | null;
}

export interface DmState {
  /** In the server's order, with those that came since at the front. */
  dms: readonly string[];
  /** Also holds conversations that were left, or fetched for a chat alone. */
  dmsMap: ById<Dm>;
  /** Whom a message can mention; from `getMultipleDmMembers`. */
  members: ById<readonly DmMember[]>;
  /** Conversation → user id → member; from `getDmMembers`. */
  membersMap: ById<ById<DmMember>>;
}
