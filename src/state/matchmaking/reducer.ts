import { type Change, createReducer } from '@/core/store';
import { getGameKey } from '@/rules/matchmaking';
import { indexBy, keepEqual, withEntry } from '@/utils/records';
import { addSent, addSentOnce, removeSent } from './sent_requests';
import type { MatchmakingPreferences, MatchmakingState } from './types';

const initialState: MatchmakingState = {
  userPreferencesMap: {},
  sortedUserPreferences: [],
  lobbySearchResults: [],
  lobbySearchResultsCurrentPage: 0,
  lobbySearchResultsTargetPage: 0,
  userSearchResults: [],
  userSearchResultsCurrentPage: 0,
  userSearchResultsTargetPage: 0,
  dailyInvitesCountMap: {},
  dailyRequestsCountMap: {},
  invitesSentMap: {},
  requestsSentMap: {},
  matchmakingLeagueMap: {},
  matchmakingUserMap: {},
  activityMap: {},
};

const takePreferences = (preferences: readonly MatchmakingPreferences[]) => ({
  sortedUserPreferences: preferences,
  userPreferencesMap: indexBy(preferences, getGameKey),
});

const takeLobby: Change<MatchmakingState, 'matchmaking/GET_MATCHMAKING_LEAGUE_COMPLETED'> = (
  state,
  { leagueId, league },
) => ({ matchmakingLeagueMap: withEntry(state.matchmakingLeagueMap, leagueId, league) });

/** After an empty page the search starts over. */
const pageAfter = (page: number, found: readonly object[]) => (found.length > 0 ? page + 1 : 0);

export const reducer = createReducer(initialState, {
  'matchmaking/GET_USER_MATCHMAKING_PREFERENCES_COMPLETED': (_, { preferences }) =>
    takePreferences(preferences),
  'matchmaking/SET_USER_MATCHMAKING_PREFERENCES_COMPLETED': (
    { sortedUserPreferences: held },
    { preferences },
  ) => {
    const place = held.findIndex((one) => getGameKey(one) === getGameKey(preferences));
    return takePreferences(
      place < 0
        ? [...held, preferences]
        : held.map((one, index) => (index === place ? preferences : one)),
    );
  },

  'matchmaking/SEARCH_MATCHMAKING_LEAGUES_COMPLETED': (state, { lobbies, page }) => ({
    lobbySearchResults: lobbies,
    matchmakingLeagueMap: {
      ...state.matchmakingLeagueMap,
      ...indexBy(lobbies, (lobby) => lobby.lobby_id),
    },
    lobbySearchResultsCurrentPage: page,
    lobbySearchResultsTargetPage: pageAfter(page, lobbies),
  }),
  'matchmaking/SEARCH_MATCHMAKING_LEAGUE_USERS_COMPLETED': (state, { users, page }) => ({
    userSearchResults: users,
    matchmakingUserMap: { ...state.matchmakingUserMap, ...indexBy(users, (user) => user.user_id) },
    userSearchResultsCurrentPage: page,
    userSearchResultsTargetPage: pageAfter(page, users),
  }),

  'matchmaking/GET_MATCHMAKING_LEAGUE_COMPLETED': takeLobby,
  'matchmaking/SET_LEAGUE_MATCHMAKING_COMPLETED': takeLobby,
  'matchmaking/GET_MATCHMAKING_LEAGUE_ACTIVITY_COMPLETED': (state, { leagueId, activity }) => ({
    activityMap: withEntry(state.activityMap, leagueId, activity),
  }),

  'matchmaking/SEND_MATCHMAKING_REQUEST_COMPLETED': (state, { request }) =>
    request && addSentOnce(state, request),
  'request/GET_REQUESTS_COMPLETED': (state, { requestTypes, requests }) => {
    const sent = requestTypes.flatMap((kind) => requests[kind].outbounds ?? []);
    const uncounted = { ...state, dailyInvitesCountMap: {}, dailyRequestsCountMap: {} };
    return keepEqual(state, sent.reduce(addSent, uncounted));
  },
  'request/CANCEL_REQUEST': removeSent,
  'request/CANCEL_REQUEST_ERRORS': (state, { removed }) => removed.reduce(addSentOnce, state),
});
