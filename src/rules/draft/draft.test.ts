import type { RootState } from '@/core/store';
import {
  checkIsMyTurnToDraft,
  checkIsMyTurnToDraft2,
  convertDraftSettingsToRosterPositions,
  type Draft,
  decorateWithPerGameAverage,
  formatPickTimerSeconds,
  getAuctionBudget,
  getDraftBoardBoxDirection,
  getDraftKeepersData,
  getDraftName,
  getDraftPicksTradedMap,
  getPickNumber,
  getPickTimerSettingText,
  getRosterCompletionMap,
  getRosterPositionsText,
  getSlotNumberFromPick,
  getSlotsByRoster,
  getTimeRemaining,
  getUserNextPick,
  getUserNextPickWithDraftPickTrading,
  layOutDraftboard,
} from '.';

const draftWith = (details: Partial<Draft> = {}): Draft => ({
  draft_id: 'd',
  type: 'snake',
  status: 'drafting',
  sport: 'nfl',
  season: '2026',
  season_type: 'regular',
  settings: { teams: 10, rounds: 15 },
  metadata: {},
  ...details,
});

const picksOf = (positions: string, more = {}) =>
  positions.split(' ').map((position, index) => ({
    pick_no: index + 1,
    player_id: `p${index + 1}`,
    metadata: { position, ...more },
  }));

const trade = (roster_id: number, round: number, owner_id: number, season = '2026') => ({
  roster_id,
  round,
  owner_id,
  season,
});

it.each([
  ['snake', 0, [3, 18, 23, 38, 43, 58]],
  ['snake', 3, [3, 18, 28, 33, 48, 53]],
  ['linear', 3, [3, 13, 23, 33, 43, 53]],
] as const)('gives slot 3 its picks in a %s draft reversing at %d', (type, reversal, picks) => {
  const settings = { reversal_round: reversal };
  expect(picks.map((_, round) => getPickNumber(2, round, 10, type, settings))).toEqual(picks);
  for (const pick of picks) expect(getSlotNumberFromPick(pick, 10, type, settings)).toBe(3);
  expect(getSlotNumberFromPick(0, 10, type, settings)).toBe(0);
});

it('points from each cell to the next pick', () => {
  const arrows = [0, 1].map((row) =>
    [0, 1, 2].map((column) => getDraftBoardBoxDirection(3, 2, row, column, 'snake', {})),
  );
  expect(arrows).toEqual([
    ['right', 'right', 'down'],
    [undefined, 'left', 'left'],
  ]);
});

it('finds the next pick, among traded ones the earliest', () => {
  const draft = draftWith();
  expect([14, 19, 150].map((pick) => getUserNextPick(pick, 3, draft))).toEqual([18, 23, -1]);
  const auction = draftWith({
    type: 'auction',
    settings: { teams: 12 },
    metadata: { nominating_slot: '9' },
  });
  expect([4, 11, 9].map((slot) => getUserNextPick(40, slot, auction))).toEqual([47, 42, 40]);

  const next = (...trades: ReturnType<typeof trade>[]) =>
    getUserNextPickWithDraftPickTrading(11, 3, draft, 3, trades, { 3: 2, 9: 8 });
  expect(next(trade(9, 2, 3))).toBe(12);
  expect(next(trade(3, 2, 9))).toBe(23);
  expect(next(trade(9, 2, 3, '2027'))).toBe(18);
});

it('knows a team’s slot by its owner, and once the draft has begun by the draft', () => {
  const rosters = ['ada', 'ben', null].map((owner_id, index) => ({
    roster_id: index + 1,
    owner_id,
  }));
  const slotsOf = (draft: Partial<Draft>) => getSlotsByRoster(draft, rosters);
  expect(slotsOf({ status: 'pre_draft', draft_order: { ben: 1 } })).toEqual({ 2: 1 });
  const order = { ben: 1, ada: 3 };
  expect(slotsOf({ status: 'pre_draft', draft_order: order })).toEqual({ 1: 3, 2: 1, 3: 2 });
  const metadata = { roster_ids: '3,1,2' };
  expect(slotsOf({ status: 'drafting', draft_order: { ben: 3 }, metadata })).toEqual({
    ...{ 1: 2, 2: 3, 3: 1 },
  });
});

