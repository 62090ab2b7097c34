/*
 * Holds the pieces that describe a basketball line, in the order in which they are read out; the
 * chips and the one-line text differ only in their last piece.
 */
import { count, fraction, scored } from '../tables';

const shots = (type: string, made: string, attempts: string) =>
  fraction(type, made, [attempts], [attempts]);

const BEFORE_FOULS = [
  count('PTS', 'pts'),
  count('REB', 'reb'),
  count('AST', 'ast'),
  count('STL', 'stl'),
  count('BLK', 'blk'),
  shots('FG', 'fgm', 'fga'),
  shots('3PM', 'tpm', 'tpa'),
  shots('FT', 'ftm', 'fta'),
  scored('DD2', 'dd'),
  scored('TD3', 'td'),
  count('TO', 'to'),
  scored('TF', 'tf'),
  scored('FF', 'ff'),
];

/**
 * Chips show personal fouls whether or not the league scores them.
 */
export const BASKETBALL_CHIPS = [...BEFORE_FOULS, count('PF', 'pf')];

/** One line has less room: it names personal fouls only where they count. */
export const BASKETBALL_TEXT = [...BEFORE_FOULS, scored('PF', 'pf')];
