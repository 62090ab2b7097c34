import { type Operation, serverOperation } from '@/core/store';
import { leagueActionTypes as types } from '../action_types';
import * as requests from '../requests/leagues';
import type { ManualLeagueHistory } from '../types';

const getReport = (type: string, key: string, completedType: string, errorType: string) =>
  serverOperation({
    request: () => requests.metadataRequest({ type, key }),
    completed: (report) => ({ type: completedType, report }),
    failed: { type: errorType },
  });

export const getLeagueHistory = (leagueId: string) =>
  getReport(
    'league_history',
    leagueId,
    types.GET_LEAGUE_HISTORY_COMPLETED,
    types.GET_LEAGUE_HISTORY_ERROR,
  );

export const getLeagueSeasonReport = (leagueId: string) =>
  getReport(
    'league_season_report',
    leagueId,
    types.GET_LEAGUE_SEASON_REPORT_COMPLETED,
    types.GET_LEAGUE_SEASON_REPORT_ERROR,
  );

export const getLeagueWeeklyReport = (leagueId: string, week: number) =>
  getReport(
    'league_report',
    `${leagueId}_${week}`,
    types.GET_LEAGUE_WEEKLY_REPORT_COMPLETED,
    types.GET_LEAGUE_WEEKLY_REPORT_ERROR,
  );

/** Resolves to nothing when the server has no answer; the store keeps what it has. */
export function getWeekStatCorrections(
  sport: string,
  seasonType: string,
  season: string,
  week: number,
): Operation<Promise<unknown>> {
  return async (dispatch) => {
    const { data: statCorrections, errors } = await requests.metadataRequest({
      type: 'stat_corrections',
      key: [sport, seasonType, season, week].join(':'),
    });
    if (errors) return undefined;
    return dispatch({
      type: types.GET_LEAGUE_STAT_CORRECTIONS_COMPLETED,
      statCorrections,
      key: [sport, season, week].join('_'),
    });
  };
}

export const getManualLeagueHistory = (leagueId: string) =>
  serverOperation({
    request: () => requests.manualHistoryRequest({ league_id: leagueId }),
    completed: (leagueHistory) => ({
      type: types.GET_MANUAL_LEAGUE_HISTORY_COMPLETED,
      leagueHistory,
      leagueId,
    }),
    failed: { type: types.GET_MANUAL_LEAGUE_HISTORY_ERROR },
  });

export const saveManualLeagueHistory = (leagueId: string, history: ManualLeagueHistory) =>
  serverOperation({
    request: () =>
      requests.saveManualHistoryRequest({
        league_id: leagueId,
        season: history.season,
        top_standings: JSON.stringify(history.top_standings),
        season_standings: JSON.stringify(history.season_standings),
        league_notes: JSON.stringify(history.league_notes),
      }),
    completed: (leagueHistory) =>
      leagueHistory && {
        type: types.SAVE_MANUAL_LEAGUE_HISTORY_COMPLETED,
        leagueHistory,
        leagueId,
      },
    failed: { type: types.SAVE_MANUAL_LEAGUE_HISTORY_ERROR },
  });

export const deleteManualLeagueHistory = (leagueId: string, season: string) =>
  serverOperation({
    request: () => requests.deleteManualHistoryRequest({ league_id: leagueId, season }),
    completed: (leagueHistory) =>
      leagueHistory && {
        type: types.DELETE_MANUAL_LEAGUE_HISTORY_COMPLETED,
        leagueHistory,
        leagueId,
      },
    failed: { type: types.DELETE_MANUAL_LEAGUE_HISTORY_ERROR },
  });
