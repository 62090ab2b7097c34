import { TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import { type RootState, useAppSelector } from '@/core/store';
import { OPEN_STATUSES } from '@/rules/league';
import {
  getIsAllowPickupPlayers,
  getIsCommish,
  getIsShowLeagueTrade,
  getLeagueTransactionsForRoster,
  getMyRosterId,
  getNumberOfActiveTradesForRoster,
  getNumberOfTransactionsForRoster,
} from '@/state/league';
import type { LeagueId } from './league_record';

/** The user's own team in a league, if there is one; of several, the first. */
export const useMyRosterId = (leagueId: LeagueId) =>
  useAppSelector((state) => getMyRosterId(state, leagueId ?? ''));

export const useIsCommish = (leagueId: LeagueId) =>
  useAppSelector((state) => getIsCommish(state, leagueId ?? '', state.auth.user?.user_id));

export const useIsAllowAddPlayerForLeague = (leagueId: LeagueId): boolean =>
  useAppSelector((state) => getIsAllowPickupPlayers(state, leagueId ?? ''));

/** The user's open trades. Offers count only while they can be answered. */
export const useNumTrades = (leagueId: string) =>
  useAppSelector((state) =>
    getNumberOfActiveTradesForRoster(
      state,
      leagueId,
      getMyRosterId(state, leagueId),
      getIsShowLeagueTrade(state, leagueId),
    ),
  );

/** The user's open trades and waiver claims. */
export const useNumTransactions = (leagueId: string) =>
  useAppSelector((state) =>
    getNumberOfTransactionsForRoster(state, leagueId, getMyRosterId(state, leagueId)),
  );

const { PENDING, REJECTED, COMPLETE, FAILED } = TRANSACTION_STATUS;

const STATUSES = {
  active: (state: RootState, leagueId: string) =>
    getIsShowLeagueTrade(state, leagueId) ? OPEN_STATUSES : [PENDING],
  history: () => [REJECTED, COMPLETE, FAILED],
};

/** A team's trades. An offer that has lapsed belongs to the history. */
export const useLeagueTransactionsForRosterId = (
  leagueId: string,
  rosterId: number | undefined,
  kind: keyof typeof STATUSES,
  limit?: number,
) =>
  useAppSelector((state) =>
    getLeagueTransactionsForRoster(
      state,
      leagueId,
      rosterId,
      TRANSACTION_TYPE.TRADE,
      STATUSES[kind](state, leagueId),
      limit,
    ),
  );
