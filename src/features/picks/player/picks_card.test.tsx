import { linesOf } from '@sandbox/picks/market';
import { seasonOf } from '@sandbox/sport/sports';
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { PlayerModal } from '@/features/player_card/player_modal';
import { isLineGroupCorrelated } from '@/rules/picks';
import { loadPlayerDatabase } from '@/state/player';
import { getAppInfo, updatePreferences } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { selectLine } from '../slip/select_line';
import { SoloOverUnderProvider } from '../slip/slip_context';

const session = liveSession();

const show = (sport: string, playerId: string, wagerType?: string) =>
  renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <PlayerModal
        onClose={() => {}}
        playerId={playerId}
        sport={sport}
        usePicksPlayerCard
        wagerType={wagerType}
      />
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

it('says with whose pick a line can’t go', async () => {
  await appStore.dispatch(loadPlayerDatabase('nfl'));
  const lines = linesOf(session.world, 'nfl');
  const players = appStore.getState().player.playerInfoMap;
  const [[held, line]] = lines.flatMap((one) =>
    lines
      .filter((other) =>
        isLineGroupCorrelated(other, players.nfl[other.subject_id]!, [one], players),
      )
      .map((other) => [one, other]),
  );
  await show('nfl', line.subject_id, line.wager_type);
  await act(async () => {
    appStore.dispatch(selectLine({ selectedLineGroup: held, outcome: 'over' }));
  });
  await screen.findByText(`Not with ${held.options[0].subject?.last_name}`);
});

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
