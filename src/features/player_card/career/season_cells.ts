import { calcScore, formatPoints, type StatMap } from '@/rules/scoring';
import { getStatRatingColorForSeason } from '@/rules/stats';
import { getLabelColor } from '@/ui/theme';
import { formatShare } from '@/utils/numbers';
import { type GridCell, NEUTRAL_FILL, writeStat } from '../grid/cells';

export interface SeasonRules {
  sport: string;
  position: string;
  scoring?: StatMap;
}

const PER_GAME = ['tpm', 'pts', 'reb', 'ast', 'stl', 'blk', 'to'];

type Shots = Partial<Record<string, [made: string, tried: string]>>;
const FRACTIONS: Shots = { fgm_fga: ['fgm', 'fga'], ftm_fta: ['ftm', 'fta'] };
const SHARES: Shots = { fgp: FRACTIONS.fgm_fga, ftp: FRACTIONS.ftm_fta };

/** The professionals' basketball is told by the game, everything else in totals. */
function writeValue({ sport, scoring }: SeasonRules, stats: StatMap, key: string): string {
  if (key === 'pts_custom') return formatPoints(calcScore(sport, stats, scoring));
  const games = sport === 'nba' && stats.gp;
  const count = (of: string) =>
    games ? ((stats[of] ?? 0) / games).toFixed(1) : writeStat(stats[of]);
  const [fraction, share] = [FRACTIONS[key], SHARES[key]];
  if (fraction) return fraction.map(count).join('/');
  if (share) {
    const [made = 0, tried] = share.map((of) => stats[of]);
    return tried ? formatShare(made, tried) : '-';
  }
  if (games && PER_GAME.includes(key)) return count(key);
  return stats[key] == null ? '-' : writeStat(stats[key]);
}

const UNRATED_GAMES = '#979797';

export function getSeasonCell(rules: SeasonRules, stats: StatMap, key: string): GridCell {
  const text = writeValue(rules, stats, key);
  if (text === '-' || text === '0') return { text, fill: NEUTRAL_FILL };
  const fallback = key === 'gp' ? UNRATED_GAMES : NEUTRAL_FILL;
  const fill = getStatRatingColorForSeason(rules.sport, rules.position, key, text, fallback);
  return { text, fill, color: fill === UNRATED_GAMES ? getLabelColor(fill) : undefined };
}
