import { useAppSelector } from '@/core/store';
import { useLolSeasons } from '@/features/player_card/lol/lol_seasons';
import { useLeagueSeason, useLeagueSport } from '@/v2/fantasy_tab/hooks';

/** The split by which a league's players are judged: its own, but before the first games the last one. */
export function useLeagueSplit(leagueId: string): string {
  const sport = useLeagueSport(leagueId) ?? '';
  const ownSeason = useLeagueSeason(leagueId) ?? '';
  const { shown } = useLolSeasons({ sport, leagueId });
  const isPresent = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season === ownSeason);
  return isPresent ? shown : ownSeason;
}
