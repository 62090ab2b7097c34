import { linesOf } from '@sandbox/picks/market';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { PlayerModal } from '@/features/player_card/player_modal';
import type { LineGroup } from '@/rules/picks';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { SoloOverUnderProvider } from '../slip/slip_context';

const session = liveSession();

it.each(['nba', 'mlb'])(
  'knows what a player of %s does at home and away, though nothing else was opened',
  async (sport) => {
    await appStore.dispatch(getAppInfo());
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
