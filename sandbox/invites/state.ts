import type { World } from '../domain';
import type { ContactInfo } from '../friends/address_book';

export interface Invite {
  code: string;
  type: string;
  type_id: string;
  /** The target as it was when the link was last asked for. */
  metadata: object;
  expires_at: number | null;
  uses_remaining: number | null;
  creatorId: string;
}

declare module '../domain' {
  interface WorldRecords {
    /** By code. */
    invites: Map<string, Invite>;
    /** The messages that the platform would have sent. */
    sentInvitations: { sender_id: string; sender_name: string; contact: ContactInfo }[];
  }
}

export const inviteRecord = ({ creatorId: _, ...invite }: Invite) => invite;

export const isValid = (world: World, { expires_at, uses_remaining }: Invite) =>
  (expires_at ?? Infinity) > world.now() && (uses_remaining ?? 1) > 0;
