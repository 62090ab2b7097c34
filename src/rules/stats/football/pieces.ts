/*
 * Chooses which football statistics are told for a position, and in what order. Each table holds
 * functions that take the statistics and the league's scoring and give a chip, or undefined when
 * there is nothing to tell. getFootballPieces joins the blocks that fit, so the order here is the
 * order of its list.
 */
import { isIdp, OFFENSIVE_POSITIONS } from '@/rules/league/slots';
import { count, firstOf, fraction, readStat, scored, whereScored } from '../tables';
import type { Piece } from '../types';

/**
 * YD and TD recur for passing, rushing and receiving, so the order matters. A lost fumble may be
 * stored under either of two keys, but its points are looked up under fum_lost alone.
 */
const OFFENSE = [
  fraction('CMP', 'pass_cmp', ['pass_att']),
  count('YD', 'pass_yd'),
  count('TD', 'pass_td'),
  count('2-PT CONV', 'pass_2pt'),
  count('INT', 'pass_int'),
  scored('PASS FD', 'pass_fd'),
  scored('CMP (40+)', 'pass_cmp_40p'),
  scored('TD (40+)', 'pass_td_40p'),
  scored('TD (50+)', 'pass_td_50p'),

  count('CAR', 'rush_att'),
  count('YD', 'rush_yd'),
  count('TD', 'rush_td'),
  count('2-PT CONV', 'rush_2pt'),
  scored('RUSH FD', 'rush_fd'),
  scored('RUSH (40+)', 'rush_40p'),
  scored('TD (40+)', 'rush_td_40p'),
  scored('TD (50+)', 'rush_td_50p'),

  fraction('REC', 'rec', ['rec_tgt']),
  count('YD', 'rec_yd'),
  count('TD', 'rec_td'),
  count('2-PT CONV', 'rec_2pt'),
  scored('REC FD', 'rec_fd'),
  scored('REC (0-4)', 'rec_0_4'),
  scored('REC (5-9)', 'rec_5_9'),
  scored('REC (10-19)', 'rec_10_19'),
  scored('REC (20-29)', 'rec_20_29'),
  scored('REC (30-39)', 'rec_30_39'),
  scored('REC (40+)', 'rec_40p'),
  scored('TD (40+)', 'rec_td_40p'),
  scored('TD (50+)', 'rec_td_50p'),

  scored('FUM', 'fum'),
  whereScored(firstOf(count('FUM LOST', 'fumble_lost'), count('FUM LOST', 'fum_lost')), 'fum_lost'),
  scored('SACK', 'pass_sack'),
  scored('FD (RB)', 'bonus_fd_rb'),
  scored('FD (WR)', 'bonus_fd_wr'),
  scored('FD (TE)', 'bonus_fd_te'),
  scored('FD (QB)', 'bonus_fd_qb'),
];

/**
 * A count is silent about zero, so a shut-out needs its own flag: pts_allow_0 of 1 reads "0 PTS
 * ALLOW".
 */
const shutOut: Piece = (stats) =>
  readStat(stats, 'pts_allow_0')
    ? { keys: ['pts_allow'], type: 'PTS ALLOW', stat: '0' }
    : undefined;

/**
 * Points for any one band are enough for the yards to be told, even if the league gives none per
 * yard.
 */
const YARD_BANDS = '0_100 100_199 200_299 300_349 350_399 400_449 450_499 500_549 550p'
  .split(' ')
  .map((band) => `yds_allow_${band}`);

/**
 * Stands in for caughtPasses when there is no position, as OFFENSE already tells pass_int then.
 */
const interceptions = count('INT', 'int');

/** Some feeds file a defence's interceptions as thrown ones. */
const caughtPasses = firstOf(interceptions, count('INT', 'pass_int'));

/**
 * Two keys in one count are added up: ff 1 and def_st_ff 1 read "2 FF".
 */
const TEAM_DEFENSE = [
  caughtPasses,
  firstOf(count('PTS ALLOW', 'pts_allow'), shutOut),
  whereScored(count('YDS ALLOW', 'yds_allow'), 'yds_allow', ...YARD_BANDS),
  count('SACK', 'sack'),
  count('FF', 'ff', 'def_st_ff'),
  count('FUM REC', 'fum_rec', 'def_st_fum_rec'),
  count('TD', 'def_td', 'def_st_td'),
  count('SFTY', 'safe'),
  count('BLK', 'blk_kick'),
  scored('3 & OUT', 'def_3_and_out'),
  scored('4D STOP', 'def_4_and_stop'),
  scored('QB HIT', 'qb_hit'),
  scored('TKL', 'tkl'),
  scored('FP', 'def_forced_punts'),
  scored('PD', 'def_pass_def'),
];

const DEFENDER = [
  count('SACK', 'idp_sack'),
  count('FF', 'idp_ff'),
  count('FUM REC', 'idp_fum_rec'),
  count('INT', 'idp_int'),
  count('TD', 'st_td'),
  count('TKL', 'idp_tkl'),
  count('QB HIT', 'idp_qb_hit'),
  count('BLK', 'idp_blk_kick'),
  count('SFTY', 'idp_safe'),
  count('PD', 'idp_pass_def'),
];

/**
 * Attempts are made plus missed: xpm 2 and xpmiss 1 read "2/3".
 */
const KICKING = [
  fraction('FG', 'fgm', ['fgm', 'fgmiss']),
  count('FG (0-19)', 'fgm_0_19'),
  count('FG (20-29)', 'fgm_20_29'),
  count('FG (30-39)', 'fgm_30_39'),
  count('FG (40-49)', 'fgm_40_49'),
  count('FG (50+)', 'fgm_50p'),
  fraction('XP', 'xpm', ['xpm', 'xpmiss']),
];

/**
 * Every block that fits is used, not just the first, so a kicker's FUM TD comes before his field
 * goals.
 */
const BLOCKS: [isFor: (position: string) => boolean, pieces: Piece[]][] = [
  [(position) => OFFENSIVE_POSITIONS.includes(position), OFFENSE],
  [(position) => position === 'DEF', TEAM_DEFENSE],
  [isIdp, DEFENDER],
  [() => true, [count('FUM TD', 'fum_rec_td')]],
  [(position) => position === 'K', KICKING],
];

/** Without a position, everything that the line has is said, and said once. */
export const getFootballPieces = (position?: string | null): Piece[] =>
  BLOCKS.flatMap(([isFor, pieces]) => (!position || isFor(position) ? pieces : [])).map((piece) =>
    !position && piece === caughtPasses ? interceptions : piece,
  );
