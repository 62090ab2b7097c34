import { ApiClient, ApiClientError, type Failure, type Location, prepareQuery } from '@/core/api';
import { describeQuery, inMinutes } from '@/core/services';
import {
  buildFailedAction,
  keepingLiveChanges,
  noted,
  type Operation,
  type Outcome,
  serverOperation,
  storeAction,
} from '@/core/store';
import {
  getUniqueIdForLineGroup,
  type LineOption,
  type Parlay,
  preProcessParlayResults,
} from '@/rules/picks';
import { formatMoney, toCents } from '@/rules/wallet';
import { type Made, makeOnce } from '@/state/make_once';
import type { ParlayChange } from './entries_state';
import {
  cancelParlayRequest,
  createParlayRequest,
  getParlayRequest,
  leagueParlaysField,
  myParlaysRequest,
  mySquadParlaysRequest,
  updateParlayRequest,
} from './requests';

const graded = <Entry extends Parlay>(parlay: Entry): Entry => {
  preProcessParlayResults(parlay);
  return parlay;
};

export const myParlays = () =>
  serverOperation({
    request: () => myParlaysRequest(),
    completed: (parlays = []) => ({
      type: 'dfs/MY_PARLAYS_COMPLETED',
      parlays: parlays.map(graded),
    }),
    failed: { type: 'dfs/MY_PARLAYS_ERROR' },
  });

export const mySquadParlays = () =>
  serverOperation({
    request: () => mySquadParlaysRequest(),
    completed: (parlays = []) => ({
      type: 'dfs/MY_SQUAD_PARLAYS_COMPLETED',
      parlays: parlays.map(graded),
    }),
    failed: { type: 'dfs/MY_SQUAD_PARLAYS_ERROR' },
  });

export const getParlay = (parlayId: string) =>
  serverOperation({
    request: () => getParlayRequest({ parlay_id: parlayId }),
    completed: (parlay) => parlay && { type: 'dfs/GET_PARLAY_COMPLETED', parlay: graded(parlay) },
    failed: { type: 'dfs/GET_PARLAY_ERROR' },
  });

/** An entry that is to be placed. */
export interface NewParlay {
  amount: number;
  currency?: string;
  lineIds: readonly string[];
  location: Location;
  /** What the user has seen. The platform refuses an entry that would pay less. */
  expectedPayout: number;
  promoId?: string | null;
  copyParlayId?: string | null;
  entryName?: string | null;
  /** Made up once for a slip: under one id, one entry is placed at most. */
  clientId: string;
}

const createParlay = (entry: NewParlay, lookUp: ReturnType<typeof myParlays>) =>
  serverOperation({
    request: () =>
      createParlayRequest({
        amount: entry.amount,
        currency_type: entry.currency ?? 'USD',
        line_ids: [...entry.lineIds],
        location: entry.location,
        expected_payout: entry.expectedPayout,
        promo_id: entry.promoId,
        copy_parlay_id: entry.copyParlayId,
        entry_name: entry.entryName,
        client_id: entry.clientId,
      }),
    completed: (parlay) => parlay && { type: 'dfs/CREATE_PARLAY_COMPLETED', parlay },
    failed: { type: 'dfs/CREATE_PARLAY_ERROR' },
    reload: lookUp,
  });

/**
 * What is staked on what. The same slip has another `clientId` once the app has been restarted, and
 * other ids and values of its lines as soon as these have moved.
 */
const describeStake = (amount: number, picks: readonly LineOption[]) =>
  [
    toCents(amount),
    ...picks.map((pick) => `${getUniqueIdForLineGroup(pick)} ${pick.outcome}`).sort(),
  ].join();

interface Stake {
  amount: number;
  picks: readonly LineOption[];
  /** The user still reads that his last entry may come, whatever the app has heard of it since. */
  isLastUnknown?: boolean;
}

/**
 * Places an entry, once. `prepare` completes it, past all gates; `onLookUp` hears when no answer has
 * come, and the platform is asked whether it is in.
 */
