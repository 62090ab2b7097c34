/*
 * Checks the figures drawn from matchups: a week's median, the best possible lineup, a team's
 * averages and its season summary. Players are made from ids whose first two letters are their
 * position, and a line holds nothing but catches at one point each, so expected scores can be
 * added up by hand.
 */
import type { LegRules } from '../league';
import { getPlayerStatLookUpKey } from '../scoring';
import {
  calculateLeagueAverage,
  getAvgFPTS,
  getAvgStartSitAccuracy,
  getLeagueTeamSummary,
  getOptimalLineup,
} from '.';

/** A catch is a point. */
const scoring = { rec: 1 };
const line = (rec: number) => ({ stats: { rec } });
/**
 * 'RB1' becomes a player whose only position is RB.
 */
const playersOf = (ids: string[]) =>
  Object.fromEntries(
    ids.map((id) => [
      id,
      { player_id: id, position: id.slice(0, 2), fantasy_positions: [id.slice(0, 2)] },
    ]),
  );

// The extra fields go to the first team only. With four teams the median is the mean of the middle
// two: 20 and 25 give 22.50. The commissioner's 0 turns 50, 40, 20 into 0, 40, 20, hence 20.00; if
// the 0 were taken for missing, the result would be 40.00. In the last row the 500 is ignored,
// because no starter has scored yet.
test.each<[string, number[], Partial<LegRules>, string]>([
  ['an odd number', [10, 40, 20], {}, '20.00'],
  ['an even number', [10, 40, 20, 25], {}, '22.50'],
  ['no teams', [], {}, '0.00'],
  ['the server’s points', [10, 40, 20], { points: 30 }, '30.00'],
  ['a commissioner’s', [10, 40, 20], { points: 30, custom_points: 25.5 }, '25.50'],
  ['a commissioner’s 0', [50, 40, 20], { points: 50, custom_points: 0 }, '20.00'],
  ['projections before anybody has scored', [0, 0, 0], { points: 500 }, '101.00'],
])('the median of %s', (_case, scores, firstLeg, median) => {
  const place = { sport: 'nfl', season: '2026', seasonType: 'regular', week: 3 };
  // Projections are 100, 101, 102 and so on, far from the real scores, so a mix-up of the two
  // shows in the median.
  const lines = scores.flatMap((points, id) => [
    [getPlayerStatLookUpKey({ ...place, playerId: `p${id}`, category: 'stat' }), line(points)],
    [getPlayerStatLookUpKey({ ...place, playerId: `p${id}`, category: 'proj' }), line(100 + id)],
  ]);
  const legs = scores.map((_, id) => ({
    roster_id: id,
    starters: [`p${id}`, '0'],
    ...(id === 0 && firstLeg),
  }));
  const league = { ...place, scoring_settings: scoring };
  expect(calculateLeagueAverage(league, 3, legs, Object.fromEntries(lines))).toBe(median);
});

// No lines are passed, so a median taken from them would be 0.00.
test('where single games or champions decide, the median is that of the legs’ own points', () => {
  const legs = [30, 10, 50].map((points, id) => ({ roster_id: id, starters: [`p${id}`], points }));
  for (const sport of ['nba', 'lcs']) {
    expect(calculateLeagueAverage({ sport, season: '2026', scoring_settings: {} }, 3, legs)).toBe(
      '30.00',
    );
  }
});

// RB1 and RB3 both have 9 points and RB3 is listed first on the roster, yet RB1 is chosen because
// he started. RB4's 50 points are in the reserve. Nobody can fill TE, so three slots yield two
// players with 9 + 20 = 29 points.
test('the best lineup prefers a starter to his equal, and leaves the reserve out', () => {
  const lines = { RB1: line(9), RB2: line(20), RB3: line(9), RB4: line(50), WR1: line(3) };
  const ids = ['RB3', 'RB1', 'RB2', 'RB4', 'WR1'];
  const slots = ['FLEX', 'RB', 'TE', 'BN', 'BN'];
  const starters = ['WR1', 'RB1', '0'];
  expect(
    getOptimalLineup('nfl', {}, scoring, slots, lines, playersOf(ids), ids, starters, ['RB4']),
  ).toEqual({ playerIds: ['RB1', 'RB2'], score: 29 });
});

describe('a season of a win, a loss and a week under way', () => {
  // Only the first player starts; the others sit on the bench.
  const leg = (roster_id: number, points: number, players: string[]) => ({
    roster_id,
    matchup_id: 1,
    points,
    max_points: 25,
    players,
    starters: [players[0]],
    player_map: playersOf(players),
  });
  const week = (own: number, other: number) => ({
    1: leg(1, own, ['RB1', 'WR1']),
    2: leg(2, other, ['TE1']),
  });
  const legs = { 1: week(10, 5), 2: week(20, 30), 3: week(3, 3) };

  test('averages count the finished weeks', () => {
    // (10 + 20) / 2 = 15; the last week of 2 keeps the third week's 3 points out.
    expect(getAvgFPTS(legs, 1, 2)).toEqual({ avgFpts: 15 });
    // 30 points scored out of 2 × 25 possible are 60 percent.
    expect(getAvgStartSitAccuracy(legs, 1, 2)).toEqual({ avgStartSitAccuracy: 60 });
    expect(getAvgFPTS(undefined, 1)).toEqual({ avgFpts: undefined });
    expect(getAvgStartSitAccuracy(undefined, 1)).toEqual({ avgStartSitAccuracy: undefined });
  });

  test('the summary', () => {
    const lines = { RB1: { 1: line(10), 2: line(20) }, WR1: { 2: line(4) }, TE1: { 1: line(5) } };
    // The highest matchup has 10 points and not 20, because the week with 20 was lost. The tied
    // third week adds neither a win nor a loss, and without lines for it no player gets points
    // from it.
    expect(getLeagueTeamSummary('nfl', 1, legs, lines, scoring)).toMatchObject({
      highestMatchup: { me: { points: 10 } },
      lowestMatchup: { me: { points: 3 } },
      pointsAgainstByPosition: { TE: [5] },
      pointsAgainstByTeam: { 2: [5, 30, 3] },
      playerTotals: { RB1: { points: [10, 20], stat: { rec: 30 } } },
      playerRecord: { RB1: { wins: 1, losses: 1 } },
      benchPoints: { 2: [{ points: 20 }, { points: 4 }] },
      pointTotalsByPosition: { RB: 30 },
    });
  });
});
