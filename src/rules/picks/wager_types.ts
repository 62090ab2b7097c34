/*
 * Holds the kinds of lines that can be picked in a sport and answers questions about them: labels,
 * tooltips, the statistic behind a kind, and its rank. Two tables carry the data. One maps sport
 * to kind to details, the other maps sport and position to an ordered list of kinds, with a list
 * per sport for positions it doesn't name. Lookups of labels, stat keys and descriptions go
 * through `findWager`, so an unknown sport or kind ends in a fallback and not in an exception. The
 * tables are built once on load, and their order is data: ranks and the main kind of a position
 * are read from it.
 */
import { BASKETBALL_PICKS } from '@/rules/scoring/basketball';
import { getDefaultsOfRows, type StatMap } from '@/rules/scoring/row';
import type { WagerType } from './types';

/**
 * Within a sport, two kinds with `madeOf` must not share a `stat`: `getCombinedStats` keys its
 * result by it, and the later one would replace the earlier.
 */
interface Wager {
  /** On chips and beside a value. */
  short: string;
  full: string;
  /** The key under which a player's statistics hold it. */
  stat: string;
  /** Where no feed has the statistic: what each unit of others adds to it. */
  madeOf?: StatMap;
  /** What counts, where the name doesn't say it. */
  description?: string;
}

/**
 * The order of the keys matters, since `getLinesSortRank` counts along them. The same key can mean
 * different things in two sports: "points" reads `pts` in basketball and `goals_assists` in
 * hockey, so a kind has to be looked up together with its sport.
 */
type Wagers = Readonly<Record<WagerType, Wager>>;

/** The one kind that every sport has. */
const FANTASY_POINTS = 'fantasy_points';

/**
 * 300 passing yards, 2 passing touchdowns and an interception make 300 × 0.04 + 2 × 4 − 1 = 19.
 */
const FOOTBALL_POINTS: StatMap = {
  pass_yd: 0.04,
  pass_td: 4,
  pass_int: -1,
  pass_2pt: 2,
  rush_yd: 0.1,
  rush_td: 6,
  rush_2pt: 2,
  rec: 1,
  rec_yd: 0.1,
  rec_td: 6,
  rec_2pt: 2,
  fum_lost: -2,
};

/**
 * One map serves pitchers and batters, which works because their statistics have separate keys:
 * `walks` costs 2 points while `b_walks` earns 2. A home run with nobody on base gives 4 × 3 for
 * the bases, 2 for the run and 2 for the run batted in, so 16.
 */
const BASEBALL_POINTS: StatMap = {
  wins: 6,
  earned_runs: -3,
  p_strike_outs: 3,
  walks: -2,
  p_outs: 1,
  total_bases: 3,
  runs: 2,
  rbis: 2,
  b_walks: 2,
  stolen_bases: 4,
};

/**
 * Labels and stat key are the same in every sport, and the weights alone differ. It has no
 * `description`, which is why `isWagerTypeWithTooltip` checks for this kind separately.
 */
const fantasyPoints = (madeOf: StatMap): Wager => ({
  short: 'FPts',
  full: 'Fantasy Points',
  stat: 'pts_picks',
  madeOf,
});

/**
 * Gives each statistic the weight 1: `sumOf('pts', 'reb')` is `{ pts: 1, reb: 1 }`, so 20 points
 * and 8 rebounds count as 28.
 */
const sumOf = (...stats: string[]): StatMap => Object.fromEntries(stats.map((stat) => [stat, 1]));

/**
 * Used for both "nfl" and "cfb", so a change here reaches both sports.
 */
