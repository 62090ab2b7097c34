import { DIVISION_DEFAULT_AVATAR } from '@/constants/league';
import type { LeagueRules, RosterRules } from './types';

export interface DivisionData<Roster = RosterRules> {
  name?: string;
  avatar?: string;
  /** With null for each place that no team has taken. */
  members: (Roster | null)[];
}

/** Division 1 first; none for a league that has no divisions. */
export function getDivisionDataFromLeague<Roster extends RosterRules>(
  league: Pick<LeagueRules, 'settings' | 'metadata'> | undefined,
  rosters: readonly Roster[] | null | undefined,
): DivisionData<Roster>[] {
  const { divisions = 0, num_teams: teamCount = 0 } = league?.settings ?? {};
  if (!rosters) return [];
  return Array.from({ length: divisions }, (_, index) => {
    const number = index + 1;
    const members = rosters.filter((roster) => roster.settings?.division === number);
    const free = Math.max(0, Math.ceil(teamCount / divisions) - members.length);
    return {
      name: league?.metadata?.[`division_${number}`] || undefined,
      avatar: league?.metadata?.[`division_${number}_avatar`] || undefined,
      members: [...members, ...Array<null>(free).fill(null)],
    };
  });
}

/** Roster id → division. The teams are dealt out in turn, so that sizes differ by one at most. */
export const generateDivisions = (
  count: number,
  rosters: readonly Pick<RosterRules, 'roster_id'>[] = [],
): Record<string, number> =>
  Object.fromEntries(
    rosters.map(({ roster_id }, index) => [roster_id, (index % Math.max(1, count)) + 1]),
  );

/** The colour of a division without a picture. Only the letters of its name count. */
export function getDivisionDefaultAvatar(name = '') {
  const colors = Object.values(DIVISION_DEFAULT_AVATAR);
  const letters = [...name.replace(/[^a-z]/gi, '')];
  const hash = letters.reduce((sum, letter) => letter.charCodeAt(0) + (sum << 5) - sum, 0);
  return colors[Math.abs(hash) % colors.length];
}
