/*
 * Checks that the explorer by week opens on a week with games and tells when another has none, and
 * that a first load, once over, doesn't begin again.
 */
import { renderHook, screen } from '@testing-library/react-native';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { useIsFirstLoad } from './first_load';
import { ScoreExplorerByWeek } from './score_explorer_by_week';

liveSession();

it('opens on the present week, and says that another one has no games', async () => {
  renderScreen(<ScoreExplorerByWeek sport="nfl" />);
  // A record or a score: the week has games.
  await screen.findAllByText(/^\d+-\d+(-\d+)?$/);
  await pressWhenShown('HOF', 'tab');
  await screen.findByText('No games this week');
});

it('never takes a page away because something on it loads again', async () => {
  const { result, rerender } = await renderHook(
    (isPending: boolean) => useIsFirstLoad(isPending, { enabled: true }),
    { initialProps: true },
  );
  expect(result.current).toBe(true);
  await rerender(false);
  // The rerender before ended the first load. This one makes the page pending again, and the
  // result has to stay false.
  await rerender(true);
  expect(result.current).toBe(false);
});
