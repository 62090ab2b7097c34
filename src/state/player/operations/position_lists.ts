/*
 * Builds the store operations for lists of stat lines by position: actual stats and projections,
 * for a week or for a season, for one position or for several. Each hands rememberedRead a url,
 * its parameters and a payload that adds to the bare lines what was asked for. The weekly stats
 * for several positions do more: they sort the positions for the request and pass the answer
 * through live lines before it reaches the store.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import { pathOf } from '@/core/api';
import { createRetryableActionCreator } from '@/core/store';
import { rememberedRead } from '@/state/remembered_read';
import { keepingLiveLines } from '../live_lines';
import type { PlayerStatLine } from '../types';

type Lines = PlayerStatLine[];

/**
 * The week comes before the season type here, unlike in the ownership and matchup operations. The
 * order is fixed to pts_ppr for whatever sport is asked about.
 */
export const getWeeklyStatsByPosition = (
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  position: string,
  force = false,
) =>
  rememberedRead({
    type: 'player/GET_WEEKLY_STATS_BY_POSITION',
    url: pathOf`/stats/${sport}/${season}/${week}`,
    params: { season_type: seasonType, position, order_by: 'pts_ppr' },
    // The category is what sets these lines apart from projections for the same week and position,
    // whose payload is otherwise made of the same fields.
    payload: (data: Lines) => ({
      sport,
      season,
      seasonType,
      position,
      week,
      category: 'stat',
      data,
    }),
    failed: { type: 'player/GET_WEEKLY_STATS_BY_POSITION_ERROR' },
    force,
  });

export function getWeeklyStatsByPositions(
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  positions: readonly string[],
  force = false,
) {
  // Sorting makes the order of the positions irrelevant: ['WR', 'QB'] and ['QB', 'WR'] both send
  // QB, WR and share one time stamp. It is done on a copy, since the caller's array is read-only.
  const inOrder = [...positions].sort();
  // The wrapper supplies update, and the read has to be built inside its callback to get hold of
  // it.
  return keepingLiveLines((update) =>
    rememberedRead({
      type: 'player/GET_WEEKLY_STATS_BY_POSITIONS',
      url: pathOf`/stats/${sport}/${season}/${week}`,
      params: {
        season_type: seasonType,
        position: inOrder,
        order_by: sport === 'nfl' ? 'pts_ppr' : 'pts_std',
      },
      // The action gets what update returns, not the lines as the server sent them. The positions
      // go in as the caller ordered them, while the request and the time stamp use the sorted
      // ones, so don't compare the two by place.
      payload: (data: Lines) => ({
        sport,
        season,
        seasonType,
        positions,
        week,
        category: 'stat',
        data: update(data),
      }),
      failed: { type: 'player/GET_WEEKLY_STATS_BY_POSITIONS_ERROR' },
      timeStampPath: [sport, season, week, seasonType, ...inOrder],
      force,
    }),
  );
}

/**
 * Made from the function above, so its arguments and their defaults hold for this one too, and a
 * change there applies to both.
 */
export const getWeeklyStatsByPositionsRetryable =
  createRetryableActionCreator(getWeeklyStatsByPositions);

/**
 * Without an orderBy the parameter is undefined, as no default order is chosen here. There is no
 * force either, unlike in the stats operations.
 */
export const getWeeklyProjectionsByPosition = (
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  position: string,
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITION',
    url: pathOf`/projections/${sport}/${season}/${week}`,
    params: { season_type: seasonType, position, order_by: orderBy },
    // Marked as 'proj', because the same sport, season, week and position can also have a list of
    // actual stats.
    payload: (data: Lines) => ({
      sport,
      season,
      week,
      seasonType,
      position,
      category: 'proj',
      data,
    }),
    failed: { type: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITION_ERROR' },
  });

/**
 * The positions are sent in the caller's order, without the sorting that the weekly stats do.
 */
export const getWeeklyProjectionsByPositions = (
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  positions: readonly string[],
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS',
    url: pathOf`/projections/${sport}/${season}/${week}`,
    params: { season_type: seasonType, position: positions, order_by: orderBy },
    payload: (data: Lines) => ({
      sport,
      season,
      week,
      seasonType,
      positions,
      category: 'proj',
      data,
    }),
    failed: { type: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS_ERROR' },
    timeStampPath: [sport, season, week, seasonType],
  });

/** League of Legends lists are always ordered, if only by the server's own choice. */
const seasonOrder = (sport: string, orderBy?: string) =>
  orderBy ?? (isLeagueOfLegends(sport) ? '' : undefined);

/**
 * The order goes through seasonOrder: one given by the caller wins, and only a missing one depends
 * on the sport. As force comes after orderBy, a caller who wants just force has to pass undefined
 * before it.
 */
export const getSeasonStatsByPosition = (
  sport: string,
  season: string,
  seasonType: string,
  position: string,
  orderBy?: string,
  force = false,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_STATS_BY_POSITION_COMPLETED',
    url: pathOf`/stats/${sport}/${season}`,
    params: { season_type: seasonType, position, order_by: seasonOrder(sport, orderBy) },
    // The order asked for isn't part of the action, so a reader can't tell from it how the lines
    // are sorted.
    payload: (data: Lines) => ({ sport, season, seasonType, position, data }),
    failed: { type: 'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED_ERROR' },
    force,
  });

/**
 * Asks the same url as the operation for one position; only the parameter differs, holding the
 * whole list of positions.
 */
export const getSeasonStatsByPositions = (
  sport: string,
  season: string,
  seasonType: string,
  positions: readonly string[],
  orderBy?: string,
  force = false,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED',
    url: pathOf`/stats/${sport}/${season}`,
    params: { season_type: seasonType, position: positions, order_by: seasonOrder(sport, orderBy) },
    payload: (data: Lines) => ({ sport, season, seasonType, positions, data }),
    failed: { type: 'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED_ERROR' },
    force,
  });

/**
 * The sport may be undefined but stands first, so it has to be passed even then; it falls back to
 * 'nfl'.
 */
export const getSeasonProjectionsByPosition = (
  sport: string | undefined,
  season: string,
  seasonType: string,
  position: string,
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_PROJECTIONS_BY_POSITION',
    url: pathOf`/projections/${sport ?? 'nfl'}/${season}`,
    params: { season_type: seasonType, position, order_by: orderBy },
    // The fallback is repeated here because the url has it too: with an undefined sport the lines
    // are football's, and the action has to file them under 'nfl'.
    payload: (data: Lines) => ({ sport: sport ?? 'nfl', season, seasonType, position, data }),
    failed: { type: 'player/GET_SEASON_PROJECTIONS_BY_POSITION_ERROR' },
  });

export const getSeasonProjectionsByPositions = (
  sport: string | undefined,
  season: string,
  seasonType: string,
  positions: readonly string[],
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_PROJECTIONS_BY_POSITIONS',
    url: pathOf`/projections/${sport ?? 'nfl'}/${season}`,
    params: { season_type: seasonType, position: positions, order_by: orderBy },
    // The sport needs the same fallback as in the url, and the positions keep the caller's order
    // in both the request and the action.
    payload: (data: Lines) => ({ sport: sport ?? 'nfl', season, seasonType, positions, data }),
    failed: { type: 'player/GET_SEASON_PROJECTIONS_BY_POSITIONS_ERROR' },
  });
