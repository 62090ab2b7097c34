import { serverOperation } from '@/core/store';
import { flattenCustomTagList } from '@/rules/matchmaking';
import * as requests from './requests';
import type { MatchmakingLobby, MatchmakingPreferences } from './types';
import { parseResponse } from './wire';

export const LEAGUE_SEARCH_SIZE = 50;
export const USER_SEARCH_SIZE = 20;

const pageArgs = (page: number, size: number) => ({ from: page * size, size });

const filterArgs = (wishes: Partial<MatchmakingPreferences>): requests.FilterArgs => ({
  sport: wishes.sport,
  season_type: wishes.season_type,
  season: wishes.season,
  commitment_high: wishes.commitment_high || null,
  commitment_low: wishes.commitment_low || null,
  custom_tags: flattenCustomTagList(wishes.custom_tags),
  tags: wishes.tags ?? {},
});

export const getUserMatchmakingPreferences = () =>
  serverOperation({
    request: () => requests.preferencesRequest(),
    completed: (answers = []) => ({
      type: 'matchmaking/GET_USER_MATCHMAKING_PREFERENCES_COMPLETED',
      preferences: answers.map(parseResponse),
    }),
    failed: { type: 'matchmaking/GET_USER_MATCHMAKING_PREFERENCES_ERROR' },
  });

export const setUserMatchmakingPreferences = (preferences: MatchmakingPreferences) =>
  serverOperation({
    request: () =>
      requests.setPreferencesRequest({
        ...filterArgs(preferences),
        is_open: preferences.is_open,
        message: preferences.message ?? '',
      }),
    completed: (answer) =>
      answer && {
        type: 'matchmaking/SET_USER_MATCHMAKING_PREFERENCES_COMPLETED',
        preferences: parseResponse(answer),
      },
    failed: { type: 'matchmaking/SET_USER_MATCHMAKING_PREFERENCES_ERROR' },
    reload: getUserMatchmakingPreferences(),
  });

export const searchMatchmakingLeagues = (
  filters: Partial<MatchmakingPreferences>,
  page: number,
  pageSize = LEAGUE_SEARCH_SIZE,
  /** An answer that is no longer wanted changes nothing. */
  isWanted = () => true,
) =>
  serverOperation({
    request: () =>
      requests.lobbySearchRequest({ ...filterArgs(filters), ...pageArgs(page, pageSize) }),
    completed: (answers = []) =>
      isWanted()
        ? {
            type: 'matchmaking/SEARCH_MATCHMAKING_LEAGUES_COMPLETED',
            lobbies: answers.map(parseResponse),
            page,
          }
        : undefined,
    failed: { type: 'matchmaking/SEARCH_MATCHMAKING_LEAGUES_ERROR' },
  });

/** Those who look for a league like this one. */
export const searchMatchmakingLeagueUsers = (
  leagueId: string,
  page: number,
  pageSize = USER_SEARCH_SIZE,
) =>
  serverOperation({
    request: () => requests.userSearchRequest({ league_id: leagueId, ...pageArgs(page, pageSize) }),
    completed: (users = []) => ({
      type: 'matchmaking/SEARCH_MATCHMAKING_LEAGUE_USERS_COMPLETED',
      users,
      page,
    }),
    failed: { type: 'matchmaking/SEARCH_MATCHMAKING_LEAGUE_USERS_ERROR' },
  });

export const getMatchmakingLeague = (leagueId: string) =>
  serverOperation({
    request: () => requests.lobbyRequest({ league_id: leagueId }),
    completed: (answer) => ({
      type: 'matchmaking/GET_MATCHMAKING_LEAGUE_COMPLETED',
      leagueId,
      league: parseResponse(answer ?? {}),
    }),
    failed: { type: 'matchmaking/GET_MATCHMAKING_LEAGUE_ERROR' },
  });

export const getMatchmakingLeagueActivity = (leagueId: string) =>
  serverOperation({
    request: () => requests.activityRequest({ league_id: leagueId }),
    completed: (activity) => ({
      type: 'matchmaking/GET_MATCHMAKING_LEAGUE_ACTIVITY_COMPLETED',
      leagueId,
      activity: activity ?? {},
    }),
    failed: { type: 'matchmaking/GET_MATCHMAKING_LEAGUE_ACTIVITY_ERROR' },
  });

/** Opens, changes or closes a league's lobby. */
export const setLeagueMatchmaking = ({
  lobby_id: leagueId,
  ...lobby
}: Partial<MatchmakingLobby> & { lobby_id: string }) =>
  serverOperation({
    request: () =>
      requests.setLobbyRequest({
        league_id: leagueId,
        is_open: lobby.is_open,
        commitment: lobby.commitment || null,
        custom_tags: flattenCustomTagList(lobby.custom_tags),
        join_type: lobby.join_type || undefined,
        message: lobby.message ?? '',
      }),
    completed: (answer) =>
      answer && {
        type: 'matchmaking/SET_LEAGUE_MATCHMAKING_COMPLETED',
        leagueId,
        league: parseResponse(answer),
      },
    failed: { type: 'matchmaking/SET_LEAGUE_MATCHMAKING_ERROR' },
    reload: getMatchmakingLeague(leagueId),
  });
