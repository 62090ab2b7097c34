/**
 * Describes the blocks of statistics on a player's card and which blocks each position shows. A
 * section pairs a heading with an ordered list of labels and statistic keys, and is built from a
 * plain table of labels by key. The sections are shared constants, and the table by position at
 * the end arranges them into cards. That table uses the standard and PPR fantasy sections; the
 * ones for leagues are exported beside it.
 */
export interface StatSection {
  /** The heading; it may be empty. */
  section: string;
  /**
   * A list and not a table, because the order of the columns matters.
   */
  stats: readonly { label: string; key: string }[];
}

/**
 * Columns appear in the order in which the keys are written. That holds for keys like these; a key
 * that is a whole number would be moved to the front by the language.
 */
export const section = (heading: string, labelsByKey: Record<string, string>): StatSection => ({
  section: heading,
  stats: Object.entries(labelsByKey).map(([key, label]) => ({ label, key })),
});

export const FANTASY_SECTION = section('FANTASY', { pts_std: 'STD', pts_ppr: 'PPR' });
/**
 * In a league the points come from pts_custom, under the one label FPTS, in place of the standard
 * and PPR pair.
 */
export const LEAGUE_FANTASY_SECTION = section('FANTASY', { pts_custom: 'FPTS' });
/**
 * The very same object as the section above, not a copy. The name lets callers choose by kind of
 * player.
 */
export const DEFENSE_LEAGUE_FANTASY_SECTION = LEAGUE_FANTASY_SECTION;
/**
 * The label is FPTS as in a league, but the number is read from pts_std.
 */
export const DEFENSE_NON_LEAGUE_FANTASY_SECTION = section('FANTASY', { pts_std: 'FPTS' });
export const IDP_LEAGUE_FANTASY_SECTION = LEAGUE_FANTASY_SECTION;
export const IDP_NON_LEAGUE_FANTASY_SECTION = section('FANTASY', { pts_std: 'STD' });
export const RANK_SECTION = section('POSITION RANK', { pos_rank_std: 'STD', pos_rank_ppr: 'PPR' });
/**
 * Defenses and individual defenders have just the standard rank here, with no PPR column.
 */
export const DEF_RANK_SECTION = section('RANK', { pos_rank_std: 'STD' });
export const PASS_SECTION = section('PASS', {
  pass_att: 'ATT',
  pass_cmp: 'CMP',
  pass_yd: 'YD',
  pass_td: 'TD',
  pass_int: 'INT',
});
export const RUSH_SECTION = section('RUSHING', {
  rush_att: 'ATT',
  rush_yd: 'YD',
  rush_ypa: 'YPC',
  rush_td: 'TD',
});
export const REC_SECTION = section('RECEIVING', {
  rec_tgt: 'TAR',
  rec: 'REC',
  rec_yd: 'YD',
  rec_ypt: 'YPT',
  rec_ypr: 'YPC',
  rec_td: 'TD',
});
export const RETURN_SECTION = section('RETURNING', {
  kr: 'KR',
  kr_yd: 'KR YD',
  pr: 'PR',
  pr_yd: 'PR YD',
  st_td: 'SP TD',
});
export const DEFENSE_SECTION = section('DEFENSE', {
  pts_allow: 'PTS',
  sack: 'SACK',
  ff: 'FF',
  fum_rec: 'FR',
  int: 'INT',
  def_td: 'TD',
  yds_allow: 'YDS',
  down_3_att: '3D A',
  down_3_conv: '3D C',
  tkl_loss: 'TKL L',
});
export const EXTRA_POINT_SECTION = section('XP', { xpa: 'ATT', xpm: 'MADE' });
export const FIELD_GOAL_SECTION = section('FG', {
  fga: 'ATT',
  fgm: 'MADE',
  fgm_30_39: '30-39',
  fgm_40_49: '40-49',
  fgm_50p: '50+',
});
/**
 * The empty heading is deliberate input for the reader of a section, which must accept a block
 * without a title.
 */
export const IDP_SECTION = section('', {
  idp_tkl: 'TKL',
  idp_sack: 'SACK',
  idp_ff: 'FF',
  idp_fum_rec: 'FR',
  idp_int: 'INT',
  td: 'TD',
});
/**
 * Shares its object with the individual defenders: basketball too shows only pts_std, labelled
 * STD.
 */
export const FANTASY_SECTION_NBA = IDP_NON_LEAGUE_FANTASY_SECTION;
export const RANK_SECTION_NBA = section('', { pos_rank_std: 'POS RANK' });
export const NBA_SECTION = section('', {
  fgm_fga: 'FGM/A',
  fgp: 'FG%',
  ftm_fta: 'FTM/A',
  ftp: 'FT%',
  tpm: '3PM',
  pts: 'PTS',
  reb: 'REB',
  ast: 'AST',
  stl: 'STL',
  blk: 'BLK',
  to: 'TO',
});

export const IDP_POSITIONS: readonly string[] = 'DL LB DB OLB ILB DE DT NT SS FS CB'.split(' ');

/**
 * All the positions given get the same array, not one each, so a change made through one of them
 * would show in the others.
 */
const forAll = (positions: readonly string[], sections: StatSection[]) =>
  Object.fromEntries(positions.map((position) => [position, sections]));

/** What a player's card shows of his statistics, in this order. */
export const STATS_BY_POSITION: Readonly<Partial<Record<string, readonly StatSection[]>>> = {
  QB: [FANTASY_SECTION, RANK_SECTION, PASS_SECTION, RUSH_SECTION],
  ...forAll(
    ['RB', 'FB'],
    [FANTASY_SECTION, RANK_SECTION, RUSH_SECTION, REC_SECTION, RETURN_SECTION],
  ),
  WR: [FANTASY_SECTION, RANK_SECTION, REC_SECTION, RUSH_SECTION, RETURN_SECTION],
  TE: [FANTASY_SECTION, RANK_SECTION, REC_SECTION, RUSH_SECTION],
  K: [FANTASY_SECTION, RANK_SECTION, EXTRA_POINT_SECTION, FIELD_GOAL_SECTION],
  DEF: [DEFENSE_NON_LEAGUE_FANTASY_SECTION, DEF_RANK_SECTION, DEFENSE_SECTION],
  ...forAll(IDP_POSITIONS, [IDP_NON_LEAGUE_FANTASY_SECTION, DEF_RANK_SECTION, IDP_SECTION]),
  ...forAll(['PG', 'SG', 'SF', 'PF', 'C'], [FANTASY_SECTION_NBA, RANK_SECTION_NBA, NBA_SECTION]),
};
