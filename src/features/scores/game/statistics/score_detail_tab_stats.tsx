/*
 * Puts together the statistics page of the shown game. The score's status picks the middle part: a
 * game in progress or complete gets Performances, and any other, a postponed one included, gets
 * the season's best players. Performances loads the players' statistics and chooses between a
 * loading view, a notice with a retry and the full sections. The leaders, the players' table and
 * the team comparison then ask for the same statistics by the same arguments instead of being
 * handed them.
 */
import { StatService } from '@/core/services';
import type { Game } from '@/state/score';
import { LoadingView, RetryNotice } from '@/ui/feedback';
import { useReportLoading } from '@/ui/hooks';
import { ShownOnceLoaded } from '@/ui/layout';
import { GameDetails } from '../details/game_details';
import { InjuryReportSection } from '../details/injury_report';
import { FoldingScrollView } from '../fold/fold';
import { ScoringPlaysSection } from '../plays/scoring_plays_section';
import { useShownGame, useShownScore } from '../shown_game';
import { useTabViews } from '../use_tab_views';
import { BoxScore } from './box_score';
import { PlayerStatsSection } from './player_stats_section';
import { TeamStatsSection } from './team_stats_section';
import { TopPerformersPostGame, TopPerformersPreGame } from './top_performers';

const { useStatsByGameId } = StatService.Hooks;

/** All about a game in numbers. What stands here depends on how far it is. */
export function ScoreDetailTabStats() {
  useTabViews('stats');
  const game = useShownGame();
  const score = useShownScore();
  // Without a score the page keeps its scroll view, but empty.
  if (!score) return <FoldingScrollView />;
  return (
    // Each game's sections begin anew, with the guests.
    <FoldingScrollView key={game.gameId}>
      <ShownOnceLoaded>
        <BoxScore score={score} />
        {score.status === 'in_game' || score.status === 'complete' ? (
          <Performances score={score} />
        ) : (
          <TopPerformersPreGame score={score} />
        )}
        <InjuryReportSection score={score} />
        <GameDetails score={score} />
      </ShownOnceLoaded>
    </FoldingScrollView>
  );
}

/** What the players of a game have done in it. */
function Performances({ score }: { score: Game }) {
  const game = useShownGame();
  const { sport, season_type: seasonType, season, game_id: gameId } = score;
  const stats = useStatsByGameId(sport, 'stats', seasonType, season, gameId);
  useReportLoading(stats.isPending);
  const isFootball = sport === 'nfl';
  // Made once for two places: the scoring plays don't hang on the players' statistics, so they are
  // shown under the retry notice too. For other sports this is false, which React draws as
  // nothing.
  const scoringPlays = isFootball && <ScoringPlaysSection {...game} score={score} />;
  if (stats.isPending) return <LoadingView />;
  if (stats.isLoadingError) {
    return (
      <>
        <RetryNotice
          onPress={() => stats.refetch()}
          text="The players’ statistics didn’t load. Try again"
        />
        {scoringPlays}
      </>
    );
  }
  return (
    <>
      <TopPerformersPostGame score={score} />
      {scoringPlays}
      <PlayerStatsSection score={score} />
      {isFootball && <TeamStatsSection score={score} />}
    </>
  );
}
