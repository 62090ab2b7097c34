import { createReducer } from '@/core/store';
import type { User } from '@/state/auth';
import type { ContactInfo } from '@/state/invite';

/** An entry of the address book, under the name that it was sent with. */
export interface ContactMatch extends ContactInfo {
  num_associates: number;
  num_mutual_associates: number;
  /** Null when the contact has no account. */
  user: User | null;
}

declare module '@/core/store/types' {
  interface RootState {
    contact: Record<string, never>;
  }
  interface ActionPayloads {
    'friend/LIST_MY_CONTACTS_COMPLETED': { contacts: readonly ContactMatch[] };
  }
}

/** The matches are kept by the list that shows them. */
export const reducer = createReducer({}, {});
