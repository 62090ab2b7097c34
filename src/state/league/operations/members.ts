/*
 * Loads the members of leagues and changes their roles, preferences and teams. Loading avoids
 * repeats within a short time, either through a cached query or through `unlessFresh`, which goes
 * by an action type and a path that the completed action must repeat. Changes go to the server as
 * operations that reload the league's teams afterwards. Two loaders need the state before they can
 * ask, one for the lineups and one for the season, and so are thunks.
 */
import { cachedQuery, pathOf, prepareQuery, read, sendQuery } from '@/core/api';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { askForLineups } from '@/state/ask_for_lineups';
import { unlessFresh } from '@/state/unless_fresh';
import { getNow } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import * as requests from '../requests/members';
import { alertSettingsFields } from '../requests/rosters';
import type { LeagueUser, Roster } from '../types';
import { reloadTeams } from './reloads';

/**
 * Counted in minutes: `unlessFresh` takes the number as it is, while the cached query needs it
 * converted by `Duration.minutes`.
 */
const FRESH_MINUTES = 2;

/**
 * Forcing sets both the stale time and the cache time to 0, whereas an ordinary call uses two
 * minutes for both.
 */
export const getUsersInLeague = (leagueId: string, force = false) => {
  const time = force ? 0 : Duration.minutes(FRESH_MINUTES);
  return cachedQuery({
    query: prepareQuery('league_users', { users: requests.leagueUsersField(leagueId) }),
    queryKey: ['league_users', leagueId],
    staleTime: time,
    cacheTime: time,
    completed: ({ users = [] }) => ({ type: 'league/GET_LEAGUE_USERS_COMPLETED', users, leagueId }),
    failed: { type: 'league/GET_LEAGUE_USERS_ERROR' },
  });
};

/**
 * Loads the members of several leagues in one query and skips it while the same set is fresh,
 * unless forced.
 */
export function getUsersInLeagueBatch(leagueIds: readonly string[], force = false) {
  const type = 'league/GET_LEAGUE_USERS_BATCH_COMPLETED';
  // Sorted so that the same leagues in another order give the same path: ['b', 'a'] and ['a', 'b']
  // both become ['a', 'b']. The copy is needed because `sort` works in place and the list belongs
  // to the caller.
  const path = [...leagueIds].sort();
  const operation = serverOperation({
    // Each league id is the key of its own field, which is why the answer can be used directly as
    // a map from league to members. A repeated id gives one field only.
    request: () =>
      sendQuery(
        'league_users_batch',
        Object.fromEntries(path.map((id) => [id, requests.leagueUsersField(id)])),
      ),
    // `type` and `path` are the same values that `unlessFresh` gets below. If they differed, the
    // time noted for this load wouldn't be the one looked up there.
    completed: (leagueIdToUsersMap = {}) => ({ type, leagueIdToUsersMap, timeStampPath: path }),
    failed: { type: 'league/GET_LEAGUE_USERS_BATCH_ERROR' },
  });
  return force ? operation : unlessFresh(type, path, FRESH_MINUTES, operation);
}

/**
 * Keeps its own freshness apart from that of the member list, because the action type is part of
 * what `unlessFresh` goes by.
 */
export function getLeagueUsersMetadata(leagueId: string, force = false) {
  const type = 'league/GET_LEAGUE_USERS_METADATA_COMPLETED';
  const path = [leagueId];
  // Built before the choice below, but not sent until it is dispatched.
  const operation = serverOperation({
    request: () => requests.usersMetadataRequest({ league_id: leagueId }),
    completed: (users = []) => ({ type, users, leagueId, timeStampPath: path }),
    failed: { type: 'league/GET_LEAGUE_USERS_METADATA_ERROR' },
  });
  // Forcing returns the bare operation, so no freshness is looked at; the completed action still
  // carries its path.
  return force ? operation : unlessFresh(type, path, FRESH_MINUTES, operation);
}

export const getUsersAndRostersInLeague =
  (
    leagueId: string,
  ): Operation<Promise<Outcome<'league/GET_USERS_AND_ROSTERS_IN_LEAGUE_COMPLETED'>>> =>
  (dispatch, getState) =>
    dispatch(
      serverOperation({
        // Members and rosters come together from one address and not from a query. `pathOf` is
        // used as a template tag, so it receives the league id separately from the fixed text.
        request: () =>
          askForLineups(getState, () =>
            read<{ league_users?: LeagueUser[]; rosters?: Roster[] }>(
              pathOf`/views/standings/${leagueId}`,
            ),
          ),
        // An empty answer makes no action. If only one of the two lists is missing, it becomes an
        // empty list and the other is still stored.
        completed: (standings) =>
          standings && {
            type: 'league/GET_USERS_AND_ROSTERS_IN_LEAGUE_COMPLETED',
            users: standings.league_users ?? [],
            rosters: standings.rosters ?? [],
            leagueId,
          },
        failed: {
          type: 'league/GET_USERS_AND_ROSTERS_IN_LEAGUE_ERROR',
          errors: ['League users not found'],
        },
      }),
    );

