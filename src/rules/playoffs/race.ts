import type { LeagueSettings, RosterRules } from '../league';

/** Whether the league has reached its first playoff week; it stays so once the season is over. */
export const isInPlayoffs = ({ playoff_week_start: start, leg = 0 }: LeagueSettings = {}) =>
  !!start && leg >= start;

/** The present week counts as still to play; a match against the median is a game of its own. */
export function getGamesRemainingUntilPlayoffs(
  week: number,
  settings: LeagueSettings = {},
): number {
  const weeks = Math.max(0, (settings.playoff_week_start ?? 0) - week);
  return settings.league_average_match ? 2 * weeks : weeks;
}

interface TeamRecord {
  roster_id: number;
  wins?: number;
  ties?: number;
}

/**
 * The teams that are sure of one of the places: too few others can still draw level with them. The
 * rows are in the order of the standings, which decides among equals once there is nothing left to play.
 */
export function getClinchedPlayoffsMap(
  rows: readonly TeamRecord[] = [],
  places = 0,
  gamesRemaining = 0,
): Partial<Record<string, true>> {
  const winsOf = ({ wins = 0, ties = 0 }: TeamRecord) => wins + ties / 2;
  const countRivals = (row: TeamRecord) =>
    rows.filter((other) => other !== row && winsOf(other) + gamesRemaining >= winsOf(row)).length;
  const sure = gamesRemaining
    ? rows.filter((row) => countRivals(row) < places)
    : rows.slice(0, places);
  return Object.fromEntries(sure.map(({ roster_id }) => [roster_id, true]));
}

/** Of rosters in the order of the standings: each division's leader first, then the others. */
export function getSortedPlayoffSeedRostersInDivisions<
  Roster extends Pick<RosterRules, 'settings'>,
>(rosters: readonly Roster[] = []): Roster[] {
  const isLeader = (roster: Roster) => {
    const division = roster.settings?.division;
    return !!division && rosters.find(({ settings }) => settings?.division === division) === roster;
  };
  return [...rosters.filter(isLeader), ...rosters.filter((roster) => !isLeader(roster))];
}
