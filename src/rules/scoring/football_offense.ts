/*
 * Lists what football leagues can score for passing, rushing, receiving, kicking, returns, fumbles
 * and first downs. The rows share a few option records, and a null default leaves a row at 0 until
 * a league or a preset gives it a value. Only the field goal yards bring their own way of
 * counting.
 */
import { scoreFieldGoalYards } from './field_goal_yards';
import { rowsOf } from './row';

/**
 * Turns the meaning of the default around: 25 is yards per point, which the presets turn into 1 /
 * 25 = 0.04 points per yard. A league's own settings hold the 0.04.
 */
const YARDS_PER_POINT = { units: 'Yards', inverseValue: true };
const PENALTY = { penalty: true };
const ON_TOP = { tooltip: 'Counts on top of the points for the play itself.' };
const BY_LENGTH = { tooltip: 'Counts on top of the points for any reception.' };

/**
 * An interception costs 2 under ESPN's preset and 1 under the others.
 */
export const PASSING = rowsOf('Passing', [
  ['pass_yd', 'Passing Yards', 25, YARDS_PER_POINT],
  ['pass_td', 'Passing TD', 4],
  ['pass_fd', 'Passing 1st Down'],
  ['pass_2pt', 'Passing 2-Pt Conversion', 2],
  ['pass_int', 'Pass Intercepted', -1, { defaultValueEspn: -2 }],
  ['pass_cmp', 'Pass Completed'],
  ['pass_att', 'Pass Attempt'],
  ['pass_sack', 'QB Sacked', null, PENALTY],
  ['pass_cmp_40p', '40+ Yard Completion', null, ON_TOP],
  ['pass_td_40p', '40+ Yard Passing TD', null, ON_TOP],
  ['pass_td_50p', '50+ Yard Passing TD', null, ON_TOP],
]);

export const RUSHING = rowsOf('Rushing', [
  ['rush_yd', 'Rushing Yards', 10, YARDS_PER_POINT],
  ['rush_td', 'Rushing TD', 6],
  ['rush_fd', 'Rushing 1st Down'],
  ['rush_2pt', 'Rushing 2-Pt Conversion', 2],
  ['rush_att', 'Rush Attempt'],
  ['rush_40p', '40+ Yard Rush', null, ON_TOP],
  ['rush_td_40p', '40+ Yard Rushing TD', null, ON_TOP],
  ['rush_td_50p', '50+ Yard Rushing TD', null, ON_TOP],
]);

/**
 * Five catches for 60 yards and a touchdown make 5 + 6 + 6 = 17 by these defaults, and 14.5 under
 * Yahoo's half point per catch.
 */
export const RECEIVING = rowsOf('Receiving', [
  [
    'rec',
    'Reception',
    1,
    { defaultValueYahoo: 0.5, tooltip: '1 is PPR, 0.5 is Half-PPR and 0 is standard scoring.' },
  ],
  ['rec_yd', 'Receiving Yards', 10, YARDS_PER_POINT],
  ['rec_td', 'Receiving TD', 6],
  ['rec_fd', 'Receiving 1st Down'],
  ['rec_2pt', 'Receiving 2-Pt Conversion', 2],
  ['rec_0_4', '0-4 Yard Reception', null, BY_LENGTH],
  ['rec_5_9', '5-9 Yard Reception', null, BY_LENGTH],
  ['rec_10_19', '10-19 Yard Reception', null, BY_LENGTH],
  ['rec_20_29', '20-29 Yard Reception', null, BY_LENGTH],
  ['rec_30_39', '30-39 Yard Reception', null, BY_LENGTH],
  ['rec_40p', '40+ Yard Reception', null, BY_LENGTH],
  ['rec_td_40p', '40+ Yard Receiving TD', null, ON_TOP],
  ['rec_td_50p', '50+ Yard Receiving TD', null, ON_TOP],
]);

/**
 * The yards need their own function because projections name none: one kick of 20-29 and one of
 * 40-49 yards count as 25 + 45, which is 7 points at 0.1 a yard. The zeros for misses are real
 * values: a preset falls back to -1 only where its own value is absent.
 */
export const KICKING = rowsOf('Kicking', [
  ['fgm', 'FG Made', null, { tooltip: 'Counts on top of the points for the distance.' }],
  ['fgm_0_19', 'FG Made (0-19 Yards)', 3],
  ['fgm_20_29', 'FG Made (20-29 Yards)', 3],
  ['fgm_30_39', 'FG Made (30-39 Yards)', 3],
  ['fgm_40_49', 'FG Made (40-49 Yards)', 4],
  ['fgm_50p', 'FG Made (50+ Yards)', 5],
  ['fgm_yds', 'FG Yards', null, { ...YARDS_PER_POINT, calcFn: scoreFieldGoalYards }],
  ['fgmiss', 'FG Missed', -1, { defaultValueYahoo: 0 }],
  ['xpm', 'PAT Made', 1],
  ['xpmiss', 'PAT Missed', -1, { defaultValueYahoo: 0, defaultValueEspn: 0 }],
]);

/**
 * Return yards have no default to invert, so the presets leave them at 0 instead of dividing by
 * it.
 */
export const SPECIAL_TEAMS_PLAYER = rowsOf('Special Teams Player', [
  ['st_td', 'Special Teams TD', 6],
  ['kr_yd', 'Kick Return Yards', null, YARDS_PER_POINT],
  ['pr_yd', 'Punt Return Yards', null, YARDS_PER_POINT],
]);

/**
 * Both fumble rows can count for one play: a league that sets fum to -1 takes 3 points for a lost
 * one.
 */
export const MISC = rowsOf('Misc', [
  ['fum', 'Fumble', null, { ...PENALTY, tooltip: 'Counts whoever recovers the ball.' }],
  ['fum_lost', 'Fumble Lost', -2],
  ['fum_rec_td', 'Fumble Recovery TD', 6],
]);

export const BONUS = rowsOf('Bonus', [
  ['bonus_fd_qb', '1st Down Bonus (QB)', null, ON_TOP],
  ['bonus_fd_rb', '1st Down Bonus (RB)', null, ON_TOP],
  ['bonus_fd_wr', '1st Down Bonus (WR)', null, ON_TOP],
  ['bonus_fd_te', '1st Down Bonus (TE)', null, ON_TOP],
]);
