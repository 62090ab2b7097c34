/*
 * Maps load names to the store requests behind them and runs a chosen set together. `runLoads`
 * takes one snapshot of the state, works out the sports concerned, and hands both to each named
 * load as its scope. A load returns a list, which may hold empty entries where there is nothing to
 * ask for. The initializer uses the same choice of sports for its key, so both agree on what is
 * loaded.
 */
import type { AppDispatch, Operation, RootState } from '@/core/store';
import { getEnabledPicksSports, leagueParlays, myParlays, scoresForDFS } from '@/state/dfs';
import { getLeagueUsersMetadata, getUsersInLeague } from '@/state/league';
import { keepPlayerDatabase, loadPlayerDatabase } from '@/state/player';
import { batchGetScoresByWeek } from '@/state/score';
import { getActiveSports } from '@/state/sport_info';
import { getTeams } from '@/state/team';

interface Scope {
  dispatch: AppDispatch;
  state: RootState;
  sports: readonly string[];
  leagueId?: string;
  /** Somebody has asked for the newest: what still counts as fresh is fetched too. */
  force: boolean;
}

/** Name → the requests that it starts. */
const LOADS = {
  // A refresh loads the database anew, while an ordinary run goes through `keepPlayerDatabase`.
  // One request is started per sport.
  Players: ({ dispatch, sports, force }) =>
    sports.map((sport) => dispatch(force ? loadPlayerDatabase(sport) : keepPlayerDatabase(sport))),
  Teams: ({ dispatch, sports, force }) => sports.map((sport) => dispatch(getTeams(sport, force))),
  LiveScores: ({ dispatch, state, sports }) =>
    sports.map((sport) => {
      // A sport without info leaves all three undefined, and without a week nothing is requested
      // for it.
      const { season_type, season, week } = state.sportInfo[sport] ?? {};
      return week && dispatch(batchGetScoresByWeek(sport, season_type, season, week));
    }),
  // Without a league id the entry is just undefined, which counts as settled at once; the name may
  // therefore be requested on a screen without a league.
  UsersInLeague: ({ dispatch, leagueId, force }) => [
    leagueId && dispatch(getUsersInLeague(leagueId, force)),
  ],
  LeagueUsersMetadata: ({ dispatch, leagueId, force }) => [
    leagueId && dispatch(getLeagueUsersMetadata(leagueId, force)),
  ],
  // Uses the sports enabled for picks and not those of the scope, so a league's own sport doesn't
  // narrow it.
  ScoresForDFS: ({ dispatch, state, force }) => [
    dispatch(scoresForDFS({ sports: getEnabledPicksSports(state), forceRefresh: force })),
  ],
  // Takes no `force`: the same request goes out on opening and on a refresh.
  MyParlays: ({ dispatch }) => [dispatch(myParlays())],
  LeagueParlays: ({ dispatch, leagueId, force }) => [
    leagueId && dispatch(leagueParlays({ leagueId, forceRefresh: force })),
  ],
} satisfies Record<string, (scope: Scope) => unknown[]>;

/**
 * Derived from the keys, which `satisfies` leaves exact, so a new entry above becomes a valid name
 * by itself.
 */
export type LoadName = keyof typeof LOADS;

/** The league's sport; without a league that has one, all that are in season. */
export function getSportsConcerned(state: RootState, leagueId = ''): readonly string[] {
  // The default '' finds no league in the map, so a call without an id ends at the sports in
  // season.
  const sport = state.league.leaguesMap[leagueId]?.sport;
  return sport ? [sport] : getActiveSports(state);
}

/** Resolves to all outcomes when the last load has ended: one that fails keeps nobody waiting. */
export const runLoads =
  (
    names: readonly LoadName[],
    leagueId: string | undefined,
    force: boolean,
  ): Operation<Promise<unknown[]>> =>
  async (dispatch, getState) => {
    const state = getState();
    const scope = { dispatch, state, sports: getSportsConcerned(state, leagueId), leagueId, force };
    // `flatMap` puts the requests of all names into one flat list and starts them without waiting
    // for each other. With Teams and Players for two sports, four outcomes come back, in the order
    // of the names.
    const ended = await Promise.allSettled(names.flatMap<unknown>((name) => LOADS[name](scope)));
    // A rejected load becomes an object with `errors`, next to the values of the others: a
    // rejection with `new Error('offline')` gives `{ errors: ['Error: offline'] }`. Testing for
    // the key and not for the value keeps a load that ended with undefined among the successes.
    return ended.map((one) => ('value' in one ? one.value : { errors: [String(one.reason)] }));
  };
