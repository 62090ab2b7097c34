import { isBasketball } from '@/constants/sports';
import { calcScore, formatPoints, type StatMap } from '@/rules/scoring';
import { formatStat, getStatRatingColor } from '@/rules/stats';
import type { LinesByWeek, PlayerStatLine } from '@/state/player';
import { ColorsV2 } from '@/ui/theme';
import { formatMinutesAndSeconds } from '@/utils/duration';
import { type GridCell, NEUTRAL_FILL, NO_VALUE, writeStat } from '../grid/cells';

type Game = PlayerStatLine;

/** "01/15". */
export const buildGameDate = ({ date }: Pick<Game, 'date'>) =>
  date?.split('-').slice(1).join('/') ?? '';

/** The ids of daily games name the home team after the date; those of a tournament name nobody. */
export const describeOpponent = ({ game_id: gameId, opponent }: Game) =>
  `${opponent && gameId?.split('_')[1] === opponent ? '@' : ''}${opponent ?? ''}`;

/** In the order of play. */
export const listGames = (weeks: LinesByWeek = {}) =>
  Object.entries(weeks).flatMap(([week, lines]) =>
    [lines ?? []].flat().map((game) => ({ game, week: Number(week) })),
  );

const ROUNDS = ['R1', 'CS', 'CF', 'F'];
const PLAY_IN = 'PI';

/**
 * The round of each playoff game, the newest first. Lines don't name their round, but a new opponent
 * begins a new one, and those met only once at the start were met in the play-in, of two games at most.
 */
export function buildPlayoffDisplayNames(
  groups: readonly (readonly Pick<Game, 'opponent'>[])[],
): string[] {
  const games = groups.flat();
  const labels: string[] = [];
  let round = 0;
  for (const [index, { opponent }] of games.entries()) {
    const isLastOfSeries = games[index + 1]?.opponent !== opponent;
    const isPlayIn = isLastOfSeries && (index === 0 || (index === 1 && labels[0] === PLAY_IN));
    labels.push(isPlayIn ? PLAY_IN : (ROUNDS[round] ?? ''));
    if (isLastOfSeries && !isPlayIn) round += 1;
  }
  return labels.reverse();
}

interface DailyRules {
  sport: string;
  position: string;
  scoring: StatMap;
}

/** College basketball has no leagues with players, and so no scoring of its own. */
export const getScoredSport = (sport: string) => (isBasketball(sport) ? 'nba' : sport);

function getPointsCell({ sport, position, scoring }: DailyRules, stats: StatMap): GridCell {
  const text =
    sport === 'mlb'
      ? writeStat(stats.pts_std_dfs)
      : formatPoints(calcScore(getScoredSport(sport), stats, scoring));
  const color = getStatRatingColor(sport, position, 'pts_std', text);
  return color && color !== 'transparent'
    ? { text, fill: color, color: ColorsV2.APP_SLATE }
    : { text };
}

export function getDailyCell(rules: DailyRules, { stats }: Game, key: string): GridCell {
  if (Object.keys(stats ?? {}).length === 0) return NO_VALUE;
  if (key === 'pts_custom') return getPointsCell(rules, stats);
  const value = stats[key] ?? 0;
  const rate = (ratedKey: string, rated: number) =>
    getStatRatingColor(rules.sport, rules.position, ratedKey, rated, NEUTRAL_FILL);
  if (key === 'sp') return { text: formatMinutesAndSeconds(value), fill: rate('min', value / 60) };
  return {
    text: key === 'innings_pitched' ? formatStat(stats, key) : writeStat(value),
    fill: rate(key, value),
  };
}
