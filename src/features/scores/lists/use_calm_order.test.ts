/*
 * Checks that useCalmOrder takes a new order at once when nothing is touched, and holds it back
 * during a touch.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Game } from '@/state/score';
import { useCalmOrder } from './use_calm_order';

const gamesOf = (ids: string) => [...ids].map((game_id) => ({ game_id }) as Game);

it('leaves games in their places while a finger is on them', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useCalmOrder, { initialProps: gamesOf('abc') });
  const read = () => result.current[0].map(({ game_id }) => game_id).join('');
  rerender(gamesOf('bca'));
  expect(read()).toBe('bca');

  // The held order is b, c, a. The new game x has no place in it and goes to the end.
  result.current[1].onTouchStart();
  rerender(gamesOf('xcab'));
  expect(read()).toBe('bcax');
  result.current[1].onTouchEnd();
  expect(read()).toBe('bcax');
  // The end of the touch only starts a timer; the order changes when that has run out.
  act(() => jest.runAllTimers());
  expect(read()).toBe('xcab');
  jest.useRealTimers();
});
