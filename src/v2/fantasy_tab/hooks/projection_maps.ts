import { useMemo } from 'react';
import type { DepthChart, Player, PlayerStatLine, Score } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { getPlayerStatLookUpKey } from '@/rules/scoring';

/** The lines of one game, under the keys by which rows look them up. */
export interface ProjectionMaps {
  scoreAndProjectionMap: Record<string, PlayerStatLine>;
  scoreAndProjectionPlayersMap: Record<string, Player | null | undefined>;
  /** The keys of the statistics, and those of the projections. */
  gameStatMap: string[];
  gameStatProjectionMap: string[];
}

type Lines = readonly PlayerStatLine[] | null | undefined;

/** A football line is found by its week as well as by its game. */
export function formatProjectionMap(
  stats: Lines,
  projections: Lines,
  gameId?: string,
): ProjectionMaps {
  const linesByKey: ProjectionMaps['scoreAndProjectionMap'] = {};
  const playersByKey: ProjectionMaps['scoreAndProjectionPlayersMap'] = {};
  const file = (lines: Lines) =>
    (lines ?? []).flatMap((line) => {
      const { player_id: playerId, sport, season_type: seasonType, season, week, category } = line;
      const place = { playerId, sport, seasonType, season, category };
      const gameKey = getPlayerStatLookUpKey({ ...place, gameId });
      const keys =
        sport === 'nfl' ? [getPlayerStatLookUpKey({ ...place, week }), gameKey] : [gameKey];
      for (const key of keys) linesByKey[key] = { ...linesByKey[key], ...line };
      playersByKey[gameKey] = line.player;
      return keys;
    });
  return {
    gameStatMap: file(stats),
    gameStatProjectionMap: file(projections),
    scoreAndProjectionMap: linesByKey,
    scoreAndProjectionPlayersMap: playersByKey,
  };
}

/** Preseason games have no projections: everybody on the two depth charts gets an empty one. */
export function useFormatPreseasonProjectionMap(
  game: Score | undefined,
  { data: homeChart }: { data?: DepthChart | null },
  { data: awayChart }: { data?: DepthChart | null },
  stats: Lines,
  homeTeam: string | undefined,
  awayTeam: string | undefined,
  enabled: boolean,
): ProjectionMaps {
  const players = useAppSelector((state) => game && state.player.playerInfoMap[game.sport]);
  return useMemo(() => {
    if (!enabled || !game || !players || !homeChart || !awayChart)
      return formatProjectionMap([], []);
    const { sport, season, season_type, week } = game;
    const makeUp = (chart: DepthChart, team: string | undefined) =>
      Object.values(chart)
        .flat()
        .map(
          (id): PlayerStatLine => ({
            player_id: id,
            player: players[id],
            team,
            category: 'proj',
            sport,
            season,
            season_type,
            week,
            stats: {},
          }),
        );
    const projections = [...makeUp(homeChart, homeTeam), ...makeUp(awayChart, awayTeam)];
    return formatProjectionMap(stats, projections, game.game_id);
  }, [enabled, game, players, homeChart, awayChart, stats, homeTeam, awayTeam]);
}
