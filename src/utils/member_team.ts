/**
 * Picks the picture and name to show for a team: its own come first, then its member's. Without a
 * member both are left out, even if the team has its own.
 */
export interface TeamMetadata {
  team_avatar?: string | null;
  team_display_name?: string | null;
}

export interface TeamMember {
  user_avatar?: string | null;
  user_display_name?: string | null;
}

type MemberTeam = [team: TeamMetadata | null | undefined, member: TeamMember | null | undefined];

export function getTeamAvatar(...[team, member]: MemberTeam): string | undefined {
  // `||` lets an empty `team_avatar` give way to the member's too.
  return (member && (team?.team_avatar || member.user_avatar)) ?? undefined;
}

export function getTeamDisplayName(...[team, member]: MemberTeam): string {
  return member ? team?.team_display_name || `Team ${member.user_display_name ?? ''}` : '';
}

/** A team without a picture and a name of its own has its member's. */
export const getTeamAvatarAndDisplayName = (...given: MemberTeam) => ({
  teamAvatar: getTeamAvatar(...given),
  teamDisplayName: getTeamDisplayName(...given),
});
