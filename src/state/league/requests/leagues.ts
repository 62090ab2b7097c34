/*
 * Defines the requests that read, create, join, leave and change a league, along with its manual
 * history, promo check and onboarding rewards. A caller's variables go out under the GraphQL types
 * listed in each request, and the selected fields come back as the second type parameter. Small
 * type maps such as the league id and the key and value lists are spread into larger requests,
 * each beside a TypeScript interface. The compiler sees the type strings only as text, so a new
 * variable has to be added on both sides.
 */
import { field, mutation, query } from '@/core/api';
import type { League, ManualLeagueHistory, MetadataRecord, OnboardingRewards } from '../types';

/**
 * A selection is one string of names separated by spaces. Wider ones are made by appending a space
 * and more names, and without that space two names would run together.
 */
export const LEAGUE_FIELDS =
  'company_id draft_id last_message_attachment last_message_id last_message_time league_id metadata roster_positions scoring_settings season status name avatar season_type settings sport total_rosters';

/** One league on its own also tells its past, its place in the list and its chat's last message. */
const SINGLE_LEAGUE_FIELDS = `${LEAGUE_FIELDS} previous_league_id display_order last_author_id last_author_avatar last_author_display_name last_author_is_bot last_message_text last_message_text_map last_pinned_message_id last_read_id`;

const REWARD_FIELDS = 'mock_draft invite_friends learn create_league';
const HISTORY_FIELDS = 'season season_standings top_standings league_notes';

const LEAGUE = { league_id: 'String!' } as const;
interface LeagueArgs {
  league_id: string;
}

/**
 * A map of settings travels as two lists that pair up by position: keys ['a', 'b'] with values [1,
 * 2] mean a = 1 and b = 2. The types don't compare the lengths, so the caller must keep both lists
 * in step.
 */
interface SettingsLists {
  k_settings?: string[];
  v_settings?: number[];
}
/**
 * Float lets a league setting hold a fraction; GraphQL's Int would refuse 0.5.
 */
const SETTINGS = { k_settings: '[String]', v_settings: '[Float]' } as const;

interface ScoringLists {
  k_scoring_settings?: string[];
  v_scoring_settings?: number[];
}
const SCORING = { k_scoring_settings: '[String]', v_scoring_settings: '[Float]' } as const;

/**
 * Metadata values are strings, so numbers and flags have to be turned into text before they are
 * sent.
 */
interface MetadataLists {
  k_metadata?: string[];
  v_metadata?: string[];
}
const METADATA = { k_metadata: '[String]', v_metadata: '[String]' } as const;

export const getLeagueRequest = query<LeagueArgs, League & { is_listed?: boolean }>(
  'get_league',
  LEAGUE,
  `${SINGLE_LEAGUE_FIELDS} is_listed`,
);

/**
 * Asks the same server field as the full request, but only for what is needed to step back through
 * seasons: the previous_league_id of one answer is the league_id of the next call.
 */
export const getPreviousLeagueRequest = query<
  LeagueArgs,
  Pick<League, 'league_id' | 'season' | 'previous_league_id'>
>('get_league', LEAGUE, 'league_id season previous_league_id');

interface NewLeague extends SettingsLists, ScoringLists, MetadataLists {
  sport: string;
  season_type: string;
  season: string;
  name: string;
  roster_positions: readonly string[];
  avatar_url?: string;
  draft_id?: string;
}

/**
 * The GraphQL types here are all nullable, so it is NewLeague that makes sport, season, name and
 * roster positions compulsory. A caller that gets round the type would not be stopped by the
 * variable types.
 */
export const createLeagueRequest = mutation<NewLeague, League>(
  'create_league',
  {
    sport: 'String',
    season_type: 'String',
    season: 'String',
    name: 'String',
    ...SETTINGS,
    ...SCORING,
    roster_positions: '[String]',
    avatar_url: 'String',
    draft_id: 'String',
    ...METADATA,
  },
  LEAGUE_FIELDS,
  { needsMakeOnce: true },
);

/**
 * The answer adds previous_league_id, which the common selection lacks, so that the caller can tie
 * the new league to the one it continues.
 */
export const continueLeagueRequest = mutation<
  LeagueArgs & { type: number; owner_ids: readonly string[] },
  League
>(
  'continue_league',
  { ...LEAGUE, type: 'Int', owner_ids: '[String]' },
  `${LEAGUE_FIELDS} previous_league_id`,
  { needsMakeOnce: true },
);

export const deleteLeagueRequest = mutation<LeagueArgs, LeagueArgs>(
  'delete_league',
  LEAGUE,
  'league_id',
  { isShared: true },
);

/**
 * The key holds nothing but the league, so leaving and joining league 7 both give member/7, while
 * league 8 gets a key of its own.
 */
const MEMBERSHIP = { record: ({ league_id }: LeagueArgs) => `member/${league_id}` };

export const leaveLeagueRequest = mutation<LeagueArgs, LeagueArgs>(
  'leave_league',
  LEAGUE,
  'league_id',
  { ...MEMBERSHIP, isShared: true },
);

export const joinPublicLeagueRequest = mutation<LeagueArgs, League>(
  'join_public_league',
  LEAGUE,
  SINGLE_LEAGUE_FIELDS,
  MEMBERSHIP,
);

/**
 * The answer is a bare boolean, and GraphQL allows no selection on a scalar, so none is given.
 */
