/*
 * Creates, clears, copies and deletes pool entries, and reads and saves their picks. An entry is a
 * roster within a league, so creating one yields the roster_id that the other calls need. Writes
 * to an existing entry share one key per bracket.
 */
import { mutation, query } from '@/core/api';
import type { BracketEntry, BracketPick } from '../types';
import type { RosterArgs } from './rosters';

const PICK_FIELDS = 'league_id roster_id game_id round team team_seed team_bracket points';

const ENTRY = { league_id: 'String!', roster_id: 'Int!' } as const;

/** An entry's picks are saved one after the other, since each answer is the whole bracket. */
const bracketOf = (leagueId: string, rosterId: number) => `bracket/${leagueId}/${rosterId}`;
/**
 * Deleting, clearing and saving must build the same key, or a late answer could bring back picks
 * that a newer call had changed.
 */
const IN_BRACKET = {
  record: ({ league_id, roster_id }: RosterArgs) => bracketOf(league_id, roster_id),
};

export const createEntryRequest = mutation<{ league_id: string }, BracketEntry>(
  'create_roster',
  { league_id: 'String!' },
  'league_id metadata owner_id co_owners roster_id settings',
  { needsMakeOnce: true },
);

/**
 * The undefined fills the selection's place, so that the options stay the fourth argument.
 */
export const deleteEntryRequest = mutation<RosterArgs, unknown>('delete_roster', ENTRY, undefined, {
  ...IN_BRACKET,
  isShared: true,
});

export const clearPicksRequest = mutation<RosterArgs, unknown>(
  'clear_tournament_picks',
  ENTRY,
  undefined,
  IN_BRACKET,
);

export const clonePicksRequest = mutation<
  { league_id: string; src_roster_id: number; dest_roster_id: number; dest_league_id?: string },
  BracketPick[]
>(
  'clone_tournament_picks',
  { league_id: 'String!', src_roster_id: 'Int!', dest_roster_id: 'Int!', dest_league_id: 'String' },
  PICK_FIELDS,
  {
    // The key belongs to the bracket being written, not to the source. Without dest_league_id the
    // copy stays in the same league: league 'A' and destination roster 4 give bracket/A/4.
    record: ({ league_id, dest_league_id = league_id, dest_roster_id }) =>
      bracketOf(dest_league_id, dest_roster_id),
  },
);

interface PickArgs extends RosterArgs {
  round: number;
  game_id: string;
  team?: string;
  team_seed?: number;
  team_bracket?: string;
}

export const savePickRequest = mutation<PickArgs, BracketPick[]>(
  'save_tournament_pick',
  {
    ...ENTRY,
    round: 'Int!',
    game_id: 'String!',
    team: 'String',
    team_seed: 'Int',
    team_bracket: 'String',
  },
  PICK_FIELDS,
  IN_BRACKET,
);

export const picksRequest = query<RosterArgs & { round?: number }, BracketPick[]>(
  'tournament_picks',
  { ...ENTRY, round: 'Int' },
  PICK_FIELDS,
);
