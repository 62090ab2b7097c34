/*
 * Checks that an open carousel follows a line that moves while its game is played. The test starts
 * a simulated session, loads app info and scores into the real store, and picks a running nba game
 * from it. It then looks up the same game in the simulated world to get a line it can move, and
 * waits for the new number on screen.
 */
import { linesOfGame } from '@sandbox/picks/market';
import { seasonOf } from '@sandbox/sport/sports';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getAppInfo } from '@/state/preference';
import { getAllScores } from '@/state/score';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { SoloOverUnderProvider } from '../../slip/slip_context';
import { PlayerLinesCarouselModal } from './player_lines_carousel_modal';

const session = liveSession();
const { dispatch, getState } = appStore;

it('shows the lines of a running game as they move, beside what the player has reached', async () => {
  await session.startOnThursday();
  await dispatch(getAppInfo());
  const { season, season_type: seasonType, week } = getState().sportInfo.nba!;
  await dispatch(getAllScores('nba', seasonType, season, week));
  const game = Object.values(getState().score.scoresMap).find(
    ({ sport, status }) => sport === 'nba' && status === 'in_game',
  )!;
  const played = seasonOf(session.world, game)!;
  const [line] = linesOfGame(session.world, played, played.findGame(game.game_id)!);
  const { subject_id: player, wager_type: wager, options } = line;
  await renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <PlayerLinesCarouselModal
        gameId={game.game_id}
        onClose={() => {}}
        playerIds={[player]}
        sport="nba"
      />
    </SoloOverUnderProvider>,
  );
  // This heading needs both a running game and at least one line, so finding it proves the page
  // has loaded.
  await screen.findByText('NOW');

  const by = 100;
  await waitFor(async () => {
    // Until the game's topic is joined, a change is heard of by the next load only.
    await session.control('line', { player, wager, by });
    // Needs three digits or more before ".5": 124.5 matches, 24.5 does not.
    expect(screen.getByText(/^\d{3,}\.5$/)).toBeOnTheScreen();
  });
  // The line began below 100, so the three-digit number cannot be the one it started with.
  expect(options[0].outcome_value).toBeLessThan(by);
});
