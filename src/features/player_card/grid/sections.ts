/*
 * Decides which titled groups of columns a grid shows for a sport, a position and a league's
 * scoring. Careers and football weeks start from the same table by position, whose first two
 * entries are fantasy points and ranks: a career swaps them, and the weekly form folds them into
 * one section. Daily logs use fixed sections per sport and trim them by scoring and by the games
 * played. The order of sections and of keys within them is the order on screen.
 */
import {
  type BySport,
  forEachCompetition,
  isFantasyScoringSupportedForSport,
  isLeagueOfLegends,
} from '@/constants/sports';
import { getStatNameMapBySport } from '@/constants/stat_names';
import {
  FANTASY_SECTION,
  IDP_POSITIONS,
  IDP_SECTION,
  LEAGUE_FANTASY_SECTION,
  RANK_SECTION,
  RANK_SECTION_NBA,
  RETURN_SECTION,
  STATS_BY_POSITION,
  type StatSection,
  section,
} from '@/constants/stat_sections';
import type { StatMap } from '@/rules/scoring';

const PPR_FIRST = section('POSITION RANK', { pos_rank_ppr: 'PPR', pos_rank_half_ppr: 'HALF-PPR' });
/**
 * toReversed copies, so PPR_FIRST keeps its own order.
 */
const HALF_FIRST = { ...PPR_FIRST, stats: PPR_FIRST.stats.toReversed() };

/** Where a career tells a section differently. */
const FOR_SEASONS = new Map([
  [FANTASY_SECTION, section('FANTASY', { pts_ppr: 'PPR', pts_half_ppr: 'HALF-PPR' })],
  [RANK_SECTION, PPR_FIRST],
  [RANK_SECTION_NBA, { ...RANK_SECTION_NBA, section: 'RANK' }],
  [
    RETURN_SECTION,
    section('RETURNING', {
      kr: 'KR',
      kr_yd: 'KR YD',
      kr_td: 'KR TD',
      pr: 'PR',
      pr_yd: 'PR YD',
      pr_td: 'PR TD',
    }),
  ],
]);

const isDefensive = (position: string) => position === 'DEF' || IDP_POSITIONS.includes(position);

/**
 * 0.5 gives half-PPR first and 1 gives PPR first. Anything below 0.5, such as 0 or a missing
 * value, keeps the standard rank section.
 */
function getRankSection({ rec = 0 }: StatMap) {
  if (rec === 0.5) return HALF_FIRST;
  return rec > 0.5 ? PPR_FIRST : RANK_SECTION;
}

const RIFT_STATS = { kill: 'K', death: 'D', assist: 'A', cs: 'CS' };

/** Of a career. A league's scoring brings its own points, and the ranks that come closest to it. */
export function getSeasonSections(sport: string, position: string, scoring?: StatMap) {
  // Answered before the table by position, which plays no part for this sport.
  if (isLeagueOfLegends(sport)) {
    return [...(scoring ? [LEAGUE_FANTASY_SECTION] : []), section('TOTALS', RIFT_STATS)];
  }
  // The map is keyed by the section objects themselves, so an equal copy in the table would not be
  // found. The new array also keeps the assignments below from changing the shared table.
  const sections = (STATS_BY_POSITION[position] ?? []).map((one) => FOR_SEASONS.get(one) ?? one);
  if (!scoring) return sections;
  // Writes by index, so a position that the table does not know still gets points, and in the NFL
  // a rank section.
  sections[0] = LEAGUE_FANTASY_SECTION;
  if (sport === 'nfl' && !isDefensive(position)) sections[1] = getRankSection(scoring);
  return sections;
}

/**
 * Weekly stats count these touchdowns under another key; the label stays the same.
 */
const WEEKLY_IDP_SECTION: StatSection = {
  ...IDP_SECTION,
  stats: IDP_SECTION.stats.map((one) => (one.key === 'td' ? { ...one, key: 'idp_def_td' } : one)),
};

