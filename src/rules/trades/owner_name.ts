import type { ById } from '@/utils/records';
import type { MemberRules, RosterRules } from '../league';
import { getOwnerLabel } from '../teams/team_texts';

export type RostersById = ById<Pick<RosterRules, 'roster_id' | 'owner_id'>> | undefined;
export type MembersById = ById<MemberRules> | undefined;

/** Whose team, pick or money it is. The teams of one owner are told apart by their numbers. */
export function getOwnerName(rosterId: number, rosters: RostersById, members: MembersById) {
  const ownerId = rosters?.[rosterId]?.owner_id ?? '';
  const owner = members?.[ownerId];
  const ownsSeveral =
    !!owner && Object.values(rosters ?? {}).filter((team) => team?.owner_id === ownerId).length > 1;
  return `${getOwnerLabel(owner, rosterId)}${ownsSeveral ? ` #${rosterId}` : ''}`;
}
