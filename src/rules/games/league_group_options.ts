/*
 * Builds the choices for narrowing a sport's games from the teams passed in: all games, then the
 * top 25 if some team is ranked, then the conferences. The keys must stay those that
 * `getIsSportFilterAppliedForScore` compares with.
 */
import {
  getDisplayNameForSportLeagueGroup,
  isSportWithLeagueGroups,
} from '@/constants/league_groups';
import type { Team } from '@/core/services';

export interface LeagueGroupOption {
  /** Missing for all games. */
  groupKey?: string;
  displayName: string;
}

const HIGHEST_DIVISIONS = ['FBS', 'D1'];

/** The parts of a sport that its games can be narrowed to. */
export function listLeagueGroups(sport: string, teams: readonly Team[]): LeagueGroupOption[] {
  const all = { displayName: `All ${sport.toUpperCase()}` };
  if (!isSportWithLeagueGroups(sport)) return [all];
  // Teams without a conference or outside the highest divisions add nothing, so a conference is
  // listed only if such a team belongs to it.
  const conferences = teams.flatMap(({ metadata }) =>
    metadata?.conference && HIGHEST_DIVISIONS.includes(metadata.division ?? '')
      ? metadata.conference
      : [],
  );
  const hasPoll = teams.some(({ metadata }) => metadata?.rank);
  // Conferences are sorted by key, not by the name shown.
  return [
    all,
    ...(hasPoll ? [{ groupKey: 'TOP-25', displayName: 'Top 25' }] : []),
    ...[...new Set(conferences)].sort().map((groupKey) => ({
      groupKey,
      displayName: getDisplayNameForSportLeagueGroup(sport, groupKey),
    })),
  ];
}
