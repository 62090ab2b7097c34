import { useAppSelector } from '@/core/store';
import { getUserRosterId } from '@/state/league';

/** The user's own team in a league, if there is one. */
export const useOwnRosterId = (leagueId: string) =>
  useAppSelector((state) => getUserRosterId(state, leagueId, state.auth.user?.user_id));
