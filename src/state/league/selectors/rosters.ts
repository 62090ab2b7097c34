/*
 * Tells how a league's teams stand, who owns a team or a player, which teams can trade, and how a
 * roster differs from the one it had in a week. Ownership of players is answered from one kind of
 * index, player to owner, built from the current rosters or from a week's legs, and the smaller
 * ownership lookups read that index. Memoised results go by the identity of their inputs, so an
 * unchanged state gives back the same objects.
 */
import { createSelector, weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { sortRostersForStandings } from '@/rules/league';
import type { Player } from '@/state/player';
import type { ById } from '@/utils/records';
import type { LeagueUser, Roster } from '../types';
import { NO_ENTRIES, selectMembersById, selectRosters, selectWeek } from './inputs';
import { getMyRosterId, getUserRosterIds } from './members';

export const getRostersInLeague = selectRosters;

/** The signed-in user's. */
export const getOwnRoster = (state: RootState, leagueId: string): Roster | undefined =>
  state.league.rostersInLeagueMap[leagueId]?.[getMyRosterId(state, leagueId) ?? 0];

export const getLeagueStandings = createSelector([selectRosters], (unsorted) => {
  const rosters = sortRostersForStandings(unsorted);
  // Places count from 1 in sorted order: teams 4, 9 and 2 give { 4: 1, 9: 2, 2: 3 }. Level teams
  // still get different places.
  const places = rosters.map(({ roster_id }, index) => [roster_id, index + 1]);
  return { rosters, rostersStandingMap: Object.fromEntries(places) as ById<number> };
});

/** The member who owns a team, if one does. */
export const getTeamOwner = (
  state: RootState,
  leagueId: string,
  rosterId: number | undefined,
): LeagueUser | undefined => {
  const roster = state.league.rostersInLeagueMap[leagueId]?.[rosterId ?? ''];
  return selectMembersById(state, leagueId)[roster?.owner_id ?? ''];
};

/** The member whose team holds a player. A team without one has no `user_id`, and goes by its number. */
export type PlayerOwner = Partial<LeagueUser> &
  Pick<LeagueUser, 'display_name'> &
  Pick<Roster, 'roster_id'>;

/**
 * The order of the spread matters: a member's own name replaces `Team 5`, while the team's number
 * is set last and always stands. Memoised so that an index built anew still holds the same owner
 * object as long as the member's record is the same.
 */
const toOwner = weakMapMemoize(
  (member: LeagueUser | undefined, rosterId: number): PlayerOwner => ({
    display_name: `Team ${rosterId}`,
    ...member,
    roster_id: rosterId,
  }),
);

function indexOwners(
  rosters: readonly Roster[],
  members: ById<LeagueUser>,
  playersOf: (roster: Roster) => Roster['players'],
): ById<PlayerOwner> {
  const owners: Record<string, PlayerOwner> = {};
  for (const roster of rosters) {
    const owner = toOwner(members[roster.owner_id ?? ''], roster.roster_id);
    // A missing list adds nobody. Should two rosters list the same player, the later roster wins.
    for (const playerId of playersOf(roster) ?? []) owners[playerId] = owner;
  }
  return owners;
}

/** Player → his owner; a free agent has no entry. */
export const getLeagueOwnedPlayers = createSelector(
  [selectRosters, selectMembersById],
  (rosters, members) => indexOwners(rosters, members, (roster) => roster.players),
);

/** The same as it stood in a week. */
export const getLeagueOwnedPlayersForRound = createSelector(
  [selectRosters, selectMembersById, selectWeek],
  (rosters, members, legs) =>
    indexOwners(rosters, members, (roster) => legs[roster.roster_id]?.players),
);

export const getIsPlayerOwned = (state: RootState, leagueId: string, playerId: string) =>
  playerId in getLeagueOwnedPlayers(state, leagueId);

/** A co-owner counts. */
export const getIsOwnerOfPlayer = (
  state: RootState,
  leagueId: string,
  playerId: string,
  userId: string | undefined,
) =>
  getUserRosterIds(state, leagueId, userId).includes(
    getLeagueOwnedPlayers(state, leagueId)[playerId]?.roster_id,
  );

/**
 * The ids come as one string because arguments are compared by identity, and a list made anew at
 * each call would never match. Owners follow in the order of the ids: 'a,b,c' with x, undefined
 * and y gives { a: x, c: y }.
 */
const pairUp = weakMapMemoize(
  (leagueIds: string, ...owners: (PlayerOwner | undefined)[]): ById<PlayerOwner> =>
    Object.fromEntries(
      leagueIds.split(',').flatMap((id, index) => (owners[index] ? [[id, owners[index]]] : [])),
    ),
);

/** League → the player's owner there; a league in which he is free has no entry. */
export const getPlayerOwnersForLeagues = (
  state: RootState,
  leagueIds: readonly string[],
  playerId: string,
) =>
  pairUp(leagueIds.join(','), ...leagueIds.map((id) => getLeagueOwnedPlayers(state, id)[playerId]));

/** The user's own team, and the others that have somebody to answer an offer. */
export const getTradableRostersData = createSelector(
  [selectRosters, getMyRosterId],
  (rosters, myRosterId) => ({
    myRosterId,
    tradableRosterIds: rosters
      .filter(({ roster_id, owner_id }) => owner_id && roster_id !== myRosterId)
      .map(({ roster_id }) => roster_id),
  }),
);

export const getTradeCenterData = createSelector([selectRosters], (rosters) => ({
  playersMap: Object.assign({}, ...rosters.map((roster) => roster.player_map)) as ById<Player>,
}));

/**
 * With a and b in the first and b and c in the second, this gives { a: true }.
 */
const onlyIn = (first: ById<Player>, second: ById<Player>): ById<true> =>
  Object.fromEntries(Object.keys(first).flatMap((id) => (id in second ? [] : [[id, true]])));

const compareSquads = weakMapMemoize((now: ById<Player>, then: ById<Player>) => ({
  receivedPlayersMap: onlyIn(now, then),
  sentAwayPlayersMap: onlyIn(then, now),
}));

function selectChangesSince(state: RootState, leagueId: string, week: number, rosterId = 0) {
  const now = state.league.rostersInLeagueMap[leagueId]?.[rosterId]?.player_map;
  const then = selectWeek(state, leagueId, week)[rosterId]?.player_map;
  // Without both sides there is nothing to compare, and a week that is not loaded would make the
  // whole squad look newly received. The shared empty record keeps this result the same object at
  // each call.
  return now && then ? compareSquads(now, then) : compareSquads(NO_ENTRIES, NO_ENTRIES);
}

type TwoRosters = [
  state: RootState,
  leagueId: string,
  week: number,
  first?: number,
  second?: number,
];

/** Who has come to two rosters since a week, and who has left them. */
export const getRosterPlayersSentAndReceived = createSelector(
  [
    (...[state, leagueId, week, first]: TwoRosters) =>
      selectChangesSince(state, leagueId, week, first),
    (...[state, leagueId, week, , second]: TwoRosters) =>
      selectChangesSince(state, leagueId, week, second),
  ],
  (rosterPlayersSentAndReceived1, rosterPlayersSentAndReceived2) => ({
    rosterPlayersSentAndReceived1,
    rosterPlayersSentAndReceived2,
  }),
);
