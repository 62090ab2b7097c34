import { getUniqueIdForLineGroup, LIMITS, type LineGroup } from '@/rules/picks';
import { sampleLine } from '@/test/picks_samples';
import { getSlipLink } from './active_contest_entry_header';
import { findAmountObjection } from './custom_amount';
import { entrySlip } from './entry_slip';
import { findNextStep } from './next_step';
import { putOnSlip } from './put_on_slip';
import type { SlipLine } from './use_slip_lines';

const hold = (...groups: LineGroup[]) => ({
  lineGroupsMap: Object.fromEntries(groups.map((group) => [getUniqueIdForLineGroup(group), group])),
  lineIdsMap: Object.fromEntries(
    groups.map((group) => [getUniqueIdForLineGroup(group), group.options[0].line_id]),
  ),
});

const toLine = (held: LineGroup, change: Partial<SlipLine> = {}): SlipLine => ({
  key: getUniqueIdForLineGroup(held),
  held,
  latest: held,
  outcome: 'over',
  option: held.options[0],
  heldValue: held.options[0].outcome_value,
  heldId: held.options[0].line_id,
  state: 'same',
  ...change,
});

const one = sampleLine({ subject_id: '1' });
const sameMan = sampleLine({ subject_id: '1', wager_type: 'rebounds' });
const other = sampleLine({ subject_id: '2' });

describe('the slip', () => {
  beforeEach(() => {
    entrySlip.begin(false);
  });

  it('counts players, and forgets where its lines came from once there are more or fewer', () => {
    const { setSlipState } = entrySlip.read();
    const origin = { copyParlayId: 'p1', warningMessage: 'One is gone', customEntryName: 'Mine' };
    setSlipState({ ...hold(one, sameMan), ...origin });
    expect(entrySlip.read()).toMatchObject({ ...origin, numPlayers: 1 });
    setSlipState(hold(one, other));
    expect(entrySlip.read()).toMatchObject({ ...origin, numPlayers: 2 });
    setSlipState(hold(one));
    expect(entrySlip.read()).toMatchObject({
      copyParlayId: null,
      warningMessage: null,
      customEntryName: null,
    });
  });

  it('remembers the last five amounts, and keeps them when it is emptied', () => {
    const { addRecentWagerAmount, resetStateContext, setSlipState } = entrySlip.read();
    for (const amount of [50, 40, 5, 10, 12.5, 5, 7]) addRecentWagerAmount(amount);
    setSlipState({ ...hold(one), wagerAmount: '7' });
    resetStateContext();
    expect(entrySlip.read()).toMatchObject({
      recentWagerAmounts: [7, 5, 13, 10, 40],
      wagerAmount: '7',
      numPlayers: 0,
    });
  });

  it('keeps its picks when nothing comes to take their place', async () => {
    entrySlip.read().setSlipState(hold(one));
    expect(await putOnSlip({ lineGroupsMap: {}, lineIdsMap: {} })).toBe(false);
    expect(entrySlip.read().numPlayers).toBe(1);
  });

  it('tells its picks in a link', () => {
    expect(getSlipLink(hold(one, other) as never)).toBe(
      'tavolen://picks/entry?line1=nba__1__points__over&line2=nba__2__points__over',
    );
  });
});

it.each([
  ['a closed line before all else', [{ state: 'closed' }, { state: 'moved' }], {}, 'remove'],
  ['a moved line', [{ state: 'moved' }, {}], { balance: 0 }, 'accept'],
  ['a paused line', [{ state: 'suspended' }, {}], {}, 'wait'],
  ['one player', [{}], {}, 'add_players'],
  ['too little money', [{}, {}], { balance: 9.99 }, 'add_funds'],
  ['enough money', [{}, {}], { balance: 10 }, 'place'],
] as const)('goes on from %s', (_, changes, situation, kind) => {
  const groups = [one, other];
  const lines = changes.map((change, index) => toLine(groups[index], change as Partial<SlipLine>));
  expect(findNextStep({ lines, amount: 10, balance: 100, ...situation }).kind).toBe(kind);
});

it.each([
  [{ amount: 0 }, 'At least $1 for an entry'],
  [{ amount: LIMITS.mostAmount + 1 }, 'At most $500 on these lines'],
  [{ minMultiplier: 5 }, 'These lines need a multiplier of 5x: add a player'],
])('holds an entry back with %j', (situation, note) => {
  const lines = [one, other].map((group) => toLine(group));
  const step = findNextStep({ lines, amount: 10, balance: 1000, ...situation });
  expect(step).toMatchObject({ kind: 'place', isDisabled: true, note });
});

it.each([
  ['5.', {}, undefined],
  ['.', {}, 'Invalid Entry'],
  ['1e2', {}, 'Invalid Entry'],
  ['4', { tier: 'HEP' }, 'Min. Entry: $5'],
  [
    '25',
    { isPick8Bundle: true, odds: 100, maxPayout: 1000 },
    "You've exceeded the 8-leg maximum: $20",
  ],
  ['25', { odds: 100, maxPayout: 1000 }, 'Payout of $2500 exceeds maximum contest payout: $1000'],
  ['600', { odds: 0 }, 'Maximum contest entry: $500'],
])('judges an amount of %s with %j', (text, rules, objection) => {
  expect(findAmountObjection(text, rules)?.[0]).toBe(objection);
});
