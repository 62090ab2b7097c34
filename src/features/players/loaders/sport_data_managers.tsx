import { Fragment } from 'react';
import { isFantasyScoringSupportedForSport, LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { StatsAndProjectionsDataManager } from '@/features/scores/loaders/stats_and_projections_data_manager';
import { StatsByGameDataManager } from '@/features/scores/loaders/stats_by_game_data_manager';
import { useIsQuiet } from '@/ui/hooks';
import { PlayerInfoBySportLoader } from './player_info_by_sport_loader';
import { SeasonStatsTeamsLoader } from './season_stats_teams_loader';
import { WatchlistSyncManager } from './watchlist_sync_manager';

const SPORTS = ['nfl', 'nba', 'cbb', ...LEAGUE_OF_LEGENDS_SPORTS];

/**
 * Draws nothing. Keeps the data of football, and of each sport in which the user has a league.
 * Whoever answers the rows listens from the start; downloads wait until the first screen is drawn.
 */
export function SportDataManagers() {
  const counts = useAppSelector(({ league }) => league.numberOfLeagues);
  const isQuiet = useIsQuiet();
  return (
    <>
      <StatsByGameDataManager />
      {SPORTS.filter((sport) => counts[sport] || sport === 'nfl').map((sport) => (
        <Fragment key={sport}>
          {counts[sport] > 0 && sport !== 'cbb' && <StatsAndProjectionsDataManager sport={sport} />}
          {isQuiet && <PlayerInfoBySportLoader sport={sport} />}
          {isQuiet && isFantasyScoringSupportedForSport(sport) && (
            <>
              <WatchlistSyncManager sport={sport} />
              <SeasonStatsTeamsLoader sport={sport} />
            </>
          )}
        </Fragment>
      ))}
    </>
  );
}