const FOOTBALL: Wagers = {
  passing_yards: { short: 'Pass Yds', full: 'Passing Yards', stat: 'pass_yd' },
  rushing_yards: { short: 'Rush Yds', full: 'Rushing Yards', stat: 'rush_yd' },
  receiving_yards: { short: 'Rec Yds', full: 'Receiving Yards', stat: 'rec_yd' },
  [FANTASY_POINTS]: fantasyPoints(FOOTBALL_POINTS),
  receptions: { short: 'Rec', full: 'Receptions', stat: 'rec' },
  rushing_and_receiving_touchdowns: {
    short: 'TDs',
    full: 'Rushing + Receiving Touchdowns',
    stat: 'rush_rec_td',
    madeOf: sumOf('rush_td', 'rec_td'),
    description: 'Touchdowns that the player scores himself. Those that he throws do not count.',
  },
  rushing_and_receiving_yards: {
    short: 'Rush + Rec',
    full: 'Rushing + Receiving Yards',
    stat: 'rush_rec_yd',
    madeOf: sumOf('rush_yd', 'rec_yd'),
    description: 'All yards that the player gains by running and by catching the ball.',
  },
  passing_and_rushing_yards: {
    short: 'Pass + Rush',
    full: 'Passing + Rushing Yards',
    stat: 'pass_rush_yd',
    madeOf: sumOf('pass_yd', 'rush_yd'),
    description: 'All yards that the player gains by throwing and by running.',
  },
  passing_touchdowns: { short: 'Pass TDs', full: 'Passing Touchdowns', stat: 'pass_td' },
  passing_completions: { short: 'Comp', full: 'Pass Completions', stat: 'pass_cmp' },
  passing_interceptions: {
    short: 'INT',
    full: 'Interceptions Thrown',
    stat: 'pass_int',
    description: 'Passes of the player that the other team catches.',
  },
  rushing_attempts: { short: 'Rush Att', full: 'Rushing Attempts', stat: 'rush_att' },
  kicking_points: {
    short: 'Kick Pts',
    full: 'Kicking Points',
    stat: 'kick_pts',
    madeOf: { fgm: 3, xpm: 1 },
    description: 'Three points for each field goal, one for each extra point.',
  },
};

/**
 * Also the list of kinds by position in "nba" and "cbb", where no position has a list of its own.
 * The first key is thus the kind by which their players are ordered.
 */
const BASKETBALL: Wagers = {
  points: { short: 'Pts', full: 'Points', stat: 'pts' },
  rebounds: { short: 'Reb', full: 'Rebounds', stat: 'reb' },
  assists: { short: 'Ast', full: 'Assists', stat: 'ast' },
  [FANTASY_POINTS]: fantasyPoints(getDefaultsOfRows(BASKETBALL_PICKS)),
  points_rebounds_and_assists: {
    short: 'Pts+Reb+Ast',
    full: 'Points + Rebounds + Assists',
    stat: 'pts_reb_ast',
    madeOf: sumOf('pts', 'reb', 'ast'),
    description: 'The sum of the three.',
  },
  three_pointers_made: { short: '3PM', full: '3-Pointers Made', stat: 'tpm' },
  points_and_rebounds: {
    short: 'Pts+Reb',
    full: 'Points + Rebounds',
    stat: 'pts_reb',
    madeOf: sumOf('pts', 'reb'),
    description: 'The sum of the two.',
  },
  points_and_assists: {
    short: 'Pts+Ast',
    full: 'Points + Assists',
    stat: 'pts_ast',
    madeOf: sumOf('pts', 'ast'),
    description: 'The sum of the two.',
  },
  rebounds_and_assists: {
    short: 'Reb+Ast',
    full: 'Rebounds + Assists',
    stat: 'reb_ast',
    madeOf: sumOf('reb', 'ast'),
    description: 'The sum of the two.',
  },
  blocks_and_steals: {
    short: 'Blk+Stl',
    full: 'Blocks + Steals',
    stat: 'blk_stl',
    madeOf: sumOf('blk', 'stl'),
    description: 'The sum of the two.',
  },
  turnovers: { short: 'TO', full: 'Turnovers', stat: 'to' },
};

/**
 * Spread into one object with `BATTING` for "mlb", so the two must not share a key: the batting
 * entry would overwrite the pitching one. Hence `strike_outs` here and `bat_strike_outs` there.
 */
const PITCHING: Wagers = {
  outs: {
    short: 'Outs',
    full: 'Pitching Outs',
    stat: 'p_outs',
    description: 'Outs while the player pitches: three for each full inning.',
  },
  strike_outs: {
    short: 'Ks',
    full: 'Strikeouts',
    stat: 'p_strike_outs',
    description: 'Batters whom the pitcher strikes out.',
  },
  hits_allowed: { short: 'Hits Allowed', full: 'Hits Allowed', stat: 'hits_allowed' },
  earned_runs: {
    short: 'ER',
    full: 'Earned Runs Allowed',
    stat: 'earned_runs',
    description: 'Runs that the pitcher allows, but for those that follow an error.',
  },
};

/**
 * Its first key becomes the main kind of batters through `BATTER`, so moving `total_bases` changes
 * how they are ordered.
 */
