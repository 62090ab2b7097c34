/*
 * Reads a league's members and changes their metadata, ownership, membership and mascots. Requests
 * that answer with members share one selection, so a returned member has the same fields as one
 * from the list and can replace it. Removals answer with no more than the league id, which leaves
 * the caller to drop the member itself.
 */
import { field, mutation, query } from '@/core/api';
import type { LeagueUser, Roster } from '../types';

const MEMBER_FIELDS = 'avatar display_name is_bot is_owner league_id metadata settings user_id';

const LEAGUE = { league_id: 'String!' } as const;
interface LeagueArgs {
  league_id: string;
}

export const leagueUsersField = (leagueId: string) =>
  field<LeagueUser[]>('league_users', { league_id: ['String!', leagueId] }, MEMBER_FIELDS);

/**
 * No selection is passed, so the shape of a row is left open and user_id is the one key that the
 * type promises.
 */
export const usersMetadataRequest = query<
  LeagueArgs,
  (Record<string, unknown> & { user_id: string })[]
>('league_users_metadata', LEAGUE);

/**
 * There is no variable for a user, so a caller can't say whose metadata is meant.
 */
export const updateUserMetadataRequest = mutation<
  LeagueArgs & { k_metadata?: string[]; v_metadata?: string[] },
  LeagueUser
>(
  'update_league_user_metadata',
  { ...LEAGUE, k_metadata: '[String]', v_metadata: '[String]' },
  MEMBER_FIELDS,
);

export const updateOwnersRequest = mutation<
  LeagueArgs & { owner_ids: readonly string[] },
  LeagueUser[]
>('league_update_owners', { ...LEAGUE, owner_ids: '[String]' }, MEMBER_FIELDS);

/**
 * The new owner is optional and is not part of the key. Two changes to roster 4 of league 'A' both
 * give owner/A/4, whoever is named.
 */
export const changeRosterOwnerRequest = mutation<
  LeagueArgs & { roster_id: number; owner_id?: string },
  Pick<Roster, 'league_id' | 'owner_id' | 'roster_id'>
>(
  'roster_change_owner',
  { ...LEAGUE, roster_id: 'Int', owner_id: 'String' },
  'league_id owner_id roster_id',
  { record: ({ league_id, roster_id }) => `owner/${league_id}/${roster_id}` },
);

export const removeCoOwnerRequest = mutation<LeagueArgs & { co_owner_id: string }, LeagueArgs>(
  'remove_co_owner',
  { ...LEAGUE, co_owner_id: 'String' },
  'league_id',
  { isShared: true },
);

export const removeUserRequest = mutation<LeagueArgs & { user_id: string }, LeagueArgs>(
  'league_remove_user',
  { ...LEAGUE, user_id: 'String' },
  'league_id',
  { isShared: true },
);

export const importUsersRequest = mutation<
  { src_league_id: string; dest_league_id: string; user_ids: readonly string[] },
  unknown
>('import_league_users', {
  src_league_id: 'String!',
  dest_league_id: 'String!',
  user_ids: '[String]',
});

interface MascotArgs extends LeagueArgs {
  leg: number;
  emotion?: string;
}
const MASCOT = { ...LEAGUE, leg: 'Int', emotion: 'String' } as const;

/**
 * The key ignores the leg, so mascots set for legs 3 and 4 of league 'A' both fall under mascot/A.
 */
export const setMascotRequest = mutation<
  MascotArgs & { mascot_item_id?: string; mascot_item_type_id?: string },
  LeagueUser
>(
  'set_league_mascot',
  { ...MASCOT, mascot_item_id: 'String', mascot_item_type_id: 'String' },
  MEMBER_FIELDS,
  { record: ({ league_id }) => `mascot/${league_id}` },
);

export const setMascotEmotionRequest = mutation<MascotArgs, LeagueUser>(
  'set_league_mascot_emotion',
  MASCOT,
  MEMBER_FIELDS,
);

export const setMascotMessageRequest = mutation<MascotArgs & { message: string }, LeagueUser>(
  'set_league_mascot_message',
  { ...MASCOT, message: 'String' },
  MEMBER_FIELDS,
);
