export type { ContactInfo } from '@/core/api';

export type InviteType =
  'friend_invite' | 'league_invite' | 'mockdraft_invite' | 'draft_invite' | 'channel_invite';

/** What an invitation's card shows; each type has only the fields that suit it. */
export interface InviteMetadata {
  name?: string;
  avatar?: string | null;
  sport?: string | null;
  description?: string | null;

  league_id?: string;
  season_type?: string;
  num_teams?: number;
  commissioner_display_name?: string;
  commissioner_avatar?: string | null;

  channel_id?: string;
  is_private?: boolean;

  draft_id?: string;
  teams?: number;
  rounds?: number;
  pick_timer?: number;
  creator_display_name?: string;
  creator_avatar?: string | null;
}

export interface Invite {
  /** The last part of the link. */
  code: string;
  type: InviteType;
  /** The league, draft or channel; for a friendship, the inviting user. */
  type_id: string;
  metadata: InviteMetadata;
  /** In milliseconds. */
  expires_at?: number | null;
  uses_remaining?: number | null;
}

export interface InviteOptions {
  expires_at?: number;
  uses_remaining?: number;
  /** A code of one's own choice. */
  code?: string;
}
