import { serverOperation } from '@/core/store';
import type { ContactInfo } from '@/state/invite';
import { findFriendsRequest } from './requests';

export type { ContactMatch } from './reducer';

/** Which of the contacts have an account. The user's own entry may be among them. */
export const listMyContacts = (contactInfos: readonly ContactInfo[], myContactInfo: ContactInfo) =>
  serverOperation({
    request: () =>
      findFriendsRequest({ contact_infos: contactInfos, my_contact_info: myContactInfo }),
    completed: (contacts = []) => ({ type: 'friend/LIST_MY_CONTACTS_COMPLETED', contacts }),
    failed: { type: 'friend/LIST_MY_CONTACTS_ERRORS' },
  });
