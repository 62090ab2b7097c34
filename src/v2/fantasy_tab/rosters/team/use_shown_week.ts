import { useAppSelector } from '@/core/store';
import { checkIsBeforeSeason } from '@/rules/league';
import { checkIsAllowSeasonEndTransitionPickupPlayers } from '@/state/league';
import { useLeagueRound, useLeagueValue } from '../../hooks';
import { useSelectedWeek } from '../../matchups/weeks/week_events';

/** Holds the week of a screen with one `TeamRoster`: the league's present one, unless it is given another. */
export function useShownWeek(leagueId: string, firstWeek?: number) {
  const presentWeek = useLeagueRound(leagueId);
  const isBeforeSeason = useLeagueValue(leagueId, checkIsBeforeSeason);
  const isBetweenSeasons = useAppSelector((state) =>
    checkIsAllowSeasonEndTransitionPickupPlayers(state, leagueId),
  );
  const week = useSelectedWeek('team', firstWeek ?? presentWeek);
  return {
    week,
    showWeekSelector: !isBeforeSeason,
    useRoster: isBeforeSeason || (isBetweenSeasons && week === presentWeek),
  };
}