const BATTING: Wagers = {
  total_bases: {
    short: 'Bases',
    full: 'Total Bases',
    stat: 'total_bases',
    description: 'One for a single, two for a double, three for a triple, four for a home run.',
  },
  hits: { short: 'Hits', full: 'Hits', stat: 'hits' },
  runs: { short: 'Runs', full: 'Runs', stat: 'runs' },
  rbis: { short: 'RBIs', full: 'Runs Batted In', stat: 'rbis' },
  hits_runs_and_rbis: {
    short: 'H+R+RBI',
    full: 'Hits + Runs + RBIs',
    stat: 'hits_runs_rbis',
    madeOf: sumOf('hits', 'runs', 'rbis'),
    description: 'The sum of the three.',
  },
  bat_strike_outs: {
    short: 'Batter Ks',
    full: 'Batter Strikeouts',
    stat: 'b_strike_outs',
    description: 'How often the batter is struck out.',
  },
};

/**
 * Covers skaters and goalies alike. `SKATER` and the "G" entry of `BY_POSITION` divide the kinds
 * between them, so a new kind must be added to one of those lists too before a position gets it.
 */
const HOCKEY: Wagers = {
  shots: { short: 'Shots', full: 'Shots on Goal', stat: 'shots' },
  points: {
    short: 'Pts',
    full: 'Points',
    stat: 'goals_assists',
    madeOf: sumOf('goals', 'assists'),
    description: 'Goals and assists together.',
  },
  goals: { short: 'Goals', full: 'Goals', stat: 'goals' },
  assists: { short: 'Ast', full: 'Assists', stat: 'assists' },
  blocked_shots: { short: 'Blk', full: 'Blocked Shots', stat: 'blocked_shots' },
  saves: { short: 'Saves', full: 'Goalie Saves', stat: 'goalie_saves' },
  goals_against: {
    short: 'GA',
    full: 'Goals Against',
    stat: 'goalie_goals_against',
    description: 'Goals that the goalie lets in.',
  },
};

/** Every kind of line that a sport has, in the order in which the kinds are offered. */
const WAGERS: Readonly<Partial<Record<string, Wagers>>> = {
  nfl: FOOTBALL,
  cfb: FOOTBALL,
  nba: BASKETBALL,
  cbb: BASKETBALL,
  mlb: { ...PITCHING, [FANTASY_POINTS]: fantasyPoints(BASEBALL_POINTS), ...BATTING },
  nhl: HOCKEY,
};

const TOUCHDOWNS = 'rushing_and_receiving_touchdowns';
/**
 * The order here is the rank within the position and is independent of the order in `FOOTBALL`:
 * receptions come second for a runner but fifth in the sport's own list.
 */
const RUNNER = [
  'rushing_yards',
  'receptions',
  FANTASY_POINTS,
  TOUCHDOWNS,
  'rushing_and_receiving_yards',
  'receiving_yards',
  'rushing_attempts',
];
const CATCHER = ['receiving_yards', 'receptions', FANTASY_POINTS, TOUCHDOWNS];
/**
 * Fantasy points come last here, while in `WAGERS` they stand between the pitching and the batting
 * kinds.
 */
const PITCHER = [...Object.keys(PITCHING), FANTASY_POINTS];
const BATTER = [...Object.keys(BATTING), FANTASY_POINTS];
const SKATER = ['shots', 'points', 'goals', 'assists', 'blocked_shots'];

/** Sport → position → what its players are measured by, the main kind first. */
const BY_POSITION: Partial<Record<string, Partial<Record<string, readonly WagerType[]>>>> = {
  nfl: {
    QB: [
      'passing_yards',
      'passing_touchdowns',
      FANTASY_POINTS,
      'rushing_yards',
      'passing_and_rushing_yards',
      'passing_completions',
      'passing_interceptions',
    ],
    RB: RUNNER,
    WR: CATCHER,
    TE: CATCHER,
    K: ['kicking_points'],
  },
  mlb: { SP: PITCHER, RP: PITCHER },
  nhl: { G: ['saves', 'goals_against'] },
};
// Both sports share one object, so a position changed for one is changed for the other.
BY_POSITION.cfb = BY_POSITION.nfl;

/** For the positions that the table doesn't name. */
const OF_OTHERS: Partial<Record<string, readonly WagerType[]>> = {
  nba: Object.keys(BASKETBALL),
  cbb: Object.keys(BASKETBALL),
  mlb: BATTER,
  nhl: SKATER,
};

/**
 * One shared empty list, so that callers get the same reference on each call for an unknown sport.
 */
const NONE: readonly WagerType[] = [];
/**
 * `Object.hasOwn` throws on undefined, so an unknown sport needs an object here, even an empty
 * one.
 */
const NO_WAGERS: Wagers = {};

