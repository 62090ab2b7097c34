/*
 * Checks the pick rules through the module's index, from the records that lines are kept in to
 * prices, entry limits, the slip, placed entries and sort orders. Inputs come from sample
 * builders, and a test overrides just the fields it turns on, so many expectations lean on the
 * samples' defaults, such as sport nba, game g1 and player 1. State is passed by hand: the record
 * or slip that one call returns goes into the next, which is how updates, pauses and second taps
 * are played through. Rules with many cases are tables, in which a row holds the input and the
 * expected answer.
 */
import { sampleLeg, sampleLine, sampleParlay } from '@/test/picks_samples';
import {
  calculatePayout,
  calculatePayoutForParlay,
  findSelectionFault,
  getBettingAmountPresets,
  getCancelContestEntryData,
  getInvalidLegLabel,
  getLineSortWagerType,
  getOddsForParlay,
  getUniqueIdForLineGroup,
  isCopyable,
  isLineGroupCorrelated,
  isLineGroupDisabledInArea,
  type LegLine,
  type LineGroup,
  type Parlay,
  type PickedLines,
  preProcessInGameLineGroups,
  preProcessLineGroups,
  preProcessParlayResults,
  preProcessPickPercentages,
  priceEntry,
  type SportLines,
  sortFilteredParlays,
  sortLinesLegsLineGroup,
  sortPlayersByLines,
  toggleLine,
  validateEntryAmount,
  validateLineGroup,
} from '.';

