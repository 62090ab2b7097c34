import { useEffect } from 'react';
import { AnalyticsSources } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { PlayerNewsResearch } from '@/features/players/news/player_news_research';
import { useSchedule } from '@/features/scores/loaders/schedule_data_loader';
import { increaseNbaStepScoreTutorial } from '@/state/onboarding';
import type { Player } from '@/state/player';
import { FailedView } from '@/ui/feedback';
import { NbaHomeAwayAverageResearch } from '@/v2/fantasy_tab/basketball/research/nba_home_away_average_research';
import { NbaOpponentDefenseResearch } from '@/v2/fantasy_tab/basketball/research/nba_opponent_defense_research';
import { NbaWeeklyStatsChart } from '@/v2/fantasy_tab/basketball/research/nba_weekly_stats_chart';
import { getScheduledGames } from '@/v2/fantasy_tab/basketball/research/week_games';
import { PicksProjectionBannerForPlayer } from './picks_projection_banners';
import { PlayerSeasonAverages } from './player_season_averages';
import { useResearchSeason } from './research_season';

interface SquadNbaPlayerResearchProps {
  leagueId?: string;
  playerId: string;
  sport: string;
  player: Player;
  team: string;
  week: number;
  season: string;
  isPlayerCard?: boolean;
  opponents?: readonly string[];
  hidePicksContent?: boolean;
}

/** All that helps to pick a basketball player. A plain stack: its host scrolls. */
export function SquadNbaPlayerResearch(props: SquadNbaPlayerResearchProps) {
  const { sport, playerId, leagueId, player, team, week, season, isPlayerCard } = props;
  const dispatch = useAppDispatch();
  const { loading, retry, calendar } = useResearchSeason(sport, playerId, season);
  const { displaySeason } = calendar;
  useSchedule(sport, season);
  const games = useAppSelector((state) => getScheduledGames(state, props, week));
  const seasonType = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type);
  const isFirstTime = useAppSelector(({ onboarding }) => onboarding.nbaScoreTutorialStep === 0);
  useEffect(() => {
    if (isFirstTime) dispatch(increaseNbaStepScoreTutorial());
  }, [dispatch, isFirstTime]);

  const who = { sport, playerId };
  const news = sport !== 'cbb' && <PlayerNewsResearch {...who} />;
  return (
    <>
      {retry && <FailedView isCompact onRetry={retry} />}
      {isPlayerCard && !retry && <PlayerSeasonAverages {...who} {...calendar} season={season} />}
      {isPlayerCard && !props.hidePicksContent && (
        <PicksProjectionBannerForPlayer
          {...who}
          leagueId={leagueId}
          season={season}
          seasonType={seasonType}
          week={week}
          gameIds={games.map((game) => game.game_id)}
          position={player.position}
          source={AnalyticsSources.PicksUpsellSource.Summary}
          team={team}
          useMultipleModal
        />
      )}
      {isPlayerCard && news}
      <NbaOpponentDefenseResearch
        sport={sport}
        season={season}
        week={week}
        team={team}
        opponents={props.opponents}
        positions={player.fantasy_positions ?? []}
      />
      {!retry && (
        <NbaHomeAwayAverageResearch {...who} leagueId={leagueId} displaySeason={displaySeason} />
      )}
      {!isPlayerCard && news}
      {!isPlayerCard && player.years_exp !== 0 && (
        <NbaWeeklyStatsChart
          {...who}
          leagueId={leagueId}
          displaySeason={displaySeason}
          showPlaceholder={loading}
        />
      )}
    </>
  );
}
