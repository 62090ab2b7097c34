import { detectText } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import * as requests from './requests';

export type { SyncRoster } from './reducer';

type Ids = readonly string[];

/** The store does not follow a change by itself: the caller runs this afterwards. */
export const getSyncRosters = (sport: string, seasonType: string, season: string, userId: string) =>
  serverOperation({
    request: () =>
      requests.rostersRequest({ sport, season_type: seasonType, season, user_id: userId }),
    completed: (rosters = []) => ({ type: 'syncRoster/GET_SYNC_ROSTERS_COMPLETED', rosters }),
    failed: { type: 'syncRoster/GET_SYNC_ROSTERS_ERROR' },
  });

const reloadRosters =
  (sport: string, seasonType: string, season: string): Operation =>
  (dispatch, getState) =>
    dispatch(getSyncRosters(sport, seasonType, season, getState().auth.user?.user_id ?? ''));

export const createSyncRoster = (
  sport: string,
  seasonType: string,
  season: string,
  starters: Ids,
  players: Ids,
  rosterPositions: readonly string[],
  metadata: Readonly<Record<string, string>> = {},
) =>
  serverOperation({
    request: () =>
      requests.creationRequest({
        sport,
        season_type: seasonType,
        season,
        starters,
        players,
        roster_positions: rosterPositions,
        ...encodeKeyValueLists('metadata', metadata),
      }),
    completed: (roster) => roster && { type: 'syncRoster/CREATE_SYNC_ROSTER_COMPLETED', roster },
    failed: { type: 'syncRoster/CREATE_SYNC_ROSTER_ERROR' },
    reload: reloadRosters(sport, seasonType, season),
  });

export const updateSyncRosterPlayers = (
  rosterId: string,
  starters: Ids,
  players: Ids,
  sport: string,
  seasonType: string,
  season: string,
) =>
  serverOperation({
    request: () =>
      requests.playersRequest({
        roster_id: rosterId,
        sport,
        season_type: seasonType,
        season,
        starters,
        players,
      }),
    completed: (league) =>
      league && { type: 'syncRoster/UPDATE_SYNC_ROSTER_PLAYERS_COMPLETED', league },
    failed: { type: 'syncRoster/UPDATE_SYNC_ROSTER_PLAYERS_ERROR' },
    reload: reloadRosters(sport, seasonType, season),
  });

export const deleteSyncRoster = (
  rosterId: string,
  sport: string,
  seasonType: string,
  season: string,
) =>
  serverOperation({
    request: () =>
      requests.deletionRequest({ roster_id: rosterId, sport, season_type: seasonType, season }),
    completed: (league) => league && { type: 'syncRoster/DELETE_SYNC_ROSTER_COMPLETED', league },
    failed: { type: 'syncRoster/DELETE_SYNC_ROSTER_ERROR' },
    reload: reloadRosters(sport, seasonType, season),
  });

/** Reads the text of a screenshot, given in base64, for the caller to match to players. */
export const requestTextDetection = (image: string, platform: string) =>
  serverOperation({
    request: () => detectText(image, platform),
    completed: (searchTerm = '') => ({ type: 'syncRoster/SET_ROSTER_SEARCH_TEXT', searchTerm }),
    failed: { type: 'syncRoster/ROSTER_SEARCH_ERROR' },
  });