describe('the lines of a sport', () => {
  const KEY = getUniqueIdForLineGroup(sampleLine());
  // Called this way, the groups count as a whole answer, and a held line that they lack is
  // dropped. The `true` that `merge` passes makes them a batch laid over what is held.
  const load = (groups: LineGroup[], held?: SportLines) => preProcessLineGroups(groups, held);
  const merge = (groups: LineGroup[], held?: SportLines) =>
    preProcessLineGroups(groups, held, true);

  // Times are compared line by line: against a held 7, an update of 5 changes nothing in either
  // mode although its value differs, while 8 goes through.
  it('are never put back in time', () => {
    const held = load([sampleLine({ updated_at: 7 })]);
    expect(load([sampleLine({ updated_at: 5, value: 9 })], held)).toEqual(held);
    expect(merge([sampleLine({ updated_at: 5, value: 9 })], held)).toEqual(held);
    expect(merge([sampleLine({ updated_at: 8, value: 9 })], held)).not.toEqual(held);
  });

  it('lose what a whole answer lacks, and keep what a batch does not name', () => {
    const other = sampleLine({ subject_id: '2' });
    const held = load([sampleLine(), other]);
    expect(Object.keys(load([other], held).lineGroupsMap)).toEqual([
      getUniqueIdForLineGroup(other),
    ]);
    // `toBe` asks for the same object, so a line that the batch doesn't name may not even be
    // copied.
    expect(
      merge([sampleLine({ updated_at: 2 })], held).lineGroupsMap[getUniqueIdForLineGroup(other)],
    ).toBe(other);
  });

  // A closed line that arrives in a batch stays in `lineGroupsMap` with its status, but its key
  // leaves the player's list. A player left without keys loses his entry altogether, hence `{}`
  // and not an empty list. A whole answer that has the line closed removes it from both.
  it('keep a closed line out of its player’s list until it opens again', () => {
    const closed = merge([sampleLine({ updated_at: 2, status: 'closed' })], load([sampleLine()]));
    expect(closed.lineGroupsMap[KEY].status).toBe('closed');
    expect(closed.lineGroupsByPlayerIdMap).toEqual({});
    expect(load([sampleLine({ updated_at: 3, status: 'closed' })], closed).lineGroupsMap).toEqual(
      {},
    );
    const opened = merge([sampleLine({ updated_at: 3 })], closed);
    expect(opened.lineGroupsByPlayerIdMap).toEqual({ 1: [KEY] });
  });

  it('begin with the player’s next game, also after a pause', () => {
    const lines = ['today', 'tomorrow'].map((game_id) => sampleLine({ game_id }));
    const keys = lines.map(getUniqueIdForLineGroup);
    const another = sampleLine({ subject_id: '2', game_id: 'today' });
    const held = load([another, ...lines]);
    const closed = merge([sampleLine({ game_id: 'today', updated_at: 2, status: 'closed' })], held);
    const reopened = [sampleLine({ game_id: 'today', updated_at: 3 })];
    // The pause is played in two ways: today's line is still held as closed, or a whole answer has
    // dropped it. In the second, the other player's line is what still mentions the game `today`.
    // Simply appending the reopened line would put it after tomorrow's and fail here.
    for (const paused of [closed, load([another, lines[1]], closed)]) {
      expect(merge(reopened, paused).lineGroupsByPlayerIdMap[1]).toEqual(keys);
    }
  });

  it('keep their popularity, and the record itself when nothing has changed', () => {
    const popular = sampleLine({ pick_stats: { popularity: 4 } });
    const held = load([popular]);
    expect(merge([sampleLine({ updated_at: 2 })], held).lineGroupsMap[KEY].pick_stats).toEqual({
      popularity: 4,
    });
    // The spread makes an equal copy, yet the held object itself has to come back. `toEqual` would
    // not notice if the copy had taken its place.
    expect(load([{ ...popular }], held).lineGroupsMap[KEY]).toBe(popular);
  });

  // An unknown sport, a wager type that doesn't belong to the sport and a null in the list are
  // passed over without an error. An answer that is no list at all leaves the held record in
  // place, as the same object.
  it('hold only what the app can show', () => {
    const strange = [sampleLine({ sport: 'chess' }), sampleLine({ wager_type: 'outs' })];
    expect(load([...strange, null as never]).lineGroupsMap).toEqual({});
    const held = load([sampleLine()]);
    expect(preProcessLineGroups({ message: 'Down' }, held)).toBe(held);
    expect(preProcessInGameLineGroups([sampleLine()], {}, true, ['nfl'])).toEqual({});
    // The key is wrapped in a list so that `toHaveProperty` takes it as one name and not as a
    // path.
    expect(preProcessInGameLineGroups([sampleLine()], {}, true, ['nba'])).toHaveProperty([KEY]);
  });

  // Two overs fail, and so do an over and an under with different values. A single option passes
  // when its outcome type is `winner`, which has no opposite side.
  it('have two sides of one value', () => {
    const group = sampleLine();
    const [over, under] = group.options;
    expect(validateLineGroup(group)).toBe(true);
    expect(validateLineGroup({ ...group, options: [over, over] })).toBe(false);
    expect(validateLineGroup({ ...group, options: [over, { ...under, outcome_value: 3 }] })).toBe(
      false,
    );
    expect(validateLineGroup({ ...group, options: [{ ...over, outcome_type: 'winner' }] })).toBe(
      true,
    );
  });
});

// Given a week, the same record is filed twice: first under a key with the week in the place of
// the game, then under the usual one.
it('files shares by game, and also by week where there is one', () => {
  const { sport, season, season_type, game_id, subject_type, subject_id } = sampleLine();
  const pick_percentage = { over: 60, under: 40 };
  const record = { sport, season, season_type, game_id, subject_type, subject_id, pick_percentage };
  const byGame = 'nba__2026__regular__g1__player__1';
  expect(preProcessPickPercentages([record])).toEqual({ [byGame]: [record] });
  expect(Object.keys(preProcessPickPercentages([record], 7))).toEqual([
    'nba__2026__regular__7__player__1',
    byGame,
  ]);
});

// A result that equals the line wins for either side, as the first two rows show with 20.5 on
// 20.5. Text that isn't a number, such as `dnp`, leaves the pick without a result.
it.each([
  ['under', '20.5', 'won'],
  ['over', '20.5', 'won'],
  ['over', '20', 'lost'],
  ['over', 'dnp', undefined],
] as const)('grades %s 20.5 with a result of %s as %s', (outcome, recorded_result, result) => {
  const leg = sampleLeg();
  const line = { ...leg.line!, outcome, metadata: { recorded_result } };
  // The return value is ignored, because the grade is written into the `line` object passed in.
  // The recorded result beside it has to stay the text it was.
  preProcessParlayResults(sampleParlay({ legs: [{ ...leg, line }] }));
  expect(line).toHaveProperty('metadata.recorded_result', recorded_result);
  expect((line as { result?: string }).result).toBe(result);
});

