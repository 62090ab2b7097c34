/*
 * Fetches a league's reports and a week's stat corrections, and reads, saves and deletes its
 * manual history. The three reports differ in action name, type and key alone, and share
 * getReport. Saving and deleting both name getManualLeagueHistory as their reload. Results become
 * actions through serverOperation, except for the stat corrections, which are dispatched directly.
 */
import { type Operation, serverOperation } from '@/core/store';
import * as requests from '../requests/leagues';
import type { ManualLeagueHistory, MetadataRecord, StatCorrections } from '../types';

const getReport = (
  name: 'GET_LEAGUE_HISTORY' | 'GET_LEAGUE_SEASON_REPORT' | 'GET_LEAGUE_WEEKLY_REPORT',
  type: string,
  key: string,
) =>
  serverOperation({
    request: () => requests.metadataRequest({ type, key }),
    completed: (report) => ({ type: `league/${name}_COMPLETED`, report }),
    failed: { type: `league/${name}_ERROR` },
  });

export const getLeagueHistory = (leagueId: string) =>
  getReport('GET_LEAGUE_HISTORY', 'league_history', leagueId);

export const getLeagueSeasonReport = (leagueId: string) =>
  getReport('GET_LEAGUE_SEASON_REPORT', 'league_season_report', leagueId);

/**
 * The week is part of the key: league 77 in week 3 is asked for as 77_3.
 */
export const getLeagueWeeklyReport = (leagueId: string, week: number) =>
  getReport('GET_LEAGUE_WEEKLY_REPORT', 'league_report', `${leagueId}_${week}`);

/** Resolves to nothing when the server has no answer; the store keeps what it has. */
export function getWeekStatCorrections(
  sport: string,
  seasonType: string,
  season: string,
  week: number,
): Operation<Promise<unknown>> {
  return async (dispatch) => {
    // The request and the store use different keys. Week 5 is asked for as
    // sport:seasonType:season:5 but filed as sport_season_5, and the second form is the one to
    // look up in the store.
    const { data: statCorrections, errors } = await requests.metadataRequest({
      type: 'stat_corrections',
      key: [sport, seasonType, season, week].join(':'),
    });
    if (errors) return undefined;
    return dispatch({
      type: 'league/GET_LEAGUE_STAT_CORRECTIONS_COMPLETED',
      statCorrections: statCorrections as MetadataRecord<StatCorrections>,
      key: [sport, season, week].join('_'),
    });
  };
}

export const getManualLeagueHistory = (leagueId: string) =>
  serverOperation({
    request: () => requests.manualHistoryRequest({ league_id: leagueId }),
    // Unlike saving and deleting, this passes an empty answer on, so whatever handles the action
    // has to cope with a missing history.
    completed: (leagueHistory) => ({
      type: 'league/GET_MANUAL_LEAGUE_HISTORY_COMPLETED',
      leagueHistory,
      leagueId,
    }),
    failed: { type: 'league/GET_MANUAL_LEAGUE_HISTORY_ERROR' },
  });

export const saveManualLeagueHistory = (leagueId: string, history: ManualLeagueHistory) =>
  serverOperation({
    // The standings and the notes travel as JSON text, while the season is sent as it is.
    request: () =>
      requests.saveManualHistoryRequest({
        league_id: leagueId,
        season: history.season,
        top_standings: JSON.stringify(history.top_standings),
        season_standings: JSON.stringify(history.season_standings),
        league_notes: JSON.stringify(history.league_notes),
      }),
    // An empty answer yields no completed action, so no missing history is handed to the store.
    completed: (leagueHistory) =>
      leagueHistory && {
        type: 'league/SAVE_MANUAL_LEAGUE_HISTORY_COMPLETED',
        leagueHistory,
        leagueId,
      },
    failed: { type: 'league/SAVE_MANUAL_LEAGUE_HISTORY_ERROR' },
    reload: getManualLeagueHistory(leagueId),
  });

export const deleteManualLeagueHistory = (leagueId: string, season: string) =>
  serverOperation({
    request: () => requests.deleteManualHistoryRequest({ league_id: leagueId, season }),
    completed: (leagueHistory) =>
      leagueHistory && {
        type: 'league/DELETE_MANUAL_LEAGUE_HISTORY_COMPLETED',
        leagueHistory,
        leagueId,
      },
    failed: { type: 'league/DELETE_MANUAL_LEAGUE_HISTORY_ERROR' },
    reload: getManualLeagueHistory(leagueId),
  });
