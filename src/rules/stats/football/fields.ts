/*
 * Names football's statistics for players and for teams, and sets which ones a list shows for each
 * position. The players' table is the source of the wording: the team table borrows its labels by
 * key while the module loads, so the players' table has to be declared first. The lists hold keys
 * only, in the order in which they are shown.
 */
import { IDP_POSITIONS } from '@/constants/stat_sections';
import { OFFENSIVE_POSITIONS } from '@/rules/league/slots';
import { fieldsOf, keysByPosition, type Labels, withLabels } from '../tables';
import type { ByKey, TeamStatField } from '../types';

/**
 * Each group ties its labels, abbreviation first, to the positions they apply to. The groups are
 * spread into one object, so a key used in two of them would keep only the later entry. That is
 * why a defender's sacks are `idp_sack` and a team defense's are `sack`, although both read
 * "SACK". Abbreviations alone don't identify a statistic: "INT" is an interception thrown under
 * `pass_int` and one caught under `int`.
 */
export const FOOTBALL_FIELDS = {
  ...fieldsOf([...OFFENSIVE_POSITIONS, 'K', 'DEF', ...IDP_POSITIONS], {
    rost_pct: ['ROST %', 'Rostered'],
    games_played: ['GP', 'Games Played'],
  }),
  ...fieldsOf(['QB'], {
    pass_cmp: ['CMP', 'Completions'],
    pass_att: ['ATT', 'Pass Attempts'],
    cmp_pct: ['CMP %', 'Completion Percentage'],
    pass_yd: ['PASS YD', 'Passing Yards'],
    pass_td: ['PASS TD', 'Passing Touchdowns'],
    pass_int: ['INT', 'Interceptions Thrown'],
    pass_2pt: ['PASS 2P', 'Two-Point Passes'],
    pass_fd: ['PASS FD', 'Passing First Downs'],
    pass_sack: ['SACKED', 'Times Sacked'],
  }),
  ...fieldsOf(OFFENSIVE_POSITIONS, {
    rush_att: ['CAR', 'Carries'],
    rush_yd: ['RUSH YD', 'Rushing Yards'],
    rush_ypa: ['YD/CAR', 'Yards per Carry'],
    rush_td: ['RUSH TD', 'Rushing Touchdowns'],
    rush_2pt: ['RUSH 2P', 'Two-Point Runs'],
    rush_fd: ['RUSH FD', 'Rushing First Downs'],
  }),
  ...fieldsOf(['RB', 'FB', 'WR', 'TE'], {
    rec_tgt: ['TAR', 'Targets'],
    rec: ['REC', 'Receptions'],
    rec_pct: ['REC %', 'Catch Percentage'],
    rec_yd: ['REC YD', 'Receiving Yards'],
    rec_ypr: ['YD/REC', 'Yards per Reception'],
    rec_ypt: ['YD/TAR', 'Yards per Target'],
    rec_td: ['REC TD', 'Receiving Touchdowns'],
    rec_2pt: ['REC 2P', 'Two-Point Catches'],
    rec_fd: ['REC FD', 'Receiving First Downs'],
    kr_yd: ['KR YD', 'Kick Return Yards'],
    pr_yd: ['PR YD', 'Punt Return Yards'],
    st_td: ['SP TD', 'Special Teams Touchdowns'],
  }),
  ...fieldsOf(OFFENSIVE_POSITIONS, {
    snp_pct: ['SNAP %', 'Snap Share'],
    fum: ['FUM', 'Fumbles'],
    fum_lost: ['FUM L', 'Fumbles Lost'],
  }),
  ...fieldsOf(['K'], {
    fgm: ['FGM', 'Field Goals Made'],
    fga: ['FGA', 'Field Goal Attempts'],
    fgm_pct: ['FG %', 'Field Goal Percentage'],
    fgmiss: ['FG MISS', 'Field Goals Missed'],
    fgm_0_19: ['0-19', 'Field Goals (0-19)'],
    fgm_20_29: ['20-29', 'Field Goals (20-29)'],
    fgm_30_39: ['30-39', 'Field Goals (30-39)'],
    fgm_40_49: ['40-49', 'Field Goals (40-49)'],
    fgm_50p: ['50+', 'Field Goals (50+)'],
    xpm: ['XPM', 'Extra Points Made'],
    xpa: ['XPA', 'Extra Point Attempts'],
    xpmiss: ['XP MISS', 'Extra Points Missed'],
  }),
  ...fieldsOf(['DEF'], {
    pts_allow: ['PTS ALW', 'Points Allowed'],
    yds_allow: ['YD ALW', 'Yards Allowed'],
    sack: ['SACK', 'Sacks'],
    int: ['INT', 'Interceptions'],
    ff: ['FF', 'Forced Fumbles'],
    fum_rec: ['FR', 'Fumble Recoveries'],
    def_td: ['TD', 'Defensive Touchdowns'],
    safe: ['SFTY', 'Safeties'],
    blk_kick: ['BLK', 'Blocked Kicks'],
  }),
  ...fieldsOf(IDP_POSITIONS, {
    idp_tkl: ['TKL', 'Tackles'],
    idp_tkl_solo: ['SOLO', 'Solo Tackles'],
    idp_tkl_ast: ['AST', 'Assisted Tackles'],
    idp_tkl_loss: ['TFL', 'Tackles for Loss'],
    idp_sack: ['SACK', 'Sacks'],
    idp_qb_hit: ['QB HIT', 'Quarterback Hits'],
    idp_int: ['INT', 'Interceptions'],
    idp_pass_def: ['PD', 'Passes Defended'],
    idp_ff: ['FF', 'Forced Fumbles'],
    idp_fum_rec: ['FR', 'Fumble Recoveries'],
    idp_def_td: ['TD', 'Defensive Touchdowns'],
  }),
};