describe('lines that go together', () => {
  type Line = [wager_type: string, position: string, team: string, playerId?: string];
  // Without an id of its own, a line gets one made of position, team and wager type, so two
  // different lines belong to two players. Rows that need one player twice, or two alike, give the
  // ids themselves.
  const isCorrelated = (sport: string, candidate: Line, selected: Line) => {
    const [first, second] = [candidate, selected].map(
      ([wager_type, position, team, id = `${position} ${team} ${wager_type}`]) => ({
        group: sampleLine({ sport, wager_type, subject_id: id }),
        player: { player_id: id, position, team },
      }),
    );
    // The candidate's player is handed over directly, so the map holds just the selected one, who
    // has to be found by sport and id.
    const players = { [sport]: { [second.player.player_id]: second.player } };
    return isLineGroupCorrelated(first.group, first.player, [second.group], players);
  };

  it.each<[string, Line, Line, boolean]>([
    ['mlb', ['fantasy_points', 'SP', 'A'], ['fantasy_points', 'C', 'B'], true],
    ['mlb', ['strike_outs', 'SP', 'A'], ['hits', 'C', 'A'], false],
    ['mlb', ['runs', 'C', 'A'], ['rbis', 'SS', 'A'], true],
    ['nfl', ['fantasy_points', 'QB', 'A'], ['fantasy_points', 'WR', 'A'], true],
    ['nfl', ['fantasy_points', 'WR', 'A', '1'], ['fantasy_points', 'WR', 'A', '2'], false],
    ['nfl', ['receiving_yards', 'WR', 'A'], ['passing_yards', 'QB', 'A'], true],
    ['nfl', ['receiving_yards', 'WR', 'A'], ['passing_yards', 'QB', 'B'], false],
    ['nfl', ['receiving_yards', 'WR', 'A', '1'], ['receptions', 'WR', 'A', '1'], false],
    ['nba', ['turnovers', 'C', 'A'], ['blocks_and_steals', 'PG', 'B'], true],
    ['nba', ['turnovers', 'C', 'A'], ['blocks_and_steals', 'PG', 'A'], false],
    ['nhl', ['saves', 'G', 'A'], ['shots', 'C', 'B'], true],
    ['chess', ['points', 'C', 'A'], ['points', 'C', 'B'], false],
  ])('%s: %j with %j is %s', (sport, candidate, selected, expected) => {
    expect(isCorrelated(sport, candidate, selected)).toBe(expected);
  });
});

// Where no wager type is named, `sortPlayersByLines` takes 0 as the value of the main line, so
// such players tie on that key.
it.each([
  ['mlb', 'C', 'total_bases'],
  ['mlb', 'RP', 'outs'],
  ['nfl', 'RB', 'rushing_yards'],
  ['cfb', 'TE', 'receiving_yards'],
  ['nfl', 'DEF', undefined],
  ['cbb', 'anything', 'points'],
  ['nhl', 'C', undefined],
])('orders players of %s at %s by %s', (sport, position, wagerType) => {
  expect(getLineSortWagerType(sport, position)).toBe(wagerType);
});

