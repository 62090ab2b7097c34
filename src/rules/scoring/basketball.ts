/*
 * Holds the default points of basketball leagues, of paid contests and of bracket pools. The first
 * two are built by the same row builder from a key, a label, a default and options, while the
 * pool's rows are derived from the list of rounds.
 */
import { rowsOf, type ScoringSettingRow } from './row';

/**
 * By default a triple-double earns 1 + 2 = 3 in bonuses, since both rows count.
 */
export const BASKETBALL = [
  ...rowsOf('Stats', [
    ['pts', 'Points Scored', 0.5],
    ['reb', 'Rebounds', 1],
    ['ast', 'Assists', 1],
    ['stl', 'Steals', 2],
    ['blk', 'Blocks', 2],
    ['to', 'Turnovers', -1],
    ['tpm', '3-Pointers Made', 0.5],
    ['tpa', '3-Pointers Attempted'],
    ['fgm', 'Field Goals Made'],
    ['fga', 'Field Goals Attempted'],
    ['ftm', 'Free Throws Made'],
    ['fta', 'Free Throws Attempted'],
  ]),
  ...rowsOf('Bonus', [
    [
      'dd',
      'Double-Double',
      1,
      { tooltip: 'Ten or more in two of points, rebounds, assists, steals and blocks.' },
    ],
    [
      'td',
      'Triple-Double',
      2,
      { tooltip: 'Ten or more in three of them. Counts on top of the double-double.' },
    ],
    ['bonus_pt_40p', '40+ Points Bonus'],
    ['bonus_pt_50p', '50+ Points Bonus'],
    ['bonus_ast_15p', '15+ Assists Bonus'],
    ['bonus_reb_20p', '20+ Rebounds Bonus'],
  ]),
];

/** The paid contests score the plain box score, without bonuses. */
export const BASKETBALL_PICKS = rowsOf('Stats', [
  ['pts', 'Points Scored', 1],
  ['reb', 'Rebounds', 1.2],
  ['ast', 'Assists', 1.5],
  ['stl', 'Steals', 3],
  ['blk', 'Blocks', 3],
  ['to', 'Turnovers', -1],
]);

/**
 * The position gives both key and points: the fifth entry becomes round_5_pts, worth 2 ** 4 = 16.
 * Reordering changes the scoring.
 */
const ROUNDS = ['Round 1', 'Round 2', 'Sweet 16', 'Elite 8', 'Final Four', 'Championship'];

/** The points for a right pick double as the games halve, so every round is worth the same. */
export const BRACKET_POOL: ScoringSettingRow[] = ROUNDS.map((description, index) => ({
  key: `round_${index + 1}_pts`,
  description,
  defaultValue: 2 ** index,
}));
