import { mutation, query } from '@/core/api';
import type { BracketEntry, BracketPick } from '../types';
import type { RosterArgs } from './rosters';

const PICK_FIELDS = 'league_id roster_id game_id round team team_seed team_bracket points';

const ENTRY = { league_id: 'String!', roster_id: 'Int!' } as const;

export const createEntryRequest = mutation<{ league_id: string }, BracketEntry>(
  'create_roster',
  { league_id: 'String!' },
  'league_id metadata owner_id co_owners roster_id settings',
);

export const deleteEntryRequest = mutation<RosterArgs, unknown>('delete_roster', ENTRY);

export const clearPicksRequest = mutation<RosterArgs, unknown>('clear_tournament_picks', ENTRY);

export const clonePicksRequest = mutation<
  { league_id: string; src_roster_id: number; dest_roster_id: number; dest_league_id?: string },
  BracketPick[]
>(
  'clone_tournament_picks',
  { league_id: 'String!', src_roster_id: 'Int!', dest_roster_id: 'Int!', dest_league_id: 'String' },
  PICK_FIELDS,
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
);

export const picksRequest = query<RosterArgs & { round?: number }, BracketPick[]>(
  'tournament_picks',
  { ...ENTRY, round: 'Int' },
  PICK_FIELDS,
);