describe('the price of an entry', () => {
  // Traced for the second row: 1.1 three times is 1.331, cut to 13 tenths; 13 × 101 cents / 10 is
  // 131.3, rounded to 131 cents. Eight times 1.9 is about 170, which the cap brings down to 100.
  it.each([
    // 1.85 × 1.85 = 3.4225, of which the one decimal that is shown counts.
    [[1.85, '1.85'], 10, 3.4, 34],
    [[1.1, 1.1, 1.1], 1.01, 1.3, 1.31],
    // In floating point 2.3 × 3 falls short of 6.9.
    [[2.3, 3], '20', 6.9, 138],
    [Array(8).fill(1.9), 500, 100, 50_000],
    [[], 10, 0, 0],
  ])('%j for $%s is %sx and $%s', (multipliers, amount, multiplier, payout) => {
    expect(priceEntry(multipliers, amount)).toEqual({ multiplier, payout });
    // The multiplier as shown, priced again by itself, must give the same payout, so that the two
    // ways to a sum never differ by a cent.
    expect(calculatePayout(multiplier, amount)).toBe(payout);
  });

  // With 5 and 6, the 5 meets its equal and stays. For 6 the nearest is that same 5, which is a
  // recent amount and may not be replaced, so 10 gives way. In the last case the first five
  // amounts count, and the sixth, 1, is dropped before sorting.
  it('offers the user’s own amounts in place of the nearest usual ones', () => {
    expect(getBettingAmountPresets('BP', [7])).toEqual([1, 7, 10, 20, 100, 'OTHER']);
    expect(getBettingAmountPresets('BP', [6, 5])).toEqual([1, 5, 6, 20, 100, 'OTHER']);
    expect(getBettingAmountPresets('HEP', [9, 8, 7, 6, 2, 1])).toEqual([2, 6, 7, 8, 9, 'OTHER']);
  });

  // The balance is 20. An amount of 30 breaks both the promotion's limit of 25 and the balance,
  // and the limit is reported; with a plain line the balance is what remains. Exactly 20 passes,
  // since a bound itself is still allowed.
  it('refuses amounts with the first reason that applies', () => {
    const promoted = sampleLine({ line_type: 'line_promotion' });
    const promotions = {
      nba: { [getUniqueIdForLineGroup(promoted)]: { ...promoted, amount_limit: 25 } },
    };
    const check = (amount: string, groups = [promoted], tier?: string) =>
      validateEntryAmount('all_in', amount, 20, groups, promotions, {}, tier);
    expect(check('ten')).toBe('Entry amount must be a number');
    expect(check('4', [], 'HEP')).toBe('Minimum entry amount: $5');
    expect(check('30')).toBe('Maximum entry amount: $25');
    expect(check('30', [sampleLine()])).toBe('Entry amount exceeds balance');
    expect(check('20')).toBeUndefined();
  });

  it('leaves only fantasy points to the states that allow no more', () => {
    const place = { state: 'CO', country: 'US' };
    expect(isLineGroupDisabledInArea(sampleLine(), place)).toBe(true);
    expect(isLineGroupDisabledInArea(sampleLine({ wager_type: 'fantasy_points' }), place)).toBe(
      false,
    );
    expect(isLineGroupDisabledInArea(sampleLine(), { state: 'TX' })).toBe(false);
  });
});

describe('a tap on a line', () => {
  const EMPTY: PickedLines = { lineGroupsMap: {}, lineIdsMap: {} };
  // A tap that is refused or means nothing returns no slip, so the old one is handed on. Tests
  // about refusals therefore call `toggleLine` directly. The option lets setups go past the payout
  // warning.
  const pick = (slip: PickedLines, group: LineGroup, outcome: 'over' | 'under' = 'over') =>
    toggleLine(slip, group, outcome, { isOverCapAllowed: true })?.slip ?? slip;
  const fill = (count: number) =>
    Array.from({ length: count }, (_, index) => sampleLine({ subject_id: `${index + 1}` })).reduce(
      (slip, group) => pick(slip, group),
      EMPTY,
    );

  // The other side, or another wager type of the same player, replaces the pick. The last tap
  // starts from `over`, not from `under`, because only the side already chosen is taken off.
  it('keeps one line a player, and takes it off the second time', () => {
    const over = pick(EMPTY, sampleLine());
    const under = pick(over, sampleLine(), 'under');
    expect(Object.values(under.lineIdsMap)).toEqual([sampleLine().options[1].line_id]);
    const rebounds = pick(under, sampleLine({ wager_type: 'rebounds' }));
    expect(Object.keys(rebounds.lineGroupsMap)).toEqual(['g1_rebounds_over_under_player_1']);
    expect(pick(over, sampleLine())).toEqual(EMPTY);
  });

  it('refuses a ninth player, but not another line of one of the eight', () => {
    const full = fill(8);
    expect(toggleLine(full, sampleLine({ subject_id: '9' }), 'over')).toEqual({ refusal: 'full' });
    const changed = pick(full, sampleLine({ wager_type: 'assists' }));
    expect(Object.keys(changed.lineIdsMap)).toHaveLength(8);
  });

  // The refusal is a warning that can be overruled: `pick` allows going over the cap, and then the
  // same line is added.
  it('warns before a line that can’t raise the payout', () => {
    const dear = pick(fill(1), sampleLine({ subject_id: '2', multipliers: [60, 60] }));
    const more = sampleLine({ subject_id: '3' });
    expect(toggleLine(dear, more, 'over')).toEqual({ refusal: 'max_payout' });
    expect(pick(dear, more).lineIdsMap).not.toEqual(dear.lineIdsMap);
  });

  // `undefined` differs from a refusal: there is nothing to tell the user.
  it('means nothing where the line lacks that side', () => {
    expect(toggleLine(EMPTY, { ...sampleLine(), options: [] }, 'over')).toBeUndefined();
  });
});

