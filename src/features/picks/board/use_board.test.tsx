import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';
import { appStore, useAppSelector } from '@/core/store';
import type { Game } from '@/state/score';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { wrapper } from '@/test/wrapper';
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

const putGame = (status: string) => {
  const games = [{ sport: 'nba', game_id: 'live', status } as Game];
  return act(() =>
    appStore.dispatch({ type: 'dfs/GET_SCORES_FOR_DFS_COMPLETED', games, sports: ['nba'] }),
  );
};

it('shows what is hot again after a running game, which has no such choice', async () => {
  await putGame('in_game');
  renderScreen(<Board />);
  await press('LIVE GAME');
  expect(screen.queryByRole('radio', { name: 'HOT' })).toBeNull();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/PTS/);
  await press('ALL PLAYERS');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/HOT/);
});

const useBoardAndGame = () => ({
  ...useBoard('nba'),
  status: useAppSelector(({ dfs }) => dfs.scoresForDfs.nba?.live?.status),
});

it('shows all players once the chosen game is called off, also when it comes back', async () => {
  await putGame('pre_game');
  const { result } = await renderHook(useBoardAndGame, { wrapper });
  await act(() => result.current.selectGame('live'));
  expect(result.current.selectedGameId).toBe('live');
  await putGame('postponed');
  await waitFor(() => expect(result.current.selectedGameId).toBe(BROWSE));
  await putGame('pre_game');
  await waitFor(() => expect(result.current.status).toBe('pre_game'));
  expect(result.current.selectedGameId).toBe(BROWSE);
});
