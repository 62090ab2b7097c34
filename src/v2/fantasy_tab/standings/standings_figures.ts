import { getRemainingBudget, isFaabLeague } from '@/rules/waivers';
import type { League, Roster } from '@/state/league';

/** The server keeps the hundredths of a season's points apart. */
export const getSeasonPoints = ({ settings }: Roster, field: 'fpts' | 'fpts_against' | 'ppts') =>
  (settings?.[field] ?? 0) + (settings?.[`${field}_decimal`] ?? 0) / 100;

/** Where claims are bid for, what a team has left, with its place in line; else that place alone. */
export function getWaiverStanding(
  league: League,
  { settings }: Roster,
  { hidePlace = false } = {},
) {
  const place = settings?.waiver_position;
  if (!isFaabLeague(league.settings)) return { value: place ?? 0, text: `${place ?? '-'}` };
  const value = Math.max(0, getRemainingBudget(league.settings, settings));
  return { value, text: hidePlace || !place ? `$${value}` : `$${value} (${place})` };
}
