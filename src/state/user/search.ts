import { sendQuery } from '@/core/api';
import { serverOperation } from '@/core/store';
import { searchDmsField, searchLeaguesField, searchUsersRequest } from './requests';

export const queryUsers = (prefix: string) =>
  serverOperation({
    start: { type: 'user/QUERY_USERS' },
    request: () => searchUsersRequest({ prefix }),
    completed: (users = []) => ({ type: 'user/QUERY_USERS_COMPLETED', users }),
    failed: { type: 'user/QUERY_USERS_ERROR' },
  });

export const searchUserLeagues = (term: string) =>
  serverOperation({
    request: () => sendQuery('search_user_leagues', { leagues: searchLeaguesField(term) }),
    completed: (found) => ({
      type: 'user/SEARCH_USER_LEAGUES_COMPLETED',
      leagues: found?.leagues?.map((league) => league.league_id) ?? [],
    }),
    failed: { type: 'user/SEARCH_USER_LEAGUES_ERROR' },
  });

export const searchUserLeaguesAndDms = (term: string) =>
  serverOperation({
    request: () =>
      sendQuery('search_user_leagues_and_dms', {
        leagues: searchLeaguesField(term),
        dms: searchDmsField(term),
      }),
    completed: (found) => ({
      type: 'user/SEARCH_USER_LEAGUES_AND_DMS_COMPLETED',
      leagues: found?.leagues?.map((league) => league.league_id) ?? [],
      dms: found?.dms?.map((dm) => dm.dm_id) ?? [],
    }),
    failed: { type: 'user/SEARCH_USER_LEAGUES_AND_DMS_ERROR' },
  });
