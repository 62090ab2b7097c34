/*
 * Checks which exchanges between two roster rows are allowed, in tables whose last column is the
 * expected answer. Starting and bench slots are judged by position, reserve rows by injury status
 * and taxi rows by experience and deadline. Position pairs are tried in both directions; reserve
 * and taxi moves only as written, because there it matters which row the move starts from.
 */
import type { Player } from '@/core/services';
import {
  isPlayerIREligible,
  isPositionMatch,
  isRowIRMatch,
  isRowTaxiMatch,
  type TaxiRules,
} from './slot_exchange';

/**
 * The first of the listed positions becomes the main one, so `RB,WR` is a back who can also play
 * receiver.
 */
const player = (positions: string, more: Partial<Player> = {}): Player => ({
  player_id: positions,
  position: positions.split(',')[0],
  fantasy_positions: positions.split(','),
  ...more,
});

// An empty text stands for an empty place, so only the other side's player has to fit: WRRB_FLEX
// takes the WR from FLEX but not the TE. Two empty places have nothing to exchange.
test.each([
  // slot, player, slot, player, may exchange
  ['FLEX', 'WR', 'WRRB_FLEX', '', true],
  ['FLEX', 'TE', 'WRRB_FLEX', '', false],
  ['WR', 'WR', 'FLEX', 'RB', false],
  ['BN', 'RB', 'FLEX', 'WR', true],
  ['RB', 'RB,WR', 'WR', '', true],
  // A receiver may not take a back's place because the back could also play receiver.
  ['WR', 'WR', 'RB', 'RB,WR', false],
  ['SUPER_FLEX', 'QB', 'FLEX', 'WR', false],
  ['SUPER_FLEX', 'TE', 'FLEX', 'WR', true],
  ['BN', '', 'QB', '', false],
  ['BN', 'QB', 'IR', '', false],
  ['G', 'PG,SG', 'UTIL', 'SF', false],
  ['F', 'SF', 'UTIL', 'PF', true],
  ['BN', 'C', 'C', 'C', true],
])('%s with %s and %s with %s: %s', (slotA, positionsA, slotB, positionsB, expected) => {
  expect(isPositionMatch(slotA, positionsA, slotB, positionsB)).toBe(expected);
  // The rule is symmetric, so swapping the two sides must not change the answer.
  expect(isPositionMatch(slotB, positionsB, slotA, positionsA)).toBe(expected);
});

test('reserve takes the statuses that the league allows, and always IR and PUP', () => {
  const out = player('QB', { injury_status: 'Out' });
  // Empty settings allow none of the optional statuses.
  expect(isPlayerIREligible(out, {})).toBe(false);
  expect(isPlayerIREligible(out, { reserve_allow_out: 1 })).toBe(true);
  expect(isPlayerIREligible(player('QB', { injury_status: 'PUP' }), {})).toBe(true);
  expect(isPlayerIREligible(player('QB'), { reserve_allow_out: 1 })).toBe(false);
});

/**
 * This status qualifies under any settings, so the empty ones passed below do not affect the
 * injured players.
 */
const injured = { injury_status: 'IR' };

// The columns are title, slot and player of the row moved from, slot and player of the row moved
// to, and the answer. An injured player may go from IR to an empty bench row, but an empty bench
// row may not be moved onto him. A healthy WR on the bench blocks the exchange, since he would
// have to enter the reserve.
test.each([
  ['into an empty reserve row', 'RB', player('RB', injured), 'IR', undefined, true],
  ['healthy into reserve', 'BN', player('RB'), 'IR', undefined, false],
  [
    'the player who returns fits the flex slot',
    'FLEX',
    player('RB', injured),
    'IR',
    player('WR'),
    true,
  ],
  ['the player who returns does not fit', 'RB', player('RB', injured), 'IR', player('WR'), false],
  ['back to the bench', 'IR', player('RB', injured), 'BN', undefined, true],
  ['only by a move of his own', 'BN', undefined, 'IR', player('RB', injured), false],
  ['back for a healthy bench player', 'IR', player('RB', injured), 'BN', player('WR'), false],
  ['not into an empty starting slot', 'IR', player('RB', injured), 'RB', undefined, false],
  ['basketball by its own positions', 'UTIL', player('PG', injured), 'IR', player('C'), true],
  ['never to the taxi squad', 'IR', player('RB', injured), 'TX', undefined, false],
])('reserve: %s', (_, fromSlot, fromPlayer, toSlot, toPlayer, expected) => {
  expect(isRowIRMatch(fromSlot, fromPlayer, toSlot, toPlayer, {})).toBe(expected);
});

/**
 * Week 2 lies before the deadline. The deadline week itself still counts, so week 4 passes and
 * week 5 does not.
 */
const rules: TaxiRules = { years: 1, deadline: 4, week: 2 };
const rookie = { years_exp: 0 };
/**
 * Five years exceed the limit of 1 in `rules`; where no limit is set, any experience at all makes
 * a veteran.
 */
const veteran = { years_exp: 5 };

// A limit of years goes before `allowVeterans`, so the veteran enters with that flag alone but not
// when `years: 1` is set as well. In the last row the RB could enter the squad, but the WR who
// comes back does not fit the RB slot.
test.each([
  ['a rookie from the bench', 'BN', player('RB', rookie), 'TX', undefined, rules, true],
  ['a veteran', 'BN', player('RB', veteran), 'TX', undefined, rules, false],
  [
    'a veteran where they are allowed',
    'BN',
    player('RB', veteran),
    'TX',
    undefined,
    { allowVeterans: true },
    true,
  ],
  ['a veteran where they are not', 'BN', player('RB', veteran), 'TX', undefined, {}, false],
  [
    'a veteran beyond the limit of years, who would lock the lineup at once',
    'BN',
    player('RB', veteran),
    'TX',
    undefined,
    { ...rules, allowVeterans: true },
    false,
  ],
  ['in the last week', 'BN', player('RB', rookie), 'TX', undefined, { ...rules, week: 4 }, true],
  ['after the deadline', 'BN', player('RB', rookie), 'TX', undefined, { ...rules, week: 5 }, false],
  ['promotion to the bench', 'TX', player('RB', rookie), 'BN', undefined, rules, true],
  [
    'a swap into a slot that does not fit',
    'RB',
    player('RB', rookie),
    'TX',
    player('WR', rookie),
    rules,
    false,
  ],
])('taxi: %s', (_, fromSlot, fromPlayer, toSlot, toPlayer, taxiRules, expected) => {
  // `allowAny` keeps its default of false, so eligibility is tested for whoever enters the squad.
  expect(isRowTaxiMatch(fromSlot, fromPlayer, toSlot, toPlayer, taxiRules)).toBe(expected);
});
