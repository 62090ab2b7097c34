import { seasonOf } from '@sandbox/sport/sports';
import { screen, waitFor } from '@testing-library/react-native';
import { PlayerModal } from '@/features/player_card/player_modal';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { SoloOverUnderProvider } from '../slip/slip_context';

const session = liveSession();

it.each(['nba', 'mlb'])(
  'knows what a player of %s does at home and away, though nothing else was opened',
  async (sport) => {
    const players = [...seasonOf(session.world, { sport })!.players.values()];
    const { player_id: playerId } = players.find(({ team, years_exp }) => team && years_exp)!;
    await renderScreen(
      <SoloOverUnderProvider disablePersistence>
        <PlayerModal onClose={() => {}} playerId={playerId} sport={sport} usePicksPlayerCard />
      </SoloOverUnderProvider>,
    );
    await pressWhenShown(/^summary$/i, 'tab');
    await screen.findByText('ROAD');
    await waitFor(() => expect(screen.getAllByText(/^\d+\.\d+$/).length).toBeGreaterThan(10));
    if (sport === 'nba') await screen.findByText(/^OPPONENT DEFENSIVE RANKINGS/);
  },
);
