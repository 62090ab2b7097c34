import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import type { Matchup } from './types';

type UserInLeague = [state: RootState, leagueId: string, userId: string | undefined];

/** All of a user's rosters in a league, a co-owned one included. */
const getUserRosterIds = createSelector(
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

/** Whether a user manages the team that won the league's last season. */
export function getIsLatestWinner(...user: UserInLeague): boolean {
  const [{ league }, leagueId] = user;
  const winner = league.leaguesMap[leagueId]?.metadata?.latest_league_winner_roster_id;
  return getUserRosterIds(...user).includes(Number.parseInt(`${winner}`, 10));
}

/** Whether a member of a squad is in the highest tier of picks; other leagues don't show tiers. */
export function getIsHighEngagementMember(
  ...[{ league }, leagueId, userId]: UserInLeague
): boolean {
  const metadata = league.leagueUsersGlobalMetadataMap[leagueId]?.[userId ?? ''];
  return league.leaguesMap[leagueId]?.sport === 'lounge' && metadata?.betting_tier === 'HEP';
}

const getLeg = (
  { league }: RootState,
  leagueId: string,
  week: number,
  rosterId: number | undefined,
): Matchup | undefined => league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId ?? ''];

const getOpponentLeg: typeof getLeg = (state, leagueId, week, rosterId) => {
  const opponents = state.league.rosterMatchupInLeagueMap[leagueId]?.[week];
  return getLeg(state, leagueId, week, opponents?.[rosterId ?? '']);
};

/** A roster's leg of a week and the one it plays against; the same object until one changes. */
export const getRosterMatchup = createSelector([getLeg, getOpponentLeg], (leg, opponentLeg) => ({
  leg,
  opponentLeg,
}));

/** The leagues of the league list, in the user's own order. */
export const getSortedActiveLeagues = createSelector(
  [
    ({ league }: RootState) => league.sortedActiveLeagues,
    ({ league }: RootState) => league.leaguesMap,
  ],
  (ids, leaguesMap) => ids.map((id) => leaguesMap[id]),
);

export const getIsCommish =
  () =>
  ({ league }: RootState, _props: unknown, leagueId: string, userId: string | undefined): boolean =>
    league.usersInLeagueMap[leagueId]?.[userId ?? '']?.is_owner === true;
