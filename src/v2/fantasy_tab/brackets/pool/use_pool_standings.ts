import { useAppSelector } from '@/core/store';
import { CHAMPIONSHIP_ID } from '@/rules/brackets';
import { getSidePoints } from '@/rules/games';
import { getBracketStandingsData } from '@/state/league';
import { getCollegeTournament } from '@/state/score';
import { useLeagueSeason } from '../../hooks';

/** A pool's entries in their order. Once the final is over, its points part those that are level. */
export function usePoolStandings(leagueId: string) {
  const season = useLeagueSeason(leagueId) ?? '';
  const finalTotal = useAppSelector((state) => {
    const final = getCollegeTournament(state, season).games[CHAMPIONSHIP_ID];
    return final?.status === 'complete'
      ? getSidePoints(final, 'home') + getSidePoints(final, 'away')
      : 0;
  });
  return useAppSelector((state) =>
    getBracketStandingsData(state, leagueId, state.auth.user?.user_id, finalTotal),
  );
}