export const acceptOptInRequest = mutation<LeagueArgs, boolean>('accept_league_opt_in', LEAGUE);

export const supplementalDraftRequest = mutation<LeagueArgs, League>(
  'create_supplemental_draft',
  LEAGUE,
  `${LEAGUE_FIELDS} previous_league_id`,
);

export const startupDraftRequest = mutation<LeagueArgs, LeagueArgs>(
  'reset_to_startup_draft',
  LEAGUE,
  'league_id',
);

/** Older rules that arrive late would undo newer ones. */
const RULES = { isPatient: true };

export const updateNameRequest = mutation<LeagueArgs & { name: string }, LeagueArgs>(
  'league_update_name',
  { ...LEAGUE, name: 'String' },
  'league_id name',
  RULES,
);

/**
 * The variable is a URL but the answer carries the league's avatar field, so take the new value
 * from the answer and not from what was sent.
 */
export const updateAvatarRequest = mutation<
  LeagueArgs & { avatar_url: string },
  Pick<League, 'league_id' | 'avatar'>
>('league_update_avatar', { ...LEAGUE, avatar_url: 'String' }, 'league_id avatar');

export const updateMetadataRequest = mutation<LeagueArgs & MetadataLists, League>(
  'league_update_metadata',
  { ...LEAGUE, ...METADATA },
  LEAGUE_FIELDS,
  RULES,
);

export const updateSettingsRequest = mutation<LeagueArgs & SettingsLists, League>(
  'league_update_settings',
  { ...LEAGUE, ...SETTINGS },
  LEAGUE_FIELDS,
  RULES,
);

export const updateScoringRequest = mutation<LeagueArgs & ScoringLists, League>(
  'league_update_scoring_settings',
  { ...LEAGUE, ...SCORING },
  LEAGUE_FIELDS,
  RULES,
);

export const updateRosterPositionsRequest = mutation<
  LeagueArgs & { roster_positions: readonly string[] },
  League
>(
  'league_update_roster_positions',
  { ...LEAGUE, roster_positions: '[String]' },
  LEAGUE_FIELDS,
  RULES,
);

/**
 * There is no league_id variable, because one call can carry the order of several keys. The lists
 * pair up by position, and positions must be whole numbers to pass as Int.
 */
export const updateDisplayOrderRequest = mutation<
  { k_display_order?: string[]; v_display_order?: number[] },
  unknown
>('league_update_display_order', { k_display_order: '[String]', v_display_order: '[Int]' });

/**
 * Camel-case input that ownedLeaguesField maps by hand to the server's snake_case arguments. Its
 * fieldNames are joined into the selection, so ['league_id', 'name'] becomes 'league_id name'.
 * Fields that weren't asked for are absent, which is why the rows are Partial.
 */
interface OwnedLeagues {
  userId: string;
  sport: string;
  seasonType: string;
  season: string;
}

/** The leagues of a season in which a user is a commissioner. */
export const ownedLeaguesField = (
  { userId, sport, seasonType, season }: OwnedLeagues,
  fieldNames: readonly (keyof League)[] = ['league_id'],
) =>
  field<Partial<League>[]>(
    'owned_leagues',
    {
      user_id: ['String', userId],
      sport: ['String', sport],
      season_type: ['String', seasonType],
      season: ['String', season],
    },
    fieldNames.join(' '),
  );

export const isEligibleForPromoRequest = query<LeagueArgs & { promo_id: string }, boolean>(
  'is_eligible_for_promo',
  { ...LEAGUE, promo_id: 'String!' },
);

export const onboardingRewardsRequest = query<{ sport: string }, OnboardingRewards>(
  'get_onboarding_rewards',
  { sport: 'String' },
  REWARD_FIELDS,
);

/**
 * Selects the same fields as the query above, so its answer can take the place of the rewards read
 * earlier.
 */
export const rewardOnboardingRequest = mutation<
  { sport: string; step: string; platform: string },
  OnboardingRewards
>('reward_onboarding', { sport: 'String', step: 'String', platform: 'String' }, REWARD_FIELDS);

/** Reports that the server keeps, each under its type and a key. */
export const metadataRequest = query<{ type: string; key: string }, MetadataRecord>(
  'metadata',
  { type: 'String', key: 'String' },
  'key type data last_updated created',
);

export const manualHistoryRequest = query<LeagueArgs, ManualLeagueHistory[]>(
  'get_league_manual_history',
  LEAGUE,
  HISTORY_FIELDS,
);

/**
 * Both standings and the notes are sent as plain strings, so anything structured must be turned
 * into text first. The record type makes all four texts compulsory, even when only one of them has
 * changed.
 */
export const saveManualHistoryRequest = mutation<
  LeagueArgs & Record<'season' | 'top_standings' | 'season_standings' | 'league_notes', string>,
  ManualLeagueHistory
>(
  'upsert_league_manual_history',
  {
    ...LEAGUE,
    season: 'String',
    top_standings: 'String',
    season_standings: 'String',
    league_notes: 'String',
  },
  HISTORY_FIELDS,
);

/**
 * The name option orders its words differently from the server field in the first argument. They
 * are separate strings, so renaming one must not be carried over to the other.
 */
export const deleteManualHistoryRequest = mutation<
  LeagueArgs & { season: string },
  ManualLeagueHistory
>('delete_league_manual_history', { ...LEAGUE, season: 'String' }, HISTORY_FIELDS, {
  name: 'delete_manual_league_history',
});
