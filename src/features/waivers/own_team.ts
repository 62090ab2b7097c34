/*
 * Reads the user's own team and its pending waiver claims from the store, and loads those claims
 * when needed. The memoised selector filters the league's transactions by type, status and roster
 * and then sorts the filtered copy, so the list it was given stays untouched. The hook and the
 * lookup by player both build on it, which gives them the same order.
 */
import { createSelector } from 'reselect';
import { TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import { type RootState, useAppSelector } from '@/core/store';
import { compareOwnClaims } from '@/rules/waivers';
import {
  filterLeagueIdTransactions,
  getAllLeagueTransactions,
  getMyRosterId,
  getOwnRoster,
  type League,
  type Roster,
  type Transaction,
} from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { sameList } from '@/utils/selectors';
import { useOnTopicReturn } from '@/v2/fantasy_tab/hooks';

const { WAIVER } = TRANSACTION_TYPE;
const { PENDING } = TRANSACTION_STATUS;

/**
 * Either part can be undefined, so callers need a fallback.
 */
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
            type === WAIVER && status === PENDING && roster_ids.some((id) => id === rosterId),
        )
        .sort(compareOwnClaims),
    ),
);

/** Those that are held at once, and the newest when they have come. */
export function useOwnClaims(leagueId: string) {
  const claims = useAppSelector((state) => getOwnClaims(state, leagueId));
  // Part of the load's key, so another roster means another key. While it is undefined the load's
  // condition is false, and the 0 in the request is a mere fallback.
  const rosterId = useAppSelector((state) => getMyRosterId(state, leagueId));
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `own claims ${leagueId} ${rosterId}`,
    (dispatch) =>
      dispatch(getAllLeagueTransactions(leagueId, [rosterId ?? 0], [WAIVER], [], [PENDING])),
    rosterId !== undefined,
  );
  useOnTopicReturn(leagueId, retry);
  return { claims, loading, hasFailed, retry };
}

/**
 * More than one can match, as the same player may be claimed with different drops.
 */
export const getOwnClaimsFor = (state: RootState, leagueId: string, playerId: string) =>
  getOwnClaims(state, leagueId).filter(({ adds }) => adds?.[playerId] !== undefined);
