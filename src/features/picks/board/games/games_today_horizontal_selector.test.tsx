/*
 * Renders the strip against a demo session that refuses the scores, then presses the retry notice
 * and waits for games.
 */
import '@/test/measured_lists';
import { screen, waitFor } from '@testing-library/react-native';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { BROWSE, WrappedGamesTodayHorizontalSelector } from './games_today_horizontal_selector';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

it('asks for games that the board’s own load hasn’t brought, and offers to try again', async () => {
  // This has to come before rendering: with no scores stored and `isLoading` false, the strip asks
  // at once.
  await demo.control('refuse', { operation: '/scores' });
  renderScreen(
    <WrappedGamesTodayHorizontalSelector
      gamesSelectedLinesCount={{}}
      isLoading={false}
      onSelectGame={jest.fn()}
      selectedGameId={BROWSE}
      sport="nfl"
    />,
  );
  await screen.findByText(/games didn’t load/);
  await press('The games didn’t load. Try again');
  // The tile for all players is there without any game, so one radio proves nothing.
  await waitFor(() => expect(screen.getAllByRole('radio').length).toBeGreaterThan(1));
});
