import { useCallback, useEffect, useState } from 'react';
import { NETWORK_ERROR } from '@/core/api';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { type Operation, useAppDispatch } from '@/core/store';
import { getLeague, getLeagueDetail } from '@/state/league';
import { useAppState } from '@/ui/hooks';

/** How the last load went; a league that is missing after an answer is one that the user has not. */
export type LeagueLoadStatus = 'loading' | 'answered' | 'unanswered';

/** Fetches what the league's tabs show of the current week; first the league, if it isn't known. */
const loadDetail =
  (leagueId: string): Operation<Promise<LeagueLoadStatus>> =>
  async (dispatch, getState) => {
    const findLeague = () => getState().league.leaguesMap[leagueId];
    const statusOf = (errors?: string[]) =>
      errors?.[0] === NETWORK_ERROR ? 'unanswered' : 'answered';
    if (!findLeague()) {
      const { errors } = await dispatch(getLeague(leagueId));
      if (!findLeague()) return statusOf(errors);
    }
    const { sport, settings } = findLeague();
    const weeks = settings.leg ? [settings.leg] : [];
    const { errors } = await dispatch(
      getLeagueDetail(leagueId, weeks, false, sport, { loadFromCache: true }),
    );
    // The tabs go on with what they have.
    if (findLeague()) showNetworkActionFailureToastIfNeeded({ errors });
    return statusOf(errors);
  };

/** Loads a league when it is opened, and anew whenever the app comes back to the front. */
export function useLeagueDetail(leagueId: string) {
  const dispatch = useAppDispatch();
  const isActive = useAppState() === 'active';
  const [status, setStatus] = useState<LeagueLoadStatus>('loading');

  const load = useCallback(async () => {
    setStatus('loading');
    setStatus(await dispatch(loadDetail(leagueId)));
  }, [dispatch, leagueId]);

  useEffect(() => {
    if (isActive) load();
  }, [isActive, load]);

  return { status, reload: load };
}