/** The kinds of lines that a player of that position gets. */
export const getWagerTypesForPosition = (sport: string, position = ''): readonly WagerType[] =>
  BY_POSITION[sport]?.[position] ?? OF_OTHERS[sport] ?? NONE;

/** The place of a kind among those of a position, from 1 on: the main one comes first. */
export function getWagerRankForPosition(
  sport: string,
  position: string | undefined,
  wagerType: WagerType,
): number | undefined {
  // For a WR in "nfl", "receptions" is at index 1 and ranks 2; "passing_yards" isn't in his list,
  // so `indexOf` gives -1 and the result is undefined.
  const place = getWagerTypesForPosition(sport, position).indexOf(wagerType);
  return place < 0 ? undefined : place + 1;
}

export const getAllAvailableWagerTypes = (sport: string): Wagers => WAGERS[sport] ?? NO_WAGERS;

/**
 * Checks own keys, because a plain lookup would also find inherited names such as "constructor". A
 * missing kind becomes the empty string, which no table has as a key.
 */
export const isSupportedWagerTypeForSport = (sport: string, wagerType = '') =>
  Object.hasOwn(getAllAvailableWagerTypes(sport), wagerType);

/** Undefined for a kind that this version doesn't know, as a server may send it. */
const findWager = (sport: string, wagerType = ''): Wager | undefined =>
  isSupportedWagerTypeForSport(sport, wagerType)
    ? getAllAvailableWagerTypes(sport)[wagerType]
    : undefined;

/**
 * Makes a readable label from an unknown key: "first_downs" becomes "first downs", and a missing
 * kind gives an empty string.
 */
const spell = (wagerType = '') => wagerType.replaceAll('_', ' ');

export const getShortLabelFromWagerType = (sport: string, wagerType?: WagerType) =>
  findWager(sport, wagerType)?.short ?? spell(wagerType);

export const getFullLabelFromWagerType = (sport: string, wagerType?: WagerType) =>
  findWager(sport, wagerType)?.full ?? spell(wagerType);

/**
 * Has no fallback, unlike the labels: callers must handle undefined for an unknown kind.
 */
export const getStatKeyFromWagerType = (sport: string, wagerType?: WagerType) =>
  findWager(sport, wagerType)?.stat;

/** From 1 on, lowest first. */
export function getLinesSortRank(sport: string, wagerType: WagerType): number | undefined {
  // Ranks over the whole sport, regardless of position. In "mlb" the four pitching kinds take 1 to
  // 4, fantasy points 5, and "total_bases" 6.
  const place = Object.keys(getAllAvailableWagerTypes(sport)).indexOf(wagerType);
  return place < 0 ? undefined : place + 1;
}

export const isFantasyPointsWagerType = (wagerType?: WagerType) => wagerType === FANTASY_POINTS;

/**
 * Fantasy points belong to neither group, so this and `isMlbBatterWagerType` are both false for
 * them.
 */
export const isMlbPitcherWagerType = (wagerType = '') => Object.hasOwn(PITCHING, wagerType);
export const isMlbBatterWagerType = (wagerType = '') => Object.hasOwn(BATTING, wagerType);
export const MLB_PITCHING: readonly WagerType[] = Object.keys(PITCHING);
export const MLB_BATTING: readonly WagerType[] = Object.keys(BATTING);

/**
 * The empty string stands for "no description"; `isWagerTypeWithTooltip` compares with it.
 */
export const getWagerTypeTooltipDescription = (sport: string, wagerType?: WagerType) =>
  findWager(sport, wagerType)?.description ?? '';

/** Whether there is more to tell about it than its name does. */
export const isWagerTypeWithTooltip = (sport: string, wagerType?: WagerType) =>
  isFantasyPointsWagerType(wagerType) || getWagerTypeTooltipDescription(sport, wagerType) !== '';

/** Key → what each unit of a player's other statistics adds to it, for the sport's feed to work out. */
export const getCombinedStats = (sport: string): Readonly<Record<string, StatMap>> =>
  Object.fromEntries(
    Object.values(getAllAvailableWagerTypes(sport)).flatMap(({ stat, madeOf }) =>
      madeOf ? [[stat, madeOf]] : [],
    ),
  );

/** The kind by which the players of a position are ordered. */
export function getLineSortWagerType(sport: string, position?: string): WagerType | undefined {
  // Hockey has lists by position, but its players get no kind to be ordered by, so this must come
  // before the lookup.
  if (sport === 'nhl') return undefined;
  // Undefined for an unknown sport, whose list is empty.
  return getWagerTypesForPosition(sport, position)[0];
}