export const placeParlay =
  (
    { amount, picks, isLastUnknown }: Stake,
    prepare: () => Promise<NewParlay | Failure>,
    onLookUp?: () => void,
  ): Operation<Promise<Made<{ parlay: Parlay }>>> =>
  (dispatch, getState) => {
    const lookUp: ReturnType<typeof myParlays> = (next) => {
      onLookUp?.();
      return next(myParlays());
    };
    const details = describeStake(amount, picks);
    return dispatch(
      makeOnce({
        name: 'entry',
        details,
        question: `Your ${formatMoney(amount)} entry may still be on its way. Place another?`,
        costsMoney: true,
        isRetry: isLastUnknown,
        reload: lookUp,
        makes: 'parlay',
        id: 'parlay_id',
        list(wanted) {
          if (isLastUnknown && wanted !== details) return [];
          const { myParlayIds, parlaysMap } = getState().dfs;
          return myParlayIds
            .map((id) => parlaysMap[id])
            .filter(({ currency_amount: paid, legs }) => {
              const placed = legs?.flatMap(({ line }) => line ?? []) ?? [];
              return describeStake(paid, placed) === wanted;
            });
        },
        prepare,
        make: (entry) => dispatch(createParlay(entry, lookUp)),
      }),
    );
  };

export const cancelParlay = (parlayId: string) =>
  serverOperation({
    request: () => cancelParlayRequest({ parlay_id: parlayId }),
    completed: (parlay) =>
      parlay && { type: 'dfs/CANCEL_PARLAY_COMPLETED', parlayId, status: parlay.status },
    failed: { type: 'dfs/CANCEL_PARLAY_ERROR' },
    reload: getParlay(parlayId),
    findMade({ dfs }) {
      const parlay = dfs.parlaysMap[parlayId];
      return parlay?.status === 'canceled' && parlay;
    },
  });

/** Shares an entry with a squad or a league. */
export const updateParlay = (parlayId: string, { leagueId }: { leagueId: string }) =>
  serverOperation({
    request: () => updateParlayRequest({ parlay_id: parlayId, league_id: leagueId }),
    completed: (parlay) => parlay && { type: 'dfs/UPDATE_PARLAY_COMPLETED', parlay },
    failed: { type: 'dfs/UPDATE_PARLAY_ERROR' },
    reload: getParlay(parlayId),
  });

const OPEN = ['pending'];

/** The description of a league's entries for the query cache; its answer stands under `parlays`. */
export const getLeagueParlaysQuery = (
  leagueId: string,
  statusFilters: readonly string[] = OPEN,
  limit?: number,
) =>
  describeQuery(
    ['dfs', 'league_parlays', leagueId, statusFilters, limit],
    prepareQuery('league_parlays', { parlays: leagueParlaysField(leagueId, statusFilters, limit) }),
    inMinutes(1, 2),
  );

interface LeagueParlays {
  leagueId: string;
  statusFilters?: readonly string[];
  limit?: number;
  forceRefresh?: boolean;
}

export const leagueParlays = ({
  leagueId,
  statusFilters,
  limit,
  forceRefresh = false,
}: LeagueParlays): Operation<Promise<Outcome<'dfs/LEAGUE_PARLAYS_COMPLETED'>>> =>
  keepingLiveChanges(async (dispatch) => {
    const query = getLeagueParlaysQuery(leagueId, statusFilters, limit);
    try {
      const { data } = await ApiClient.query(query, forceRefresh ? { staleTime: 0 } : {});
      const parlays = data.parlays ?? [];
      return dispatch(storeAction({ type: 'dfs/LEAGUE_PARLAYS_COMPLETED', leagueId, parlays }));
    } catch (failure) {
      if (!(failure instanceof ApiClientError)) throw failure;
      return dispatch(buildFailedAction({ type: 'dfs/LEAGUE_PARLAYS_ERROR' }, failure.error));
    }
  });

export const onMyParlayCreated = noted((parlay: Parlay) =>
  storeAction({ type: 'dfs/ON_MY_PARLAY_CREATED', parlay, leagueId: parlay.league_id }),
);

export const onLeagueParlayCreated = noted((leagueId: string, parlay: Parlay) =>
  storeAction({ type: 'dfs/ON_LEAGUE_PARLAY_CREATED', leagueId, parlay }),
);

export const onMyParlayStatusUpdated = noted(
  (leagueId: string | null | undefined, data: ParlayChange) =>
    storeAction({ type: 'dfs/ON_MY_PARLAY_STATUS_UPDATED', leagueId, data }),
);
