/*
 * Pins the playoff rules as the folder's index exports them: how brackets are drawn and previewed,
 * which weeks belong together, who has clinched, how divisions change the seeding and when there
 * is a champion. Drawn matches and preview boxes are boiled down to short strings, so that an
 * expected value shows order, pairing and place at once. The tests share no state; each builds its
 * own plain settings and rows.
 */
import {
  drawPlayoffBrackets,
  getBracketWinner,
  getClinchedPlayoffsMap,
  getGamesRemainingUntilPlayoffs,
  getPartnerWeek,
  getPreviewBracketRounds,
  getSortedPlayoffSeedRostersInDivisions,
  getWeeksOfMatchup,
  type PlayoffBracketMatch,
  type PreviewMatchup,
} from '.';

/**
 * A seed if the side has one, otherwise `w2` or `l2` for the winner or the loser of match 2.
 */
const side = (seed?: number | null, from?: PlayoffBracketMatch['t1_from']) =>
  seed ?? (from?.w ? `w${from.w}` : `l${from?.l}`);

// A token reads `round:side-side`, with `#place` where the match decides one. Match numbers follow
// from the order of the tokens, so `w1` is the winner of the first. Seven teams leave three losers
// in round 1: `l1` sits out round 2 and then meets `w6` for fifth place.
test.each([
  [2, '1:1-2#1'],
  [4, '1:1-4 1:2-3 2:w1-w2#1 2:l1-l2#3'],
  [5, '1:4-5 2:1-w1 2:2-3 3:w2-w3#1 3:l2-l3#3'],
  [6, '1:4-5 1:3-6 2:1-w1 2:2-w2 2:l1-l2#5 3:w3-w4#1 3:l3-l4#3'],
  [7, '1:4-5 1:2-7 1:3-6 2:1-w1 2:w2-w3 2:l2-l3 3:w4-w5#1 3:l4-l5#3 3:l1-w6#5'],
])('the bracket of %d teams', (playoff_teams, expected) => {
  const matches = drawPlayoffBrackets({ playoff_teams, num_teams: 12 }).bracket.map(
    ({ r, t1, t2, t1_from, t2_from, p }) =>
      `${r}:${side(t1, t1_from)}-${side(t2, t2_from)}${p ? `#${p}` : ''}`,
  );
  expect(matches.join(' ')).toBe(expected);
});

test('the preview shows byes, placement games, and losers moving on in the toilet bowl', () => {
  const read = (rounds: PreviewMatchup[][]) =>
    rounds.map((round) =>
      round.map((box) => box.headerText ?? `${box.team1.text}/${box.team2.text}`),
    );
  // Six of ten teams leave four for the toilet bowl. They are seeded from the bottom as 10, 9, 8,
  // 7, so 10 meets 7 and 9 meets 8; its match for place 3 is headed 10 - 3 = 7th.
  const { rounds, loserRounds } = getPreviewBracketRounds(15, 6, 0, 0, 0, 10);
  expect(read(rounds)).toEqual([
    ['Seed 1/BYE', 'Seed 4/Seed 5', 'Seed 2/BYE', 'Seed 3/Seed 6'],
    ['Seed 1/Winner', 'Seed 2/Winner', '5th Place'],
    ['🏆 Championship', '3rd Place'],
  ]);
  expect(read(loserRounds)).toEqual([
    ['Seed 10/Seed 7', 'Seed 9/Seed 8'],
    ['💩 King (Last Place)', '7th Place'],
  ]);
  expect(loserRounds[1][0].team1).toEqual({ text: 'Loser', description: '10 vs 7' });
});

// Four teams need two rounds. Type 1 from week 15 ends in week 14 + 2 + 1 = 17 and pairs 16 with
// 17; type 2 pairs 15 with 16 and 17 with 18.
test.each([
  [2, 15, [undefined, 16, 15, 18]],
  [1, 15, [undefined, undefined, 17, 16]],
  [0, 15, [undefined, undefined, undefined, undefined]],
  [2, 0, [undefined, undefined, undefined, undefined]],
])('round type %d from week %d pairs weeks 14 to 17 with %j', (type, start, partners) => {
  const settings = { playoff_round_type: type, playoff_week_start: start, playoff_teams: 4 };
  const league = { sport: 'nfl', season: '2026', settings };
  expect([14, 15, 16, 17].map((week) => getPartnerWeek(league, week))).toEqual(partners);
});

test('either week of a long final names both in their order, and one before it itself', () => {
  const settings = { playoff_round_type: 1, playoff_week_start: 15, playoff_teams: 4 };
  const league = { sport: 'nfl', season: '2026', settings };
  expect([15, 16, 17].map((week) => getWeeksOfMatchup(league, week))).toEqual([
    [15],
    [16, 17],
    [16, 17],
  ]);
});

// Two places are open. In week 14 one game is left: the third team can reach 7 wins, short of the
// second's 8. A median match makes that two games, the third can draw level at 8, and only the
// leader stays sure.
test.each([
  [15, 0, ['1', '2']],
  [14, 0, ['1', '2']],
  [14, 1, ['1']],
  [10, 0, []],
])('in week %d, with %d median matches, %j have clinched', (week, median, clinched) => {
  const rows = [10, 8, 6, 2].map((wins, index) => ({ roster_id: index + 1, wins }));
  const left = getGamesRemainingUntilPlayoffs(week, {
    playoff_week_start: 15,
    league_average_match: median,
  });
  expect(Object.keys(getClinchedPlayoffsMap(rows, 2, left))).toEqual(clinched);
});

test('after the last game the order decides who of two equal teams has clinched', () => {
  const rows = [8, 6, 6, 2].map((wins, index) => ({ roster_id: index + 1, wins }));
  // With a game left, both the leader and the other team on 6 wins count as rivals of team 2, too
  // many for two places.
  expect(getClinchedPlayoffsMap(rows, 2, 1)).toEqual({ 1: true });
  expect(getClinchedPlayoffsMap(rows, 2, 0)).toEqual({ 1: true, 2: true });
});

test('the leader of a weak division is seeded above better teams', () => {
  const rosters = [1, 1, 1, 2, 2].map((division, place) => ({ place, settings: { division } }));
  expect(getSortedPlayoffSeedRostersInDivisions(rosters).map(({ place }) => place)).toEqual([
    0, 3, 1, 2, 4,
  ]);
});

test('there is a champion once the final is decided', () => {
  const rosters = [{ roster_id: 2, owner_id: 'b', settings: { wins: 9 } }];
  const members = { b: { user_id: 'b', display_name: 'ben' } };
  const final = { r: 2, m: 3, p: 1 };
  // The first-round match has a winner but no `p`, so it must not be taken for the final.
  expect(getBracketWinner([{ r: 1, m: 1, w: 2 }, final], rosters, members)).toEqual({});
  expect(getBracketWinner([{ ...final, w: 2 }], rosters, members)).toMatchObject({
    roster_id: 2,
    wins: 9,
    display_name: 'ben',
  });
});
