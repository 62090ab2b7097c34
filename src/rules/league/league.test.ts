import { type FirstRoundMatch, getPlayoffBracketConfiguration } from '../playoffs';
import { sortRostersByLeagueStanding } from '.';

test.each([
  [
    { wins: 5, losses: 4 },
    { wins: 4, fpts: 900 },
  ],
  [{ losses: 1 }, { losses: 2, ties: 3 }],
  [{ ties: 1 }, { fpts: 900 }],
  [{ fpts: 901 }, { fpts: 900, fpts_decimal: 99 }],
  [{ fpts_decimal: 1, waiver_position: 9 }, { waiver_position: 1 }],
  [{ waiver_position: 1, total_moves: 9 }, { waiver_position: 2 }],
  [{ total_moves: 3 }, { total_moves: 5 }],
  [{ wins: 1 }, undefined],
])('a team with %j stands above one with %j', (ahead, behind) => {
  const [leader] = sortRostersByLeagueStanding([{ settings: behind }, { settings: ahead }]);
  expect(leader.settings).toBe(ahead);
});

test('teams stay in their order where the moves of one aren’t known', () => {
  const teams = [{ settings: { total_moves: 3 } }, { settings: {} }];
  expect(sortRostersByLeagueStanding(teams)).toEqual(teams);
});

test('a league is ranked by record, then by points down to the hundredths', () => {
  const roster = (roster_id: number, settings?: Record<string, number>) => ({
    roster_id,
    settings,
  });
  const rosters = [
    roster(1),
    roster(2, { wins: 5, losses: 5, fpts: 900, fpts_decimal: 9 }),
    roster(3, { wins: 5, losses: 5, fpts: 900, fpts_decimal: 50 }),
    roster(4, { wins: 5, losses: 4, ties: 1, fpts: 100 }),
  ];
  expect(sortRostersByLeagueStanding(rosters).map(({ roster_id }) => roster_id)).toEqual([
    4, 3, 2, 1,
  ]);
});

test.each([
  [6, 6, 0, '1-bye 4-5 2-bye 3-6', '12-bye 9-8 11-bye 10-7'],
  [4, 4, 1, '1-4 2-3', '5-8 6-7'],
  [2, 0, 0, '1-2', ''],
])('%i playoff teams and %i others of type %i play %s and %s', (teams, others, type, ...rounds) => {
  const settings = { num_teams: 12, playoff_teams: teams, playoff_type: type };
  const { upper, lower } = getPlayoffBracketConfiguration(settings, others)!;
  const describe = (matches: FirstRoundMatch[]) =>
    matches.map(({ topRank, bottomRank }) => `${topRank}-${bottomRank ?? 'bye'}`).join(' ');
  expect([upper, lower].map(describe)).toEqual(rounds);
});
