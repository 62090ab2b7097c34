/*
 * Holds, for each provider, the sign-in answers gathered so far and the leagues found there. The
 * mask, login and use-code steps share one handler that adds each answer to what earlier steps
 * left, so a later request can pass all of it on. A new league list replaces that provider's
 * former one and leaves the other provider's alone. The module declaration adds this state and its
 * action payloads to the store's types.
 */
import type { Failure } from '@/core/api';
import { type Change, createReducer } from '@/core/store';
import type { League } from '@/state/league';
import type { LeagueImportState, Provider, ProviderAuth, ProviderLeague } from './types';

type Step = { provider: Provider; data: ProviderAuth };
type Failed = Failure & { provider: Provider };

declare module '@/core/store/types' {
  interface RootState {
    leagueImport: LeagueImportState;
  }
  interface ActionPayloads {
    'league_import/LEAGUE_SYNC_GET_MASK_COMPLETE': Step;
    'league_import/LEAGUE_SYNC_GET_MASK_ERROR': Failed;
    'league_import/LEAGUE_SYNC_LOGIN_COMPLETE': Step;
    'league_import/LEAGUE_SYNC_LOGIN_ERROR': Failed;
    'league_import/LEAGUE_SYNC_GET_CODE_COMPLETE': Step;
    'league_import/LEAGUE_SYNC_GET_CODE_ERROR': Failed;
    'league_import/LEAGUE_SYNC_USE_CODE_COMPLETE': Step;
    'league_import/LEAGUE_SYNC_USE_CODE_ERROR': Failed;
    'league_import/GET_IMPORTED_LEAGUES_COMPLETE': {
      provider: Provider;
      leagues: ProviderLeague[];
    };
    'league_import/GET_IMPORTED_LEAGUES_ERROR': Failed;
    'league_import/IMPORT_LEAGUE_COMPLETE': { provider: Provider; league: League };
    'league_import/IMPORT_LEAGUE_ERROR': Failed;
  }
}

const initialState: LeagueImportState = { providerAuth: {}, leagues: {} };

/**
 * The merge is one level deep and the newer answer wins: held { s2: 'a', crumb: 'b' } with data {
 * crumb: 'c' } gives { s2: 'a', crumb: 'c' }. A first step finds no entry, and spreading undefined
 * adds nothing.
 */
const takeStep: Change<LeagueImportState, 'league_import/LEAGUE_SYNC_LOGIN_COMPLETE'> = (
  { providerAuth },
  { provider, data },
) => ({ providerAuth: { ...providerAuth, [provider]: { ...providerAuth[provider], ...data } } });

export const reducer = createReducer(initialState, {
  'league_import/LEAGUE_SYNC_GET_MASK_COMPLETE': takeStep,
  'league_import/LEAGUE_SYNC_LOGIN_COMPLETE': takeStep,
  'league_import/LEAGUE_SYNC_USE_CODE_COMPLETE': takeStep,
  'league_import/GET_IMPORTED_LEAGUES_COMPLETE': (state, { provider, leagues }) => ({
    leagues: { ...state.leagues, [provider]: leagues },
  }),
});
