/*
 * Lists what football leagues can score for defences: the team's plays and the points and yards it
 * allows, its special teams, and single defenders. Each row has a key, a label, a standard value
 * and, where ESPN's preset differs, that value too.
 */
import { rowsOf } from './row';

/**
 * A row without this falls back to its standard value under the ESPN preset, as 14-20 points
 * allowed does with 1.
 */
const espn = (defaultValueEspn: number) => ({ defaultValueEspn });
/**
 * For rows that have no standard value and cost points under ESPN's preset.
 */
const espnPenalty = (defaultValueEspn: number) => ({ defaultValueEspn, penalty: true });

/**
 * The null holds the third place so that the options can follow. Such a row counts 0 under the
 * standard preset: 120 yards allowed give 3 points with ESPN's and none otherwise.
 */
export const TEAM_DEFENSE = rowsOf('Team Defense', [
  ['def_td', 'Defense TD', 6],
  ['sack', 'Sack', 1],
  ['int', 'Interception', 2],
  ['fum_rec', 'Fumble Recovery', 2],
  ['ff', 'Forced Fumble'],
  ['safe', 'Safety', 2],
  ['blk_kick', 'Blocked Kick', 2],
  ['tkl_loss', 'Tackle for Loss'],
  ['qb_hit', 'Hit on QB'],
  ['def_pass_def', 'Pass Defended'],
  ['def_3_and_out', '3 and Out'],
  ['def_4_and_stop', '4th Down Stop'],
  ['def_forced_punts', 'Forced Punt'],
  ['pts_allow_0', 'Points Allowed 0', 10, espn(5)],
  ['pts_allow_1_6', 'Points Allowed 1-6', 7, espn(4)],
  ['pts_allow_7_13', 'Points Allowed 7-13', 4, espn(3)],
  ['pts_allow_14_20', 'Points Allowed 14-20', 1],
  ['pts_allow_21_27', 'Points Allowed 21-27', 0],
  ['pts_allow_28_34', 'Points Allowed 28-34', -1],
  ['pts_allow_35p', 'Points Allowed 35+', -4, espn(-3)],
  ['yds_allow_0_100', 'Under 100 Yards Allowed', null, espn(5)],
  ['yds_allow_100_199', '100-199 Yards Allowed', null, espn(3)],
  ['yds_allow_200_299', '200-299 Yards Allowed', null, espn(2)],
  ['yds_allow_300_349', '300-349 Yards Allowed'],
  ['yds_allow_350_399', '350-399 Yards Allowed', null, espnPenalty(-1)],
  ['yds_allow_400_449', '400-449 Yards Allowed', null, espnPenalty(-3)],
  ['yds_allow_450_499', '450-499 Yards Allowed', null, espnPenalty(-5)],
  ['yds_allow_500_549', '500-549 Yards Allowed', null, espnPenalty(-6)],
  ['yds_allow_550p', '550+ Yards Allowed', null, espnPenalty(-7)],
]);

export const SPECIAL_TEAMS_DEFENSE = rowsOf('Special Teams Defense', [
  ['def_st_td', 'Special Teams TD', 6],
  ['def_st_ff', 'Special Teams Forced Fumble'],
  ['def_st_fum_rec', 'Special Teams Fumble Recovery', 1],
]);

/**
 * Labels repeat those of the team's rows, so the prefix keeps the keys apart: rules are found by
 * key, and sack is worth 1 where idp_sack is worth 4.
 */
export const INDIVIDUAL_DEFENSE = rowsOf('IDP', [
  ['idp_def_td', 'IDP TD', 6],
  ['idp_tkl', 'Tackle', 1],
  ['idp_sack', 'Sack', 4],
  ['idp_qb_hit', 'Hit on QB', 1],
  ['idp_int', 'Interception', 4],
  ['idp_pass_def', 'Pass Defended', 1],
  ['idp_ff', 'Forced Fumble', 2],
  ['idp_fum_rec', 'Fumble Recovery', 2],
  ['idp_safe', 'Safety', 2],
  ['idp_blk_kick', 'Blocked Kick', 2],
]);