describe('whose turn it is', () => {
  const state = {} as RootState;
  const rosters = [
    { roster_id: 7, owner_id: 'ada' },
    { roster_id: 8, owner_id: 'ben' },
    { roster_id: 9, owner_id: null },
  ];
  const byId = Object.fromEntries(rosters.map((roster) => [roster.roster_id, roster]));
  const running = draftWith({
    league_id: 'l',
    currentPickNumber: 1,
    draft_order: { ada: 1, ben: 2 },
    usersInDraft: [{ user_id: 'ada' }, { user_id: 'ben', user_display_name: 'Ben' }],
  });
  const onThird = { currentPickNumber: 3 };
  const overnight = { status: 'paused', metadata: { is_autopaused: 'TRUE' } } as const;

  it.each([
    ['the slot on the clock', {}, [], ['ada']],
    ['nobody while paused', { status: 'paused' }, [], []],
    ['the slot on the clock overnight', overnight, [], ['ada']],
    ['the holder of a traded pick', {}, [trade(7, 1, 8)], ['ben']],
    ['the holder of a pick whose team has lost its owner', onThird, [trade(9, 1, 8)], ['ben']],
    ['nobody when the holder has no owner', {}, [trade(7, 1, 9)], []],
    ['the slot, for a trade of another season', {}, [trade(7, 1, 8, '2027')], ['ada']],
    ['the nominator', { type: 'auction', metadata: { nominating_user_id: 'ben' } }, [], ['ben']],
  ] as const)('%s', (_name, details, trades, expected) => {
    const draft = { ...running, ...details };
    const onTurn = ['ada', 'ben'].filter((user) =>
      checkIsMyTurnToDraft(state, draft, { league_id: 'l' }, user, byId, trades),
    );
    expect(onTurn).toEqual(expected);
  });

  it('gives a traded pick of a mock draft to whoever sits there, not to the league’s member', () => {
    const member = (user_id: string) => ({ user_id, display_name: user_id });
    const mocked = {
      league: {
        leaguesMap: { l: { draft_id: 'real' } },
        usersInLeagueMap: { l: { ada: member('ada'), ben: member('ben') } },
      },
      draft: { draftsMap: { real: { draft_order: { ada: 1, ben: 2 } } } },
    } as unknown as RootState;
    const onTurn = (holderSlot: number) => {
      const metadata = { type: 'league_mock', league_id: 'l' };
      const draft_order = { ada: 1, ben: 3 };
      const mock = { ...running, league_id: null, metadata, draft_order };
      return ['ada', 'ben'].filter((user) =>
        checkIsMyTurnToDraft(mocked, mock, undefined, user, {}, [trade(1, 1, holderSlot)]),
      );
    };
    expect([onTurn(1), onTurn(2), onTurn(3)]).toEqual([['ada'], [], ['ben']]);
  });

  it('waits for the league, and in lists for the morning', () => {
    expect(checkIsMyTurnToDraft(state, running, {}, 'ada', byId, [])).toBe(false);
    expect(checkIsMyTurnToDraft2(state, running, 'ada', rosters, [])).toBe(true);
    expect(checkIsMyTurnToDraft2(state, { ...running, ...overnight }, 'ada', rosters, [])).toBe(
      false,
    );
  });

  it('writes the holder on the cell of the column that the pick came from', () => {
    const trades = [trade(7, 2, 8), trade(8, 2, 9)];
    expect(getDraftPicksTradedMap(state, running, byId, trades)).toMatchObject({
      1: { 0: { displayName: 'Ben' }, 1: { displayName: 'Team 3' } },
    });
  });
});

it('counts players towards their own slot, then a shared one, then beyond the limit', () => {
  const settings = { slots_rb: 2, slots_flex: 1, slots_bn: 5 };
  expect(getRosterCompletionMap('nfl', settings, picksOf('RB RB RB RB K'))).toEqual({
    RB: { filled: 3, slots: 2, drafted: 4 },
    FLEX: { filled: 1, slots: 1 },
    K: { filled: 1, drafted: 1 },
  });
  expect(convertDraftSettingsToRosterPositions('nfl', settings)).toEqual(['RB', 'WR', 'TE']);
});

it('lays a reversed round out by slot, without touching the picks', () => {
  const draftPicks = picksOf('QB RB WR TE').map((pick) => Object.freeze(pick));
  const [, second] = layOutDraftboard(draftWith({ settings: { teams: 3, rounds: 2 }, draftPicks }));
  expect(second).toMatchObject([
    { pick_no: 6, pickInRound: 3 },
    { pick_no: 5, pickInRound: 2 },
    { pick_no: 4, pickInRound: 1, pickRound: 2, player_id: 'p4' },
  ]);
});

