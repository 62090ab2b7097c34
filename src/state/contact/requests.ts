/*
 * Declares the query behind `listMyContacts`; its selected fields have to cover `ContactMatch`,
 * including the nested `user`, which is null without an account.
 */
import { query } from '@/core/api';
import type { ContactInfo } from '@/state/invite';
import type { ContactMatch } from './reducer';

export const findFriendsRequest = query<
  { contact_infos: readonly ContactInfo[]; my_contact_info: ContactInfo },
  ContactMatch[]
>(
  'find_friends',
  { contact_infos: '[ContactInfo!]!', my_contact_info: 'ContactInfo' },
  'email num_associates num_mutual_associates phone name user { avatar display_name email phone real_name user_id }',
);
