/*
 * Turns a season's totals into labelled per-game columns. The sport decides which keys are shown
 * and in what order; for each key a special formula is tried first, then the plain total divided
 * by the games, and at last a dash. The result is plain data, without any drawing.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import { getStatNameMapBySport } from '@/constants/stat_names';
import { getKDAFromStats } from '@/rules/lol';
import { SCORING_SETTINGS, type StatMap } from '@/rules/scoring';
import type { PlayerStatLine } from '@/state/player';
import { formatMinutesAndSeconds } from '@/utils/duration';
import { formatShare } from '@/utils/numbers';

const LOL_KEYS = ['pts_std', 'wr', 'kda', 'cs', 'cs15', 'fb', 'ft', 'fdk', 'fbk', 'fed', 'sdb'];
const COURT_KEYS = ['mpg', 'pts', 'reb', 'ast', 'stl', 'blk', 'to', 'fg%', 'ft%', 'tpm'];

type ByKey<Value> = Readonly<Partial<Record<string, Value>>>;

const LABELS: ByKey<string> = { pts_std: 'PTS', tpm: '3PM' };

const DESCRIPTIONS: ByKey<string> = {
  kda: 'Kills / Deaths / Assists',
  pts_std: 'Default Scoring - Fantasy Points',
  wr: 'Win Rate',
};

/**
 * No attempts, or none made, gives undefined instead of a share, which also avoids dividing by
 * zero.
 */
const share = (made?: number, tried?: number) =>
  made && tried ? formatShare(made, tried) : undefined;

/** The columns that are no plain total by the games. */
const VALUES: ByKey<(stats: StatMap, games: number) => string | undefined> = {
  kda: (stats, games) => (stats.gp ? getKDAFromStats(stats, games) : undefined),
  // 13 wins in 20 games give 0.65.
  wr: ({ win, gp }) => (win && gp ? (win / gp).toFixed(2) : undefined),
  'fg%': ({ fgm, fga }) => share(fgm, fga),
  'ft%': ({ ftm, fta }) => share(ftm, fta),
  mpg: ({ sp = 0 }, games) => formatMinutesAndSeconds(sp / games),
};

/** A season's line per game, in the columns of its sport. */
export function getAverageColumns(
  sport: string,
  { stats, player }: Pick<PlayerStatLine, 'stats' | 'player'>,
  ptsOnly = false,
) {
  const isLol = isLeagueOfLegends(sport);
  const names = getStatNameMapBySport(sport, player?.position ?? '');
  const keysOfSport = sport === 'mlb' ? Object.keys(names) : isLol ? LOL_KEYS : COURT_KEYS;
  const rules = (isLol && SCORING_SETTINGS[sport]) || [];
  // Without a count of games the totals are divided by 1, so they appear as they are.
  const games = stats.gp || 1;
  // 250 points in 20 games become 12.5, while a total of zero or none becomes a dash. Minutes are
  // left out when there are none, since their formula would otherwise show a formatted zero.
  return (ptsOnly ? ['pts_std'] : keysOfSport)
    .filter((key) => key !== 'mpg' || stats.sp)
    .map((key) => ({
      key,
      label: LABELS[key] ?? names[key] ?? key.toUpperCase(),
      value: VALUES[key]?.(stats, games) ?? (stats[key] ? (stats[key] / games).toFixed(1) : '-'),
      description: DESCRIPTIONS[key] ?? rules.find((rule) => rule.key === key)?.description,
    }));
}
