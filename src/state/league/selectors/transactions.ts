import { createSelector } from 'reselect';
import { TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import type { RootState } from '@/core/store';
import { isOfferExpired, OPEN_STATUSES } from '@/rules/league';
import { sameList } from '@/utils/selectors';
import type { Transaction } from '../types';
import { NO_ENTRIES, NONE } from './inputs';
import { getIsShowLeagueTrade } from './league_rules';

export const filterLeagueIdTransactions = createSelector(
  [
    ({ league }: RootState, leagueId: string) => league.transactionsInLeague[leagueId] ?? NONE,
    ({ league }: RootState) => league.transactionsMap,
  ],
  (ids, transactionsMap): readonly Transaction[] => ids.map((id) => transactionsMap[id]),
);

/** A lapsed offer counts as rejected. That depends on the time, so it is worked out at every call. */
export function getLeagueTransactionsForRoster(
  state: RootState,
  leagueId: string,
  rosterId: number | undefined,
  type: Transaction['type'],
  statuses: readonly string[],
  limit?: number,
): readonly Transaction[] {
  const found = filterLeagueIdTransactions(state, leagueId).filter(
    (transaction) =>
      transaction.type === type &&
      transaction.roster_ids.some((id) => id === rosterId) &&
      statuses.includes(
        isOfferExpired(transaction) ? TRANSACTION_STATUS.REJECTED : transaction.status,
      ),
  );
  return sameList(found.slice(0, limit));
}

const PENDING = [TRANSACTION_STATUS.PENDING];

export const getNumberOfActiveTradesForRoster = (
  state: RootState,
  leagueId: string,
  rosterId: number | undefined,
  withProposed: boolean,
) =>
  getLeagueTransactionsForRoster(
    state,
    leagueId,
    rosterId,
    TRANSACTION_TYPE.TRADE,
    withProposed ? OPEN_STATUSES : PENDING,
  ).length;

export const getNumberOfPendingWaiversForRoster = (
  state: RootState,
  leagueId: string,
  rosterId: number | undefined,
) =>
  getLeagueTransactionsForRoster(state, leagueId, rosterId, TRANSACTION_TYPE.WAIVER, PENDING)
    .length;

/** All that is open: trades under review, offers while they can be answered, and waiver claims. */
export const getNumberOfTransactionsForRoster = (
  ...[state, leagueId, rosterId]: Parameters<typeof getNumberOfPendingWaiversForRoster>
) =>
  getNumberOfActiveTradesForRoster(
    state,
    leagueId,
    rosterId,
    getIsShowLeagueTrade(state, leagueId),
  ) + getNumberOfPendingWaiversForRoster(state, leagueId, rosterId);

const selectStatuses = ({ league }: RootState, leagueId: string) =>
  league.leaguePlayersStatusMap[leagueId] ?? NO_ENTRIES;

/** Players and picks alike. */
export const getAllTradeBlockPlayers = createSelector([selectStatuses], (statuses) =>
  Object.values(statuses).filter((status) => status.settings?.otb),
);

type Interest = [
  state: RootState,
  leagueId: string,
  playerId: string,
  ownerRosterId?: number,
  viewerRosterId?: number,
];

/** The teams that would like a player or a pick, without the one that holds it. */
export const getInterestedRosterIds = createSelector(
  [
    (...[state, leagueId, playerId]: Interest) =>
      selectStatuses(state, leagueId)[playerId]?.metadata?.likes ?? '',
    (...[, , , owner]: Interest) => owner,
  ],
  (likes, owner) =>
    likes
      .split(',')
      .filter(Boolean)
      .map(Number)
      .filter((id) => id !== owner),
);

/** The owner learns how many others are interested in his player or pick; they, only their own mark. */
export const getPlayerStatusLikesData = createSelector(
  [
    getInterestedRosterIds,
    (...[, , , owner]: Interest) => owner,
    (...[, , , , viewer]: Interest) => viewer,
  ],
  (others, owner, viewer) => ({
    numInterested: viewer === owner ? others.length : 0,
    isInterested: others.some((id) => id === viewer),
  }),
);
