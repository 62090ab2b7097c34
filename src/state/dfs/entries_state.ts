import type { Changes } from '@/core/store';
import type { Parlay } from '@/rules/picks';
import { type ById, mergeRecord, withEntry } from '@/utils/records';

export interface EntriesState {
  /** All entries that are known, by id. */
  parlaysMap: ById<Parlay>;
  /** The user's own, newest first. */
  myParlayIds: readonly string[];
  /** Those that the members of the user's squads share. */
  squadParlayIds: readonly string[];
  /** League id → the entries that its members share there. */
  parlayIdsInLeague: ById<readonly string[]>;
}

/** What an event tells of an entry that has been settled or canceled. */
export type ParlayChange = Pick<Parlay, 'parlay_id'> & Partial<Parlay>;

declare module '@/core/store/types' {
  interface ActionPayloads {
    'dfs/CANCEL_PARLAY_COMPLETED': { parlayId: string; status: string };
    'dfs/CREATE_PARLAY_COMPLETED': { parlay: Parlay };
    'dfs/GET_PARLAY_COMPLETED': { parlay: Parlay };
    'dfs/UPDATE_PARLAY_COMPLETED': { parlay: Parlay };
    'dfs/MY_PARLAYS_COMPLETED': { parlays: readonly Parlay[] };
    'dfs/MY_SQUAD_PARLAYS_COMPLETED': { parlays: readonly Parlay[] };
    'dfs/LEAGUE_PARLAYS_COMPLETED': { leagueId: string; parlays: readonly Parlay[] };
    'dfs/ON_MY_PARLAY_CREATED': { parlay: Parlay; leagueId?: string | null };
    'dfs/ON_LEAGUE_PARLAY_CREATED': { leagueId: string; parlay: Parlay };
    'dfs/ON_MY_PARLAY_STATUS_UPDATED': { leagueId?: string | null; data: ParlayChange };
  }
}

export const initialEntries: EntriesState = {
  parlaysMap: {},
  myParlayIds: [],
  squadParlayIds: [],
  parlayIdsInLeague: {},
};

const withParlays = ({ parlaysMap }: EntriesState, parlays: readonly ParlayChange[]) => ({
  parlaysMap: parlays.reduce(
    (map, parlay) => withEntry(map, parlay.parlay_id, mergeRecord(map[parlay.parlay_id], parlay)),
    parlaysMap,
  ),
});

const takeParlay = (state: EntriesState, { parlay }: { parlay: Parlay }) =>
  withParlays(state, [parlay]);

const idsOf = (parlays: readonly Parlay[]) => parlays.map(({ parlay_id }) => parlay_id);

/** The device keeps the entries: without this it would keep every one that was ever seen. */
function keepListed(state: EntriesState): EntriesState {
  const { parlaysMap, myParlayIds, squadParlayIds, parlayIdsInLeague } = state;
  const listed = new Set([
    ...myParlayIds,
    ...squadParlayIds,
    ...Object.values(parlayIdsInLeague).flat(),
  ]);
  const ids = Object.keys(parlaysMap);
  if (ids.every((id) => listed.has(id))) return state;
  const kept = ids.filter((id) => listed.has(id)).map((id) => [id, parlaysMap[id]]);
  return { ...state, parlaysMap: Object.fromEntries(kept) };
}

const withFirst = (ids: readonly string[] = [], id: string) =>
  ids.includes(id) ? ids : [id, ...ids];

function takeOwnParlay(state: EntriesState, { parlay }: { parlay: Parlay }) {
  const myParlayIds = withFirst(state.myParlayIds, parlay.parlay_id);
  return { ...withParlays(state, [parlay]), myParlayIds };
}

export const entryChanges: Changes<EntriesState> = {
  'dfs/CREATE_PARLAY_COMPLETED': takeOwnParlay,
  'dfs/ON_MY_PARLAY_CREATED': takeOwnParlay,
  'dfs/GET_PARLAY_COMPLETED': takeParlay,
  'dfs/UPDATE_PARLAY_COMPLETED': takeParlay,

  'dfs/MY_PARLAYS_COMPLETED': (state, { parlays }) => {
    const myParlayIds = idsOf(parlays);
    return { ...withParlays(keepListed({ ...state, myParlayIds }), parlays), myParlayIds };
  },
  'dfs/MY_SQUAD_PARLAYS_COMPLETED': (state, { parlays }) => ({
    ...withParlays(state, parlays),
    squadParlayIds: idsOf(parlays),
  }),

  'dfs/LEAGUE_PARLAYS_COMPLETED': (state, { leagueId, parlays }) => ({
    ...withParlays(state, parlays),
    parlayIdsInLeague: withEntry(state.parlayIdsInLeague, leagueId, idsOf(parlays)),
  }),
  'dfs/ON_LEAGUE_PARLAY_CREATED': (state, { leagueId, parlay }) => ({
    ...withParlays(state, [parlay]),
    parlayIdsInLeague: withEntry(
      state.parlayIdsInLeague,
      leagueId,
      withFirst(state.parlayIdsInLeague[leagueId], parlay.parlay_id),
    ),
  }),

  'dfs/CANCEL_PARLAY_COMPLETED': (state, { parlayId, status }) =>
    state.parlaysMap[parlayId] && withParlays(state, [{ parlay_id: parlayId, status }]),
  // An event may tell less than the whole entry: one that isn't held comes with the next load.
  'dfs/ON_MY_PARLAY_STATUS_UPDATED': (state, { data }) =>
    state.parlaysMap[data.parlay_id] && withParlays(state, [data]),
};
