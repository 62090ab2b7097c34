import { type Failure, pathOf, read } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { rememberedRead } from '@/state/remembered_read';
import type { DepthChart, PlayerStatLine, ScheduledGame, StatCategory } from '../types';
import { ROOT_OF, readLinesOf } from './read_lines';

export const getScheduleBySeason = (season: string, sport: string, seasonType = 'regular') =>
  rememberedRead({
    type: 'player/GET_SCHEDULE_BY_SEASON_COMPLETED',
    url: pathOf`/schedule/${sport}/${seasonType}/${season}`,
    payload: (schedule: ScheduledGame[]) => ({ schedule, sport, season, seasonType }),
    failed: { type: 'player/GET_SCHEDULE_BY_SEASON_ERROR' },
  });

export const getDepthChart = (team: string, sport = 'nfl') =>
  serverOperation({
    request: () => read<DepthChart>(pathOf`/players/${sport}/${team}/depth_chart`),
    completed: (depthChart) =>
      depthChart && { type: 'player/GET_DEPTH_CHART_COMPLETED', depthChart, sport, team },
    failed: { type: 'player/GET_DEPTH_CHART_ERROR', sport, team },
  });

/** Who stands in for whom in these teams; only those that the store lacks are asked for. */
export const getDepthCharts =
  (sport: string, teams: readonly string[]): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const held = getState().player.depthCharts[sport];
    const missing = teams.filter((team) => !held?.[team]);
    const answers = await Promise.all(missing.map((team) => dispatch(getDepthChart(team, sport))));
    return { errors: answers.find(({ errors }) => errors)?.errors };
  };

/** The fantasy points that each defence has allowed, from which the store ranks them. */
export const getDefensePointsAgainstStats = (
  sport: string,
  season: string,
  isProjection = false,
  position = 'DEF',
  orderBy = 'fan_pts_allow',
) =>
  rememberedRead({
    type: 'player/GET_DEF_STATS_COMPLETED',
    url: pathOf`/${ROOT_OF[isProjection ? 'proj' : 'stat']}/${sport}/${season}`,
    params: { season_type: 'regular', position, order_by: orderBy },
    payload: (stats: PlayerStatLine[]) => ({ stats, sport, season }),
    failed: { type: 'player/GET_DEF_STATS_ERROR' },
  });

export const getSeasonStatsForTeam = (
  sport: string,
  team: string,
  season: string,
  seasonType = 'regular',
) =>
  serverOperation({
    request: () =>
      readLinesOf<PlayerStatLine>('stat', sport, `TEAM_${team}`, {
        season_type: seasonType,
        season,
      }),
    completed: (stats) => ({
      type: 'player/GET_SEASON_STATS_FOR_TEAM_COMPLETED',
      sport,
      team,
      season,
      seasonType,
      stats,
    }),
    failed: { type: 'player/GET_SEASON_STATS_FOR_TEAM_ERROR' },
  });

export const getTeamStatsByGame = (
  team: string,
  gameId: string,
  sport: string,
  season: string,
  category: StatCategory,
  seasonType: string,
) =>
  serverOperation({
    request: () =>
      readLinesOf<PlayerStatLine>(category, sport, sport === 'mlb' ? team : `TEAM_${team}`, {
        season_type: seasonType,
        season,
        game_id: gameId,
      }),
    completed: (stats) => ({
      type: 'player/GET_TEAM_STATS_BY_GAME_COMPLETED',
      stats,
      team,
      category,
      season,
      gameId,
      sport,
    }),
    failed: { type: 'player/GET_TEAM_STATS_BY_GAME_ERROR' },
  });
