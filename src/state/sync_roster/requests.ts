import { mutation, query } from '@/core/api';
import type { SyncRoster } from './reducer';

const SEASON = { sport: 'String', season_type: 'String', season: 'String' } as const;
type SeasonArgs = Record<keyof typeof SEASON, string>;

const ROSTER = { ...SEASON, roster_id: 'String' } as const;
type RosterArgs = SeasonArgs & { roster_id: string };

const PLAYERS = { starters: '[String]', players: '[String]' } as const;
type PlayerArgs = Record<keyof typeof PLAYERS, readonly string[]>;

interface NewRosterArgs extends SeasonArgs, PlayerArgs {
  roster_positions: readonly string[];
  k_metadata?: string[];
  v_metadata?: string[];
}

export const rostersRequest = query<SeasonArgs & { user_id: string }, SyncRoster[]>(
  'user_rosters',
  { ...SEASON, user_id: 'String' },
  'roster_id roster_positions user_id sport season starters players player_map metadata',
);

export const creationRequest = mutation<NewRosterArgs, SyncRoster>(
  'create_user_roster',
  {
    ...SEASON,
    ...PLAYERS,
    roster_positions: '[String]',
    k_metadata: '[String]',
    v_metadata: '[String]',
  },
  'roster_id user_id sport season starters players',
);

export const playersRequest = mutation<RosterArgs & PlayerArgs, SyncRoster>(
  'update_user_roster_players',
  { ...ROSTER, ...PLAYERS },
  'roster_id players starters',
);

export const deletionRequest = mutation<RosterArgs, SyncRoster>(
  'delete_user_roster',
  ROSTER,
  'roster_id',
);
