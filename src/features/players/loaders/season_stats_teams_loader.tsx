import { useAppSelector } from '@/core/store';
import { getLatestPlayedSeason } from '@/rules/players/seasons';
import { getSeasonStatsTeams } from '@/state/draft';
import { useLoadWhenMissing } from '@/ui/hooks';

interface SeasonStatsTeamsLoaderProps {
  sport?: string;
  /** The latest that has been played, unless given. */
  season?: string | number;
}

/** Draws nothing. Loads the statistics by which a sport's teams are ranked. */
export function SeasonStatsTeamsLoader({ sport = 'nfl', season }: SeasonStatsTeamsLoaderProps) {
  const year = useAppSelector(({ sportInfo }) => {
    const info = sportInfo[sport];
    return String(season ?? (info ? getLatestPlayedSeason(info.season, info.season_type) : ''));
  });
  useLoadWhenMissing(
    `team statistics ${sport} ${year}`,
    (dispatch) => dispatch(getSeasonStatsTeams(sport, year)),
    year !== '',
  );
  return null;
}
