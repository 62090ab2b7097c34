/*
 * Remembers the codes of links that were made, and declares the invite slice and its actions to
 * the store's types. Of the invite actions, just the completed link changes this state.
 */
import { createReducer } from '@/core/store';
import { type ById, withEntry } from '@/utils/records';
import type { Invite, InviteOptions, InviteType } from './types';

/** The codes of the last links that were made: screens use them again. */
export interface InviteState {
  friendInviteCode: string;
  /** By the league's id, or the mock draft's. */
  leagueInviteCodeMap: ById<string>;
}

declare module '@/core/store/types' {
  interface RootState {
    invite: InviteState;
  }
  interface ActionPayloads {
    'invite/GENERATE_INVITE_LINK': {
      inviteType: InviteType;
      typeId: string;
      options?: InviteOptions;
    };
    'invite/GENERATE_INVITE_LINK_COMPLETED': { invite: Invite | null };
    'invite/GET_CODE': { code: string };
    'invite/GET_CODE_COMPLETED': { code: Invite | null };
    'invite/USE_CODE': { code: string };
    'invite/USE_CODE_COMPLETED': { invite: Invite | null };
    'invite/INVITE_FRIENDS_COMPLETED': object;
  }
}

/**
 * The empty string stands for no friend link made yet.
 */
export const initialState: InviteState = { friendInviteCode: '', leagueInviteCodeMap: {} };

export const reducer = createReducer(initialState, {
  'invite/GENERATE_INVITE_LINK_COMPLETED': ({ leagueInviteCodeMap: codes }, { invite }) => {
    if (invite?.type === 'friend_invite') return { friendInviteCode: invite.code };
    // A null invite, a mockdraft_invite and a channel_invite end here and change nothing.
    if (invite?.type !== 'league_invite' && invite?.type !== 'draft_invite') return undefined;
    // Leagues and drafts share one map, and a new code for the same id takes the place of the old
    // one.
    return { leagueInviteCodeMap: withEntry(codes, invite.type_id, invite.code) };
  },
});
