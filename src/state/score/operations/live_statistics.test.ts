/*
 * Feeds 250 statistics through the live operation under fake timers and checks that they are
 * dispatched in several portions, complete and in order.
 */
import type { PlayerStatLine } from '@/core/services';
import { onStatUpdatedReceived } from '..';

afterEach(() => jest.useRealTimers());

it('hands a busy window’s statistics on in portions, all of them and in their order', () => {
  jest.useFakeTimers();
  const dispatch = jest.fn();
  const ids = Array.from({ length: 250 }, (_, index) => `${index}`);
  for (const player_id of ids) {
    const receive = onStatUpdatedReceived(
      { player_id } as PlayerStatLine,
      'nfl',
      '2026',
      9,
      'regular',
    );
    receive(dispatch, jest.fn());
  }
  // Covers the gathering window of 3 seconds and leaves a second for portions set 75 ms apart.
  jest.advanceTimersByTime(4000);

  const portions: { stat: PlayerStatLine }[][] = dispatch.mock.calls.map(([{ stats }]) => stats);
  expect(portions.length).toBeGreaterThan(1);
  expect(portions.flat().map(({ stat }) => stat.player_id)).toEqual(ids);
});