/** A team's statistics go by the names of its players'. */
function teamFields(group: TeamStatField['group'], keys: string): Record<string, TeamStatField> {
  const labels: Labels = {};
  for (const key of keys.split(' ')) {
    // For `sack` this gives "SACK" and "Sacks". A key that the players' table lacks would throw
    // here, as soon as the module is imported.
    labels[key] = [FOOTBALL_FIELDS[key].abbr, FOOTBALL_FIELDS[key].name];
  }
  // The group is the same for all the keys of one call, so a group with mixed sources takes
  // several entries, as "Offense" does below.
  return withLabels(labels, { group });
}

/**
 * `pts` is written out because the players' table has no such key to borrow from.
 */
export const TeamStatFields: ByKey<TeamStatField> = {
  ...teamFields('Pass', 'pass_att pass_cmp pass_yd pass_td pass_int'),
  ...teamFields('Rush', 'rush_att rush_yd rush_td'),
  pts: { name: 'Points Scored', abbr: 'PTS', group: 'Offense' },
  ...teamFields('Offense', 'fum_lost'),
  ...teamFields('K', 'fga fgm xpm'),
  ...teamFields('DEF', 'pts_allow yds_allow sack int ff'),
};

/**
 * Positions separated by spaces share a list, and the defenders' key is joined from
 * `IDP_POSITIONS` in the same form. Every list opens with the rostered share; after it, backs lead
 * with rushing and receivers with targets and catches.
 */
export const FOOTBALL_LIST_KEYS = keysByPosition({
  QB: 'rost_pct pass_yd pass_td pass_int rush_yd rush_td pass_cmp pass_att rush_att fum_lost',
  'RB FB': 'rost_pct rush_att rush_yd rush_td rec rec_yd rec_td rec_tgt snp_pct fum_lost',
  'WR TE': 'rost_pct rec_tgt rec rec_yd rec_td rec_pct rec_ypt snp_pct rush_yd rush_td',
  K: 'rost_pct fgm fga xpm fgm_30_39 fgm_40_49 fgm_50p',
  DEF: 'rost_pct pts_allow sack int fum_rec def_td ff',
  [IDP_POSITIONS.join(' ')]: 'rost_pct idp_tkl idp_sack idp_int idp_pass_def idp_ff idp_fum_rec',
});
