/*
 * Renders the picks summary against a live session: through the whole player modal for one NBA and
 * one MLB player, then as the bare overview of a baseball player while fetch is made to fail. Each
 * test first loads the app info into the shared store and then takes its player from the session's
 * own lines, so that there is a line behind the player on screen.
 */
import { linesOf } from '@sandbox/picks/market';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { PlayerModal } from '@/features/player_card/player_modal';
import type { LineGroup } from '@/rules/picks';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { SoloOverUnderProvider } from '../slip/slip_context';
import { SquadPlayerOverview } from './squad_player_overview';

const session = liveSession();

it.each(['nba', 'mlb'])(
  'knows what a player of %s does at home and away, though nothing else was opened',
  async (sport) => {
    await appStore.dispatch(getAppInfo());
    // The check of the column order below needs innings, so for baseball only a line on a starting
    // pitcher will do; for the NBA the first line is taken.
    const isWanted = ({ options: [{ subject }] }: LineGroup) =>
      sport === 'nba' || subject?.position === 'SP';
    const { subject_id: playerId } = linesOf(session.world, sport).find(isWanted)!;
    await renderScreen(
      <SoloOverUnderProvider disablePersistence>
        <PlayerModal onClose={() => {}} playerId={playerId} sport={sport} usePicksPlayerCard />
      </SoloOverUnderProvider>,
    );
    await pressWhenShown(/^summary$/i, 'tab');
    await screen.findByText('ROAD');
    // Headings alone would not satisfy this: it waits until more than ten decimal figures are on
    // screen.
    await waitFor(() => expect(screen.getAllByText(/^\d+\.\d+$/).length).toBeGreaterThan(10));
    if (sport === 'mlb') {
      // A pitcher's innings come before his turns at bat, in both tables.
      const order = screen.getAllByText(/^(IP|AB)$/).map(({ props }) => props.children);
      expect(order).toEqual(['IP', 'AB', 'IP', 'AB']);
      return;
    }
    await screen.findByText(/^OPPONENT DEFENSIVE RANKINGS/);
    await screen.findByText(/^pick (more|less)$/);
  },
);

it('says that a baseball player’s averages have not loaded, and asks for them again', async () => {
  await appStore.dispatch(getAppInfo());
  const { subject_id: playerId } = linesOf(session.world, 'mlb').at(-1)!;
  const refusal = jest
    .spyOn(globalThis, 'fetch')
    .mockRejectedValue(new TypeError('Failed to fetch'));
  await renderScreen(<SquadPlayerOverview playerId={playerId} season="2026" sport="mlb" />);
  const [again] = await screen.findAllByText(/^try again$/i);
  expect(screen.queryByText('ROAD')).toBeNull();
  // fetch has to work again before the press, or the retry would fail just as the first load did.
  refusal.mockRestore();
  await userEvent.press(again);
  await screen.findByText('ROAD');
});
