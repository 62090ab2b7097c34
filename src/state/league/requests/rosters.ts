/*
 * Reads rosters by league or by user, with playoff brackets, standings and player projections, and
 * changes line-ups, keepers, settings and divisions. The functions build fields with their values
 * already filled in, while the constants declare requests whose variables come with each call.
 * Several selections overlap without being equal, so check which one a request uses before putting
 * its answer in place of a stored roster.
 */
import { field, mutation, query } from '@/core/api';
import type { PlayerStatLine } from '@/state/player';
import type { MemberMetadata, PlayoffBracketMatch, Roster, StandingsEntry } from '../types';

const ROSTER_FIELDS =
  'league_id metadata owner_id co_owners players roster_id settings starters keepers reserve taxi';
const FULL_ROSTER_FIELDS = `${ROSTER_FIELDS} player_map`;
/**
 * Has no keepers, so their absence from a line-up answer doesn't mean that the roster has none.
 */
const LINEUP_FIELDS =
  'league_id co_owners metadata owner_id players player_map roster_id reserve taxi settings starters';
const USER_ROSTER_FIELDS =
  'league_id metadata owner_id player_map players roster_id reserve taxi settings starters';
/**
 * Rows name their user by user_id instead of owner_id, and no league_id is selected, so a row
 * can't tell which league it came from.
 */
const SYNCED_ROSTER_FIELDS = 'metadata user_id player_map players roster_id starters';
const STANDINGS_FIELDS =
  'league_id roster_id round rank points points_against wins losses ties record correct_picks total_picks correct_bans total_bans';

const ROSTER = { league_id: 'String!', roster_id: 'Int!' } as const;
export interface RosterArgs {
  league_id: string;
  roster_id: number;
}

/**
 * The flag adds player_map to the selection and changes nothing else. The result type is the same
 * either way, so the compiler won't warn a caller who reads the map without having asked for it.
 */
export const leagueRostersField = (leagueId: string, withPlayerMap: boolean) =>
  field<Roster[]>(
    'league_rosters',
    { league_id: ['String!', leagueId] },
    withPlayerMap ? FULL_ROSTER_FIELDS : ROSTER_FIELDS,
  );

/**
 * Both brackets take the same arguments, and neither passes a selection. The as const keeps each
 * argument a pair of type and value, where TypeScript would otherwise widen it to a string array.
 */
export const playoffFields = (leagueId: string) => {
  const args = { league_id: ['String!', leagueId] } as const;
  return {
    bracket: field<PlayoffBracketMatch[]>('league_playoff_bracket', args),
    loserBracket: field<PlayoffBracketMatch[]>('league_playoff_loser_bracket', args),
  };
};

interface UserSeason {
  season: string;
  seasonType: string;
  sport: string;
  userId: string;
}

/**
 * Turns the camel-case input into the server's argument names in one place, so that the fields
 * built from it ask about the same user and season.
 */
const userSeasonArgs = ({ season, seasonType, sport, userId }: UserSeason) =>
  ({
    season: ['String!', season],
    season_type: ['String!', seasonType],
    sport: ['String!', sport],
    user_id: ['String!', userId],
  }) as const;

export const rostersByUserField = (of: UserSeason) =>
  field<Roster[]>('rosters_by_user', userSeasonArgs(of), USER_ROSTER_FIELDS);

export const syncedRostersField = (of: UserSeason) =>
  field<(Partial<Roster> & { user_id: string })[]>(
    'user_rosters',
    userSeasonArgs(of),
    SYNCED_ROSTER_FIELDS,
  );

/** The memberships are always the signed-in user's. */
export function alertSettingsFields(of: UserSeason) {
  const args = userSeasonArgs(of);
  // Takes the user out, because league_user_by_user is asked by season alone, while the rosters
  // below still get the full arguments. The two results belong together only if userId is the
  // signed-in user.
  const { user_id: _userId, ...season } = args;
  return {
    users: field<MemberMetadata[]>('league_user_by_user', season, 'user_id metadata league_id'),
    rosters: field<Roster[]>('rosters_by_user', args, 'roster_id owner_id metadata league_id'),
  };
}

