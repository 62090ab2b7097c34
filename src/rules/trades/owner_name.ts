import type { ById } from '@/utils/records';
import type { MemberRules, RosterRules } from '../league';

export type RostersById = ById<Pick<RosterRules, 'owner_id'>> | undefined;
export type MembersById = ById<MemberRules> | undefined;

/** Whose pick or money it is: the owner's name, or the team's number where it has none. */
export const getOwnerName = (rosterId: number, rosters: RostersById, members: MembersById) =>
  members?.[rosters?.[rosterId]?.owner_id ?? '']?.display_name || `Team ${rosterId}`;
