/*
 * Checks that a mounted pill changes its label without new props: the clock moves first, then a
 * store action that doesn't concern the game makes the label be read again.
 */
import { act, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import type { Game } from '@/state/score';
import { renderScreen } from '@/test/render_screen';
import { ScoreItemPill } from './score_item_pill';

it('a coming game’s pill says TODAY once its day has begun', () => {
  // Months count from zero, so 9 is October.
  const start = new Date(2026, 9, 11, 13);
  const score = {
    sport: 'nfl',
    game_id: 'a',
    status: 'pre_game',
    start_time: start.getTime(),
  } as Game;
  jest.useFakeTimers({ now: new Date(2026, 9, 10, 23) });
  renderScreen(<ScoreItemPill score={score} />);
  screen.getByText('OCT 11');
  jest.setSystemTime(start);
  act(() => {
    appStore.dispatch({ type: 'native.ui/SET_APP_STATE', state: 'inactive' });
  });
  screen.getByText('TODAY');
});