/** The signed-in member's own settings in a league: team name, team picture, alerts. */
export const updateLeaguePreferences = (
  leagueId: string,
  metadata: Readonly<Record<string, string>>,
) =>
  serverOperation({
    request: () =>
      requests.updateUserMetadataRequest({
        league_id: leagueId,
        ...encodeKeyValueLists('metadata', metadata),
      }),
    // The user id is taken from the answer, since the caller doesn't say who is signed in. Without
    // a member there is nobody to store the metadata for, so no action is made.
    completed: (member) =>
      member && {
        type: 'league/UPDATE_LEAGUE_USER_METADATA_COMPLETED',
        league_id: leagueId,
        user_id: member.user_id,
        metadata: member.metadata,
      },
    failed: { type: 'league/UPDATE_LEAGUE_USER_METADATA_ERROR' },
    reload: reloadTeams(leagueId),
  });

/** Sets who the league's commissioners are. */
export const updateOwners = (leagueId: string, userIds: readonly string[]) =>
  serverOperation({
    // `userIds` is the full list of commissioners and not an addition to it: to add one, send the
    // present ones too.
    request: () => requests.updateOwnersRequest({ league_id: leagueId, owner_ids: userIds }),
    completed: (users = []) => ({ type: 'league/UPDATE_LEAGUE_OWNERS_COMPLETED', leagueId, users }),
    failed: { type: 'league/UPDATE_LEAGUE_OWNERS_ERROR' },
    reload: reloadTeams(leagueId),
  });

/** Without a user the roster loses its owner. */
export const changeRosterOwner = (leagueId: string, rosterId: number, ownerId?: string) =>
  serverOperation({
    request: () =>
      requests.changeRosterOwnerRequest({
        league_id: leagueId,
        roster_id: rosterId,
        owner_id: ownerId,
      }),
    // All three ids come from the roster in the answer, so the store shows the owner that the
    // server settled on, not the one requested.
    completed: (roster) =>
      roster && {
        type: 'league/CHANGE_ROSTER_OWNER_COMPLETED',
        league_id: roster.league_id,
        owner_id: roster.owner_id,
        roster_id: roster.roster_id,
      },
    failed: { type: 'league/CHANGE_ROSTER_OWNER_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const removeCoOwner = (leagueId: string, coOwnerId: string) =>
  serverOperation({
    request: () => requests.removeCoOwnerRequest({ league_id: leagueId, co_owner_id: coOwnerId }),
    // Built from the caller's ids, as the answer isn't read; they tell the store which co-owner of
    // which league is gone.
    completed: () => ({ type: 'league/REMOVE_CO_OWNER_COMPLETED', leagueId, coOwnerId }),
    failed: { type: 'league/REMOVE_CO_OWNER_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const removeLeagueUser = (leagueId: string, userId: string) =>
  serverOperation({
    request: () => requests.removeUserRequest({ league_id: leagueId, user_id: userId }),
    // Carries no ids, so the store can't tell from this action who left; the team reload has to
    // bring the new list.
    completed: () => ({ type: 'league/REMOVE_LEAGUE_USER_COMPLETED' }),
    failed: { type: 'league/REMOVE_LEAGUE_USER_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const importLeagueUsers = (
  sourceLeagueId: string,
  leagueId: string,
  userIds: readonly string[],
) =>
  serverOperation({
    // The source comes first and the destination second, and both are plain strings, so the
    // compiler won't notice a swap. Only the destination is reloaded.
    request: () =>
      requests.importUsersRequest({
        src_league_id: sourceLeagueId,
        dest_league_id: leagueId,
        user_ids: userIds,
      }),
    completed: () => ({ type: 'league/IMPORT_LEAGUE_USERS_COMPLETED' }),
    failed: { type: 'league/IMPORT_LEAGUE_USERS_ERROR' },
    reload: reloadTeams(leagueId),
  });

/** The memberships and rosters of the present football season: their metadata holds the alerts. */
export const getLeagueUserAndRosterByUserForNotifications =
  (
    userId: string,
  ): Operation<
    Promise<Outcome<'league/GET_LEAGUE_USER_AND_ROSTER_BY_USER_FOR_NOTIFICATIONS_COMPLETED'>>
  > =>
  (dispatch, getState) => {
    // The store's season comes first because a season can outlast its calendar year: in January
    // 2024 it may still be '2023', whereas the fallback would give '2024'. The fallback is made a
    // string to match.
    const season = getState().sportInfo.nfl?.league_season ?? `${getNow().year()}`;
    const fields = alertSettingsFields({ sport: 'nfl', seasonType: 'regular', season, userId });
    return dispatch(
      serverOperation({
        request: () => sendQuery('league_user_by_user', fields),
        // Missing lists become empty ones, and the action is made even when the answer holds no
        // data.
        completed: (data) => ({
          type: 'league/GET_LEAGUE_USER_AND_ROSTER_BY_USER_FOR_NOTIFICATIONS_COMPLETED',
          users: data?.users ?? [],
          rosters: data?.rosters ?? [],
        }),
        failed: { type: 'league/GET_LEAGUE_USER_AND_ROSTER_BY_USER_FOR_NOTIFICATIONS_ERROR' },
      }),
    );
  };
