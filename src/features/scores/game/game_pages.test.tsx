/*
 * Tests two tabs of the game's screen with a demo server and the app's real store. The first test
 * puts a matchup's points beside the fantasy tab and checks that both agree while the game goes
 * on. The second opens the stats tab and checks that the other club's players appear from data
 * already loaded. Both move a game to a chosen point first and render afterwards.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { PlayerStatLine } from '@/core/services';
import { appStore } from '@/core/store';
import { getShortName } from '@/rules/players';
import { getLeagueRosters, getMyRosterId } from '@/state/league';
import { getWeeklyStatsByPositions, loadPlayerDatabase } from '@/state/player';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { useScoreListener } from '../live/use_score_listener';
import { PlayerScoreText } from '../player_points/player_score_text';
import { ScoreDetailScreen } from './score_detail_screen';

const { dispatch, getState } = appStore;

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

const goTo = async (sport: string, to: number | 'final', game_id?: string) =>
  (await demo.control('game', { sport, to, game_id })).json();

/** As a matchup does it. */
function InStore({ sport, children }: { sport: string; children: ReactNode }) {
  // Live scores go into the store here, where the matchup's points are read, while the screen
  // beside it does its own reading.
  useScoreListener(sport, { dispatchToStore: true });
  return children;
}

it('shows a player with the same points as his matchup, live', async () => {
  const { league_id: leagueId, sport, season, settings } = findLeague('Sunday Supper Club');
  const week = settings.leg!;
  // Rosters and players have to be in the store before the lines below read them; nothing there
  // waits.
  await dispatch(getLeagueRosters(leagueId, true));
  await dispatch(loadPlayerDatabase(sport));
  const players = getState().player.playerInfoMap[sport];
  const myId = getMyRosterId(getState(), leagueId)!;
  const { starters } = getState().league.rostersInLeagueMap[leagueId][myId];
  const { game_id: gameId, home, away } = await goTo(sport, 0.4);
  // Picks a starter whose club plays in this game, as he must be found in both places. Ids without
  // an entry in the player map are passed over.
  const player = starters!
    .map((id) => players[id])
    .find((one) => one && [home, away].includes(one.team ?? ''))!;

  const positions = [player.position!];
  // Only the position of that one player is loaded, which is enough for his points in the matchup.
  await dispatch(getWeeklyStatsByPositions(sport, season, week, 'regular', positions));
  renderScreen(
    <InStore sport={sport}>
      <PlayerScoreText
        leagueId={leagueId}
        playerId={player.player_id}
        testID="matchup"
        week={week}
      />
      <ScoreDetailScreen
        sport={sport}
        season={season}
        week={week}
        gameId={gameId}
        initialTabKey="fantasy"
        seasonType="regular"
      />
    </InStore>,
  );
  const name = getShortName(player);
  // Checks and reads at once: `getByText` throws unless the player's button holds exactly the
  // matchup's text. `waitFor` therefore repeats it until the two agree.
  const readPoints = () => {
    const { children } = screen.getByTestId('matchup').props;
    within(screen.getByRole('button', { name })).getByText(children);
    return Number(children);
  };
  const early = await waitFor(readPoints);
  // Every try moves the demo clock on by 4 minutes, so the loop ends once his points have changed
  // and again match in both places.
  await waitFor(async () => {
    await demo.control('clock', { minutes: 4 });
    expect(readPoints()).not.toBe(early);
  });
});

it('turns to the other club without asking again', async () => {
  // On a Sunday night all of the week's games have begun.
  await demo.startOnThursday();
  const { game_id: gameId, home } = await goTo('nba', 0.5);
  const { season, season_type: seasonType, week } = getState().sportInfo.nba!;
  renderScreen(
    <ScoreDetailScreen
      season={season}
      seasonType={seasonType}
      week={week}
      gameId={gameId}
      initialTabKey="stats"
      sport="nba"
    />,
  );
  await screen.findByText('PLAYERS');
  // The test's own request is made before the spy is set, so it isn't counted below.
  const stats = await fetch(
    `${demo.sandbox.urls.api}/stats/nba/game/${gameId}?season_type=${seasonType}&season=${season}`,
  );
  const lines: PlayerStatLine[] = await stats.json();
  // A player of the home club, who must be absent at first because the tab opens on the other
  // club.
  const { player } = lines.filter(({ team }) => team === home).at(-1)!;
  expect(screen.queryByRole('button', { name: getShortName(player!) })).toBeNull();

  const requests = jest.spyOn(globalThis, 'fetch');
  const hosts = screen.getAllByRole('radio')[1];
  fireEvent.press(hosts);
  // Deliberately without waiting: he has to be there right after the press, which a new request
  // couldn't achieve.
  screen.getByRole('button', { name: getShortName(player!) });
  expect(requests).not.toHaveBeenCalled();
  requests.mockRestore();
});
