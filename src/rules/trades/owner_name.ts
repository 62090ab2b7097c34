import type { ById } from '@/utils/records';
import type { MemberRules, RosterRules } from '../league';
import { getOwnerLabel } from '../teams/team_texts';

export type RostersById = ById<Pick<RosterRules, 'owner_id'>> | undefined;
export type MembersById = ById<MemberRules> | undefined;

/** Whose pick or money it is. */
export const getOwnerName = (rosterId: number, rosters: RostersById, members: MembersById) =>
  getOwnerLabel(members?.[rosters?.[rosterId]?.owner_id ?? ''], rosterId);
