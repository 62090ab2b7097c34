import type { ManualLeagueHistory } from '@/rules/history';
import { type Resolver, requireUser, type World } from '../domain';
import { findManagedLeague } from './state';
import type { LeagueState } from './types';

const parse = (text: string | null | undefined) => (text ? JSON.parse(text) : null);

function setHistory(world: World, state: LeagueState, seasons: ManualLeagueHistory[]): void {
  state.history = seasons;
  world.publish(`league:${state.league.league_id}`, 'manual_history_updated', { seasons });
}

export const historyMutations: Record<string, Resolver> = {
  upsert_league_manual_history: (_parent, args, context) => {
    const state = findManagedLeague(context.world, args.league_id, requireUser(context));
    const saved: ManualLeagueHistory = {
      season: args.season,
      top_standings: parse(args.top_standings),
      season_standings: parse(args.season_standings),
      league_notes: parse(args.league_notes),
    };
    setHistory(context.world, state, [
      ...state.history.filter(({ season }) => season !== saved.season),
      saved,
    ]);
    return saved;
  },

  delete_league_manual_history: (_parent, args, context) => {
    const state = findManagedLeague(context.world, args.league_id, requireUser(context));
    const deleted = state.history.find(({ season }) => season === args.season);
    setHistory(
      context.world,
      state,
      state.history.filter((season) => season !== deleted),
    );
    return deleted;
  },
};
