export type Provider = 'espn' | 'yahoo';

/** What lets the server in at a provider: "espn" gives the first two, "yahoo" the last. */
export interface ProviderCredentials {
  s2?: string;
  swid?: string;
  cookie?: string;
}

/** One of the addresses, shown in part, to which "yahoo" can send a code. */
export type MaskedContact = Partial<
  Record<
    | 'type'
    | 'mask'
    | 'marker'
    | 'masked_value'
    | 'display_name'
    | 'crumb'
    | 'acrumb'
    | 'session_index'
    | 'cookie',
    string
  >
>;

/** All that the steps of signing in have answered; the client only passes it on. */
export type ProviderAuth = ProviderCredentials & MaskedContact & { [field: string]: unknown };

/** One of the user's leagues at a provider. */
export interface ProviderLeague {
  league_id: string;
  name?: string;
  [field: string]: unknown;
}

/** Never kept on the device, and gone with the session. */
export interface LeagueImportState {
  providerAuth: Partial<Record<Provider, ProviderAuth>>;
  leagues: Partial<Record<Provider, readonly ProviderLeague[]>>;
}
