/*
 * Loads the payout tables through a cached read and selects each of them from the root state,
 * where the completed action puts them.
 */
import { cachedRead } from '@/core/api';
import type { RootState } from '@/core/store';
import { LIMITS } from '@/rules/picks';
import type { OddsTables } from './odds_state';

interface Refresh {
  forceRefresh?: boolean;
}

/** Loads the tables for entries that have no price of their own. */
export const overUnderOdds = ({ forceRefresh }: Refresh = {}) =>
  cachedRead({
    type: 'dfs/GET_OVER_UNDER_ODDS_COMPLETED',
    path: 'over_under_odds',
    minutes: 5,
    url: '/payouts',
    payload: (odds: OddsTables) => ({ odds }),
    failed: { type: 'dfs/GET_OVER_UNDER_ODDS_ERROR', errors: ['Could not fetch contest payouts'] },
    force: forceRefresh,
  });

/**
 * Shared by the selectors below, so that a table not yet loaded gives the same reference at each
 * read and doesn't look like a change to memoised readers.
 */
const NO_ODDS = {};

export const getClassicOddsMap = ({ dfs }: RootState) => dfs.odds.classic ?? NO_ODDS;
export const getAllInOddsMap = ({ dfs }: RootState) => dfs.odds.all_in ?? NO_ODDS;
export const getAllInPick8OddsMap = ({ dfs }: RootState) => dfs.odds.all_in_pick_8 ?? NO_ODDS;

export const getMaxEntryLegs = () => LIMITS.mostLegs;
