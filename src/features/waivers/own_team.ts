import { createSelector } from 'reselect';
import { TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import { type RootState, useAppSelector } from '@/core/store';
import { compareOwnClaims } from '@/rules/waivers';
import {
  filterLeagueIdTransactions,
  getMyRosterId,
  getOwnRoster,
  type League,
  type Roster,
  type Transaction,
} from '@/state/league';
import { sameList } from '@/utils/selectors';

export function useOwnTeam(leagueId: string): { league?: League; roster?: Roster } {
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const roster = useAppSelector((state) => getOwnRoster(state, leagueId));
  return { league, roster };
}

/** The pending claims of the user's team, in the order in which they will be tried. */
export const getOwnClaims = createSelector(
  [filterLeagueIdTransactions, getMyRosterId],
  (transactions, rosterId): readonly Transaction[] =>
    sameList(
      transactions
        .filter(
          ({ type, status, roster_ids }) =>
            type === TRANSACTION_TYPE.WAIVER &&
            status === TRANSACTION_STATUS.PENDING &&
            roster_ids.some((id) => id === rosterId),
        )
        .sort(compareOwnClaims),
    ),
);

export const getOwnClaimsFor = (state: RootState, leagueId: string, playerId: string) =>
  getOwnClaims(state, leagueId).filter(({ adds }) => adds?.[playerId] !== undefined);
