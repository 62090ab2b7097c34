/*
 * Sets the rating bounds for a baseball game and the chips that describe a line. The chips are the
 * same for every position, so each piece decides from the statistics whether it has anything to
 * say, and one that returns undefined is left out.
 */
import { formatInnings } from './formats';
import { anyone, count, forEachName, fraction, negated, readStat } from './tables';
import type { Piece, RatingRules } from './types';

/**
 * Where fewer is better, the bounds are negated too: 6 and 4 hits allowed become -6 and -4, which
 * keeps them ascending.
 */
export const BASEBALL_GAME_RULES: RatingRules = forEachName({
  hits_allowed: negated(anyone(-6, -4)),
  'earned_runs walks': negated(anyone(-3, -1)),
  'singles doubles triples hits runs rbis b_walks': anyone(1, 2),
  total_bases: anyone(1, 3),
  p_strike_outs: anyone(5, 7),
  p_outs: anyone(13, 18),
  'home_runs stolen_bases': anyone(0, 1),
  b_strike_outs: negated(anyone(-2, 0)),
});

/**
 * Without at-bats there is no chip, rather than a fraction over zero.
 */
const hits: Piece = (stats, scoring) =>
  readStat(stats, 'at_bats') ? fraction('HITS', 'hits', ['at_bats'])(stats, scoring) : undefined;

const innings: Piece = (stats) =>
  readStat(stats, 'innings_pitched')
    ? { keys: ['innings_pitched'], type: 'IP', stat: formatInnings(stats) }
    : undefined;

/**
 * "SO" stands twice, for strikeouts thrown and for strikeouts suffered; only the keys differ.
 */
export const BASEBALL_CHIPS = [
  innings,
  count('ER', 'earned_runs'),
  count('SO', 'p_strike_outs'),
  count('OUTS', 'p_outs'),
  hits,
  count('RBI', 'rbis'),
  count('R', 'runs'),
  count('BASES', 'total_bases'),
  count('BB', 'walks'),
  count('SO', 'b_strike_outs'),
];
