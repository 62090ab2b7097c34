/*
 * Checks which differences between a league record and an earlier summary count as a change.
 */
import { compareLeagueData, getLeagueData } from './league_data';

const league = {
  status: 'in_season',
  roster_positions: ['QB'],
  settings: { leg: 3, playoff_teams: 6 },
};

test('only a member that shapes the screens counts as a change', () => {
  const summary = getLeagueData(league);
  expect(summary).toEqual({
    status: 'in_season',
    rosterPositions: ['QB'],
    leg: 3,
    playoffTeams: 6,
  });
  const changed = (next: object) => compareLeagueData(next, summary).dataChanged;
  // `name` is not among the summary's sources, and the new `roster_positions` array has equal
  // contents, so neither counts.
  expect(changed({ ...league, name: 'New name', roster_positions: ['QB'] })).toBe(false);
  expect(changed({ ...league, settings: { ...league.settings, playoff_teams: 8 } })).toBe(true);
  // `toBe` asks for the same object: the selector returns its stored result while both arguments
  // stay the same.
  expect(compareLeagueData(league, summary)).toBe(compareLeagueData(league, summary));
  expect(compareLeagueData(undefined, summary)).toEqual({
    leagueData: summary,
    dataChanged: false,
  });
});
