/*
 * Shows the clock and the player panel together on sample games of one sport, for basketball and
 * football.
 */
import { SampleWeek } from '@/features/scores/sample_week';
import type { Samples } from '@/ui/samples';
import { GameClock } from './game_clock';
import { PicksGameScorePanelOverview } from './picks_game_score_panel';

const RunningGame = ({ sport }: { sport: 'nfl' | 'nba' }) => (
  <SampleWeek sport={sport}>
    {({ games }) => {
      // A running game is preferred, as the clock is blank for others; failing that, the week's
      // first game is used.
      const game = games.find(({ status }) => status === 'in_game') ?? games[0];
      return (
        <>
          <GameClock gameId={game.game_id} showLiveIndicator sport={sport} />
          <PicksGameScorePanelOverview gameId={game.game_id} sport={sport} />
        </>
      );
    }}
  </SampleWeek>
);

export const samples: Samples = {
  Basketball: () => <RunningGame sport="nba" />,
  Football: () => <RunningGame sport="nfl" />,
};
