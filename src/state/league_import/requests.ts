/*
 * Defines the server calls for signing in at a provider, listing the user's leagues there and
 * creating a league from one of them. Each call pairs a TypeScript type for its arguments with a
 * map of GraphQL variable types, so a new argument has to be entered in both. The shared maps are
 * spread into the larger ones, and a change to one reaches each call built on it.
 */
import { mutation, query } from '@/core/api';
import type { League } from '@/state/league';
import { LEAGUE_FIELDS } from '@/state/league/requests/leagues';
import type {
  MaskedContact,
  Provider,
  ProviderAuth,
  ProviderCredentials,
  ProviderLeague,
} from './types';

const PROVIDER = { provider: 'String!' } as const;
type At<Args> = Args & { provider: Provider };

const LOGIN = { ...PROVIDER, login_value: 'String!' } as const;
/**
 * Nullable, since each provider fills in just its own part of these.
 */
const CREDENTIALS = { ...PROVIDER, s2: 'String', swid: 'String', cookie: 'String' } as const;

/** Where a code goes: "espn" takes the address, "yahoo" one of its masked contacts. */
const RECEIVER = {
  ...PROVIDER,
  email_or_phone: 'String!',
  type: 'String',
  mask: 'String',
  marker: 'String',
  masked_value: 'String',
  display_name: 'String',
  crumb: 'String',
  acrumb: 'String',
  session_index: 'String',
  cookie: 'String',
} as const;
type ReceiverArgs = At<MaskedContact & { email_or_phone?: string }>;

export const maskRequest = mutation<At<{ login_value: string }>, ProviderAuth>(
  'league_sync_get_mask',
  LOGIN,
);

export const loginRequest = mutation<At<{ login_value: string; password: string }>, ProviderAuth>(
  'league_sync_login',
  { ...LOGIN, password: 'String!' },
);

export const sendCodeRequest = mutation<ReceiverArgs, ProviderAuth>(
  'league_sync_send_recovery_code',
  RECEIVER,
);

export const redeemCodeRequest = mutation<ReceiverArgs & { code: string }, ProviderAuth>(
  'league_sync_use_recovery_code',
  { ...RECEIVER, code: 'String!' },
);

export const leaguesRequest = query<At<ProviderCredentials>, ProviderLeague[]>(
  'league_sync_list_leagues',
  CREDENTIALS,
);

/**
 * The answer is typed as a League, so this call also names the fields to select.
 */
export const importRequest = mutation<
  At<ProviderCredentials & { provider_league_id: string; type: number; roster_id?: number }>,
  League
>(
  'league_sync_create_league',
  { ...CREDENTIALS, provider_league_id: 'String!', type: 'Int', roster_id: 'Int' },
  LEAGUE_FIELDS,
);
