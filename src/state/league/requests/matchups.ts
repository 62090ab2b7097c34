/*
 * Reads the legs of a league's matchups and changes their starters, points, opponents, picks and
 * bans. Argument types grow from round to leg to starters or champion, and the GraphQL type maps
 * grow in parallel by spreading the smaller one. The selections differ on purpose from request to
 * request, so a field absent from an answer may simply not have been asked for.
 */
import { field, mutation, query } from '@/core/api';
import type { Matchup, PickAndBan } from '../types';

const LEG_FIELDS =
  'league_id leg matchup_id roster_id round starters players player_map points proj_points max_points custom_points starters_games picks bans';
const SCORED_LEG_FIELDS =
  'league_id leg matchup_id player_map players points custom_points proj_points roster_id round starters starters_games';
const SAVED_LEG_FIELDS =
  'league_id leg matchup_id roster_id round starters players player_map points starters_games custom_points proj_points max_points';
/**
 * Holds no points of any kind, so scores already known for a leg must not be cleared because this
 * answer lacks them.
 */
const FORCED_LEG_FIELDS =
  'league_id leg matchup_id roster_id round starters players player_map starters_games';
const RAW_LEG_FIELDS = 'league_id leg matchup_id roster_id round starters starters_games';

/**
 * The first call fixes the server field and its selection, the second supplies league and round.
 * With league 'A' and round 3 the arguments become league_id ['String!', 'A'] and round ['Int!',
 * 3].
 */
const legsOfRound = (name: string, selection: string) => (leagueId: string, round: number) =>
  field<Matchup[]>(name, { league_id: ['String!', leagueId], round: ['Int!', round] }, selection);

export const matchupLegsField = legsOfRound('matchup_legs', LEG_FIELDS);
/** The legs as the commissioner's editor changes them, without scores. */
export const rawMatchupLegsField = legsOfRound('matchup_legs_raw', RAW_LEG_FIELDS);

export const legsOfRosterRequest = query<
  { roster_id: number; league_id: string; start_round: number; end_round: number },
  Matchup[]
>(
  'matchup_legs_related_to_roster',
  { roster_id: 'Int!', league_id: 'String!', start_round: 'Int!', end_round: 'Int!' },
  SCORED_LEG_FIELDS,
);

interface RoundArgs {
  league_id: string;
  round: number;
}
const ROUND = { league_id: 'String!', round: 'Int!' } as const;

interface LegArgs extends RoundArgs {
  roster_id: number;
  leg: number;
}
const LEG = { ...ROUND, roster_id: 'Int!', leg: 'Int!' } as const;

export interface LegStartersArgs extends LegArgs {
  starters: readonly string[];
  starters_games?: Matchup['starters_games'];
}
/**
 * Map is a scalar of the server's own schema, so starters_games goes out as one object and not as
 * key and value lists.
 */
const LEG_STARTERS = { ...LEG, starters: '[String]', starters_games: 'Map' } as const;

export const updateLegRequest = mutation<LegStartersArgs, Matchup>(
  'update_matchup_leg',
  LEG_STARTERS,
  SAVED_LEG_FIELDS,
  { isPatient: true },
);

export const forceUpdateLegRequest = mutation<LegStartersArgs, Matchup>(
  'force_update_matchup_leg',
  LEG_STARTERS,
  FORCED_LEG_FIELDS,
  { isPatient: true },
);

/**
 * The type demands custom_points but accepts null, which the nullable Float lets through. Null and
 * 0 are different values here, so don't replace one with the other.
 */
export const customPointsRequest = mutation<LegArgs & { custom_points: number | null }, unknown>(
  'update_matchup_leg_custom_points',
  { ...LEG, custom_points: 'Float' },
);

/**
 * The lists pair up by position: roster_ids [1, 2] with matchup_ids [5, 5] puts both rosters into
 * matchup 5.
 */
export const updateOpponentsRequest = mutation<
  RoundArgs & { leg: number; roster_ids: readonly number[]; matchup_ids: readonly number[] },
  Matchup[]
>(
  'update_opponents',
  { ...ROUND, leg: 'Int!', roster_ids: '[Int]', matchup_ids: '[Int]' },
  SCORED_LEG_FIELDS,
);

export const randomizeOpponentsRequest = mutation<{ league_id: string }, Matchup[]>(
  'randomize_opponents',
  { league_id: 'String!' },
  SCORED_LEG_FIELDS,
);

export const recalculateScoringRequest = mutation<RoundArgs, unknown>(
  'recalculate_matchup_scoring',
  ROUND,
);

interface ChampionArgs extends LegArgs {
  position: string;
  hero_id: string;
}
const CHAMPION = { ...LEG, position: 'String!', hero_id: 'String!' } as const;
/**
 * Picks and bans build the same key for a position, and the hero is left out of it. Choosing
 * another hero for roster 4, leg 2, position 'X' in league 'A' therefore gives champion/A/4/2/X
 * again.
 */
const AT_POSITION = {
  record: ({ league_id, roster_id, leg, position }: ChampionArgs) =>
    `champion/${league_id}/${roster_id}/${leg}/${position}`,
};

export const pickChampionRequest = mutation<ChampionArgs, PickAndBan>(
  'add_matchup_leg_pick',
  CHAMPION,
  'picks',
  AT_POSITION,
);

export const banChampionRequest = mutation<ChampionArgs, PickAndBan>(
  'add_matchup_leg_ban',
  CHAMPION,
  'bans',
  AT_POSITION,
);
