import { KEYS, localize } from '@/core/localisation';
import type { TeamMetadata } from '@/utils/member_team';
import type { ById } from '@/utils/records';
import type { MemberRules, RosterRules } from '../league';

const nameAfter = (team: string | number) => localize(KEYS.leagueTeamItem.header, { team });

/** What a team is called: its own name, else its owner's, else its number. */
export const getTeamName = (owner: MemberRules | undefined, rosterId: number | undefined) =>
  owner?.metadata?.team_name || nameAfter(owner?.display_name || (rosterId ?? ''));

/** Whose a team is: its owner's name, or its number where it has none. */
export const getOwnerLabel = (owner: MemberRules | undefined, rosterId: number) =>
  owner?.display_name || nameAfter(rosterId);

export const getTeamAvatar = (owner: MemberRules | undefined) =>
  owner?.metadata?.avatar || owner?.avatar;

/** The name and the picture that a member has given his team; both missing where he gave none. */
export function generateTeamMetadata(
  members: ById<MemberRules> | undefined,
  userId: string | null | undefined,
): TeamMetadata {
  const metadata = members?.[userId ?? '']?.metadata;
  return { team_avatar: metadata?.avatar, team_display_name: metadata?.team_name };
}

type Count = number | null;

export const getFormattedTeamRecord = (
  wins?: Count,
  losses?: Count,
  ties?: Count,
  { hideZeroTies = false } = {},
) => [wins ?? 0, losses ?? 0, ...(hideZeroTies && !ties ? [] : [ties ?? 0])].join('-');

/** "7-5", or "7-5-1" after a tie; nothing for a team that has no record. */
export function getRecordText(roster: RosterRules | undefined): string {
  if (!roster?.settings) return '';
  const { wins, losses, ties } = roster.settings;
  return getFormattedTeamRecord(wins, losses, ties, { hideZeroTies: true });
}