describe('an entry', () => {
  const created = 1_000_000;
  const legAt = (start_time: number, status = 'pre_game') =>
    sampleLeg({ line: { ...sampleLeg().line!, score: { start_time, status } } });
  // The moment is passed in as milliseconds after `created`, so the result doesn't hang on the
  // clock.
  const cancelable = (parlay: Partial<Parlay>, seconds: number) =>
    getCancelContestEntryData(sampleParlay({ created, ...parlay }), created + 1000 * seconds);

  // The window ends at 300 seconds exactly: at 299 one second is left, at 300 none. The first game
  // is 9e6 ms, or two and a half hours, away, so it plays no part in that; the last two checks lie
  // well inside the window and fail because of the game.
  it('can be taken back for five minutes, unless a game has begun', () => {
    const legs = [legAt(created + 9e6)];
    expect(cancelable({ legs }, 299)).toMatchObject({ isAllowCancel: true, cancelSecondsLeft: 1 });
    expect(cancelable({ legs }, 300)).toMatchObject({ isAllowCancel: false, cancelSecondsLeft: 0 });
    expect(cancelable({ legs: [legAt(created - 1)] }, 1).isAllowCancel).toBe(false);
    expect(cancelable({ legs: [legAt(created + 1, 'in_game')] }, 9).isAllowCancel).toBe(false);
  });

  it('can be copied until a game begins, also while that has no hour', () => {
    // `isCopyable` is given no moment, so the start has to lie ahead of the real clock.
    const later = Date.now() + 9e6;
    const isOffered = (score: LegLine['score']) => {
      const leg = sampleLeg({ line: { ...sampleLeg().line!, score } });
      return isCopyable(sampleParlay({ legs: [leg], display_data: { type: 'classic' } }));
    };
    expect(isOffered({ status: 'pre_game', start_time: later })).toBe(true);
    expect(isOffered({ status: 'pre_game', start_time: 1 })).toBe(false);
    expect(isOffered({ status: 'pre_game' })).toBe(true);
    expect(isOffered({ status: 'in_game' })).toBe(false);
  });

  it('is paid by its own price, or else by the odds tables', () => {
    const legs = ['g1', 'g1', 'g2'].map((game_id, index) =>
      sampleLine({ game_id, subject_id: `${index}` }),
    );
    // The outer key is the number of picks, the inner one the number of different games: three
    // picks in g1 and g2 read 5. A canceled pick is left out first, so the next case looks up two
    // picks.
    const allInOddsMap = { 3: { 2: 5 }, 2: { 1: 2.5 } };
    expect(getOddsForParlay({ legs, allInOddsMap })).toBe(5);
    const canceled = { ...sampleLeg(), status: 'canceled' };
    const open = [sampleLeg(), sampleLeg()];
    expect(getOddsForParlay({ legs: [...open, canceled], allInOddsMap })).toBe(2.5);
    const oddsOf = (parlay: Partial<Parlay>) => getOddsForParlay({ parlay: sampleParlay(parlay) });
    // The stored multiplier doesn't include the stake, so 1 is added: 3.456 is cut to 3.4 and pays
    // 34 on 10. A multiplier of 0 on a won entry thus still gives 1.
    const unpriced = { multiplier: 2.456, currency_amount: 10, max_payout: null };
    expect(oddsOf(unpriced)).toBe(3.4);
    expect(calculatePayoutForParlay(sampleParlay(unpriced))).toBe(34);
    expect(oddsOf({ multiplier: 2, max_multiplier: 6.4, max_payout: 64 })).toBe(6.4);
    const display_data = { type: 'classic' };
    expect(oddsOf({ status: 'won', multiplier: 0, display_data })).toBe(1);
  });

  it.each([
    ['canceled', { recorded_result: 'dns' }, 'DNS'],
    ['canceled', { correction: 'fixed' }, 'VOIDED'],
    ['canceled', undefined, 'CANCEL'],
    ['pushed', undefined, 'PUSHED'],
    ['won', { recorded_result: '3' }, ''],
  ])('labels a %s pick with %j "%s"', (status, metadata, label) => {
    const line = { ...sampleLeg().line!, metadata };
    expect(getInvalidLegLabel({ line_id: '1', status, line })).toBe(label);
  });

  // By team alone `late` would lead with A, so its place at the end shows that the start time
  // decides first. The subjects have no sport or position, and the sort must cope with that, since
  // it works out the ranks for each pick even when an earlier key settles the order.
  it('lists its picks by game, and then by team', () => {
    const leg = (line_id: string, start_time: number, team: string) =>
      sampleLeg({
        line_id,
        line: { ...sampleLeg().line!, score: { start_time }, subject: { team } },
      });
    const legs = [leg('late', 9, 'A'), leg('second', 5, 'Z'), leg('first', 5, 'B')];
    expect(sortLinesLegsLineGroup(legs).map(({ line_id }) => line_id)).toEqual([
      'first',
      'second',
      'late',
    ]);
  });

  // The live entry also has a pick still waiting, so one running game is enough. The header of the
  // settled entry is a formatted day, of which just the type is checked.
  it('stands among the live ones as soon as one of its games runs', () => {
    const parlays = [
      sampleParlay({ parlay_id: 'ahead', legs: [legAt(9)] }),
      sampleParlay({ parlay_id: 'live', legs: [legAt(9), legAt(1, 'in_game')] }),
      sampleParlay({ parlay_id: 'over', status: 'won' }),
    ];
    const read = (type: 'active' | 'completed') =>
      sortFilteredParlays(parlays, type).map((row) =>
        typeof row === 'string' ? row : row.parlay_id,
      );
    expect(read('active')).toEqual(['Live', 'live', 'Upcoming', 'ahead']);
    expect(read('completed')).toEqual([expect.any(String), 'over']);
  });
});

