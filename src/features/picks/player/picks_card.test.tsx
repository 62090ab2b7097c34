import { linesOf } from '@sandbox/picks/market';
import { seasonOf } from '@sandbox/sport/sports';
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { PlayerModal } from '@/features/player_card/player_modal';
import { loadPlayerDatabase } from '@/state/player';
import { getAppInfo, updatePreferences } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { SoloOverUnderProvider } from '../slip/slip_context';

const session = liveSession();

const show = (sport: string, playerId: string) =>
  renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <PlayerModal onClose={() => {}} playerId={playerId} sport={sport} usePicksPlayerCard />
    </SoloOverUnderProvider>,
  );

it.each(['nfl', 'cfb', 'mlb', 'nhl'])(
  'tells on a card of %s who was ruled out a moment ago',
  async (sport) => {
    const [{ subject_id: playerId }] = linesOf(session.world, sport);
    await appStore.dispatch(loadPlayerDatabase(sport));
    const player = seasonOf(session.world, { sport })?.players.get(playerId);
    Object.assign(player!, { injury_status: 'Out' });
    await show(sport, playerId);
    await screen.findByText('OUT');
  },
);

it('offers no lines to somebody who hides the picks', async () => {
  await appStore.dispatch(getAppInfo());
  const [{ subject_id: playerId }] = linesOf(session.world, 'nba');
  await show('nba', playerId);
  await screen.findByRole('tab', { name: 'VUZER' });
  await act(() =>
    appStore.dispatch(
      updatePreferences([{ name: 'show_picks_tab', value: 'off' }], session.idOf('ada')),
    ),
  );
  await waitFor(() => expect(screen.queryByRole('tab', { name: 'VUZER' })).toBeNull());
  screen.getByRole('tab', { name: /^summary$/i });
});
