/*
 * Reduces a league record to the values its screens depend on and tells whether they differ from
 * earlier ones. `getLeagueData` follows the paths in `SOURCES`, and `compareLeagueData` wraps it
 * in a memoized selector. The selector compares its arguments by reference, so a league must be
 * replaced, not changed in place, for a difference to be noticed.
 */
import isDeepEqual from 'fast-deep-equal';
import { createSelector } from 'reselect';

type Fields = Readonly<Record<string, unknown>>;
type LeagueLike = { settings?: object | null } & object;

/** What decides how a league's screens are laid out, with where the league record holds it. */
const SOURCES = {
  status: ['status'],
  sport: ['sport'],
  season: ['season'],
  seasonType: ['season_type'],
  rosterPositions: ['roster_positions'],
  previousLeagueId: ['previous_league_id'],
  draftId: ['draft_id'],
  leg: ['settings', 'leg'],
  playoffWeekStart: ['settings', 'playoff_week_start'],
  playoffTeams: ['settings', 'playoff_teams'],
  playoffRoundType: ['settings', 'playoff_round_type'],
  lastScoredLeg: ['settings', 'last_scored_leg'],
  pickTrading: ['settings', 'pick_trading'],
} as const;

export type LeagueData = { [Member in keyof typeof SOURCES]?: unknown };

/**
 * Null and undefined records read as undefined, so a league without `settings` needs no check of
 * its own.
 */
const readField = (record: unknown, field: string) =>
  (record as Fields | null | undefined)?.[field];

export function getLeagueData(league?: LeagueLike | null): LeagueData {
  // `reduce` starts at the league and goes one field deeper per step: `['settings', 'leg']` reads
  // `league.settings`, then its `leg`. Undefined values are dropped, while null, 0 and false stay.
  const members = Object.entries(SOURCES)
    .map(([member, path]) => [member, path.reduce<unknown>(readField, league)] as const)
    .filter(([, value]) => value !== undefined);
  return Object.fromEntries(members);
}

/** The summary of the league, and whether it differs from an earlier summary or league record. */
export const compareLeagueData = createSelector(
  [
    (league: LeagueLike | null | undefined) => league,
    (_league: LeagueLike | null | undefined, previous?: LeagueData | LeagueLike) => previous,
  ],
  (league, previous) => {
    // Without a league there is nothing to compare, so the earlier value is handed back as it
    // came.
    if (!league) return { leagueData: previous as LeagueData | undefined, dataChanged: false };
    const leagueData = getLeagueData(league);
    // A value counts as changed only if it matches neither the earlier member nor the same name
    // under the earlier `settings`. With 8 playoff teams against a summary holding 6, the second
    // lookup gives undefined, so both differ. With no earlier data, every value present counts as
    // changed.
    const hasChanged = ([member, value]: [string, unknown]) =>
      !isDeepEqual(value, readField(previous, member)) &&
      !isDeepEqual(value, readField(readField(previous, 'settings'), member));
    return { leagueData, dataChanged: Object.entries(leagueData).some(hasChanged) };
  },
);