// `ALL` means no filter, so the players' own popularity decides: 9, 5, 1. With `points`, b scores
// 0 despite his 9, while a and c score the same from their equal lines and keep the order they
// came in.
it('puts players whose wanted line exists before all others', () => {
  const entry = (id: string, popularity: number, ...wagers: string[]) => ({
    id,
    popularity,
    lines: wagers.map((wager_type) => sampleLine({ subject_id: id, wager_type })),
  });
  const players = [entry('a', 1, 'points'), entry('b', 9, 'assists'), entry('c', 5, 'points')];
  const order = (wagerType?: string) =>
    sortPlayersByLines('nba', players, null, wagerType).map(({ id }) => id);
  expect(order('ALL')).toEqual(['b', 'c', 'a']);
  expect(order('points')).toEqual(['a', 'c', 'b']);
});

// Counts are checked before players, and players before teams: `1 1` also has one team, but is
// reported as the same player. For `1 2` to pass, the samples must put the two players on
// different teams.
it.each([
  ['1', 'too_few'],
  ['1 1', 'same_player'],
  ['1 2', undefined],
  ['1 2 3 4 5 6 7 8 9', 'too_many'],
])('an entry on the players %s has the fault %s', (ids, fault) => {
  const lines = ids.split(' ').map((id) => sampleLine({ subject_id: id }).options[0]);
  expect(findSelectionFault(lines)).toBe(fault);
});
