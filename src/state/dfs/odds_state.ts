/*
 * Holds the payout tables of the latest answer, which replaces the former set as a whole: a table
 * that the new answer omits is no longer held.
 */
import type { Changes } from '@/core/store';
import type { OddsByLegs, OddsByLegsAndGames } from '@/rules/picks';

/** What entries pay that have no price of their own. */
export interface OddsTables {
  classic?: OddsByLegsAndGames;
  all_in?: OddsByLegsAndGames;
  all_in_pick_8?: OddsByLegs;
}

export interface OddsState {
  odds: OddsTables;
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    'dfs/GET_OVER_UNDER_ODDS_COMPLETED': { odds: OddsTables };
  }
}

export const initialOdds: OddsState = { odds: {} };

export const oddsChanges: Changes<OddsState> = {
  'dfs/GET_OVER_UNDER_ODDS_COMPLETED': (_, { odds }) => ({ odds }),
};
