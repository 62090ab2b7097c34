/*
 * Checks the rules behind the lists of entries with tables of cases: which entries a filter keeps,
 * how typed amounts become bounds, and which result text an entry gets. The functions are called
 * directly with sample entries, so nothing is rendered and no store is needed.
 */
import type { Parlay } from '@/rules/picks';
import { sampleLeg, sampleParlay } from '@/test/picks_samples';
import { type AmountInputs, getEffectiveBounds, typeAmount } from './amount_bounds';
import { getResultText } from './contest_entry_header';
import { DEFAULT_ENTRY_FILTERS, type EntryFilters, filterOwnEntries } from './entry_filters';

/**
 * The extra fields are spread last, so a case can add a sport or a game id; the cast lets such a
 * partial line pass the type check.
 */
const leg = (status: string, gameStatus: string, line = {}) =>
  sampleLeg({ status, line: { score: { status: gameStatus }, ...line } as never });

// Amount bounds are inclusive: 10 to 20 keeps the entries of 10 and 20. A lower bound of 0 is
// ignored. A sports record whose only value is false still counts as a filter and matches nothing.
// Given a game, hideLosses is not applied, so the lost entry stays.
it.each<[string, Partial<EntryFilters>, string[], string]>([
  ['all', {}, ['begun', 'ahead', 'won', 'lost'], ''],
  ['with a game that runs', { live: true }, ['begun'], ''],
  ['of which no game has begun', { pregame: true }, ['ahead'], ''],
  ['won', { winsOnly: true }, ['won'], ''],
  ['of a sport', { sports: { nfl: true } }, ['lost'], ''],
  ['of no sport', { sports: { nfl: false } }, [], ''],
  ['within amounts', { amountMin: 10, amountMax: 20 }, ['begun', 'won'], ''],
  ['without a lower bound', { amountMin: 0, amountMax: 5 }, ['ahead'], ''],
  ['without a lost pick', { hideLosses: true }, ['begun', 'ahead', 'won'], ''],
  ['of a game, lost or not', { hideLosses: true }, ['lost'], 'g9'],
])('lists entries: %s', (_, filters, expected, gameId) => {
  const entry = (parlay_id: string, currency_amount: number, legs: Parlay['legs'], status = '') =>
    sampleParlay({ parlay_id, currency_amount, legs, status: status || 'pending' });
  const entries = [
    entry('begun', 10, [leg('pending', 'in_game'), leg('won', 'complete')]),
    entry('ahead', 5, [leg('pending', 'pre_game')]),
    entry('won', 20, [leg('won', 'complete')], 'won'),
    entry('lost', 30, [leg('lost', 'complete', { sport: 'nfl', game_id: 'g9' })], 'lost'),
  ];
  const listed = filterOwnEntries(
    entries,
    { ...DEFAULT_ENTRY_FILTERS, ...filters },
    gameId || undefined,
  );
  // Comparing arrays of ids also checks that the filter keeps the order of the entries.
  expect(listed.map(({ parlay_id: id }) => id)).toEqual(expected);
});

// Every case starts from 10.00 and 20.00. A minimum of 50 passes the maximum and takes it along to
// 50; a maximum of 2 pulls the minimum down to 2, after which the effective lower bound is 5, the
// lowest amount allowed.
it.each<[keyof AmountInputs, string, AmountInputs, [number, number]]>([
  ['minInput', '50', { minInput: '50', maxInput: '50' }, [50, 50]],
  ['maxInput', '2', { minInput: '2', maxInput: '2' }, [5, 2]],
  ['minInput', '', { minInput: '', maxInput: '20.00' }, [5, 20]],
  ['minInput', '1e1', { minInput: '', maxInput: '20.00' }, [5, 20]],
])('takes a bound: %s "%s"', (field, text, inputs, bounds) => {
  const typed = typeAmount({ minInput: '10.00', maxInput: '20.00' }, field, text);
  expect(typed).toEqual(inputs);
  expect(getEffectiveBounds(typed, { amountMin: 5, amountMax: 100 })).toEqual(bounds);
});

it.each([
  ['pending', false, '$1,500'],
  ['won', false, '+$1,500'],
  ['lost', false, '-$10'],
  ['lost', true, '+$10 Protected'],
  ['canceled', false, '$1,500'],
])('says what an entry has come to: %s, protected %s', (status, isProtected, text) => {
  expect(getResultText(sampleParlay({ status, max_payout: 1500 }), isProtected)).toBe(text);
});
