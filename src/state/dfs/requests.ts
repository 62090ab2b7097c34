/*
 * Describes the GraphQL operations for entries, promotions, referral claims and eligibility. Each
 * gives the operation's name, the types of its variables and the fields to read back. Queries and
 * mutations get their values when they are called, while the field functions take theirs at once.
 * The TypeScript types aren't derived from the texts beside them, so both have to be changed
 * together.
 */
import { field, type Location, mutation, query } from '@/core/api';
import type { LineGroup, LinePromotion, Parlay } from '@/rules/picks';
import type { ReferralClaim } from './offers_state';
import type { Promotion } from './promotions';

/**
 * The answer is a plain boolean, so no fields are selected.
 */
export const locationEligibilityRequest = mutation<{ location: Location }, boolean>(
  'update_squad_waitlist_eligibility',
  { location: 'Location!' },
);

/**
 * Shared by the requests that read back a whole entry. The space that ends the first text keeps
 * currency_type and multiplier apart.
 */
const PARLAY =
  'parlay_id client_id user_id league_id status created legs currency_amount currency_type ' +
  'multiplier graded_multiplier max_multiplier max_payout display_data';

/**
 * Its names must match the variables declared below. The optional ones are those whose GraphQL
 * type has no exclamation mark and so accepts null.
 */
interface ParlayInput {
  amount: number;
  currency_type: string;
  line_ids: string[];
  location: Location;
  expected_payout: number;
  promo_id?: string | null;
  copy_parlay_id?: string | null;
  entry_name?: string | null;
  client_id: string;
}

export const createParlayRequest = mutation<ParlayInput, Parlay>(
  'create_parlay',
  {
    amount: 'Float!',
    currency_type: 'String!',
    line_ids: '[String!]!',
    location: 'Location!',
    expected_payout: 'Float!',
    promo_id: 'String',
    copy_parlay_id: 'Snowflake',
    entry_name: 'String',
    client_id: 'String!',
  },
  PARLAY,
  { needsMakeOnce: true },
);

/**
 * Reads back only three fields although the type says Parlay, so the answer can't stand in for a
 * whole entry.
 */
export const cancelParlayRequest = mutation<{ parlay_id: string }, Parlay>(
  'cancel_parlay',
  { parlay_id: 'Snowflake!' },
  'parlay_id user_id status',
  { isShared: true },
);

export const updateParlayRequest = mutation<{ parlay_id: string; league_id: string }, Parlay>(
  'update_parlay',
  { parlay_id: 'Snowflake!', league_id: 'Snowflake!' },
  PARLAY,
);

export const getParlayRequest = query<{ parlay_id: string }, Parlay>(
  'get_parlay',
  { parlay_id: 'Snowflake!' },
  PARLAY,
);

export const myParlaysRequest = query<object, Parlay[]>('my_parlays', {}, PARLAY);

export const mySquadParlaysRequest = query<object, Parlay[]>('my_squad_parlays', {}, PARLAY);

/**
 * Each argument is a pair of GraphQL type and value. Only the league is non-null there, so limit
 * can stay undefined.
 */
export const leagueParlaysField = (
  leagueId: string,
  statuses: readonly string[],
  limit: number | undefined,
) =>
  field<Parlay[]>(
    'league_parlays',
    {
      league_id: ['Snowflake!', leagueId],
      statuses: ['[String!]', statuses],
      limit: ['Int', limit],
    },
    PARLAY,
  );

/**
 * Has no promo_code, so promotions from the two lists below can be told apart only by their
 * promo_id.
 */
const PROMOTION = 'amount created expires_at metadata promo_id type';

export const activePromosRequest = query<object, Promotion[]>(
  'list_all_active_promos',
  {},
  PROMOTION,
);

export const eligiblePromosRequest = query<{ user_id: string; location: Location }, Promotion[]>(
  'list_eligible_promos',
  { user_id: 'Snowflake!', location: 'Location' },
  PROMOTION,
);

export const referralClaimsRequest = query<object, ReferralClaim[]>('give_get_referral_claims', {});

export const linePromotionsField = () =>
  field<LinePromotion[]>(
    'available_line_promotions',
    {},
    'sport season_type season game_id subject_type subject_id wager_type amount_limit eligible_targets',
  );

/** Each line on better terms, and beside it the same line on the usual ones. */
export const promotedLinesField = () => field<LineGroup[]>('active_promotional_lines');
