import { IDP_POSITIONS } from '@/constants/stat_sections';
import { getReceptionTypeForLeague } from '@/rules/league';
import { calcScore, formatPoints, type StatMap } from '@/rules/scoring';
import { getStatRatingColor } from '@/rules/stats';
import { ColorsV2, toLegible } from '@/ui/theme';
import { toPlace } from '../daily_draft/places';
import { type GridCell, NEUTRAL_FILL, NO_VALUE, writeStat } from '../grid/cells';

export interface WeeklyRules {
  sport: string;
  position: string;
  scoring?: StatMap;
  /** Before a season's first game there is nothing to rate by. */
  ignoreRating?: boolean;
}

export const BYE_CELL: GridCell = { text: '', fill: '#a4a4a4' };

const percent = (snaps = 0, ofTeam = 0) =>
  String(ofTeam ? Math.min(100, Math.round((100 * snaps) / ofTeam)) : 0);

/** The columns that are no plain statistic. */
const VALUES: Partial<Record<string, (stats: StatMap, rules: WeeklyRules) => string>> = {
  pts_custom: (stats, { sport, scoring }) => formatPoints(calcScore(sport, stats, scoring)),
  pos_rank: (stats, { scoring }) =>
    String(toPlace(stats[`pos_rank_${getReceptionTypeForLeague(scoring)}`]) ?? '-'),
  snaps_pct: (stats) => percent(stats.snp || stats.off_snp, stats.tm_off_snp),
  def_snaps_pct: (stats) => percent(stats.def_snp, stats.tm_def_snp),
};

/** Points for which no table says what is good. */
function isUnratedPoints(position: string, key: string): boolean {
  if (position === 'K' && key === 'pts_ppr') return true;
  if (key === 'pts_std') return ['', 'K', ...IDP_POSITIONS].includes(position);
  return key === 'pts_custom';
}

function getFill({ sport, position, ignoreRating }: WeeklyRules, key: string, text: string) {
  if (ignoreRating) return '#FFFFFF';
  if (isUnratedPoints(position, key)) return '#cfcfcf';
  return getStatRatingColor(sport, position, key, text, NEUTRAL_FILL);
}

export function getWeeklyCell(rules: WeeklyRules, stats: StatMap, key: string): GridCell {
  const text = VALUES[key]?.(stats, rules) ?? writeStat(stats[key]);
  if (text === '-') return NO_VALUE;
  const prefix = key === 'pos_rank' ? rules.position.toUpperCase() : undefined;
  return { text, prefix, fill: getFill(rules, key, text) };
}

/** What the picks expect of him in the week to come. */
export const getLineCell = (value: number, onPress: () => void): GridCell => {
  const color = '#ffffff';
  return {
    text: writeStat(value),
    fill: toLegible(ColorsV2.SQUADS_PURPLE, color),
    color,
    onPress,
  };
};

/** Where he goes in the daily drafts of a week that he has yet to play. */
export function getDailyDraftCell(
  position: string,
  projection: StatMap | undefined,
  onPress: () => void,
): GridCell {
  const place = toPlace(projection?.pos_adp_dd_ppr);
  if (!place) return NO_VALUE;
  const color = '#ffffff';
  const fill = toLegible(ColorsV2.APP_CORNFLOWER, color);
  return { text: String(place), prefix: position.toUpperCase(), fill, color, onPress };
}
