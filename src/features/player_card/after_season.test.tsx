import { screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { SoloOverUnderProvider } from '@/features/picks/slip/slip_context';
import { login } from '@/state/auth';
import { loadPlayerDatabase, type Player } from '@/state/player';
import { endSession } from '@/state/session';
import { findLeague, loadApp } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import type { PlayerCardParams } from './open_player_card';
import { PlayerModal } from './player_modal';

const session = liveSession();
const { dispatch, getState } = appStore;

async function openCard(sport: string, is: (player: Player) => boolean, params: object = {}) {
  await dispatch(loadPlayerDatabase(sport));
  const players = Object.values(getState().player.playerInfoMap[sport]);
  const { player_id: playerId } = players.find((one) => !!one.team && is(one))!;
  const card: PlayerCardParams = { playerId, sport, ...params };
  await renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <PlayerModal onClose={() => {}} {...card} />
    </SoloOverUnderProvider>,
  );
}

it('shows the season that is over, until the next one begins', async () => {
  await endSession(dispatch);
  await session.control('reset', { phases: { nfl: 'over', nba: 'over', cfb: 'over' } });
  await dispatch(login('ada', 'touchdown1'));
  await loadApp();
  const { league_id: leagueId, season } = findLeague('Sunday Supper Club');
  const isRookie = ({ years_exp: years }: Player) => years === 0;

  await openCard('nfl', ({ position }) => position === 'DEF', { leagueId });
  await screen.findByText('OWNERSHIP');
  await screen.findAllByText(/^[1-9]\d*%$/);
  await screen.findByText(/^PLAYER RANK/);
  await pressWhenShown(/^game log$/i, 'tab');
  await screen.findByRole('heading', { name: season });
  await screen.findByText('REGULAR SEASON');
  screen.unmount();

  await openCard('nba', isRookie, { usePicksPlayerCard: true });
  await pressWhenShown(/^summary$/i, 'tab');
  await screen.findAllByText(/^\d+\.\d$/);
  await pressWhenShown(/^game log$/i, 'tab');
  await screen.findByText('REGULAR SEASON');
  screen.unmount();

  await openCard('cfb', isRookie);
  await screen.findByRole('heading', { name: season });
  expect(screen.queryByRole('tab', { name: /^summary$/i })).toBeNull();
});
