/*
 * Labels basketball's statistics and sets which of them are listed, and in what order. All
 * positions share both tables.
 */
import { fieldsOf, keysByPosition } from '../tables';

/**
 * Used in two forms: split into a list for the fields, and whole as a single key of the list
 * table, where names separated by spaces share an entry.
 */
const POSITIONS = 'PG SG SF PF C G F';

/**
 * Each pair is the abbreviation, then the full name.
 */
export const BASKETBALL_FIELDS = fieldsOf(POSITIONS.split(' '), {
  rost_pct: ['ROST %', 'Rostered'],
  games_played: ['GP', 'Games Played'],
  sp: ['MIN', 'Minutes Played'],
  pts: ['PTS', 'Points'],
  reb: ['REB', 'Rebounds'],
  oreb: ['OREB', 'Offensive Rebounds'],
  dreb: ['DREB', 'Defensive Rebounds'],
  ast: ['AST', 'Assists'],
  stl: ['STL', 'Steals'],
  blk: ['BLK', 'Blocks'],
  to: ['TO', 'Turnovers'],
  tpm: ['3PM', 'Three-Pointers Made'],
  tpa: ['3PA', 'Three-Point Attempts'],
  fgm: ['FGM', 'Field Goals Made'],
  fga: ['FGA', 'Field Goal Attempts'],
  fgm_pct: ['FG %', 'Field Goal Percentage'],
  ftm: ['FTM', 'Free Throws Made'],
  fta: ['FTA', 'Free Throw Attempts'],
  dd: ['DD2', 'Double-Doubles'],
  td: ['TD3', 'Triple-Doubles'],
  pf: ['PF', 'Personal Fouls'],
  tf: ['TF', 'Technical Fouls'],
  ff: ['FF', 'Flagrant Fouls'],
});

export const BASKETBALL_LIST_KEYS = keysByPosition({
  [POSITIONS]: 'rost_pct pts reb ast stl blk to tpm sp games_played',
});
