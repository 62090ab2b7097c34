/*
 * Declares the four server requests behind the invite operations.
 */
import { mutation, query } from '@/core/api';
import type { ContactInfo, Invite, InviteOptions, InviteType } from './types';

/**
 * Shared by the three requests that answer with an Invite, so that they all fill the same type.
 */
const INVITE_FIELDS = 'code expires_at metadata type type_id uses_remaining';

const CODE = { code: 'String!' } as const;

/**
 * The arguments without an exclamation mark may be left out. expires_at is a Float because a time
 * in milliseconds goes beyond GraphQL's 32-bit Int, which ends at 2147483647.
 */
export const createInviteLinkRequest = mutation<
  InviteOptions & { type: InviteType; type_id: string },
  Invite
>(
  'create_invite_link',
  {
    type: 'String!',
    type_id: 'String!',
    expires_at: 'Float',
    uses_remaining: 'Int',
    code: 'String',
  },
  INVITE_FIELDS,
);

export const getCodeRequest = query<{ code: string }, Invite>('get_code', CODE, INVITE_FIELDS);

export const redeemCodeRequest = mutation<{ code: string }, Invite>(
  'use_code',
  CODE,
  INVITE_FIELDS,
);

export const inviteFriendsRequest = mutation<
  { contact_infos: readonly ContactInfo[]; my_name: string },
  boolean
>('invite_friends', { contact_infos: '[ContactInfo!]!', my_name: 'String!' });
