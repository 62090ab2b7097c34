import type { Resolver } from '../domain';
import type { LeagueState } from '../leagues/types';
import { draftPicksOf, type Move } from './drafted';
import { byMember, isVisibleTo, playersIn, transactionRecord } from './records';

interface Filters {
  roster_id_filters?: number[];
  type_filters?: string[];
  leg_filters?: number[];
  status_filters?: string[];
  limit?: number;
}

/** An empty filter lets everything through. */
const passes = <Value>(filter: Value[] | null | undefined, ...values: Value[]) =>
  !filter?.length || values.some((value) => filter.includes(value));

const latestFirst = (first: Move, second: Move) => second.status_updated - first.status_updated;

export const queries: Record<string, Resolver> = {
  league_transactions_filtered: byMember<Filters>(({ world, state, person }, filters) =>
    state.transactions
      .filter((transaction) => isVisibleTo(state, person.user_id, transaction))
      .filter(
        ({ roster_ids: rosterIds, type, leg, status }) =>
          passes(filters.roster_id_filters, ...rosterIds) &&
          passes(filters.type_filters, type) &&
          passes(filters.leg_filters, leg) &&
          passes(filters.status_filters, status),
      )
      .sort(latestFirst)
      .slice(0, filters.limit ?? undefined)
      .map((transaction) => transactionRecord(world, transaction)),
  ),

  league_transactions_by_player: byMember<{ player_id: string; limit?: number; offset?: number }>(
    ({ world, state }, { player_id: playerId, limit, offset }) => {
      const sinceFounding = (season?: LeagueState): Move[] =>
        season
          ? [
              ...season.transactions,
              ...draftPicksOf(world, season, playerId),
              ...sinceFounding(world.leagues.get(season.league.previous_league_id ?? '')),
            ]
          : [];
      return sinceFounding(state)
        .filter(
          (transaction) =>
            transaction.status === 'complete' && playersIn(transaction).includes(playerId),
        )
        .sort(latestFirst)
        .slice(offset ?? 0)
        .slice(0, limit ?? undefined)
        .map((transaction) => transactionRecord(world, transaction));
    },
  ),

  league_players: byMember(({ state }) => state.players),
  roster_draft_picks: byMember(({ state }) => state.draftPicks),
};
