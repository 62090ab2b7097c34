/*
 * Turns a league's ordered user ids into member records. Ids without a loaded record are dropped,
 * and a league that is not in the store yet gives an empty list.
 */
import { createSelector } from 'reselect';
import { type RootState, useAppSelector } from '@/core/store';
import { sameList } from '@/utils/selectors';

const getLobbyMembers = createSelector(
  [
    (state: RootState, leagueId: string) => state.league.userIdsInLeague[leagueId],
    (state: RootState, leagueId: string) => state.league.usersInLeagueMap[leagueId],
  ],
  (ids = [], members = {}) => sameList(ids.map((id) => members[id]).filter(Boolean)),
);

/** Who is in already, in the league's order. */
export const useLobbyMembers = (leagueId: string) =>
  useAppSelector((state) => getLobbyMembers(state, leagueId));
