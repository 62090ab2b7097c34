import { useAppSelector } from '@/core/store';
import { getDraftsByLeagueId } from '@/state/draft';
import { getLeague, getUsersInLeague } from '@/state/league';
import { getMatchmakingLeague } from '@/state/matchmaking';
import { useLoadWhenMissing } from '@/ui/hooks';

/** A league's lobby, as it is now. One that was never opened holds nothing but empty texts. */
export function useLobby(leagueId: string) {
  const lobby = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[leagueId]);
  const isLeagueHeld = useAppSelector(({ league }) => !!league.leaguesMap[leagueId]);
  const load = useLoadWhenMissing(`own_lobby:${leagueId}`, (dispatch) =>
    Promise.all([
      dispatch(getMatchmakingLeague(leagueId)),
      dispatch(getDraftsByLeagueId(leagueId)),
      // Whoever is in already needs no invitation.
      dispatch(getUsersInLeague(leagueId)),
      !isLeagueHeld && dispatch(getLeague(leagueId)),
    ]),
  );
  return { lobby, ...load };
}
