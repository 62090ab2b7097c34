import type { LeagueUser, Roster } from '@/state/league';

/** What a team is called: its own name, else its owner's, else its number. */
export const getTeamName = (owner: LeagueUser | undefined, rosterId: number | undefined) =>
  owner?.metadata?.team_name || `Team ${owner?.display_name || (rosterId ?? '')}`;

export const getTeamAvatar = (owner: LeagueUser | undefined) =>
  owner?.metadata?.avatar || owner?.avatar;

/** "7-5", or "7-5-1" after a tie; nothing for a team that has no record. */
export function getRecordText(roster: Roster | undefined): string {
  if (!roster?.settings) return '';
  const { wins = 0, losses = 0, ties = 0 } = roster.settings;
  return [wins, losses, ...(ties ? [ties] : [])].join('-');
}
