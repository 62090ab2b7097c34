/*
 * Derives matchmaking views from the store: the requests of one lobby or one game, search results
 * without leagues and people already dealt with, preferences for current seasons, and a league's
 * tags. The list readers at the top feed two selector factories and two sets of settled ids, and
 * the result selectors subtract those sets from the stored page. What createSelector builds is
 * memoised by the identity of its inputs, so a change shows only if the state is replaced, not
 * mutated. The two plain filter functions apply the same sets to a list that need not be in the
 * store.
 */
import { createSelector } from 'reselect';
import { appStore, type RootState } from '@/core/store';
import { getGameKey, type MatchmakingRequestType, readLeagueTags } from '@/rules/matchmaking';
import { isAuthorHidden } from '@/state/local_data';
import type { FriendRequest, RequestLists } from '@/state/request';
import { sameList } from '@/utils/selectors';
import type { ListedLobby, MatchmakingUser } from './types';
import { gameKeyOf, lobbyIdOf } from './wire';

type ListReader = (state: RootState) => readonly FriendRequest[];

/**
 * One shared empty list for every missing side. A fresh array at each read would look like a new
 * input to the memoised selectors and make them compute again each time.
 */
const NONE: readonly FriendRequest[] = [];

/**
 * Fixes the kind and the side once and returns a reader that needs only the state, so it can serve
 * as an input selector.
 */
const listOf =
  (kind: MatchmakingRequestType, side: keyof RequestLists): ListReader =>
  (state) =>
    state.request[kind][side] ?? NONE;

const sentApplications = listOf('matchmaking_request', 'outbounds');
/** But of nobody whom either side has blocked. */
const receivedApplications = createSelector(
  [listOf('matchmaking_request', 'inbounds'), ({ localData }: RootState) => localData],
  (requests, localData) =>
    requests.filter(({ requester_id: id }) => !isAuthorHidden({ localData }, id)),
);
const sentInvites = listOf('matchmaking_invite', 'outbounds');
const receivedInvites = listOf('matchmaking_invite', 'inbounds');

/**
 * Builds a separate selector, with its own memory, for each list it is given. A request whose
 * metadata names no lobby matches no id and is left out.
 */
const forLobby = (getList: ListReader) =>
  createSelector([getList, (_: RootState, lobbyId: string) => lobbyId], (requests, lobbyId) =>
    sameList(requests.filter((request) => lobbyIdOf(request) === lobbyId)),
  );

/**
 * The caller passes sport, season and season type in that order. The key is made in an input
 * selector, so the filter runs again only when the list or the key has changed.
 */
const forGame = (getList: ListReader) =>
  createSelector(
    [
      getList,
      (_: RootState, sport: string, season: string, seasonType: string) =>
        getGameKey({ sport, season, season_type: seasonType }),
    ],
    (requests, key) => sameList(requests.filter((request) => gameKeyOf(request) === key)),
  );

export const getOutboundRequestsForLobbyId = forLobby(sentApplications);
export const getInboundRequestsForLobbyId = forLobby(receivedApplications);
export const getOutboundInvitesForLobbyId = forLobby(sentInvites);
export const getInboundInvitesForSport = forGame(receivedInvites);
export const getOutboundRequestsForSport = forGame(sentApplications);

/** The user's own leagues, and those he has applied to. */
const getSettledLobbyIds = createSelector(
  [(state: RootState) => state.league.leagues, sentApplications],
  (leagueIds, applications) => new Set([...leagueIds, ...applications.map(lobbyIdOf)]),
);

/** Whom a league has no reason to invite. */
const getSettledUserIds = createSelector(
  [
    (state: RootState) => state.auth.user?.user_id,
    sentInvites,
    receivedApplications,
    (state: RootState, leagueId: string) => state.league.usersInLeagueMap[leagueId],
    (state: RootState) => state.localData.blockedUserIds,
  ],
  (ownId, invites, applications, members, blocked) =>
    new Set([
      ownId,
      ...invites.map((invite) => invite.requestee_id),
      ...applications.map((application) => application.requester_id),
      ...Object.keys(members ?? {}),
      ...Object.keys(blocked).filter((id) => blocked[id]),
    ]),
);

/**
 * Admits undefined because a request may name no lobby and the user's own id is missing while
 * nobody is signed in. Such an entry removes nobody, as listed lobbies and users have an id.
 */
type Ids = ReadonlySet<string | undefined>;

const lobbiesLeft = (lobbies: readonly ListedLobby[], settled: Ids) =>
  sameList(lobbies.filter((lobby) => !settled.has(lobby.lobby_id)));

const usersLeft = (users: readonly MatchmakingUser[], settled: Ids) =>
  sameList(users.filter((user) => !settled.has(user.user_id)));

/**
 * Depends on the sent applications too, so a lobby leaves the results once an application to it is
 * in the store, without a new search.
 */
export const getLobbySearchResults = createSelector(
  [(state: RootState) => state.matchmaking.lobbySearchResults, getSettledLobbyIds],
  lobbiesLeft,
);

/**
 * Call it with the state and the league's id: reselect hands all arguments to each input selector,
 * and getSettledUserIds needs the id to find the members.
 */
export const getUserSearchResults = createSelector(
  [(state: RootState) => state.matchmaking.userSearchResults, getSettledUserIds],
  usersLeft,
);

/** The same rules for an answer in hand, by the store as it is now. */
export const filterLobbySearchResults = (lobbies: readonly ListedLobby[]) =>
  lobbiesLeft(lobbies, getSettledLobbyIds(appStore.getState()));

/**
 * If the members of that league are not in the store, they are not filtered out; the other grounds
 * still hold.
 */
export const filterUserSearchResults = (users: readonly MatchmakingUser[], leagueId: string) =>
  usersLeft(users, getSettledUserIds(appStore.getState(), leagueId));

/** Without those of seasons that are over. */
export const getVisibleUserPreferences = createSelector(
  [
    (state: RootState) => state.matchmaking.sortedUserPreferences,
    (state: RootState) => state.sportInfo,
  ],
  (preferences, calendars) =>
    sameList(
      preferences.filter(({ sport, season }) => {
        // With a create season of 2025 and a season of 2024, preferences for either year stay and
        // those for 2023 go. If the sport's calendar is absent or names neither season, nothing
        // can be judged and all of that sport's preferences stay.
        const seasons = [calendars[sport]?.league_create_season, calendars[sport]?.season];
        return !seasons.some(Boolean) || seasons.includes(season);
      }),
    ),
);

/** What a league's own rules say of it. */
export const getTagsForLeague = createSelector(
  [
    (state: RootState, leagueId: string) => state.league.leaguesMap[leagueId],
    (state: RootState, leagueId: string) =>
      state.draft.draftsMap[state.league.leaguesMap[leagueId]?.draft_id ?? ''],
  ],
  (league, draft) => (league ? readLeagueTags(league, draft?.type) : []),
);
