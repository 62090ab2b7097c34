import dayjs from 'dayjs';
import type { PlayerStatLine } from '@/state/player';
import type { Game } from '@/state/score';
import { getNumberUpToDecimals, sumOf } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import { getServerTime } from '@/utils/server_time';

type Lines = readonly PlayerStatLine[];

/** In the order of each player's first line, which a record would lose for ids made of digits. */
export function groupByPlayer(lines: Lines): Lines[] {
  const groups = new Map<string, Lines>();
  for (const line of lines)
    groups.set(line.player_id, [...(groups.get(line.player_id) ?? []), line]);
  return [...groups.values()];
}

/** Of each player's projections, that of a game to come, if he has one left. */
export function keepComingGames(lines: Lines, games: ById<Game>, now = getServerTime()): Lines {
  const startOf = ({ game_id, date }: PlayerStatLine) =>
    games[game_id ?? '']?.start_time ?? dayjs(date).valueOf();
  const choose = (kept: PlayerStatLine, later: PlayerStatLine) =>
    kept.date && (dayjs(kept.date).valueOf() < now || startOf(later) > now) ? later : kept;
  return groupByPlayer(lines).map((own) => own.reduce(choose));
}

/** Each player's average over the games in which he played. A season's line stays as it is. */
export function averagePlayedGames(lines: Lines): Lines {
  return groupByPlayer(lines.filter(({ stats }) => stats?.sp)).map((own) => {
    const keys = new Set(own.flatMap(({ stats }) => Object.keys(stats)));
    const averages = [...keys].map((key) => [
      key,
      getNumberUpToDecimals(sumOf(own.map(({ stats }) => stats[key] ?? 0)) / own.length),
    ]);
    const games = sumOf(own.map(({ stats }) => stats.gp || 1));
    return {
      ...own[0],
      stats: { ...Object.fromEntries(averages), gp: games, games_played: games },
    };
  });
}