function getWeeklyFantasySection(position: string, hasScoring: boolean, isPicks: boolean) {
  // Spreading false adds nothing, so picks leave out STD and show the PPR points under the name
  // FPTS.
  const plainPoints = { ...(!isPicks && { pts_std: 'STD' }), pts_ppr: isPicks ? 'FPTS' : 'PPR' };
  // Defensive players read their share of the defence's snaps, but only with a league's scoring.
  const snaps = hasScoring && IDP_POSITIONS.includes(position) ? 'def_snaps_pct' : 'snaps_pct';
  // Scoring {} for a WR gives FPTS, SNP%, RANK; for DEF it gives FPTS alone.
  return section('FANTASY', {
    ...(hasScoring ? { pts_custom: 'FPTS' } : plainPoints),
    ...(!(hasScoring && position === 'DEF') && { [snaps]: 'SNP%' }),
    ...(position !== 'K' && !isDefensive(position) && { pos_rank: 'RANK' }),
  });
}

/** Of a football season, week by week. Points and rank share its first section. */
export function getWeeklySections(
  sport: string,
  position: string,
  scoring?: StatMap,
  isPicks = false,
): StatSection[] {
  const known = STATS_BY_POSITION[position];
  // Skips the points and ranks at the front, as the weekly fantasy section stands in for both.
  const own = (known ?? []).slice(2).map((one) => (one === IDP_SECTION ? WEEKLY_IDP_SECTION : one));
  // A position missing from the table still has fantasy columns when a league scores it.
  const hasFantasy = isFantasyScoringSupportedForSport(sport) && (known || scoring);
  return hasFantasy ? [getWeeklyFantasySection(position, !!scoring, isPicks), ...own] : own;
}

const COURT_SECTIONS = [
  section('GAME', {
    sp: 'MIN',
    pts: 'PTS',
    reb: 'REB',
    ast: 'AST',
    stl: 'STL',
    blk: 'BLK',
    to: 'TO',
  }),
  section('SHOOTING', { fgm: 'FGM', fga: 'FGA', tpm: '3PM', tpa: '3PA', ftm: 'FTM', fta: 'FTA' }),
];

const BONUS_SECTION = section('BONUS', {
  bonus_pt_40p: '40+ P',
  bonus_pt_50p: '50+ P',
  bonus_ast_15p: '15+ A',
  bonus_reb_20p: '20+ R',
});

const RIFT_SECTION = section('GAME', RIFT_STATS);

const SKATER_SECTION = section('GAME', {
  goals: 'G',
  assists: 'A',
  points: 'PTS',
  shots: 'S',
  powerplay_points: 'PPP',
  blocked_shots: 'BKS',
});
const GOALIE_SECTION = section('GAME', { goalie_saves: 'SV', goalie_goals_against: 'GA' });

/**
 * Returns a copy, so the shared sections are never cut down.
 */
const only = (all: StatSection, isKept: (statKey: string) => unknown): StatSection => ({
  ...all,
  stats: all.stats.filter(({ key }) => isKept(key)),
});

/** Of a season game by game. A bonus shows where it counts, and pitching for those who pitch. */
export function getDailySections(
  sport: string,
  position: string,
  scoring: StatMap,
  games: readonly StatMap[],
): StatSection[] {
  const diamond = section('GAME', getStatNameMapBySport(sport, position));
  // A bonus worth 0 is dropped like one that is missing.
  const court = [...COURT_SECTIONS, only(BONUS_SECTION, (key) => scoring[key])];
  // Keys are tested by presence and not by value, so a column of zeros stays for baseball.
  const bySport: BySport<StatSection[]> = {
    nba: court,
    cbb: court,
    mlb: [only(diamond, (key) => games.some((stats) => key in stats))],
    nhl: [position === 'G' ? GOALIE_SECTION : SKATER_SECTION],
    ...forEachCompetition(() => [RIFT_SECTION]),
  };
  // An unlisted sport gives an empty list, and a section without columns goes with its title.
  return (bySport[sport] ?? []).filter(({ stats }) => stats.length > 0);
}
