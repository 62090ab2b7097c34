import { useAppSelector } from '@/core/store';
import { useSelfOpening } from '@/ui/sheets';
import { useLeagueValue } from '../../hooks';
import { openFastFive } from './lol_fast_five_banner_matchup';

/** Draws nothing. Explains the bonus for the fastest once, to whoever has seen the game's tutorial. */
export function FastFivePromo({ leagueId }: { leagueId: string }) {
  const season = useLeagueValue(leagueId, (league) =>
    league?.sport === 'lcs' ? league.season : undefined,
  );
  const isDue = useAppSelector(
    ({ nativePopup, onboarding }) =>
      !nativePopup.hasSeenLcsFastfivePopup && !!onboarding.hasViewedLcsTutorial[season ?? ''],
  );
  useSelfOpening(() => openFastFive(leagueId), isDue ? 0 : null);
  return null;
}