export const rosterStandingsRequest = query<{ league_id: string; round: number }, StandingsEntry[]>(
  'roster_standings',
  { league_id: 'String!', round: 'Int!' },
  STANDINGS_FIELDS,
);

/**
 * A call carries the list of starters and not a single swap, so an older call that lands last
 * would undo a newer one.
 */
export const updateStartersRequest = mutation<RosterArgs & { starters: readonly string[] }, Roster>(
  'roster_update_starters',
  { ...ROSTER, starters: '[String]' },
  LINEUP_FIELDS,
  { isPatient: true },
);

export const updateReserveRequest = mutation<RosterArgs & { reserve: readonly string[] }, Roster>(
  'roster_update_reserve',
  { ...ROSTER, reserve: '[String]' },
  LINEUP_FIELDS,
  { isPatient: true },
);

/**
 * Typed as true and not boolean, force is either passed as true or left out; an explicit false
 * doesn't compile.
 */
export const updateTaxiRequest = mutation<
  RosterArgs & { taxi: readonly string[]; force?: true },
  Roster
>('roster_update_taxi', { ...ROSTER, taxi: '[String]', force: 'Boolean' }, LINEUP_FIELDS, {
  isPatient: true,
});

/**
 * Uses the full selection because the line-up one lacks keepers, the very field that changes here.
 */
export const setKeepersRequest = mutation<RosterArgs & { keepers: readonly string[] }, Roster>(
  'roster_set_keepers',
  { ...ROSTER, keepers: '[String]' },
  FULL_ROSTER_FIELDS,
);

/**
 * Values are Int, unlike the Float of league settings, so a fraction such as 1.5 would be refused.
 */
export const updateRosterSettingsRequest = mutation<
  RosterArgs & { k_settings?: string[]; v_settings?: number[] },
  Roster
>(
  'roster_update_settings',
  { ...ROSTER, k_settings: '[String]', v_settings: '[Int]' },
  FULL_ROSTER_FIELDS,
);

export const updateRosterMetadataRequest = mutation<
  RosterArgs & { k_metadata?: string[]; v_metadata?: string[] },
  Roster
>(
  'roster_update_metadata',
  { ...ROSTER, k_metadata: '[String]', v_metadata: '[String]' },
  FULL_ROSTER_FIELDS,
);

export const updateTiebreakerRequest = mutation<
  RosterArgs & { tiebreaker: number },
  Pick<Roster, 'league_id' | 'roster_id' | 'settings'>
>('update_tiebreaker', { ...ROSTER, tiebreaker: 'Int' }, 'league_id roster_id settings');

/**
 * The lists pair up by position: roster_ids [1, 2, 3] with roster_divisions [1, 1, 2] put rosters
 * 1 and 2 in division 1 and roster 3 in division 2.
 */
export const configureDivisionsRequest = mutation<
  { league_id: string; roster_ids: number[]; roster_divisions: number[] },
  Roster[]
>(
  'configure_divisions',
  { league_id: 'String!', roster_ids: '[Int]', roster_divisions: '[Int]' },
  FULL_ROSTER_FIELDS,
);

export const removeDivisionsRequest = mutation<{ league_id: string }, Roster[]>(
  'remove_divisions',
  { league_id: 'String!' },
  FULL_ROSTER_FIELDS,
);

/**
 * Keys and values are both lists of numbers, so swapping them by mistake still compiles.
 */
export const customStandingsRequest = mutation<
  { league_id: string; k_rank_map: readonly number[]; v_rank_map: readonly number[] },
  Roster[]
>(
  'league_update_custom_standings',
  { league_id: 'String!', k_rank_map: '[Int]', v_rank_map: '[Int]' },
  FULL_ROSTER_FIELDS,
);

/**
 * Category and season type are fixed, so this can't fetch actual results or weeks outside the
 * regular season. The stat line is Partial, so read its fields as possibly missing.
 */
export const projectionField = (playerId: string, sport: string, season: string, week: number) =>
  field<Partial<PlayerStatLine>>(
    'get_player_stats',
    {
      player_id: ['String!', playerId],
      sport: ['String!', sport],
      season: ['String!', season],
      category: ['String!', 'proj'],
      season_type: ['String!', 'regular'],
      week: ['Int!', week],
    },
    'opponent player player_id stats team',
  );
