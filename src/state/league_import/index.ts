import { AnalyticsTracker } from '@/core/analytics';
import type { Answered } from '@/core/api';
import { serverOperation } from '@/core/store';
import { reloadLeagueList } from '@/state/league/operations/reloads';
import * as requests from './requests';
import type { MaskedContact, Provider, ProviderAuth, ProviderCredentials } from './types';

export type * from './types';

const signInStep = (
  name: 'GET_MASK' | 'LOGIN' | 'GET_CODE' | 'USE_CODE',
  provider: Provider,
  request: () => Promise<Answered<ProviderAuth>>,
) =>
  serverOperation({
    request,
    completed: (data) => ({
      type: `league_import/LEAGUE_SYNC_${name}_COMPLETE` as const,
      provider,
      data: data ?? {},
    }),
    failed: { type: `league_import/LEAGUE_SYNC_${name}_ERROR` as const, provider },
  });

export const getLoginMask = (provider: Provider, loginValue: string) =>
  signInStep('GET_MASK', provider, () =>
    requests.maskRequest({ provider, login_value: loginValue }),
  );

export const login = (provider: Provider, loginValue: string, password: string) =>
  signInStep('LOGIN', provider, () =>
    requests.loginRequest({ provider, login_value: loginValue, password }),
  );

/** For "espn" an e-mail address or phone number, for "yahoo" what `getLoginMask` has answered. */
type Receiver = string | MaskedContact;

const receiverArgs = (provider: Provider, receiver: Receiver) =>
  typeof receiver === 'string' ? { provider, email_or_phone: receiver } : { ...receiver, provider };

export const getRecoveryCode = (provider: Provider, receiver: Receiver) =>
  signInStep('GET_CODE', provider, () =>
    requests.sendCodeRequest(receiverArgs(provider, receiver)),
  );

/** Signs in with the code that went to that receiver. No hook: a view imports it under another name. */
export const useRecoveryCode = (provider: Provider, receiver: Receiver, code: string) =>
  signInStep('USE_CODE', provider, () =>
    requests.redeemCodeRequest({ ...receiverArgs(provider, receiver), code }),
  );

const credentialArgs = (provider: Provider, { s2, swid, cookie }: ProviderCredentials) =>
  provider === 'espn' ? { provider, s2, swid } : { provider, cookie };

export const getLeaguesFromProvider = (provider: Provider, credentials: ProviderCredentials) =>
  serverOperation({
    request: () => requests.leaguesRequest(credentialArgs(provider, credentials)),
    completed: (leagues = []) => ({
      type: 'league_import/GET_IMPORTED_LEAGUES_COMPLETE',
      leagues,
      provider,
    }),
    failed: { type: 'league_import/GET_IMPORTED_LEAGUES_ERROR', provider },
  });

interface ImportOptions extends ProviderCredentials {
  /** The user's own team. */
  rosterId?: number;
  leagueType?: number;
}

export const importLeague = (
  provider: Provider,
  providerLeagueId: string,
  { rosterId, leagueType = 0, ...credentials }: ImportOptions,
) =>
  serverOperation({
    async request() {
      AnalyticsTracker.trackLeagueImportComplete(provider);
      const answer = await requests.importRequest({
        ...credentialArgs(provider, credentials),
        provider_league_id: providerLeagueId,
        type: leagueType,
        roster_id: rosterId,
      });
      if (answer.data) AnalyticsTracker.trackLeagueCreate(answer.data.sport, answer.data.settings);
      return answer;
    },
    completed: (league) =>
      league && { type: 'league_import/IMPORT_LEAGUE_COMPLETE', league, provider },
    failed: { type: 'league_import/IMPORT_LEAGUE_ERROR', provider },
    reload: reloadLeagueList(),
  });