it('keeps every row of the board that a new pick leaves alone', () => {
  const draftPicks = picksOf('QB RB WR');
  const settings = { teams: 2, rounds: 2 };
  const before = layOutDraftboard(
    draftWith({ settings, draftPicks: [...draftPicks.slice(0, 2), undefined, undefined] }),
  );
  const after = layOutDraftboard(draftWith({ settings, draftPicks }));
  expect(after[0]).toBe(before[0]);
  expect(after[1]).not.toBe(before[1]);
});

it('lays an auction out by roster spot, with further rows for who finds none', () => {
  const board = layOutDraftboard(
    draftWith({
      type: 'auction',
      settings: { teams: 2, rounds: 2, slots_qb: 1, slots_flex: 1 },
      draftPicks: picksOf('RB WR', { slot: '2' }),
    }),
  );
  expect(board.map((row) => row.map((cell) => cell.player_id ?? cell.position))).toEqual([
    ['QB', 'QB'],
    ['FLEX', 'p1'],
    ['bn', 'p2'],
  ]);
  expect(board[2][0].isExtraSlot).toBe(true);
});

it.each([
  [0, 3, 189],
  [193, 4, 1],
  [200, 4, 1],
  [193, 14, 7],
  [201, 15, 0],
])('lets a team that has spent $%i on %i players offer up to $%i', (spent, bought, most) => {
  const { maxBid, remainingBudget } = getAuctionBudget(
    { budget: 200, rounds: 15 },
    1,
    spent,
    bought,
  );
  expect(maxBid).toBe(most);
  expect(remainingBudget).toBeGreaterThanOrEqual(0);
});

it('knows which keepers still wait for a pick', () => {
  const rosters = [{ roster_id: 1, owner_id: 'ada', keepers: ['a', 'b'] }];
  expect(getDraftKeepersData({ draft_order: { ada: 4 } }, rosters, { a: true })).toMatchObject({
    allKeepersMap: { a: true, b: true },
    allKeepersWaitingMap: { b: true },
    keepersWaitingBySlotNumber: { 4: ['b'] },
  });
});

it.each([
  [0, ''],
  [60, '60 Seconds'],
  [90, '1.5 Minutes'],
  [120, '2 Minutes'],
  [3599, '59 Min 59 Sec'],
  [3600, '1 Hour'],
  [5400, '1.5 Hours'],
])('words a timer of %d seconds', (seconds, text) => {
  expect(formatPickTimerSeconds(seconds)).toBe(text);
});

it('describes a draft', () => {
  const settings = { teams: 12, nomination_timer: 30, slots_qb: 1, slots_flex: 2, slots_bn: 5 };
  const draft = draftWith({ type: 'auction', settings, metadata: { scoring_type: 'ppr' } });
  expect(getDraftName(draft)).toBe('12-team PPR Auction');
  expect(getPickTimerSettingText(draft)).toBe('No Time Limit  ·  30 Seconds Per Nom');
  expect(getPickTimerSettingText(draft, false)).toBe('None  ·  30 Seconds');
  expect(getRosterPositionsText('nfl', settings, 2)).toBe('1 QB, 2 FLEX (W/R/T), 5 BN, 2 IR');
  expect(getRosterPositionsText('lcs', {})).toBe('1 TOP, 1 JUN, 1 MID, 1 BOT, 1 SUP');
});

it('counts the clock down to 0, and averages by game', () => {
  expect(getTimeRemaining(60, Date.now() - 20_000)).toBe(40);
  expect(getTimeRemaining(60, Date.now(), new Date(Date.now() - 5000).toISOString())).toBe(0);
  const later = (form: string) => new Date(Date.now() + 30_000).toISOString().slice(0, 19) + form;
  const ends = [later('Z'), later('+00').replace('T', ' '), later('').replace('T', ' ')];
  for (const end of ends) expect([29, 30]).toContain(getTimeRemaining(60, Date.now(), end));
  const [line] = decorateWithPerGameAverage([{ stats: { gp: 3, rec: 10 } }]);
  expect(line.stats).toMatchObject({ rec_per_game: 3.3, kill_per_game: 0 });
});
