/*
 * Lays out what a club's players did in a game as columns of cells, ready to be drawn side by
 * side. The configuration gives each sport its sections, getPlayersOf picks the lines of one club,
 * and buildPlayerStatsTable turns them into the table. Sections without players vanish, and the
 * shorter ones are padded to the width of the widest. The values are written by formatStat, so a
 * key here may be a pair such as "fgm/fga".
 */
import type { BySport } from '@/constants/sports';
import type { PlayerStatLine } from '@/core/services';
import { formatStat } from './formats';
import { forEachName, readStat } from './tables';

/** A part of the table that tells what a club's players have done in a game. */
interface PlayerStatsTableSection {
  name: string;
  /** Whoever has one of these statistics is in it. The first one orders them, most first. */
  has: string;
  /** Header → what stands under it. */
  columns: Readonly<Record<string, string>>;
}

/**
 * A player stands in each section for which he has a statistic. The further keys in "has" catch
 * those whose first is zero, such as a receiver with a target but no catch.
 */
const FOOTBALL: PlayerStatsTableSection[] = [
  {
    name: 'PASSING',
    has: 'pass_yd pass_att',
    columns: { 'C/A': 'pass_cmp/pass_att', YD: 'pass_yd', TD: 'pass_td', INT: 'pass_int' },
  },
  {
    name: 'RUSHING',
    has: 'rush_yd rush_att',
    columns: { CAR: 'rush_att', YD: 'rush_yd', TD: 'rush_td', AVG: 'rush_ypa' },
  },
  {
    name: 'RECEIVING',
    has: 'rec_yd rec rec_tgt',
    columns: { REC: 'rec', YD: 'rec_yd', TD: 'rec_td', TGT: 'rec_tgt' },
  },
  {
    name: 'FUMBLES',
    has: 'fum fum_lost',
    columns: { FUM: 'fum', LOST: 'fum_lost' },
  },
  {
    name: 'DEFENSE',
    has: 'idp_tkl idp_sack idp_int idp_pass_def',
    columns: { TKL: 'idp_tkl', SACK: 'idp_sack', INT: 'idp_int', PD: 'idp_pass_def' },
  },
  {
    name: 'RETURNS',
    has: 'kr_yd pr_yd',
    columns: { 'KR YD': 'kr_yd', 'PR YD': 'pr_yd', TD: 'st_td' },
  },
  {
    name: 'KICKING',
    has: 'fga xpa',
    columns: { FG: 'fgm/fga', XP: 'xpm/xpa', '50+': 'fgm_50p' },
  },
];

/**
 * Whoever has no sp is left out; formatStat divides it by 60, so 1800 is written as 30.
 */
const BASKETBALL: PlayerStatsTableSection[] = [
  {
    name: 'PLAYERS',
    has: 'sp',
    columns: {
      MIN: 'sp',
      PTS: 'pts',
      REB: 'reb',
      AST: 'ast',
      FG: 'fgm/fga',
      '3PT': 'tpm/tpa',
      FT: 'ftm/fta',
      STL: 'stl',
      BLK: 'blk',
      TO: 'to',
      PF: 'pf',
    },
  },
];

/**
 * Both sections have H, BB and SO, but over different keys. Innings are written from outs, so 16
 * outs read "5.1", and an ERA without innings is "-".
 */
const BASEBALL: PlayerStatsTableSection[] = [
  {
    name: 'BATTING',
    has: 'at_bats b_walks',
    columns: {
      AB: 'at_bats',
      R: 'runs',
      H: 'hits',
      RBI: 'rbis',
      HR: 'home_runs',
      BB: 'b_walks',
      SO: 'b_strike_outs',
      SB: 'stolen_bases',
    },
  },
  {
    name: 'PITCHING',
    has: 'p_outs hits_allowed walks',
    columns: {
      IP: 'innings_pitched',
      H: 'hits_allowed',
      ER: 'earned_runs',
      BB: 'walks',
      SO: 'p_strike_outs',
      ERA: 'era',
    },
  },
];

export const PlayerStatsTableConfig: BySport<readonly PlayerStatsTableSection[]> = forEachName({
  'nfl cfb': FOOTBALL,
  'nba cbb': BASKETBALL,
  mlb: BASEBALL,
});

/**
 * A line without a position is kept, as it matches neither of these.
 */
const NO_PLAYERS = ['TEAM', 'DEF'];

/** The lines of a club's players, without those of the club itself. */
export const getPlayersOf = (lines: readonly PlayerStatLine[], team: string | undefined) =>
  lines.filter((line) => line.team === team && !NO_PLAYERS.includes(line.player?.position ?? ''));

export type PlayerStatsTableCell =
  | { type: 'section' | 'header'; name: string }
  | { type: 'player'; line: PlayerStatLine }
  | { type: 'text'; content: string }
  | { type: 'empty' };

/**
 * The columns of a club's table, from top to bottom; the first holds the players. All are equally
 * long, so that cells with the same index stand in a row.
 */
export function buildPlayerStatsTable(
  sport: string,
  lines: readonly PlayerStatLine[],
): PlayerStatsTableCell[][] {
  const sections = (PlayerStatsTableConfig[sport] ?? []).flatMap(({ name, has, columns }) => {
    const keys = has.split(' ');
    // The filter makes a new array, so sorting leaves the caller's lines as they were. Players who
    // are level keep their order.
    const rows = lines
      .filter(({ stats }) => keys.some((key) => readStat(stats, key)))
      .sort((first, second) => readStat(second.stats, keys[0]) - readStat(first.stats, keys[0]));
    // Entries come in the order written above, except that a header of digits alone, such as "50",
    // would jump to the front; "50+" doesn't.
    return rows.length > 0 ? { name, rows, columns: Object.entries(columns) } : [];
  });
  // Without this, a game with no statistics would give one empty column instead of none.
  if (sections.length === 0) return [];

  // Each section takes one cell for its name and one for each player. The other columns must
  // repeat this pattern, or the rows would shift.
  const players = sections.flatMap(({ name, rows }): PlayerStatsTableCell[] => [
    { type: 'section', name },
    ...rows.map((line) => ({ type: 'player' as const, line })),
  ]);
  const width = Math.max(...sections.map(({ columns }) => columns.length));
  const others = Array.from({ length: width }, (_, index) =>
    sections.flatMap(({ rows, columns }): PlayerStatsTableCell[] => {
      // Past a section's last column there is no key, so its header is blank and its cells are
      // empty.
      const [header = '', key] = columns[index] ?? [];
      return [
        { type: 'header', name: header },
        ...rows.map(
          ({ stats }): PlayerStatsTableCell =>
            key ? { type: 'text', content: formatStat(stats, key) } : { type: 'empty' },
        ),
      ];
    }),
  );
  return [players, ...others];
}
