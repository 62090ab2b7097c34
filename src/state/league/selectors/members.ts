import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import type { ById } from '@/utils/records';
import { selectMembers, selectOwnUserId, selectRosters } from './inputs';

type UserInLeague = [state: RootState, leagueId: string, userId: string | undefined];

/** All of a user's rosters in a league, a co-owned one included. */
export const getUserRosterIds = createSelector(
  [
    (...[{ league }, leagueId, userId]: UserInLeague) =>
      league.userRosterInLeagueMap[leagueId]?.[userId ?? ''],
    (...[{ league }, leagueId]: UserInLeague) => league.rostersInLeague[leagueId],
    (...[, , userId]: UserInLeague) => userId,
  ],
  (held, rosters = [], userId): readonly number[] => {
    if (typeof held === 'number') return [held];
    if (held || !userId) return held ?? [];
    // Where somebody owns several rosters, the index leaves co-owners out.
    return rosters
      .filter(({ owner_id, co_owners }) => owner_id && co_owners?.includes(userId))
      .map(({ roster_id }) => roster_id);
  },
);

/** The roster that a user manages in a league: of several, the first. */
export const getUserRosterId = (...user: UserInLeague): number | undefined =>
  getUserRosterIds(...user)[0];

/** That of the signed-in user. */
export const getMyRosterId = (state: RootState, leagueId: string) =>
  getUserRosterId(state, leagueId, selectOwnUserId(state));

/** Whether a user manages the team that won the league last; of a named team, whether it is that one. */
export function getIsLatestWinner(
  ...[state, leagueId, userId, rosterId]: [...UserInLeague, rosterId?: number]
): boolean {
  const { metadata } = state.league.leaguesMap[leagueId] ?? {};
  const winner = Number.parseInt(`${metadata?.latest_league_winner_roster_id}`, 10);
  const isManager = getUserRosterIds(state, leagueId, userId).includes(winner);
  return isManager && (rosterId ?? winner) === winner;
}

/** Whether a member of a squad is in the highest tier of picks; other leagues don't show tiers. */
export function getIsHighEngagementMember(
  ...[{ league }, leagueId, userId]: UserInLeague
): boolean {
  const metadata = league.leagueUsersGlobalMetadataMap[leagueId]?.[userId ?? ''];
  return league.leaguesMap[leagueId]?.sport === 'lounge' && metadata?.betting_tier === 'HEP';
}

export const getIsCommish = (...[{ league }, leagueId, userId]: UserInLeague): boolean =>
  league.usersInLeagueMap[leagueId]?.[userId ?? '']?.is_owner === true;

/** The members as the store holds them; `getUsersInLeague` is the operation that fetches them. */
export const getLeagueMembers = selectMembers;

export const getCommishUserIdsMap = createSelector(
  [selectMembers],
  (members): ById<true> =>
    Object.fromEntries(
      members.filter((member) => member.is_owner).map(({ user_id }) => [user_id, true]),
    ),
);

export const getLeagueUsersAndCoOwners = createSelector(
  [selectMembers, selectRosters],
  (members, rosters) => {
    // Of a team that has lost its owner, a co-owner is a member like others, who can be given one.
    const coOwnerIds = new Set(
      rosters.flatMap(({ owner_id, co_owners }) => (owner_id && co_owners) || []),
    );
    return {
      leagueUsers: members.filter(({ user_id }) => !coOwnerIds.has(user_id)),
      coOwners: members.filter(({ user_id }) => coOwnerIds.has(user_id)),
    };
  },
);

export const getNumberOfLeagueUsersExcludingCoOwners = (state: RootState, leagueId: string) =>
  getLeagueUsersAndCoOwners(state, leagueId).leagueUsers.length;

/** The members who neither own a team nor share one; bots are left out. */
export const getUsersWithoutRoster = createSelector(
  [getLeagueUsersAndCoOwners, selectRosters],
  ({ leagueUsers }, rosters) => {
    const ownerIds = new Set(rosters.map((roster) => roster.owner_id));
    return leagueUsers.filter(({ user_id, is_bot }) => !is_bot && !ownerIds.has(user_id));
  },
);
