import { PlayerNewsResearch } from '@/features/players/news/player_news_research';
import { FailedView } from '@/ui/feedback';
import { PlayerSeasonAverages } from './player_season_averages';
import { useResearchSeason } from './research_season';
import { SquadHomeAwayAverageResearch } from './squad_home_away_average_research';

interface SquadPlayerOverviewProps {
  sport: string;
  playerId: string;
  season: string;
  position?: string;
  leagueId?: string;
}

/** A player's averages and news, for a sport whose statistics need no reading of their own. */
export function SquadPlayerOverview(props: SquadPlayerOverviewProps) {
  const { season, position, leagueId, ...who } = props;
  const { retry, calendar } = useResearchSeason(who.sport, who.playerId, season);
  return (
    <>
      {retry ? (
        <FailedView isCompact onRetry={retry} />
      ) : (
        <PlayerSeasonAverages {...who} {...calendar} season={season} />
      )}
      <PlayerNewsResearch {...who} />
      {!retry && (
        <SquadHomeAwayAverageResearch
          {...who}
          displaySeason={calendar.displaySeason}
          leagueId={leagueId}
          position={position}
        />
      )}
    </>
  );
}
