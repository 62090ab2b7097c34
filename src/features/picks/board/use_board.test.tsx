import { act, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { appStore } from '@/core/store';
import type { Game } from '@/state/score';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import '@/test/whole_store';
import { BROWSE } from './games/games_today_horizontal_selector';
import { useBoard } from './use_board';
import { WagerTypeHorizontalSelector } from './wagers/wager_type_horizontal_selector';

function Board() {
  const board = useBoard('nba');
  return (
    <>
      <Button onPress={() => board.selectGame('live')} title="LIVE GAME" />
      <Button onPress={() => board.selectGame(BROWSE)} title="ALL PLAYERS" />
      <WagerTypeHorizontalSelector
        gameStatus={board.isRunning ? 'in_game' : undefined}
        onSelectWagerType={board.setWagerType}
        selectedWagerType={board.selectedWagerType}
        sport="nba"
      />
    </>
  );
}

it('shows what is hot again after a running game, which has no such choice', async () => {
  const game = { sport: 'nba', game_id: 'live', status: 'in_game' } as Game;
  await act(() =>
    appStore.dispatch({ type: 'dfs/GET_SCORES_FOR_DFS_COMPLETED', games: [game], sports: ['nba'] }),
  );
  renderScreen(<Board />);
  await press('LIVE GAME');
  expect(screen.queryByRole('radio', { name: 'HOT' })).toBeNull();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/PTS/);
  await press('ALL PLAYERS');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/HOT/);
});
