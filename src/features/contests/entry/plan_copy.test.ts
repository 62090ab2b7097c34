/*
 * Checks what becomes of picks when an entry is copied, from finding the present line to the slip,
 * the sum and the warning, along with the wording for copiers and for a placed entry. The helpers
 * build an offer and an entry out of sample lines, so each case changes only the fields it is
 * about. No request is made: the present lines are passed straight to planCopy.
 */
import { getUniqueIdForLineGroup, type LineGroup } from '@/rules/picks';
import { sampleLeg, sampleLine, sampleParlay } from '@/test/picks_samples';
import { describePlaced } from './completed_contest_review';
import { nameCopiers } from './copiers_line';
import { findCopyWarning, planCopy, sumUpCopy, toSlipLines } from './plan_copy';

/**
 * A place where the sample lines may be played, so that a warning in these tests has another cause
 * unless the case changes the place.
 */
const CALIFORNIA = { state: 'CA', country: 'US' };

/**
 * Files the lines under the same key that planCopy looks them up by, and only under nba, so a line
 * of another sport wouldn't be found.
 */
const offer = (...groups: LineGroup[]) => ({
  bySport: {
    nba: Object.fromEntries(groups.map((group) => [getUniqueIdForLineGroup(group), group])),
  },
  live: {},
  promoted: [],
});
const entryOf = (...lines: Parameters<typeof sampleLeg>[0][]) =>
  sampleParlay({ legs: lines.map(sampleLeg) });
/**
 * Picks the first side. For a sample with multipliers 2 and 1.5 that is the one that pays 2.
 */
const legOf = (group: LineGroup) => ({ line_id: group.options[0].line_id, line: group.options[0] });

it('copies each pick at the line of now, on the same side', () => {
  const was = sampleLine({ value: 20.5 });
  // Only the value and the multipliers differ from the line before, so both share a key and the
  // pick is found again: 20.5 against 22.5 counts as moved.
  const now = sampleLine({ value: 22.5, multipliers: [2, 1.5] });
  const other = sampleLine({ subject_id: '2', multipliers: [1.5, 2] });
  const picks = planCopy(entryOf(legOf(was), legOf(other)), offer(now, other));
  expect(picks.map(({ hasMoved }) => hasMoved)).toEqual([true, false]);
  expect(Object.values(toSlipLines(picks).lineIdsMap)).toEqual([
    now.options[0].line_id,
    other.options[0].line_id,
  ]);
  // The first sides pay 2 and 1.5, and 2 × 1.5 = 3.
  expect(sumUpCopy(picks)).toEqual({ count: 2, multiplier: 3 });
  expect(findCopyWarning(picks, CALIFORNIA)).toBeUndefined();
});

it('takes the better terms of a promoted pick, and the game’s own line once it runs', () => {
  // The usual line is offered under nba and also listed among the promoted ones, so the test shows
  // that being in that list isn't enough to be chosen.
  const usual = sampleLine();
  const better = sampleLine({ value: 10.5, line_type: 'line_promotion' });
  const live = sampleLine({ subject_id: '2', value: 30.5 });
  // The status in the score sends the lookup to the live lines. The value of 5.5 differs from the
  // live 30.5, as the key and not the value finds the line.
  const running = { ...live.options[0], outcome_value: 5.5, score: { status: 'in_game' } };
  const picks = planCopy(entryOf(legOf(better), { line: running }), {
    ...offer(usual, sampleLine({ subject_id: '2' })),
    live: { [getUniqueIdForLineGroup(live)]: live },
    promoted: [better, usual],
  });
  // Compares whole groups: the second pick also has a line under nba, which must lose to the live
  // one.
  expect(picks.map(({ group }) => group)).toEqual([better, live]);
});

// Each case gives one cause: not offered, closed, of an unknown kind, or barred in the place of
// play. The first two share a message, because a closed line leaves a pick without a group just as
// a missing one does.
it.each([
  ['no longer available', sampleLine({ subject_id: '9' }), CALIFORNIA],
  ['no longer available', { ...sampleLine({ subject_id: '2' }), status: 'closed' }, CALIFORNIA],
  ['not supported on this version', sampleLine({ wager_type: 'somersaults' }), CALIFORNIA],
  ['not available in your area (CO)', sampleLine(), { state: 'CO', country: 'US' }],
] as const)('says that picks are %s', (reason, group, place) => {
  // Subject 9 stands for a line that has gone, so its offer is left empty.
  const isKnown = group.subject_id !== '9';
  const picks = planCopy(entryOf(legOf(group)), isKnown ? offer(group) : offer());
  expect(findCopyWarning(picks, place)).toContain(reason);
});

it('names who has copied an entry, and counts the others', () => {
  const users = ['hana', 'ivo', 'felix', 'gus'].map((name) => ({ display_name: name }));
  // The first number is how many have copied, the second how many of them are known by name; the
  // limit is 3 throughout.
  const name = (numCopied: number, known: number) =>
    nameCopiers(
      { canCopyParlay: true, numCopied, copyingUsers: users.slice(0, known) as never },
      3,
    );
  expect(name(1, 0)).toBe('1 other');
  expect(name(2, 2)).toBe('hana, ivo');
  expect(name(4, 4)).toBe('hana, ivo, felix & 1 other');
  // The list holds 4 names, but the remainder is taken from the 5 copies: 5 - 3 = 2.
  expect(name(5, 4)).toBe('hana, ivo, felix & 2 others');
});

it('says what a new entry pays', () => {
  // The two multipliers differ on purpose: the text has to show the highest one, 3, and not 2.
  const placed = { multiplier: 2, max_multiplier: 3, max_payout: 1530 };
  expect(describePlaced(sampleParlay(placed))).toBe('3x •  $1530 Contest Placed');
  expect(describePlaced(sampleParlay({ ...placed, currency_type: '' }))).toBe('');
});
