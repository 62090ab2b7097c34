import { useAppSelector } from '@/core/store';
import { checkIsBeforeSeason } from '@/rules/league';
import { checkIsAllowSeasonEndTransitionPickupPlayers } from '@/state/league';
import { useLeagueValue } from '../../hooks';
import { useSelectedWeek } from '../../matchups/weeks/week_events';

/** Holds the week of a screen with one `TeamRoster`: the league's present one, unless it is given another. */
export function useTeamWeek(leagueId: string, firstWeek?: number) {
  const leg = useLeagueValue(leagueId, (league) => league?.settings.leg || 1);
  const isBeforeSeason = useLeagueValue(leagueId, checkIsBeforeSeason);
  const isBetweenSeasons = useAppSelector((state) =>
    checkIsAllowSeasonEndTransitionPickupPlayers(state, leagueId),
  );
  const round = useSelectedWeek('team', firstWeek ?? leg);
  return {
    round,
    showWeekSelector: !isBeforeSeason,
    useRoster: isBeforeSeason || (isBetweenSeasons && round === leg),
  };
}
